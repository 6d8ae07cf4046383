/*
 * Gives Silk.NET a table of OpenGL functions that live in this process, so that painting code runs
 * without a graphics card. Open maps each function name to one of a few stubs: those that must
 * answer something write a plausible value, and the others return 0.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

/// <summary>A graphics driver that agrees to everything and draws nothing: what remains of a picture is the program's own part.</summary>
static unsafe class IdleDriver
{
    const int MajorVersion = 0x821B, MinorVersion = 0x821C;

    /// <summary>
    /// Shared by Create and Name, so that no two objects get the same name. It is raised before use
    /// because 0 means no object in OpenGL.
    /// </summary>
    static uint names;

    /// <summary>
    /// A pointer's signature must match its stub. glGenerateMipmap is left out of the glGen group
    /// because it fills no array of names: Name would write to an address that was never passed.
    /// </summary>
    public static GL Open() => GL.GetApi(static name => name switch
    {
        "glGetIntegerv" => (nint)(delegate* unmanaged[Cdecl]<int, int*, void>)&Tell,
        // Every shader is fine.
        "glGetShaderiv" or "glGetProgramiv" => (nint)(delegate* unmanaged[Cdecl]<uint, int, int*, void>)&Agree,
        "glCreateShader" or "glCreateProgram" => (nint)(delegate* unmanaged[Cdecl]<uint>)&Create,
        _ when name.StartsWith("glGen", StringComparison.Ordinal) && name != "glGenerateMipmap" => (nint)(delegate* unmanaged[Cdecl]<int, uint*, void>)&Name,
        _ => (nint)(delegate* unmanaged[Cdecl]<nint>)&Nothing,
    });

    /// <summary>
    /// Claims version 4.3, and 16 for any other limit asked for. Only one number is written.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Tell(int what, int* answer) => *answer = what switch { MajorVersion => 4, MinorVersion => 3, _ => 16 };

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Agree(uint thing, int what, int* answer) => *answer = 1;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static uint Create() => ++names;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Name(int count, uint* answer)
    {
        for (int i = 0; i < count; i++) answer[i] = ++names;
    }

    /// <summary>
    /// Stands for functions with any parameters: under Cdecl the caller clears the stack, so
    /// arguments that are not declared here do no harm.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static nint Nothing() => 0;
}
