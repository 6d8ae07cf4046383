using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using Engine.Desktop;
using Game;

/// <summary>
/// The runtime compiles a method when it is first called, so whatever the player does for the first time would stutter.
/// This lets it do so ahead of time, beside the start.
/// </summary>
static class ReadyCode
{
    const BindingFlags Own = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    public static void Warm() => new Thread(static () =>
    {
        foreach (var part in (Type[])[typeof(Run), typeof(Stage), typeof(GameContent)])
            foreach (var method in part.Assembly.GetTypes().SelectMany(static type => type.GetMethods(Own)))
                if (!method.IsAbstract && !method.ContainsGenericParameters) Compile(method);
    })
    { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    static void Compile(MethodInfo method)
    {
        try { RuntimeHelpers.PrepareMethod(method.MethodHandle); }
        // Then it waits for its first call, as it would without this.
        catch (Exception) { }
    }
}
