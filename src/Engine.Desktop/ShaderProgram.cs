/*
 * Compiles and links two shader texts and sets their uniforms by name. The constructor either
 * yields a linked program or throws NoWindowException with the driver's log. Use must come before
 * Set, since OpenGL sets uniforms of the program in use.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>A compiled shader pair that remembers where its settings are.</summary>
sealed unsafe class ShaderProgram : IDisposable
{
    readonly GL gl;
    readonly uint id;
    /// <summary>
    /// Also remembers -1 for names the program lacks; OpenGL ignores values set there.
    /// </summary>
    readonly Dictionary<string, int> places = [];

    public ShaderProgram(GL gl, string vertex, string fragment)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        foreach (var (kind, text) in ((ShaderType, string)[])[(ShaderType.VertexShader, vertex), (ShaderType.FragmentShader, fragment)])
        {
            uint shader = gl.CreateShader(kind);
            // The version has to be the first line, so the texts must not bring their own.
            gl.ShaderSource(shader, "#version 330 core\n" + text);
            gl.CompileShader(shader);
            if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0) throw new NoWindowException(gl.GetShaderInfoLog(shader));
            gl.AttachShader(id, shader);
        }
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0) throw new NoWindowException(gl.GetProgramInfoLog(id));
    }

    public void Use() => gl.UseProgram(id);
    public void Dispose() => gl.DeleteProgram(id);

    /// <summary>
    /// Asks the driver once for each name, then answers from the dictionary.
    /// </summary>
    int Place(string name)
    {
        if (!places.TryGetValue(name, out int place)) places[name] = place = gl.GetUniformLocation(id, name);
        return place;
    }

    public void Set(string name, int value) => gl.Uniform1(Place(name), value);
    public void Set(string name, float value) => gl.Uniform1(Place(name), value);
    public void Set(string name, Vector2 v) => gl.Uniform2(Place(name), v.X, v.Y);
    public void Set(string name, Vector3 v) => gl.Uniform3(Place(name), v.X, v.Y, v.Z);
    public void Set(string name, Vector4 v) => gl.Uniform4(Place(name), v.X, v.Y, v.Z, v.W);
    // The mathematics here multiplies rows; read column by column, as OpenGL does, its matrices fit as they are.
    public void Set(string name, Matrix4x4 m) => gl.UniformMatrix4(Place(name), 1, false, (float*)&m);
}
