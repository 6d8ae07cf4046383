namespace Engine;

/// <summary>Lets the player point at things while it is shown.</summary>
public sealed class FreeCursor : Component
{
    protected internal override void OnEnable() => Cursor.Free(this);
    protected internal override void OnDisable() => Cursor.Release(this);
}
