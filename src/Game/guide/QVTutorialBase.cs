using Engine;

namespace Game;

/// <summary>A hint that shows what to do, a few times and then never again.</summary>
public abstract class QVTutorialBase : QVObjectPoolItemBase
{
    public SceneObject? _pivot;
    public QVTutorialID.TutorialID _tutorialID;
    public bool _autoStartTutorial, _unscaledTime;
    /// <summary>Seconds until it ends by itself; 0 is never.</summary>
    public float _autoDestroyTime;

    /// <summary>Any press ends it.</summary>
    public bool DestroyOnMouseTouch { get; set; } = true;
    /// <summary>Called when it ends by a press or by its time.</summary>
    public Action? OnExit { get; set; }
    public bool IsStarted => false;
    public bool IsStartedOrPending => false;

    public override void InitializeObjectPool() => Initialize();
    public override void CleanupObjectPool() => Cleanup();

    public virtual void Initialize() { }
    public virtual void Cleanup() { }
    public virtual void StartTutorial(float delayTime) { }
    public virtual void StopTutorial() { }
    public virtual void ShowTutorial(bool bShow) => _pivot?.SetActive(bShow);
}
