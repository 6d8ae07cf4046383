/*
 * Shows a list of staff in a fixed row of places and reports requests to change it.
 * SetAssignedStaffInfo copies the staff and fills the places; the buttons only invoke the owner's
 * callbacks and leave the list alone. After a change the owner must therefore call
 * SetAssignedStaffInfo again, or the row stays as it was.
 */
using Engine;
using Mode = Game.DescriptorElement.QVAssignedMode;
using Staff = Game.ArchiveGlobalStaff.QVStaffInfoData;

namespace Game;

/// <summary>A row of places for staff, with buttons to take one more and to let the last one go.</summary>
public sealed class QVPfUIAssignStaff : Component
{
    public QVPfUIAssignStaffItem[] _assignedStaffInfo = [];
    public QVPfUISimpleButton? _btnPlus, _btnMinus;
    public Label? _textTitle;
    public Image? _iconTitle;
    public bool _showStaffName = true;

    readonly List<Staff> _staff = [];

    /// <summary>Free for the owner.</summary>
    public int ItemIndex { get; set; } = -1;
    public Action<QVPfUIAssignStaff>? OnButtonPlusCrew { get; set; }
    public Action<QVPfUIAssignStaff, ulong>? OnButtonMinusCrew { get; set; }

    protected override void OnCreate()
    {
        _btnPlus!.OnButtonClicked = _ => OnButtonPlusCrew?.Invoke(this);
        _btnMinus!.OnButtonClicked = _ =>
        {
            // The last in the copied order goes first; with an empty list the press does nothing.
            if (_staff.Count > 0) OnButtonMinusCrew?.Invoke(this, _staff[^1].StaffID);
        };
        foreach (var place in _assignedStaffInfo)
            place.OnButtonClicked = pressed =>
            {
                // An ID of zero marks a place without a person, so a press there asks for nothing.
                if (pressed.StaffID != 0) OnButtonMinusCrew?.Invoke(this, pressed.StaffID);
            };
    }

    /// <summary>Places up to the first number are free, those up to the second locked, and the others do not show.</summary>
    public void SetAssignedStaffInfo(int maxInCurrentLevel, int maxInMaxLevel, Dictionary<ulong, Staff> staff)
    {
        // The list is a copy, so the minus button keeps to the row as shown even if the caller's
        // dictionary changes later.
        _staff.Clear();
        _staff.AddRange(staff.Values);
        for (int i = 0; i < _assignedStaffInfo.Length; i++)
        {
            var place = _assignedStaffInfo[i];
            var person = i < _staff.Count ? _staff[i] : null;
            place.Object.SetActive(i < maxInMaxLevel);
            // With limits 2 and 4 and one person, the places are assigned, free, locked and
            // locked, and a fifth is hidden. A person beyond the first limit still counts as
            // assigned.
            place.SetAssignedMode(person is not null ? Mode.Assigned : i < maxInCurrentLevel ? Mode.NotAssigned : Mode.Locked);
            place.SetHiredStatus(person?.HiringStatus ?? QVStaffType.QVHiringStatus.None);
            place.SetStaffIcon(person is null ? null : Design.StaffInfo.IconOfStaff(person.StaffRole));
            place.SetStaffID(person?.StaffID ?? 0);
            place.SetStaffName(person is not null && _showStaffName ? QVLocaleHandler.Instance.StaffNameOf(person.StaffRole) : "");
        }
        _btnPlus!.SetEnabled(_staff.Count < maxInCurrentLevel);
        _btnMinus!.SetEnabled(_staff.Count > 0);
    }

    public void SetTitleText(string text) => _textTitle!.Text = text;
    public void SetTitleIcon(Sprite? sprite) => _iconTitle!.Show(sprite);
    public SceneObject GetCenterPointForPlusButton() => _btnPlus!.GetCenterPoint();
    public SceneObject GetCenterPointForMinusButton() => _btnMinus!.GetCenterPoint();
}
