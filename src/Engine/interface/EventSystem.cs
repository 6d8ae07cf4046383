namespace Engine;

/// <summary>While none is active in the scene, no pointer meets the interface.</summary>
public sealed class EventSystem : Component
{
    static int active;

    static EventSystem() => Run.OnEnd(static () => active = 0);

    public static bool IsActive => active > 0;

    protected internal override void OnEnable() => active++;
    protected internal override void OnDisable() => active--;
}
