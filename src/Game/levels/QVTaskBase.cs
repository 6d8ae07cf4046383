/*
 * Gives a task its steps as overridable routines, which QVStageBase calls in turn: four to start,
 * two to complete, then the cleanups. Most are empty here; CoroutineStartTask and
 * CoroutineCompleteTask switch IsTaskStarted on and off. In between, OnFrame measures the time and
 * calls ShowCallToActionTutorial whenever enough has passed. The end is announced through
 * OnTaskComplete, which the stage sets.
 */
using Engine;

namespace Game;

/// <summary>One thing to do in a stage. It starts in four steps, any of which may take time, and reports its end once.</summary>
public partial class QVTaskBase : Component
{
    bool _taskCompleteByFinish;
    /// <summary>
    /// Play time since the last hint.
    /// </summary>
    float _playTimeForCallToAction;
    QVInputHandlerBase? _baseInputHandler;

    public bool _useForAccuracy;

    public QVStageBase? ParentStage { get; set; }
    public int TaskIndex { get; set; }
    public int TaskTotalCount { get; set; }
    public bool UseForAccuracy { get => _useForAccuracy; set => _useForAccuracy = value; }
    public bool IsTaskStarted { get; private set; }

    /// <summary>The task, whether it succeeded, and whether it ended by itself.</summary>
    public Action<QVTaskBase, bool, bool>? OnTaskComplete { get; set; }
    public Action<QVTaskBase, float>? OnAccuracyChanged { get; set; }

    protected virtual void _MyAwake() { }
    protected virtual void _MyStart() { }
    protected virtual void _MyUpdate() { }

    /// <summary>Nothing has happened for a while: show the player what to do.</summary>
    public virtual void ShowCallToActionTutorial(bool bIsStartUpCTA) { }
    public virtual void TaskAwake() { }

    /// <summary>
    /// An empty routine ends at once, so a stage waiting for a step that isn't overridden simply
    /// moves on.
    /// </summary>
    public virtual IEnumerator<Wait> CoroutineInitialCamera() { yield break; }
    public virtual IEnumerator<Wait> CoroutineFinishActionCamera() { yield break; }
    public virtual IEnumerator<Wait> CoroutinePrepareTask() { yield break; }
    public virtual IEnumerator<Wait> CoroutinePlayCamera(bool waitUntilCameraFinish) { yield break; }

    /// <summary>
    /// An override has to run this base version too: IsTaskStarted can only be set in this class,
    /// and without it no hint comes. A task outside a stage and level stays not started.
    /// </summary>
    public virtual IEnumerator<Wait> CoroutineStartTask()
    {
        if (ParentStage?.ParentLevel is not null) IsTaskStarted = true;
        yield break;
    }

    protected virtual IEnumerator<Wait> _CoroutineFinishAction(bool bTaskFinish, bool bSuccess)
    {
        if (bTaskFinish) yield return Wait.Until(CoroutineFinishActionCamera());
    }

    public virtual IEnumerator<Wait> CoroutineCompleteTask(bool bTaskSuccess)
    {
        // Cleared before the finishing action, so no hint appears while that is still running.
        IsTaskStarted = false;
        yield return Wait.Until(_CoroutineFinishAction(_taskCompleteByFinish, bTaskSuccess));
    }

    public virtual IEnumerator<Wait> CoroutineCompleteCamera() { yield break; }
    public virtual void CleanupByStageComplete() { }
    public virtual void CleanupByLevelComplete() { }

    protected override void OnCreate()
    {
        _baseInputHandler = Object.Get<QVInputHandlerBase>();
        _MyAwake();
    }

    protected override void OnFirstFrame() => _MyStart();

    protected override void OnFrame()
    {
        // Outside Playing the time stands still but is kept, so a pause doesn't begin the wait
        // anew.
        if (IsTaskStarted && GameState.gameState == GameState.State.Playing)
        {
            _playTimeForCallToAction += Time.Delta;
            if (_playTimeForCallToAction >= Define.TimeForInvokeCallToAction)
            {
                ShowCallToActionTutorial(false);
                // Starting again from zero makes the hint return after each further interval.
                _playTimeForCallToAction = 0;
            }
        }
        _MyUpdate();
    }
}
