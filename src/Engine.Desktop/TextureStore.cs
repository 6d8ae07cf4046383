/*
 * Sends a picture to video memory the first time it is bound and remembers its texture id, so that
 * later binds only look it up. Needs the OpenGL context current on the calling thread.
 */
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>The pictures that surfaces of the world use, in video memory.</summary>
sealed class TextureStore
{
    readonly GL gl;
    readonly Dictionary<Picture, uint> known = [];
    readonly uint white;

    public TextureStore(GL gl)
    {
        this.gl = gl;
        white = Send(gl.GenTexture(), 1, 1, [255, 255, 255, 255]);
    }

    /// <summary>Puts a picture where the shader reads it; none is plain white.</summary>
    public void Bind(Picture? picture)
    {
        // Comes first, since the binds below and in Send act on the active unit.
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Base);
        if (picture is null)
        {
            gl.BindTexture(TextureTarget.Texture2D, white);
            return;
        }
        if (!known.TryGetValue(picture, out uint texture))
            known[picture] = texture = Send(gl.GenTexture(), picture.Width, picture.Height, picture.Pixels);
        gl.BindTexture(TextureTarget.Texture2D, texture);
    }

    uint Send(uint id, int width, int height, ReadOnlySpan<byte> pixels)
    {
        gl.BindTexture(TextureTarget.Texture2D, id);
        Sheet.SendWhole(gl, width, height, pixels);
        // This filter needs every level up to the highest, which SendWhole has set: 8 by 2 pixels
        // give only one smaller level, 4 by 1.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        return id;
    }
}
