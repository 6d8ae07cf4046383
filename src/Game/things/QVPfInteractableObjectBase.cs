/*
 * Keeps whether a thing is opened and shows it by switching two parts of its template. The parts
 * are looked up in _SetUp, which runs once; methods that may be called early begin with
 * _VerifyAwake for that reason. SetFacilityOpened changes the state and redraws it, and staff are
 * let in only while it is opened and not being relocated. Cleanup closes it again for its next
 * life.
 */
using Engine;

namespace Game;

/// <summary>A thing that stands in the city and is used by people.</summary>
public abstract partial class QVPfInteractableObjectBase : QVPfEntityBase
{
    public QVDirectionType.QVDirection _pointIndicatorDirection = QVDirectionType.QVDirection.Down;

    SceneObject? _rootOpened, _rootClosed, _pointIndicator;
    QVCustomerWaitLine? _waitLine;
    bool _isFacilityOpened;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The state starts as closed and SetFacilityOpened returns early on an equal value, so the
        // first picture has to be drawn here.
        _UpdateVisualForOpened();
    }

    protected override void _SetUp()
    {
        base._SetUp();
        (_rootOpened, _rootClosed) = (Object.FindOwn("_rootOpened"), Object.FindOwn("_rootClosed"));
        _pointIndicator = Object.FindOwn("_pointIndicator");
        _waitLine = Object.Get<QVCustomerWaitLine>();
        _SetUpPlacing();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _waitLine?.Cleanup();
        _CleanupPlacing();
        SetFacilityOpened(false);
    }

    /// <summary>With a duration it shrinks before the pool gets it.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0)
    {
        if (durationEffect <= 0)
        {
            base.DestroySelf();
            return;
        }
        // Stops a flight still under way, which would otherwise go on moving it while it shrinks.
        _KillTween();
        Object.ScaleTo(0, durationEffect).After(delay).Then(() => base.DestroySelf());
    }

    public virtual QVCustomerWaitLine? WaitLine
    {
        get
        {
            _VerifyAwake();
            return _waitLine;
        }
    }

    public virtual bool IsFacilityOpened() => _isFacilityOpened;
    public override bool IsOpenToStaff => base.IsOpenToStaff && IsFacilityOpened() && !IsRelocating;

    public virtual void SetFacilityOpened(bool opened)
    {
        if (_isFacilityOpened == opened) return;
        _isFacilityOpened = opened;
        _VerifyAwake();
        _UpdateVisualForOpened();
    }

    protected virtual void _UpdateVisualForOpened()
    {
        _rootOpened?.SetActive(_isFacilityOpened);
        _rootClosed?.SetActive(!_isFacilityOpened);
    }

    public override SceneObject GetIndicatorPoint()
    {
        _VerifyAwake();
        return _pointIndicator ?? Object;
    }

    public override QVDirectionType.QVDirection GetIndicatorDirection() => _pointIndicatorDirection;
    public virtual void TryToShowTutorialHandForClick() { }
}
