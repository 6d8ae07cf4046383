/*
 * Holds the GLSL texts of the passes that turn the drawn picture into the one the window shows:
 * Screen is the vertex stage, the rest are fragment stages that FrameTarget links with it one by
 * one. On the fullest path Corners measures openness and distance at half size, Blend smooths that
 * twice, Bright and two runs of Blur make the glow at quarter size, and Finish joins them over the
 * picture. Soften serves instead where pixels have one sample and corners aren't shaded.
 * FrameTarget sets uniforms by name, so one renamed here must be renamed there too.
 */
namespace Engine.Desktop;

/// <summary>What happens to the finished picture on its way to the window.</summary>
static class FinishShaders
{
    /// <summary>
    /// Covers the picture with one triangle and needs no vertex data, only a draw call for three
    /// vertices. Numbers 0, 1 and 2 become (-1, -1), (3, -1) and (-1, 3), so the square from -1 to
    /// 1 lies wholly inside and the rest is clipped away. vAt is 0 to 2 along the triangle's two
    /// short sides, which makes it exactly 0 to 1 across the visible part: the texture coordinate
    /// every fragment stage here reads by. One triangle also has no diagonal seam, as two would.
    /// </summary>
    public const string Screen = """
        out vec2 vAt;
        void main() {
            vec2 p = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
            vAt = p * 0.5 + 0.5;
            gl_Position = vec4(p, 0.0, 1.0);
        }
        """;

    /// <summary>How open each spot is to the sky, judged by what stands near it in the picture.</summary>
    public const string Corners = """
        in vec2 vAt;
        out vec2 oOpen;                              // and how far away it is
        uniform sampler2D uDepth;
        uniform vec2 uLens, uReach;                  // half the picture one metre away; the nearest and farthest depth
        const float Radius = 0.34;

        vec3 seen(vec2 at) {
            ivec2 size = textureSize(uDepth, 0), pixel = clamp(ivec2(at * vec2(size)), ivec2(0), size - 1);
            at = (vec2(pixel) + 0.5) / vec2(size);
            float depth = texelFetch(uDepth, pixel, 0).r * 2.0 - 1.0;
            float z = 2.0 * uReach.x * uReach.y / (uReach.y + uReach.x - depth * (uReach.y - uReach.x));
            return vec3((at * 2.0 - 1.0) * uLens * z, z);
        }
        // Of the two neighbours the nearer in depth lies on the same surface.
        vec3 along(vec3 here, vec2 at, vec2 step) {
            vec3 on = seen(at + step) - here, back = here - seen(at - step);
            return abs(on.z) < abs(back.z) ? on : back;
        }
        void main() {
            // One pixel inside the edge, so that there are neighbours on all sides.
            vec2 texel = 1.0 / vec2(textureSize(uDepth, 0)), at = clamp(vAt + texel * 0.25, texel * 1.5, 1.0 - texel * 1.5);
            vec3 here = seen(at);
            oOpen = vec2(1.0, here.z);
            if (here.z > 45.0) return;
            vec3 n = normalize(cross(along(here, at, vec2(0.0, texel.y)), along(here, at, vec2(texel.x, 0.0))));
            // Near things have small corners: without this a hand's breadth of counter would lie in deep shade.
            float radius = clamp(here.z * 0.08, 0.04, Radius);
            // Each of sixteen neighbouring pixels looks into other directions; the finish blends them.
            vec2 cell = floor(mod(gl_FragCoord.xy, 4.0));
            float turn = (cell.x * 4.0 + cell.y) * 2.39996, wide = min(radius / here.z, 0.25), sum = 0.0;
            for (int i = 0; i < 10; i++) {
                float angle = turn + float(i) * 2.39996, far = sqrt((float(i) + 0.5) / 10.0);
                vec2 spot = at + vec2(cos(angle), sin(angle)) * far * wide * 0.5 / uLens;
                // Nothing is known beyond the edge of the picture.
                if (any(greaterThan(abs(spot - 0.5), vec2(0.5)))) continue;
                vec3 way = seen(spot) - here;
                way *= Radius / radius;
                float size = dot(way, way);
                sum += max(dot(way, n) - 0.05 - here.z * 0.003, 0.0) / (size + 0.02) * max(1.0 - size / (Radius * Radius), 0.0);
            }
            oOpen.x = mix(clamp(1.0 - sum * 0.2, 0.0, 1.0), 1.0, smoothstep(25.0, 45.0, here.z));
        }
        """;

    /// <summary>Blends the sixteen neighbours that lie on the same surface, however it leans.</summary>
    public const string Blend = """
        in vec2 vAt;
        out vec2 oOpen;
        uniform sampler2D uCorners;

        vec2 at(ivec2 pixel) { return texelFetch(uCorners, clamp(pixel, ivec2(0), textureSize(uCorners, 0) - 1), 0).rg; }
        float slope(float here, ivec2 pixel, ivec2 step) {
            float on = at(pixel + step).g - here, back = here - at(pixel - step).g;
            return abs(on) < abs(back) ? on : back;
        }
        void main() {
            ivec2 pixel = ivec2(gl_FragCoord.xy);
            vec2 here = at(pixel), lean = vec2(slope(here.g, pixel, ivec2(1, 0)), slope(here.g, pixel, ivec2(0, 1)));
            vec2 sum = vec2(here.r, 1.0) * 0.01;
            for (int i = 0; i < 16; i++) {
                ivec2 aside = ivec2(i % 4, i / 4) - 2;
                vec2 there = at(pixel + aside);
                float off = abs(there.g - here.g - dot(lean, vec2(aside)));
                sum += vec2(there.r, 1.0) * step(off, 0.008 + here.g * 0.002 + 0.12 * dot(abs(lean), vec2(1.0)));
            }
            oOpen = vec2(sum.x / sum.y, here.g);
        }
        """;

    /// <summary>What shines by itself: the picture keeps how much in its cover.</summary>
    public const string Bright = """
        in vec2 vAt;
        out vec4 oColour;
        uniform sampler2D uPicture;
        void main() {
            vec2 texel = 1.0 / vec2(textureSize(uPicture, 0));
            vec3 sum = vec3(0.0);
            for (int i = 0; i < 16; i++) {
                vec4 c = texture(uPicture, vAt + (vec2(i % 4, i / 4) - 1.5) * texel);
                sum += c.rgb * c.a;
            }
            oColour = vec4(sum / 16.0, 1.0);
        }
        """;

    /// <summary>
    /// Blurs along one direction only: run first with a sideways uStep and then with an upright
    /// one, it spreads light in a round shape for 26 reads a pixel instead of the 169 of a full 13
    /// by 13 square. The weights fall from 0.16 in the middle to 0.149 one step away and 0.012 at
    /// the sixth. Together they come to about 1.05, so each run brightens slightly; changing the
    /// number of steps, the 0.16 or the 14 changes the strength of the glow as well as its width.
    /// uStep is a share of the picture, not a number of pixels.
    /// </summary>
    public const string Blur = """
        in vec2 vAt;
        out vec4 oColour;
        uniform sampler2D uPicture;
        uniform vec2 uStep;
        void main() {
            vec3 sum = texture(uPicture, vAt).rgb * 0.16;
            for (int i = 1; i < 7; i++) {
                float weight = 0.16 * exp(-float(i * i) / 14.0);
                sum += (texture(uPicture, vAt + uStep * float(i)).rgb + texture(uPicture, vAt - uStep * float(i)).rgb) * weight;
            }
            oColour = vec4(sum, 1.0);
        }
        """;

    /// <summary>
    /// Joins picture, openness and glow. A plain enlargement of the half-size openness would bleed
    /// shade across outlines, so each of the four nearest texels is weighted by closeness in the
    /// picture and divided by its difference in depth. Pixel centre 10.5 gives spot 4.75: texel 4
    /// gets 0.25 and texel 5 gets 0.75. At 10 metres, one that lies a metre off in depth then
    /// counts about 84 times less. The constant 0.002 keeps the divisor above zero. Glow is added
    /// as a screen blend, which nears white without passing it: 0.5 under full glow becomes 0.775.
    /// </summary>
    public const string Finish = """
        in vec2 vAt;
        out vec4 oColour;
        uniform sampler2D uPicture, uCorners, uGlow, uDepth;
        uniform vec2 uReach;

        // The corners are known for every second pixel: each pixel listens to those at its own distance.
        float openness() {
            // The window may have more pixels than the picture.
            vec2 pixel = vAt * vec2(textureSize(uDepth, 0));
            float depth = texelFetch(uDepth, ivec2(pixel), 0).r * 2.0 - 1.0;
            float z = 2.0 * uReach.x * uReach.y / (uReach.y + uReach.x - depth * (uReach.y - uReach.x));
            ivec2 last = textureSize(uCorners, 0) - 1;
            vec2 spot = pixel * 0.5 - 0.5, part = fract(spot), sum = vec2(0.0);
            for (int i = 0; i < 4; i++) {
                ivec2 aside = ivec2(i & 1, i >> 1);
                vec2 there = texelFetch(uCorners, clamp(ivec2(floor(spot)) + aside, ivec2(0), last), 0).rg;
                vec2 near = mix(1.0 - part, part, vec2(aside));
                sum += vec2(there.r, 1.0) * near.x * near.y / (0.002 + z * 0.001 + abs(there.g - z));
            }
            return sum.x / sum.y;
        }
        void main() {
            // Shade keeps a cool tone: plain black would look like dirt.
            vec3 c = texture(uPicture, vAt).rgb * mix(vec3(0.30, 0.28, 0.42), vec3(1.0), openness());
            oColour = vec4(1.0 - (1.0 - c) * (1.0 - texture(uGlow, vAt).rgb * 0.55), 1.0);
        }
        """;

    /// <summary>For machines that afford one sample a pixel: where light meets dark, a pixel takes from both ways along the edge.</summary>
    public const string Soften = """
        in vec2 vAt;
        out vec4 oColour;
        uniform sampler2D uPicture;

        float light(vec2 at) { return dot(texture(uPicture, at).rgb, vec3(0.30, 0.59, 0.11)); }
        void main() {
            vec2 texel = 1.0 / vec2(textureSize(uPicture, 0)), aside = texel * vec2(1.0, -1.0);
            vec3 here = texture(uPicture, vAt).rgb;
            float a = light(vAt - texel), b = light(vAt + aside), c = light(vAt - aside), d = light(vAt + texel);
            float low = min(min(a, b), min(c, d)), high = max(max(a, b), max(c, d));
            oColour = vec4(here, 1.0);
            if (high - low < 0.04 + high * 0.06) return;
            // The light changes most across the edge.
            vec2 across = vec2(b + d - a - c, c + d - a - b), along = vec2(-across.y, across.x);
            // Flat edges have long steps: there it reaches farther.
            along *= texel / max(min(abs(along.x), abs(along.y)), length(along) * 0.15);
            vec3 near = (texture(uPicture, vAt - along * 0.17).rgb + texture(uPicture, vAt + along * 0.17).rgb) * 0.5;
            vec3 wide = near * 0.5 + (texture(uPicture, vAt - along * 0.5).rgb + texture(uPicture, vAt + along * 0.5).rgb) * 0.25;
            float mixed = dot(wide, vec3(0.30, 0.59, 0.11));
            oColour.rgb = mixed < low || mixed > high ? near : wide;
        }
        """;
}
