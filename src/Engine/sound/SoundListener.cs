namespace Engine;

/// <summary>The ears of the player. There is one: the last that was switched on. Without any, all is heard as if nearby.</summary>
public sealed class SoundListener : Component
{
    public static SoundListener? Current { get; private set; }

    protected internal override void OnEnable() => Current = this;

    protected internal override void OnDisable()
    {
        if (Current == this) Current = null;
    }
}
