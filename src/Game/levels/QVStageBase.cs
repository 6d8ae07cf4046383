/*
 * Runs the tasks of a stage in list order on behalf of its level. HandleReadyStage wires the end
 * of each task and must come before HandleStartStage, which starts the first. A task's report
 * starts _CoroutineTaskEnded, which lets the task finish and then either starts the next one or
 * reports to the level through OnStageCleared. Accuracies collect in _taskAccuracy meanwhile and
 * become GameState.LevelAccuracy at the end.
 */
using Engine;

namespace Game;

/// <summary>A part of a level: runs its tasks one after another and ends with the last success or the first failure.</summary>
public partial class QVStageBase : Component
{
    readonly Dictionary<QVTaskBase, float> _taskAccuracy = [];
    readonly HashSet<QVTaskBase> _finishedTaskList = [];
    int _currentTask;

    public QVTaskBase[] _taskList = [];

    public QVLevelMapBase? ParentLevel { get; set; }
    public Action<QVStageBase>? OnStageReadyComplete { get; set; }
    public Action<QVStageBase, bool>? OnStageCleared { get; set; }

    protected virtual void _MyAwake() { }
    protected virtual void _MyStart() { }
    protected virtual void _MyUpdate() { }

    public void PrepareStage()
    {
        foreach (var task in _taskList) task.TaskAwake();
    }

    public virtual void HandleReadyStage()
    {
        foreach (var task in _taskList) task.OnTaskComplete = (ended, success, _) => StartRoutine(_CoroutineTaskEnded(ended, success));
        OnStageReadyComplete?.Invoke(this);
    }

    /// <summary>
    /// The list must hold at least one task, since the first is taken without a check.
    /// </summary>
    public virtual void HandleStartStage()
    {
        _currentTask = 0;
        StartRoutine(_CoroutineStartTask(_taskList[0]));
    }

    public virtual void HandleCleanupByStageComplete()
    {
        foreach (var task in _taskList) task.CleanupByStageComplete();
    }

    public virtual void HandleCleanupByLevelComplete()
    {
        foreach (var task in _taskList) task.CleanupByLevelComplete();
    }

    /// <summary>
    /// Each step is waited for before the next begins, so a slow camera holds the task back.
    /// </summary>
    static IEnumerator<Wait> _CoroutineStartTask(QVTaskBase task)
    {
        yield return Wait.Until(task.CoroutineInitialCamera());
        yield return Wait.Until(task.CoroutinePrepareTask());
        yield return Wait.Until(task.CoroutinePlayCamera(true));
        yield return Wait.Until(task.CoroutineStartTask());
    }

    IEnumerator<Wait> _CoroutineTaskEnded(QVTaskBase task, bool success)
    {
        // Add is false for a task that has already ended, so its closing steps run at most once.
        if (_finishedTaskList.Add(task))
        {
            yield return Wait.Until(task.CoroutineCompleteTask(success));
            yield return Wait.Until(task.CoroutineCompleteCamera());
        }
        // With three tasks, the first success makes the count 1 and starts the second task; the
        // third makes it 3 and clears the stage. A failure skips the remaining tasks and reports
        // false.
        bool all = _finishedTaskList.Count >= _taskList.Length;
        if (success && !all)
        {
            _currentTask++;
            yield return Wait.Until(_CoroutineStartTask(_taskList[_currentTask]));
            yield break;
        }
        // Stored before the report, so that whoever handles it finds the value.
        GameState.LevelAccuracy = _MeanAccuracyOfCountedTasks();
        OnStageCleared?.Invoke(this, success && all);
    }

    /// <summary>
    /// Counted accuracies of 0.8 and 0.6 give 0.7. With none counted the result is 0, which avoids
    /// dividing by zero.
    /// </summary>
    float _MeanAccuracyOfCountedTasks()
    {
        float sum = 0;
        int count = 0;
        foreach (var (task, accuracy) in _taskAccuracy)
            if (task.UseForAccuracy) (sum, count) = (sum + accuracy, count + 1);
        return count == 0 ? 0 : sum / count;
    }

    protected override void OnCreate()
    {
        if (_taskList.Length == 0) return;
        for (int i = 0; i < _taskList.Length; i++)
        {
            var task = _taskList[i];
            (task.ParentStage, task.TaskIndex, task.TaskTotalCount) = (this, i, _taskList.Length);
            // A later value replaces the earlier one, so a task enters the mean once, with its
            // latest accuracy.
            task.OnAccuracyChanged = (task, accuracy) => _taskAccuracy[task] = accuracy;
        }
        _MyAwake();
    }

    protected override void OnFirstFrame() => _MyStart();
    protected override void OnFrame() => _MyUpdate();
}
