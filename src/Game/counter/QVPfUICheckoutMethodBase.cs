using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>The pad on which the player settles a payment. It slides in from below; at first a hand shows which key comes next.</summary>
public abstract class QVPfUICheckoutMethodBase : QVObjectPoolItemBase
{
    const float SlideDuration = 0.75f, SlideDistance = 1024;

    public QVPaymentType _paymentType;
    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnBack, _btnReset, _btnConfirm;

    // The buttons of the lesson in their order, and how many of them were pressed.
    readonly List<QVPfUISimpleButton> _lesson = [];
    int _lessonStep;
    QVPfUIHandClick? _handClick;
    bool _isLessonRunning;

    /// <summary>The amount that is typed or laid out; the second one when it is confirmed.</summary>
    public Action<QVPaymentType, float>? OnCheckoutChanged, OnCheckoutComplete;

    public QVPaymentType PaymentType => _paymentType;
    public float TotalPrice { get; set; }
    public float SubmittedCash { get; set; }

    /// <summary>What is typed or laid out so far.</summary>
    protected abstract float _Amount { get; }

    protected override void OnCreate()
    {
        _btnBack?.OnButtonClicked = _ => _TakeBack();
        _btnReset?.OnButtonClicked = _ => _Reset();
        _btnConfirm?.OnButtonClicked = _ => OnCheckoutComplete?.Invoke(_paymentType, _Amount);
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool() => Cleanup();

    public virtual void Cleanup()
    {
        (OnCheckoutChanged, OnCheckoutComplete) = (null, null);
        StopCheckoutTutorial();
        _Clear();
        _StopSliding();
    }

    /// <summary>The change flies from one point to somewhere around the other.</summary>
    public virtual void StartCheckout(SceneObject? posFromInWorld, SceneObject? posToInWorld, Vector2 cashPositionHalfRange)
    {
        _Clear();
        _Slide(-SlideDistance, 0, Ease.OutBack);
    }

    /// <summary>Slides away and goes back to the pool.</summary>
    public virtual void StopCheckout() => _Slide(0, -SlideDistance, Ease.InBack).Then(() => DestroySelf());

    Tween _Slide(float from, float to, Ease ease)
    {
        _StopSliding();
        return Tweens.Value(_pivot, from, to, SlideDuration, _MoveTo).From(from).With(ease);
    }

    void _StopSliding()
    {
        if (_pivot.IsAlive()) Tweens.StopOf(_pivot);
        _MoveTo(0);
    }

    void _MoveTo(float height)
    {
        if (_pivot?.Rectangle is { } area) area.Offset = area.Offset with { Y = height };
    }

    protected abstract void _Clear();
    protected abstract bool _TryToTakeBack();

    /// <summary>The buttons that lead to the right amount; false when it can't be shown.</summary>
    protected abstract bool _TryToFillLesson(List<QVPfUISimpleButton> buttons);

    /// <summary>Where the hand of the lesson points.</summary>
    QVPfUISimpleButton? _Next => _lessonStep < _lesson.Count ? _lesson[_lessonStep] : _btnConfirm;

    /// <summary>False for a key that is not asked for while the lesson runs.</summary>
    protected bool _MayPress(QVPfUISimpleButton key) => !_isLessonRunning || _lesson.Count == 0 || key == _Next;

    protected void _TellChange(int lessonSteps)
    {
        _lessonStep = Math.Max(_lessonStep + lessonSteps, 0);
        _PointAtNext();
        OnCheckoutChanged?.Invoke(_paymentType, _Amount);
    }

    void _TakeBack()
    {
        if (_TryToTakeBack()) _TellChange(-1);
    }

    void _Reset()
    {
        _Clear();
        _TellChange(-_lessonStep);
    }

    public void StartCheckoutTutorial()
    {
        _lesson.Clear();
        if (_isLessonRunning || !_TryToFillLesson(_lesson)) return;
        (_isLessonRunning, _lessonStep) = (true, 0);
        _handClick ??= Pool.PopupObject<QVPfUIHandClick>(QVObjectPoolItemType.QVPfUIHandClick, _pivot);
        _PointAtNext();
    }

    public void StopCheckoutTutorial()
    {
        _isLessonRunning = false;
        if (_handClick.IsAlive()) _handClick.DestroySelf();
        _handClick = null;
    }

    void _PointAtNext()
    {
        if (_isLessonRunning) _handClick?.StartHandClick(_Next?.GetCenterPoint());
    }
}
