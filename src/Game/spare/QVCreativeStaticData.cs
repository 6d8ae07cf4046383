using Engine;

namespace Game;

/// <summary>What a film of the game plays and shows. The first one stays through all scenes.</summary>
public sealed class QVCreativeStaticData : Component
{
    static QVCreativeStaticData? _instance;

    static QVCreativeStaticData() => Run.OnEnd(static () => _instance = null);

    public static QVCreativeStaticData? Instance => HasInstance() ? _instance : null;
    public static bool HasInstance() => _instance.IsAlive();

    public QVCreativeStaticConfig Config = new();
    public QVCreativeStaticVisibleOption VisibleOption = new();

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            if (_instance != this) Object.Destroy();
            return;
        }
        _instance = this;
        Object.Keep();
    }
}
