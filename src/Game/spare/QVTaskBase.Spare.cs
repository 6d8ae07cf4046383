using Engine;

namespace Game;

public partial class QVTaskBase
{
    bool _taskCompleted;

    public bool IsTaskFirst => TaskTotalCount < 2 || TaskIndex == 0;
    public bool IsTaskLast => TaskTotalCount < 2 || TaskIndex >= TaskTotalCount - 1;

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

    public virtual float GetAccuracy() => _accuracy;
    public virtual void DisableTask() { }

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
}
