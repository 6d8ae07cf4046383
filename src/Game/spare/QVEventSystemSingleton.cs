using Engine;

namespace Game;

/// <summary>Keeps one event system: a second one in the same scene removes itself.</summary>
public sealed class QVEventSystemSingleton : Component
{
    static QVEventSystemSingleton? _instance;

    static QVEventSystemSingleton() => Run.OnEnd(static () => _instance = null);

    protected override void OnCreate()
    {
        if (!_instance.IsAlive()) _instance = this;
        else if (_instance != this) Object.Destroy();
    }
}
