namespace Game;

public partial class QVStageBase
{
    public QVTaskBase[] TaskList => _taskList;
    public virtual void HandleShowStageSuccesAnim(Action onComplete) { }
    public virtual void HandleShowStageFailAnim(Action onComplete) { }

    /// <summary>The mean of all tasks as a whole number.</summary>
    public float GetAccuracy()
    {
        if (_taskList.Length == 0) return 0;
        float sum = 0;
        foreach (var task in _taskList) sum += task.GetAccuracy();
        return MathF.Truncate(sum / _taskList.Length);
    }

    public bool IsFirstTask(QVTaskBase task) => _taskList.Length > 0 && _taskList[0] == task;
}
