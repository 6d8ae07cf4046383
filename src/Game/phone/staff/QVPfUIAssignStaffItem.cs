using Engine;

namespace Game;

/// <summary>A place in a team: taken, free or locked.</summary>
public sealed class QVPfUIAssignStaffItem : BehaviourProperty
{
    public SceneObject? _pivot, _rootAssigned, _rootNotAssigned, _rootLocked;
    public QVPfUISimpleButton? _btnStaff;
    public Image? _imgTemporaryHireIcon;
    public Label? _textStaffName;

    public ulong StaffID { get; private set; }
    public Action<QVPfUIAssignStaffItem>? OnButtonClicked { get; set; }

    public void SetAssignedMode(DescriptorElement.QVAssignedMode mode) { }
    public void SetHiredStatus(QVStaffType.QVHiringStatus status) { }
    public void SetStaffIcon(Sprite? sprite) => _btnStaff?.SetIcon(sprite);
    public void SetStaffName(string text) => _textStaffName?.Text = text;
    public void SetStaffID(ulong id) => StaffID = id;
}
