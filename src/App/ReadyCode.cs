using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using Engine.Desktop;
using Game;

/// <summary>
/// The runtime compiles a method when it is first called, so whatever the player does for the first time would stutter.
/// This lets it do so ahead of time, while the player still reads the greeting.
/// </summary>
public static class ReadyCode
{
    /// <summary>In each program the numbers of its methods begin here.</summary>
    const int FirstMethod = 0x06000001;

    /// <param name="start">What the start itself waits for: it has the processor first.</param>
    public static void WarmAfter(Task start) => new Thread(() => CompileAll(start)) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    static void CompileAll(Task start)
    {
        // Whether it failed is told to whoever needs what it makes.
        Task.WaitAny(start);
        // The physics come first: the first thing that falls needs them, and the build leaves out what fits itself to the processor.
        // By number, since the objects that describe methods would take a fifth of the first day's memory.
        foreach (var part in (Assembly[])[Assembly.Load("Jitter2"), typeof(Run).Assembly, typeof(Stage).Assembly, typeof(GameContent).Assembly])
            for (int method = FirstMethod; Compile(part.ManifestModule.ModuleHandle, method); method++) { }
        foreach (var type in typeof(GameContent).Assembly.GetTypes())
            if (type.IsValueType && !type.ContainsGenericParameters && !type.IsByRefLike) Compare(type);
    }

    /// <summary>False after the last one.</summary>
    static bool Compile(ModuleHandle part, int method)
    {
        try { RuntimeHelpers.PrepareMethod(part.ResolveMethodHandle(method)); }
        catch (ArgumentOutOfRangeException) { return false; }
        // An abstract one has no code, and a generic one waits for its first call.
        catch (Exception) { }
        return true;
    }

    /// <summary>Dictionaries and records have a comparer made for each type of value, which the build leaves out.</summary>
    static void Compare(Type type)
    {
        try
        {
            var comparer = (IEqualityComparer)typeof(EqualityComparer<>).MakeGenericType(type).GetProperty("Default")!.GetValue(null)!;
            object one = RuntimeHelpers.GetUninitializedObject(type), other = RuntimeHelpers.GetUninitializedObject(type);
            _ = (comparer.GetHashCode(one), comparer.Equals(one, other));
        }
        // An empty one need not be able to.
        catch (Exception) { }
    }
}
