using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player is to do next, and how far he is.</summary>
public sealed class QVPfUINextTask : BehaviourProperty
{
    public SceneObject? _pivot, _rootNoProgress, _rootWithProgress;
    /// <summary>A tick over the arrow, for a moment after a goal was reached.</summary>
    public SceneObject? _rootDone;
    public Label? _textTaskNoProgress, _textTaskWithProgress;
    /// <summary>In the line of the bar, which goes beside the goal then: why that has to wait.</summary>
    public Label? _textDetour;
    public QVPfUIProgressBarEx? _progress;
    public QVPfUISimpleButton? _btnTask;
    public Image? _imgEffect;
    public float _imgEffectAlphaTo = 1;

    public static readonly Vector2 SecondLine = new(396, 30);
    // Beside the goal while the second line is taken.
    const float _shortBar = 96, _gap = 10, _barAbove = 52;

    int _currentTaskIndex, _nextTaskIndex;
    GoalDetour _detour;

    public Action<QVPfUINextTask>? OnButtonTaskClicked { get; set; }

    protected override void OnCreate()
    {
        _btnTask!.OnButtonClicked = _ =>
        {
            ShowTaskCompleteEffect();
            OnButtonTaskClicked?.Invoke(this);
        };
        _ShowSecondLine(false);
    }

    protected override void OnEnable()
    {
        QVLocaleHandler.Instance.OnLocaleChanged += RefreshUI;
        Messages.MoneyChanged.Listen(_OnMoneyChanged);
        Messages.EnergyChanged.Listen(_OnEnergyChanged);
    }

    protected override void OnDisable()
    {
        Messages.MoneyChanged.Leave(_OnMoneyChanged);
        Messages.EnergyChanged.Leave(_OnEnergyChanged);
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= RefreshUI;
    }

    /// <param name="withEffect">What has been reached stays for a moment, with a tick.</param>
    public void SetCurrentTaskIndex(int taskIndex, bool withEffect = false)
    {
        _nextTaskIndex = taskIndex;
        if (withEffect && _currentTaskIndex > 0 && taskIndex > _currentTaskIndex) _ShowDone();
        else if (!_rootDone!.IsSwitchedOn) _currentTaskIndex = taskIndex;
        RefreshUI();
    }

    void _ShowDone()
    {
        const float Seconds = 1.2f;
        if (_rootDone!.IsSwitchedOn) return;
        _rootDone.SetActive(true);
        _rootDone.Jump(1.5f);
        Tweens.Later(_rootDone, Seconds, () =>
        {
            _rootDone.SetActive(false);
            _currentTaskIndex = _nextTaskIndex;
            RefreshUI();
        });
    }

    void _OnMoneyChanged(float total) => RefreshUI();
    void _OnEnergyChanged(int total) => RefreshUI();

    /// <summary>While the way leads there. Otherwise the goal may still wait for money.</summary>
    public void ShowDetour(GoalDetour detour)
    {
        if (_detour == detour) return;
        _detour = detour;
        RefreshUI();
    }

    public void RefreshUI()
    {
        if (Design.TaskInfo.TaskOf(_currentTaskIndex) is not { } task) return;
        int total = task.TotalCountToComplete;
        string? detour = _rootDone!.IsSwitchedOn ? null : _detour.Text
            ?? (GoalPrice.StillMissing(task) is { } price ? QVLocaleHandler.Instance.GetLocalizedString(GoalDetour.StillMissing, price) : null);
        float? saved = total >= 2 || _rootDone.IsSwitchedOn ? null : GoalPrice.PartSaved(task);
        bool isCounted = total >= 2 || saved is not null, hasSecondLine = isCounted || detour is not null;
        _ShowSecondLine(hasSecondLine);
        (hasSecondLine ? _textTaskWithProgress : _textTaskNoProgress)!.Text = QVTaskType.DescriptionOfTask(task);
        _textDetour!.Text = detour ?? "";
        bool isBarBeside = isCounted && detour is not null;
        _textTaskWithProgress!.Object.Rectangle!.Fill(0, SecondLine.Y + 2, isBarBeside ? _shortBar + _gap : 0, 0);
        _progress!.Object.SetActive(isCounted);
        var bar = _progress.Object.Rectangle!;
        (bar.SizeDelta, bar.Offset) = isBarBeside ? (new(_shortBar, SecondLine.Y), new(0, _barAbove)) : (SecondLine, Vector2.Zero);
        if (!isCounted) return;
        int done = _rootDone.IsSwitchedOn ? total : Saves.PlayerTask.GetTaskClearedCount(_currentTaskIndex);
        _progress.SetCustomText(saved is { } part ? string.Create(CultureInfo.InvariantCulture, $"{(int)(part * 100)}%")
            : string.Create(CultureInfo.InvariantCulture, $"{done} / {total}"));
        _progress.SetValue(saved ?? (float)done / total, false);
    }

    void _ShowSecondLine(bool isShown)
    {
        _rootWithProgress!.SetActive(isShown);
        _rootNoProgress!.SetActive(!isShown);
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
