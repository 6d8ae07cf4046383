using Engine;

namespace Game;

/// <summary>
/// The hub of the running city: its managers sit beside it on one object that survives the reload of the play scene at
/// the start of each business day.
/// </summary>
public sealed class QVGameManager : Component
{
    static QVGameManager? _instance;

    static QVGameManager() => Run.OnEnd(static () => _instance = null);

    public QVGameManagerDayAndNight DayAndNight { get; private set; } = null!;

    /// <summary>None while no city runs.</summary>
    public static QVGameManager? Instance => _instance.IsAlive() ? _instance : null;

    public static bool HasInstance() => Instance is not null;

    public static SceneObject Build() => SceneObject.Build("QVGameManager", null, static root =>
    {
        root.Add<QVGameManager>();
        root.Add<QVGameManagerDayAndNight>();
    });

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        DayAndNight = Object.Get<QVGameManagerDayAndNight>()!;
        Object.Keep();
    }
}
