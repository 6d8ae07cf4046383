using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player is to do next, and how far he is.</summary>
public sealed class QVPfUINextTask : BehaviourProperty
{
    public SceneObject? _pivot, _rootNoProgress, _rootWithProgress;
    public Label? _textTaskNoProgress, _textTaskWithProgress;
    public QVPfUIProgressBarEx? _progress;
    public QVPfUISimpleButton? _btnTask;
    public Image? _imgEffect;
    public float _imgEffectAlphaTo = 1;

    int _currentTaskIndex;

    public Action<QVPfUINextTask>? OnButtonTaskClicked { get; set; }

    protected override void OnCreate()
    {
        _btnTask!.OnButtonClicked = _ =>
        {
            ShowTaskCompleteEffect();
            OnButtonTaskClicked?.Invoke(this);
        };
        _ShowCounted(false);
    }

    protected override void OnEnable() => QVLocaleHandler.Instance.OnLocaleChanged += RefreshUI;

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= RefreshUI;
    }

    public void SetCurrentTaskIndex(int taskIndex)
    {
        _currentTaskIndex = taskIndex;
        RefreshUI();
    }

    public void RefreshUI()
    {
        if (Design.TaskInfo.TaskOf(_currentTaskIndex) is not { } task) return;
        int total = task.TotalCountToComplete;
        bool isCounted = total >= 2;
        _ShowCounted(isCounted);
        (isCounted ? _textTaskWithProgress : _textTaskNoProgress)!.Text = QVTaskType.DescriptionOfTask(task);
        if (!isCounted) return;
        int done = Saves.PlayerTask.GetTaskClearedCount(_currentTaskIndex);
        _progress!.SetCustomText(string.Create(CultureInfo.InvariantCulture, $"{done} / {total}"));
        _progress.SetValue((float)done / total, false);
    }

    void _ShowCounted(bool isCounted)
    {
        _rootWithProgress!.SetActive(isCounted);
        _rootNoProgress!.SetActive(!isCounted);
    }

    /// <summary>Flashes twice: something counted.</summary>
    public void ShowTaskCompleteEffect()
    {
        Tweens.StopOf(_imgEffect!.Object);
        _imgEffect.Colour = _imgEffect.Colour.WithCover(0);
        _imgEffect.CoverTo(_imgEffectAlphaTo, 0.15f).With(Ease.InOutSine).Repeat(4, swing: true);
    }

    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot!.SetActive(bShow);

    public Vector3 GetPosition() => Object.Rectangle?.Centre ?? Position;
    public SceneObject GetCenterPoint() => _pivot ?? Object;
}
