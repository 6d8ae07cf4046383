namespace Engine.Desktop;

/// <summary>How the world is lit. Colours are worked out in linear light and brought to the screen by "grade".</summary>
static class WorldShaders
{
    const string Light = """
        uniform vec3 uEye, uSunDirection, uSun, uSkyLight, uGroundLight, uZenith, uHorizon;
        uniform float uLamps;

        vec3 linear(vec3 c) { return c * (c * (c * 0.305306 + 0.682171) + 0.012523); }

        // In the evening the horizon burns where the sun goes down and turns violet on the other side.
        vec3 horizon(vec3 d) {
            float dusk = clamp((uHorizon.r - uHorizon.b) * 1.2, 0.0, 1.0);
            float near = dot(normalize(d.xz + 1e-4), normalize(uSunDirection.xz)) * 0.5 + 0.5;
            return uHorizon * mix(vec3(1.0), mix(vec3(0.62, 0.66, 1.25), vec3(1.25, 1.08, 0.80), near), dusk);
        }
        vec3 sky(vec3 d) {
            float up = clamp(d.y, 0.0, 1.0);
            vec3 c = mix(horizon(d), uZenith, 1.0 - pow(1.0 - up, 3.0));
            float sun = max(dot(d, uSunDirection), 0.0);
            return c + uSun * (pow(sun, 12.0) * 0.12 + pow(sun, 90.0) * 0.25);
        }

        // A soft shoulder that keeps bright colours rich, then a little more contrast.
        vec3 grade(vec3 c) {
            c = max(mix(vec3(dot(c, vec3(0.30, 0.59, 0.11))), c, 1.10), 0.0);
            c = c * (1.0 + c * 0.18) / (1.0 + c * 0.62);
            // What is brighter than the screen nears white slowly instead of losing its colour at once.
            c = mix(c, 1.0 - 0.25 * exp((0.75 - c) * 4.0), step(0.75, c));
            c = pow(c, vec3(1.0 / 2.2));
            return mix(c, c * c * (3.0 - 2.0 * c), 0.35);
        }
        """;

    /// <summary>Where a corner stands: in its shape, with its object or its joints, and in the wind.</summary>
    const string Place = """
        layout(location = 0) in vec3 aPosition;
        layout(location = 1) in vec4 aNormal;
        layout(location = 2) in vec4 aPush;
        layout(location = 3) in vec4 aColour;
        layout(location = 4) in vec4 aSurface;       // tint, glow, sway, gloss
        layout(location = 5) in uvec4 aJoints;       // first, second, share of the second
        layout(location = 6) in vec2 aCoordinate;
        layout(location = 8) in int iThing;
        // Two programs must find the same depth.
        invariant gl_Position;
        uniform mat4 uToClip;
        uniform float uTime, uLevel;
        uniform samplerBuffer uThings, uJoints, uShapeMoves;
        uniform int uShapes, uCorners;

        // Three rows of its place, tint and first joint, own colour, age and weights.
        vec4 thing(int row) { return texelFetch(uThings, iThing * 6 + row); }

        vec4 joint(int row) {
            int start = int(thing(3).w) + row;
            vec4 first = texelFetch(uJoints, start + int(aJoints.x) * 3);
            return aJoints.z == 0u ? first : mix(first, texelFetch(uJoints, start + int(aJoints.y) * 3), float(aJoints.z) / 255.0);
        }
        vec3 through(vec4 p) {
            // Thing 0 is the world itself.
            if (iThing == 0) return p.xyz;
            return thing(3).w < 0.0 ? vec3(dot(thing(0), p), dot(thing(1), p), dot(thing(2), p)) : vec3(dot(joint(0), p), dot(joint(1), p), dot(joint(2), p));
        }
        vec3 shaped(vec3 p, int which) {
            vec4 more = thing(5);
            for (int i = 0; i < min(uShapes, 3); i++) p += more[i + 1] * texelFetch(uShapeMoves, (i * uCorners + gl_VertexID) * 2 + which).xyz;
            return p;
        }
        vec3 place() {
            vec3 w = through(vec4(shaped(aPosition, 0) + vec3(0.0, uLevel, 0.0), 1.0));
            w.xz += vec2(0.06, 0.03) * sin(uTime * 1.7 + w.x * 0.6 + w.z * 0.4) * aSurface.z;
            return w;
        }
        """;

    public const string ThingVertex = Place + """
        uniform mat4 uToNear, uToFar;
        uniform vec4 uColour, uYoung, uBasePlace;
        uniform vec3 uEye;
        uniform float uShadeAt;                      // where on the way from the eye shade is looked up
        out vec3 vWorld, vNormal, vNear, vFar;
        out vec4 vColour;
        out vec2 vGlowGloss, vCoordinate;
        void main() {
            vWorld = place();
            vNormal = normalize(through(vec4(shaped(aNormal.xyz, 1), 0.0)));
            vec4 own = thing(4);
            vec4 c = aColour * own * uColour;
            c.rgb *= mix(vec3(1.0), thing(3).rgb, aSurface.x);
            c.rgb = mix(c.rgb, uYoung.rgb, (1.0 - thing(5).x) * aSurface.x * uYoung.a);
        #ifdef GHOST
            // The stronger its colour, the less of the thing's own paint shows: white leaves all of it.
            float pale = min(uColour.r, min(uColour.g, uColour.b));
            c.rgb = mix(uColour.rgb * (0.85 + 0.6 * dot(aColour.rgb, vec3(0.3, 0.6, 0.1))), c.rgb, pale * pale);
        #endif
            vColour = vec4(c.rgb * (c.rgb * (c.rgb * 0.305306 + 0.682171) + 0.012523), c.a);
            vGlowGloss = aSurface.yw;
            vCoordinate = aCoordinate * uBasePlace.xy + uBasePlace.zw;
            vec3 shaded = mix(uEye, vWorld, uShadeAt);
            vNear = (uToNear * vec4(shaded + vNormal * 0.03, 1.0)).xyz;
            vFar = (uToFar * vec4(shaded + vNormal * 0.08, 1.0)).xyz;
            gl_Position = uToClip * vec4(vWorld, 1.0);
        }
        """;

    public const string ThingFragment = Light + """
        in vec3 vWorld, vNormal, vNear, vFar;
        in vec4 vColour;
        in vec2 vGlowGloss, vCoordinate;
        out vec4 oColour;
        uniform sampler2DShadow uShade;
        uniform sampler2D uBase;
        uniform vec4 uShine;                         // glow, gloss, lit, add
        uniform float uTime;
        uniform sampler2D uLampLight, uLampPlaces;
        uniform vec3 uLampMap;                       // where the map begins, and what one metre is of it

        vec3 lamplight(vec3 n) {
            vec2 spot = (vWorld.xz - uLampMap.xy) * uLampMap.z;
            vec3 colour = texture(uLampLight, spot).rgb;
            if (colour.r + colour.g + colour.b < 0.004) return vec3(0.0);
            vec4 place = texture(uLampPlaces, spot);
            vec3 way = place.xyz / max(place.w, 0.01) - vWorld;
            float above = 1.0 - smoothstep(0.3, 3.5, -way.y);
            return colour * above * (0.35 + 0.65 * max(dot(n, normalize(way)), 0.0)) * 1.7;
        }

        // Both maps lie side by side in one texture; at the lowest quality there is only one.
        float soft(vec3 p, float side, float spread) {
        #if QUALITY == 0
            return texture(uShade, p * 0.5 + 0.5);
        #else
            vec3 at = vec3(p.x * 0.25 + side, p.y * 0.5 + 0.5, p.z * 0.5 + 0.5);
            const int Side = QUALITY + 1;
            vec2 texel = spread * 2.0 / float(Side - 1) / vec2(textureSize(uShade, 0));
            float sum = 0.0;
            for (int i = 0; i < Side * Side; i++) sum += texture(uShade, at + vec3((vec2(i % Side, i / Side) - float(Side - 1) * 0.5) * texel, 0.0));
            return sum / float(Side * Side);
        #endif
        }
        float sunlit() {
        #if QUALITY > 0
            if (max(abs(vNear.x), abs(vNear.y)) < 0.95) return soft(vNear, 0.25, 1.7);
        #endif
            return max(abs(vFar.x), abs(vFar.y)) < 0.98 ? soft(vFar, 0.75, 1.0) : 1.0;
        }

        void main() {
            vec4 base = texture(uBase, vCoordinate);
        #ifdef FLAT
            // Without light it shows the very colour that was asked for.
            vec3 c = vColour.rgb * linear(base.rgb / max(base.a, 0.004));
            c = uShine.z > 0.0 ? grade(c * (uSkyLight + uSun * 0.6)) : pow(c, vec3(1.0 / 2.2));
            float cover = vColour.a * base.a;
            oColour = vec4(c * cover, cover * (1.0 - uShine.w));
        #else
            vec3 n = normalize(vNormal), toEye = uEye - vWorld;
            float far = length(toEye);
            toEye /= far;
            vec3 paint = vColour.rgb * linear(base.rgb);
            float lit = sunlit(), cover = 1.0;
            vec3 light = uSun * max(dot(n, uSunDirection), 0.0) * lit + mix(uGroundLight, uSkyLight, n.y * 0.5 + 0.5) + lamplight(n);
            float edge = pow(1.0 - clamp(dot(n, toEye), 0.0, 1.0), 3.0), gloss = max(vGlowGloss.y, uShine.y);
            vec3 c = paint * (light + uSkyLight * edge * 0.35);
        #ifdef WATER
            vec2 at = vWorld.xz;
            n = normalize(vec3(sin(at.x * 1.1 + uTime) + sin(at.y * 2.3 - uTime * 1.3) * 0.6, 14.0, cos(at.y * 1.3 + uTime * 0.8) + sin((at.x + at.y) * 2.1 + uTime) * 0.6));
            edge = pow(1.0 - clamp(dot(n, toEye), 0.0, 1.0), 3.0);
            gloss = 1.0;
            cover = mix(vColour.a, 1.0, edge);
        #endif
        #ifdef GLASS
            gloss = max(gloss, 0.8);
            cover = mix(vColour.a, 1.0, edge * 0.7);
        #endif
        #ifdef GHOST
            cover = vColour.a * (0.75 + 0.25 * edge);
            c = paint * (0.8 + edge * 0.8);
        #endif
            if (gloss > 0.0) {
                vec3 mirrored = reflect(-toEye, n);
                // Paint keeps its colour under the shine; glass and water give theirs up.
                float mirror = 0.04 + 0.26 * edge;
            #if defined(WATER) || defined(GLASS)
                mirror = 0.15 + 0.6 * edge;
            #endif
                c = mix(c, sky(mirrored), gloss * mirror);
                c += uSun * pow(max(dot(mirrored, uSunDirection), 0.0), 60.0) * gloss * lit;
            }
            c += mix(paint, vec3(1.0, 0.66, 0.28), 0.7) * (vGlowGloss.x * uLamps * 1.1) + paint * uShine.x;
            c = mix(c, horizon(-toEye), 1.0 - exp(-pow(far * 0.0042, 1.7)));
        #ifdef SOLID
            cover = QUALITY < 2 ? 1.0 : vGlowGloss.x * uLamps;
            oColour = vec4(grade(c), cover);
        #else
            oColour = vec4(grade(c) * cover, cover);
        #endif
        #endif
        }
        """;

    /// <summary>Only the shape, pushed outward by some part of the screen where an outline is wanted.</summary>
    public const string ShadeVertex = Place + """
        uniform vec2 uPush;
        void main() {
            gl_Position = uToClip * vec4(place(), 1.0);
            if (uPush.y == 0.0) return;
            vec2 way = (uToClip * vec4(through(vec4(aPush.xyz, 0.0)), 0.0)).xy;
            way.x *= uPush.y / uPush.x;
            gl_Position.xy += normalize(way + vec2(1e-6)) * uPush * gl_Position.w;
        }
        """;

    public const string ShadeFragment = """
        uniform vec4 uColour;
        out vec4 oColour;
        void main() { oColour = vec4(uColour.rgb, 1.0); }
        """;

    /// <summary>One triangle over the whole screen at the far end: the sky shows only where nothing was drawn.</summary>
    public const string SkyVertex = """
        uniform mat4 uFromClip;
        out vec3 vWay;
        void main() {
            vec2 p = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
            vec4 far = uFromClip * vec4(p, 1.0, 1.0), near = uFromClip * vec4(p, -1.0, 1.0);
            vWay = far.xyz / far.w - near.xyz / near.w;
            gl_Position = vec4(p, 1.0, 1.0);
        }
        """;

    public const string SkyFragment = Light + """
        in vec3 vWay;
        out vec4 oColour;
        uniform float uTime, uStars;

        float chance(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }
        float hills(vec2 p) {
            vec2 cell = floor(p), part = fract(p);
            part = part * part * (3.0 - 2.0 * part);
            return mix(mix(chance(cell), chance(cell + vec2(1.0, 0.0)), part.x), mix(chance(cell + vec2(0.0, 1.0)), chance(cell + 1.0), part.x), part.y);
        }
        float cloud(vec2 p) {
            return hills(p) * 0.55 + hills(p * 2.1 + 7.0) * 0.27 + hills(p * 4.3 + 3.0) * 0.13 + hills(p * 8.9) * 0.05;
        }
        void main() {
            vec3 d = normalize(vWay), c = sky(d);
            if (d.y > 0.01) {
                // Round heaps on a ceiling that bends down to the horizon, white where the sun meets them.
                vec2 at = d.xz / (d.y + 0.22) * 1.9 + uTime * 0.004, toSun = normalize(uSunDirection.xz) * 0.16;
                float thick = cloud(at), cover = smoothstep(0.56, 0.68, thick) * smoothstep(0.02, 0.16, d.y);
                if (cover > 0.0) {
                    float lit = clamp(0.75 + (thick - cloud(at + toSun)) * 3.5, 0.0, 1.3);
                    c = mix(c, mix(horizon(d) * 0.55 + uSkyLight * 0.55, uSun * 0.62 + uSkyLight * 0.75, lit), cover * 0.9);
                }
                vec2 star = d.xz / (d.y + 0.4) * 60.0;
                float bright = chance(floor(star));
                c += uStars * (1.0 - cover) * smoothstep(0.985, 1.0, bright) * (1.0 - smoothstep(0.0, 0.35, length(fract(star) - 0.5))) * smoothstep(0.05, 0.35, d.y) * 1.4;
            }
            float sun = max(dot(d, uSunDirection), 0.0);
            float disc = smoothstep(0.9988, 0.9992, sun);
            c += (uSun * 2.5 + uStars * vec3(0.9, 0.9, 0.8)) * disc;
            oColour = vec4(grade(c), QUALITY < 2 ? 1.0 : disc);
        }
        """;
}
