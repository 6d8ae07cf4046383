using Engine;

namespace Game;

/// <summary>Lets the key that leaves a screen press the button on this object. The screen that was opened last goes first.</summary>
sealed class BackKey : Component
{
    static readonly List<BackKey> open = [];

    static BackKey() => Run.OnEnd(open.Clear);

    protected override void OnEnable() => open.Add(this);
    protected override void OnDisable() => open.Remove(this);

    protected override void OnFrame()
    {
        if (open[^1] == this && Input.Take("Back")) Object.Get<QVPfUISimpleButton>()?._btnNormal?.Click();
    }
}
