namespace Engine.Desktop;

static class WorldShaders
{
    /// <summary>Sky colour and the way from linear light to the screen: a soft shoulder that keeps bright colours rich.</summary>
    const string Light = """
        uniform vec3 uEye, uSunDirection, uSun, uSkyLight, uGroundLight, uZenith, uHorizon;
        uniform float uLamps;

        vec3 sky(vec3 d) {
            float up = clamp(d.y, 0.0, 1.0);
            vec3 c = mix(uHorizon, uZenith, 1.0 - pow(1.0 - up, 3.0));
            float sun = max(dot(d, uSunDirection), 0.0);
            return c + uSun * (pow(sun, 900.0) * 2.0 + pow(sun, 12.0) * 0.10);
        }
        vec3 grade(vec3 c) {
            c = max(mix(vec3(dot(c, vec3(0.30, 0.59, 0.11))), c, 1.10), 0.0);
            c = c * (1.0 + c * 0.18) / (1.0 + c * 0.62);
            c = pow(min(c, 1.0), vec3(1.0 / 2.2));
            return mix(c, c * c * (3.0 - 2.0 * c), 0.35);
        }
        """;

    /// <summary>Where a corner stands: with its object, with one or two joints, and in the wind.</summary>
    const string Place = """
        layout(location = 0) in vec3 aPosition;
        layout(location = 1) in vec3 aNormal;
        layout(location = 2) in vec4 aColour;
        layout(location = 3) in vec4 aSurface;   // tint, glow, sway, gloss
        layout(location = 4) in vec4 aJoints;    // first, second, share of the second
        layout(location = 5) in vec4 iRow0;
        layout(location = 6) in vec4 iRow1;
        layout(location = 7) in vec4 iRow2;
        layout(location = 8) in vec4 iTint;      // the last one: where the joints of this body begin, or less than 0
        uniform mat4 uToClip;
        uniform float uTime;
        uniform samplerBuffer uJoints;

        vec3 through(vec4 p) {
            if (iTint.a < 0.0) return vec3(dot(iRow0, p), dot(iRow1, p), dot(iRow2, p));
            int first = int(iTint.a) + int(aJoints.x * 255.0 + 0.5) * 3, second = int(iTint.a) + int(aJoints.y * 255.0 + 0.5) * 3;
            vec4 r0 = mix(texelFetch(uJoints, first), texelFetch(uJoints, second), aJoints.z);
            vec4 r1 = mix(texelFetch(uJoints, first + 1), texelFetch(uJoints, second + 1), aJoints.z);
            vec4 r2 = mix(texelFetch(uJoints, first + 2), texelFetch(uJoints, second + 2), aJoints.z);
            return vec3(dot(r0, p), dot(r1, p), dot(r2, p));
        }
        vec3 place() {
            vec3 w = through(vec4(aPosition, 1.0));
            w.xz += vec2(0.06, 0.03) * sin(uTime * 1.7 + w.x * 0.6 + w.z * 0.4) * aSurface.z;
            return w;
        }
        """;

    public const string ThingVertex = Place + """
        uniform mat4 uToShadow;
        out vec3 vWorld, vNormal, vColour, vShadow;
        out vec2 vGlowGloss;
        void main() {
            vWorld = place();
            vNormal = normalize(through(vec4(aNormal, 0.0)));
            vec3 c = aColour.rgb * mix(vec3(1.0), iTint.rgb, aSurface.x);
            vColour = c * (c * (c * 0.305306 + 0.682171) + 0.012523);
            vGlowGloss = aSurface.yw;
            vShadow = (uToShadow * vec4(vWorld + vNormal * 0.05, 1.0)).xyz * 0.5 + 0.5;
            gl_Position = uToClip * vec4(vWorld, 1.0);
        }
        """;

    public const string ThingFragment = Light + """
        in vec3 vWorld, vNormal, vColour, vShadow;
        in vec2 vGlowGloss;
        out vec4 oColour;
        uniform sampler2DShadow uShadow;
        uniform float uShadowTexel, uFog;

        void main() {
            vec3 n = normalize(vNormal), toEye = uEye - vWorld;
            float far = length(toEye);
            toEye /= far;
            float lit = 1.0;
            if (all(lessThan(abs(vShadow - 0.5), vec3(0.499)))) {
                lit = 0.0;
                for (int i = 0; i < 4; i++)
                    lit += texture(uShadow, vShadow + vec3((i & 1) * 2 - 1, (i >> 1) * 2 - 1, 0.0) * 1.3 * uShadowTexel) * 0.25;
            }
            vec3 light = uSun * max(dot(n, uSunDirection), 0.0) * lit + mix(uGroundLight, uSkyLight, n.y * 0.5 + 0.5);
            float edge = pow(1.0 - max(dot(n, toEye), 0.0), 3.0), gloss = vGlowGloss.y;
            vec3 c = vColour * (light + uSkyLight * edge * 0.35);
            if (gloss > 0.0) {
                vec3 mirrored = reflect(-toEye, n);
                c = mix(c, sky(mirrored), gloss * (0.15 + 0.6 * edge));
                c += uSun * pow(max(dot(mirrored, uSunDirection), 0.0), 60.0) * gloss * lit;
            }
            c += mix(vColour, vec3(1.0, 0.66, 0.28), 0.7) * vGlowGloss.x * uLamps * 1.1;
            c = mix(c, uHorizon, 1.0 - exp(-pow(far * uFog, 1.6)));
            oColour = vec4(grade(c), 1.0);
        }
        """;

    public const string ShadowVertex = Place + "void main() { gl_Position = uToClip * vec4(place(), 1.0); }";
    public const string ShadowFragment = "void main() {}";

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
        void main() { oColour = vec4(grade(sky(normalize(vWay))), 1.0); }
        """;
}
