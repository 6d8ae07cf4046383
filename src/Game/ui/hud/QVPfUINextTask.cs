/*
 * Draws one task as text, with a bar when it has to be done twice or more. SetCurrentTaskIndex
 * takes the new task; if a goal was reached, the old one stays with a tick until a delayed call
 * moves on. RefreshUI draws everything from the current index, the needed goods and the tick, and
 * each change of these ends in it, as does a change of language.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player is to do next, and how far he is.</summary>
public sealed partial class QVPfUINextTask : BehaviourProperty
{
    public SceneObject? _pivot, _rootNoProgress, _rootWithProgress;
    /// <summary>A tick over the arrow, for a moment after a goal was reached.</summary>
    public SceneObject? _rootDone;
    public Label? _textTaskNoProgress, _textTaskWithProgress;
    public QVPfUIProgressBarEx? _progress;
    public QVPfUISimpleButton? _btnTask;
    public Image? _imgEffect;
    public float _imgEffectAlphaTo = 1;

    /// <summary>
    /// The first is the task on show, the second the one last asked for. They differ only while the
    /// tick is on.
    /// </summary>
    int _currentTaskIndex, _nextTaskIndex;
    QVEntityTypeContainer _needed;

    public Action<QVPfUINextTask>? OnButtonTaskClicked { get; set; }

    protected override void OnCreate()
    {
        _btnTask!.OnButtonClicked = _ =>
        {
            ShowTaskCompleteEffect();
            OnButtonTaskClicked?.Invoke(this);
        };
        // The plain form stands until RefreshUI finds a task.
        _ShowCounted(false);
    }

    protected override void OnEnable() => QVLocaleHandler.Instance.OnLocaleChanged += RefreshUI;

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= RefreshUI;
    }

    /// <param name="withEffect">What has been reached stays for a moment, with a tick.</param>
    public void SetCurrentTaskIndex(int taskIndex, bool withEffect = false)
    {
        _nextTaskIndex = taskIndex;
        // Only a step forward from a real task earns the tick: 3 to 4 does, 0 to 1 at the start
        // and 4 to 2 do not.
        if (withEffect && _currentTaskIndex > 0 && taskIndex > _currentTaskIndex) _ShowDone();
        else if (!_rootDone!.IsSwitchedOn) _currentTaskIndex = taskIndex;
        RefreshUI();
    }

    void _ShowDone()
    {
        const float Seconds = 1.2f;
        // One delayed call is enough for several goals, as it reads _nextTaskIndex only when it
        // runs: 3 to 4 and soon after to 5 goes from 3 straight to 5.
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

    /// <summary>What he has to order or build first.</summary>
    public void ShowNeeded(QVEntityTypeContainer goods)
    {
        if (_needed == goods) return;
        _needed = goods;
        RefreshUI();
    }

    public void RefreshUI()
    {
        // Without a task for this index the last drawing stays.
        if (Design.TaskInfo.TaskOf(_currentTaskIndex) is not { } task) return;
        // The tick's object doubles as the mark that the task on show is done, so it must be
        // switched before RefreshUI is called.
        var (texts, total, isDone) = (QVLocaleHandler.Instance, task.TotalCountToComplete, _rootDone!.IsSwitchedOn);
        // A single step needs no bar. This also keeps the total from being zero in the division
        // below.
        bool isCounted = total >= 2;
        _ShowCounted(isCounted);
        // Left out beside the tick: what is missing no longer concerns a finished task.
        string needed = isDone || !_needed.HasValue() ? "" : $"\n{Screens.Red(texts.GetLocalizedString(QVLocaleHandler.TextStillMissing, texts.NameOfEntityType(_needed)))}";
        (isCounted ? _textTaskWithProgress : _textTaskNoProgress)!.Text = QVTaskType.DescriptionOfTask(task) + needed;
        if (!isCounted) return;
        // A finished task shows its full count, such as 5 / 5, without asking the save.
        int done = isDone ? total : Saves.PlayerTask.GetTaskClearedCount(_currentTaskIndex);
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
        // A second press would otherwise run two flashes at once on the same image.
        Tweens.StopOf(_imgEffect!.Object);
        _imgEffect.Colour = _imgEffect.Colour.WithCover(0);
        // Four swings are up, down, up, down: 0.6 seconds in all, ending clear as it began.
        _imgEffect.CoverTo(_imgEffectAlphaTo, 0.15f).With(Ease.InOutSine).Repeat(4, swing: true);
    }

    /// <summary>
    /// Switches the pivot only, so this component stays enabled and goes on hearing changes of
    /// language. The effect parameter has no influence here.
    /// </summary>
    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot!.SetActive(bShow);

    public Vector3 GetPosition() => Object.Rectangle?.Centre ?? Position;
}
