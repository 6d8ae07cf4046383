namespace Game;

/// <summary>The same for somebody who is hired already: he can be trained and sent elsewhere. Whoever shows it writes its texts.</summary>
public sealed class QVPfUIOrderAppPageStaffItem : QVPfUIManagingAppStaffItem
{
    public QVPfUISimpleButton? _btnUpgrade, _btnChangeWorkPlace;

    public Action<QVPfUIOrderAppPageStaffItem>? OnButtonUpgrade { get; set; }
    public Action<QVPfUIOrderAppPageStaffItem>? OnButtonChangeWorkPlace { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnUpgrade!.OnButtonClicked = _ => Tell(OnButtonUpgrade);
        _btnChangeWorkPlace!.OnButtonClicked = _ => Tell(OnButtonChangeWorkPlace);

        void Tell(Action<QVPfUIOrderAppPageStaffItem>? owner)
        {
            _PointAt(null);
            owner?.Invoke(this);
        }
    }

    protected override QVPurchaseMethodType.QVType _PaidBy => QVPurchaseMethodType.QVType.ByMoney;

    public void SetStaffRole(QVStaffType.QVKind kind) => SetStaffRole(kind, 0, 0);

    public override void RefreshUI() { }
}
