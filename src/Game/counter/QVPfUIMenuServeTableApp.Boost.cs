/*
 * Ties the offer of an experience boost to its dialog box. The offer is disabled and
 * OnXPBoostApplied raised only when the dialog reports the boost as applied; otherwise the offer
 * stays.
 */
namespace Game;

/// <summary>Offers more experience for the day while the player serves.</summary>
public sealed partial class QVPfUIMenuServeTableApp
{
    public QVPfUIXPBoostByRV? _uiXPBoostByRV;

    protected override void OnCreate() => _uiXPBoostByRV?.OnButtonClicked = (offer, _) =>
        Pool.PopupObject<QVPfUIQueryXPBoost>(QVObjectPoolItemType.QVPfUIQueryXPBoost, null)?.ShowDialogBox(true, (isApplied, _) =>
        {
            if (!isApplied) return;
            offer.DisableRV();
            OnXPBoostApplied?.Invoke();
        });

    void _OfferXPBoost()
    {
        // The first allowed day itself counts; a boost that runs rules out another offer.
        if (Clock.GetCurrentGameTime().Day < Define.RV_MinDayToShowXPBoostByRVButton || Saves.Util_IsXPBoostActive()) return;
        _uiXPBoostByRV?.EnableRV();
        _uiXPBoostByRV?.TryToShow(withEffect: true);
    }
}
