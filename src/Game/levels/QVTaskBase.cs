using Engine;

namespace Game;

/// <summary>One thing to do in a stage. It starts in four steps, any of which may take time, and reports its end once.</summary>
public class QVTaskBase : Component
{
    bool _taskCompleted, _taskCompleteByFinish;
    float _playTimeForCallToAction;
    QVInputHandlerBase? _baseInputHandler;

    public bool _useForAccuracy;

    public QVStageBase? ParentStage { get; set; }
    public int TaskIndex { get; set; }
    public int TaskTotalCount { get; set; }
    public bool UseForAccuracy { get => _useForAccuracy; set => _useForAccuracy = value; }
    public bool IsTaskStarted { get; private set; }
    public bool IsTaskFirst => TaskTotalCount < 2 || TaskIndex == 0;
    public bool IsTaskLast => TaskTotalCount < 2 || TaskIndex >= TaskTotalCount - 1;

    /// <summary>The task, whether it succeeded, and whether it ended by itself.</summary>
    public Action<QVTaskBase, bool, bool>? OnTaskComplete { get; set; }
    public Action<QVTaskBase, float>? OnAccuracyChanged { get; set; }

    public float Accuracy
    {
        get => _accuracy;
        set
        {
            _accuracy = Math.Clamp(value, 0, 1);
            OnAccuracyChanged?.Invoke(this, _accuracy);
        }
    }
    float _accuracy;

    protected virtual void _MyAwake() { }
    protected virtual void _MyStart() { }
    protected virtual void _MyUpdate() { }

    /// <summary>Nothing has happened for a while: show the player what to do.</summary>
    public virtual void ShowCallToActionTutorial(bool bIsStartUpCTA) { }
    public virtual float GetAccuracy() => _accuracy;
    public virtual void DisableTask() { }
    public virtual void TaskAwake() { }

    public virtual IEnumerator<Wait> CoroutineInitialCamera() { yield break; }
    public virtual IEnumerator<Wait> CoroutineFinishActionCamera() { yield break; }
    public virtual IEnumerator<Wait> CoroutinePrepareTask() { yield break; }
    public virtual IEnumerator<Wait> CoroutinePlayCamera(bool waitUntilCameraFinish) { yield break; }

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
        IsTaskStarted = false;
        yield return Wait.Until(_CoroutineFinishAction(_taskCompleteByFinish, bTaskSuccess));
    }

    public virtual IEnumerator<Wait> CoroutineCompleteCamera() { yield break; }
    public virtual void CleanupByStageComplete() { }
    public virtual void CleanupByLevelComplete() { }

    /// <summary>Reports the end after a delay. Only the first report counts.</summary>
    public void InvokeTaskComplete(float delay, bool bSuccess, bool endTask)
    {
        if (_taskCompleted) return;
        _taskCompleted = true;
        _baseInputHandler?.SetEnabled(false);
        StartRoutine(Report());

        IEnumerator<Wait> Report()
        {
            if (delay > 0) yield return Wait.Seconds(delay);
            if (OnTaskComplete is null) yield break;
            _taskCompleteByFinish = endTask;
            OnTaskComplete(this, bSuccess, endTask);
        }
    }

    protected void _ResetCallToActionTutorialTime() => _playTimeForCallToAction = 0;

    protected override void OnCreate()
    {
        _baseInputHandler = Object.Get<QVInputHandlerBase>();
        _MyAwake();
    }

    protected override void OnFirstFrame() => _MyStart();

    protected override void OnFrame()
    {
        if (IsTaskStarted && GameState.gameState == GameState.State.Playing)
        {
            _playTimeForCallToAction += Time.Delta;
            if (_playTimeForCallToAction >= Define.TimeForInvokeCallToAction)
            {
                ShowCallToActionTutorial(false);
                _playTimeForCallToAction = 0;
            }
        }
        _MyUpdate();
    }
}
