/*
 * Shows the offer for one kind of staff and tells its listeners of clicks; the code here neither
 * pays nor hires. SetStaffRole takes kind and prices, redraws and decides where to point. The
 * first frame works the prices out again from the number already hired, so these replace the given
 * ones if the role was set earlier. RefreshUI draws from the stored role and prices and from the
 * saved count of free hires, so both callers store the prices before it.
 */
using System.Globalization;
using Engine;
using Method = Game.QVPurchaseMethodType.QVType;

namespace Game;

/// <summary>Hires people of one trade without asking further: for good, for a day, or on trial.</summary>
public class QVPfUIManagingAppStaffItem : AppCard
{
    public Label? _textStaffRole, _textStaffName, _textStaffDescription, _textPermanantHiringCost, _textTemopraryHiringCost;
    public Image? _iconStaff;
    /// <summary>Both ways to pay for a day.</summary>
    public SceneObject? _rootButtonHireTemporiry;
    public QVPfUISimpleButton? _btnHirePermanantly, _btnHireTemporarilyByAD, _btnHireTemporarilyByEnergy, _btnHireForFree;

    int _energyPriceToHirePermanantly, _energyPriceToHireTemporary;

    /// <summary>
    /// Read at the click, so a derived card can report another method for the same button.
    /// </summary>
    protected virtual Method _PaidBy => Method.ByEnergy;

    public QVStaffType.QVKind StaffRole { get; private set; }
    public Action<QVPfUIManagingAppStaffItem>? OnButtonHirePermanantly { get; set; }
    public Action<QVPfUIManagingAppStaffItem, Method>? OnButtonHireTemporarily { get; set; }

    protected override void OnCreate()
    {
        _btnHirePermanantly!.OnButtonClicked = _ =>
        {
            // The pointer is cleared before the listener runs, so that a new one set by the
            // listener stays.
            _PointAt(null);
            OnButtonHirePermanantly?.Invoke(this);
        };
        _btnHireTemporarilyByAD!.OnButtonClicked = _ => HireFor(Method.ByAD);
        _btnHireTemporarilyByEnergy!.OnButtonClicked = _ => HireFor(_PaidBy);
        _btnHireForFree!.OnButtonClicked = _ => HireFor(Method.Free);

        void HireFor(Method method)
        {
            _PointAt(null);
            OnButtonHireTemporarily?.Invoke(this, method);
        }
    }

    /// <summary>Each further one costs more.</summary>
    protected override void OnFirstFrame()
    {
        // Without a role there is nothing to price or draw.
        if (StaffRole == QVStaffType.QVKind.None) return;
        int hired = Saves.Staff.Util_GetAllStaffKindCount(StaffRole, true, true);
        _energyPriceToHirePermanantly = Design.StaffInfo.PermanantHirePriceOf(StaffRole, hired);
        _energyPriceToHireTemporary = Design.StaffInfo.TemporaryHirePriceOf(StaffRole, hired);
        RefreshUI();
    }

    public void SetStaffRole(QVStaffType.QVKind kind, int energyToHirePermanently, int energyToHireTemporarily)
    {
        (StaffRole, _energyPriceToHirePermanantly, _energyPriceToHireTemporary) = (kind, energyToHirePermanently, energyToHireTemporarily);
        RefreshUI();
        // Whoever has tried somebody out knows the way.
        bool isWanted = AppGoal.Current is { } goal && goal.TargetStaffRole == kind
            && (goal.TaskType != QVTaskType.QVType.Task_HireStaff || Saves.Staff.GetTemporaryHireFreeCount(kind) == 0);
        // The goal must name this kind. For Task_HireStaff the count of free hires must also be 0;
        // after one trial the pointer is cleared instead.
        _PointAt(isWanted ? _btnHirePermanantly : null);
    }

    public virtual void RefreshUI()
    {
        var texts = QVLocaleHandler.Instance;
        _textStaffRole!.Text = texts.StaffRoleOf(StaffRole);
        _textStaffName!.Text = texts.StaffNameOf(StaffRole);
        _textStaffDescription!.Text = texts.StaffDescriptionOf(StaffRole);
        _textPermanantHiringCost!.Text = _energyPriceToHirePermanantly.ToString(CultureInfo.InvariantCulture);
        _textTemopraryHiringCost!.Text = _energyPriceToHireTemporary.ToString(CultureInfo.InvariantCulture);
        _iconStaff!.Show(Design.StaffInfo.IconOfStaff(StaffRole));
        // With a maximum of 1, a count of 0 offers the free hire and hides both paid ways for a
        // day; a count of 1 swaps them.
        bool isFree = Saves.Staff.GetTemporaryHireFreeCount(StaffRole) < Design.StaffInfo.GetStaffMaxFreeHireCount(StaffRole);
        _rootButtonHireTemporiry!.SetActive(!isFree);
        _btnHireForFree!.Object.SetActive(isFree);
    }
}
