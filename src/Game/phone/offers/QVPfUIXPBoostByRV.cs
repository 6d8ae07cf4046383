namespace Game;

/// <summary>Offers more experience for a day, at the hand-off table.</summary>
public sealed class QVPfUIXPBoostByRV : OfferBanner
{
    public QVPfUISimpleButton? _btnApplyXPBoost;

    public Action<QVPfUIXPBoostByRV, QVPfUISimpleButton>? OnButtonClicked { get; set; }

    protected override void OnCreate()
    {
        _btnApplyXPBoost!.OnButtonClicked = button =>
        {
            if (IsOffering && IsShowing) OnButtonClicked?.Invoke(this, button);
        };
    }
}
