/*
 * Shows one place of a team by switching on one of three roots, and passes a press on with itself
 * as the argument, so the owner can read StaffID. The setters don't depend on each other, and
 * parts that are null are skipped.
 */
using Engine;
using Mode = Game.DescriptorElement.QVAssignedMode;

namespace Game;

/// <summary>A place in a team: taken, free or locked.</summary>
public sealed partial class QVPfUIAssignStaffItem : BehaviourProperty
{
    public SceneObject? _pivot, _rootAssigned, _rootNotAssigned, _rootLocked;
    public QVPfUISimpleButton? _btnStaff;
    public Image? _imgTemporaryHireIcon;

    public ulong StaffID { get; private set; }
    public Action<QVPfUIAssignStaffItem>? OnButtonClicked { get; set; }

    protected override void OnCreate() => _btnStaff?.OnButtonClicked = _ => OnButtonClicked?.Invoke(this);

    public void SetAssignedMode(Mode mode)
    {
        // None leaves the roots as they were.
        if (mode == Mode.None) return;
        _rootAssigned?.SetActive(mode == Mode.Assigned);
        _rootNotAssigned?.SetActive(mode == Mode.NotAssigned);
        _rootLocked?.SetActive(mode == Mode.Locked);
    }

    public void SetHiredStatus(QVStaffType.QVHiringStatus status) => _imgTemporaryHireIcon?.Enabled = status == QVStaffType.QVHiringStatus.HiredTemporarily;
    public void SetStaffIcon(Sprite? sprite) => _btnStaff?.SetIcon(sprite);
    public void SetStaffID(ulong id) => StaffID = id;

    public void Wave()
    {
        const float Swing = 16;
        if (_btnStaff?._icon?.Object is not { } face) return;
        // Two waves at once would both write the angle.
        Tweens.StopOf(face);
        // Three full swings in a second that die away: at part 1/12 the angle is 16 * 11/12, about
        // 14.7, and at part 1 it is zero, so the face ends upright.
        Tweens.Value(face, 0, 1, 1, part => face.LocalEuler = new(0, 0, Swing * MathF.Sin(part * MathF.Tau * 3) * (1 - part))).With(Ease.Linear);
    }

    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot?.SetActive(bShow);
}
