/*
 * Holds the two shader texts with which InterfacePainter draws its boxes. The vertex shader
 * spreads each box to four corners and passes on its values; the fragment shader then picks by
 * kind how a pixel gets its colour. Locations 0 to 8 must agree with the pointers that
 * InterfacePainter sets, and the kinds with its KindOf.
 */
namespace Engine.Desktop;

/// <summary>
/// Neither text names a version, because ShaderProgram puts that line in front.
/// </summary>
static class InterfaceShaders
{
    /// <summary>
    /// The corner comes from its number: 0 to 3 give (-1, -1), (1, -1), (-1, 1) and (1, 1). Panels
    /// are made larger by their soft edge and 1.5 units more, or the fading rim would be cut off;
    /// the clamp keeps the end colours there. The part's y is turned over, so its first edge lies
    /// at the top.
    /// </summary>
    public const string Vertex = """
        layout(location = 0) in vec4 iTurn;      // the element's axes on the canvas
        layout(location = 1) in vec4 iAt;        // its origin on the canvas, the box's middle in the element
        layout(location = 2) in vec4 iBox;       // half size, corner radius, soft edge
        layout(location = 3) in vec4 iPart;      // of the sheet, or the hole
        layout(location = 4) in vec4 iClip;
        layout(location = 5) in vec4 iShape;     // border, how much of the round, kind, grey
        layout(location = 6) in vec4 iHigh;
        layout(location = 7) in vec4 iLow;
        layout(location = 8) in vec4 iBorder;
        uniform mat4 uToClip;
        out vec2 vLocal, vPart, vPlace;
        out vec4 vFill;
        flat out vec4 vBox, vClip, vShape, vBorder, vHole;
        void main() {
            vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
            bool isPanel = iShape.z == 0.0;
            vLocal = corner * (iBox.xy + (isPanel ? max(iBox.w, 0.0) + 1.5 : 0.0));
            vec2 p = iAt.zw + vLocal;
            vPlace = iAt.xy + p.x * iTurn.xy + p.y * iTurn.zw;
            vPart = vec2(mix(iPart.x, iPart.z, corner.x * 0.5 + 0.5), mix(iPart.w, iPart.y, corner.y * 0.5 + 0.5));
            vFill = mix(iLow, iHigh, clamp(vLocal.y / iBox.y, -1.0, 1.0) * 0.5 + 0.5);
            vBox = iBox; vClip = iClip; vShape = iShape; vBorder = iBorder; vHole = iPart;
            gl_Position = uToClip * vec4(vPlace, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// The function away gives the distance to a rounded box, negative inside: with half size (10,
    /// 5) and radius 0, the point (12, 0) gives 2 and the middle -5. A round share of 0.25 keeps
    /// the quarter from the top to the right. Kind 4 colours what lies outside its hole. Dividing
    /// by the change from pixel to pixel makes edges about one pixel wide at any scale. With uLeast
    /// at 0 nothing is discarded.
    /// </summary>
    public const string Fragment = """
        in vec2 vLocal, vPart, vPlace;
        in vec4 vFill;
        flat in vec4 vBox, vClip, vShape, vBorder, vHole;
        uniform sampler2D uGlyphs, uSprites, uTexture;
        uniform float uLeast;                    // cover
        out vec4 oColour;                        // colour times cover

        float away(vec2 p, vec2 halfSize, float radius) {
            vec2 q = abs(p) - halfSize + radius;
            return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - radius;
        }
        void draw() {
            vec2 inside = min(vPlace - vClip.xy, vClip.zw - vPlace) / max(fwidth(vPlace.x), 1e-5) + 0.5;
            float seen = clamp(min(inside.x, inside.y), 0.0, 1.0);
            if (vShape.y < 1.0) {
                float angle = atan(vLocal.x, vLocal.y) / 6.2831853;
                if (fract(angle) > vShape.y) seen = 0.0;
            }
            float unit = max(fwidth(vLocal.x), fwidth(vLocal.y));
            if (vShape.z == 2.0) { oColour = vec4(vFill.rgb, 1.0) * vFill.a * texture(uGlyphs, vPart).r * seen; return; }
            vec4 c;
            if (vShape.z == 1.0 || vShape.z == 3.0) {
                c = vShape.z == 1.0 ? texture(uSprites, vPart) : texture(uTexture, vPart);
                c *= vec4(vFill.rgb * vFill.a, vFill.a) * seen;
                if (vShape.w > 0.0) c.rgb = vec3(dot(c.rgb, vec3(0.3, 0.55, 0.15))) * 0.9;
                oColour = c;
                return;
            }
            if (vShape.z == 4.0) {
                float hole = away(vLocal - vHole.xy, vHole.zw, vBox.z);
                oColour = vec4(vFill.rgb, 1.0) * vFill.a * smoothstep(-vBox.w - unit, unit, hole) * seen;
                return;
            }
            float d = away(vLocal, vBox.xy, vBox.z), soft = vBox.w;
            float cover = soft > 0.0 ? 1.0 - smoothstep(-soft, soft, d) : clamp(0.5 - d / unit, 0.0, 1.0);
            c = vFill;
            if (vShape.x > 0.0) c = mix(c, vec4(vBorder.rgb, max(vBorder.a, c.a)), clamp((d + vShape.x) / unit + 0.5, 0.0, 1.0) * step(0.001, vBorder.a));
            if (vShape.w > 0.0) c.rgb = vec3(dot(c.rgb, vec3(0.3, 0.55, 0.15))) * 0.9;
            oColour = vec4(c.rgb * c.a, c.a) * cover * seen;
        }
        void main() {
            draw();
            if (oColour.a < uLeast) discard;
        }
        """;
}
