using Engine;

namespace Game;

/// <summary>Lets the key that leaves a screen press the button on this object. The screen that was opened last goes first.</summary>
sealed class BackKey : Component
{
    static readonly List<BackKey> open = [];

    static BackKey() => Run.OnEnd(open.Clear);

    /// <summary>Somebody waits for the key: it means nothing else now.</summary>
    public static bool IsWaited => open.Count > 0;

    protected override void OnEnable() => open.Add(this);
    protected override void OnDisable() => open.Remove(this);

    protected override void OnFrame()
    {
        if (open[^1] == this && Input.Take("Back")) Press();
    }

    /// <summary>Leaves the screen that was opened last.</summary>
    public static void Press() => open[^1].Object.Get<QVPfUISimpleButton>()?._btnNormal?.Click();
}
