/*
 * Follows a touch held on a piece of furniture and, when it succeeds, hands the piece to placing.
 * Beginning and holding show the progress through _aim, while cancelling and ending hide it.
 * _CanLift is asked at each of these stages except cancelling, because the aim may have moved on
 * since the last one.
 */
namespace Game;

/// <summary>Lifting furniture by holding it for two seconds.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _OnTouchHoldBegin(QVPfEntityBase touchObject)
    {
        if (_automaticInputFlag || IsOccupyingSomething()) return;
        // While something is being placed the hold is reset; with a box in hand it is no longer
        // monitored.
        if (_playerInteractables.CurrentInstallingObject is not null) _inputSimulator?.ResetHoldTouch();
        else if (GetHoldingContainerBox() is not null) _inputSimulator?.StopMonitoringHold(false);
        else if (_CanLift(touchObject)) _ShowHolding(true, 0);
    }

    void _OnTouchHolding(QVPfEntityBase? holdingObject, float factor)
    {
        if (!_automaticInputFlag) _ShowHolding(holdingObject is not null && _CanLift(holdingObject), factor);
    }

    void _OnHoldCanceled() => _ShowHolding(false, 0);

    /// <summary>
    /// Hiding also sets the value back to 0, so the next hold does not start with old progress.
    /// </summary>
    void _ShowHolding(bool isShown, float factor)
    {
        _aim?.ProgressHoldingSetValue(isShown ? factor : 0);
        _aim?.ProgressHoldingShow(isShown);
    }

    /// <summary>What stands in the city from the start stays.</summary>
    bool _CanLift(QVPfEntityBase thing) =>
        _MeantBy(thing) == _playerInteractables.CurrentAimingTarget && _CanHoldInteractable(thing.EntityType) && _Lifted(thing) is { } lifted && !ArchiveID.IsDefaultID(lifted.EntityID);

    /// <summary>Who holds a place of a shelf means the shelf, and who holds dishes their table.</summary>
    static QVPfInstallableObjectBase? _Lifted(QVPfEntityBase thing) => thing switch
    {
        QVPfBoxShelfStorageBase place => place.BoxShelfRef,
        QVPfCustomerTrayTrash trash => trash.ParentTable,
        _ => thing as QVPfInstallableObjectBase,
    };

    void _OnTouchHoldEnd(QVPfEntityBase holdingObject, bool success)
    {
        _ShowHolding(false, 0);
        if (_automaticInputFlag || !success || !_CanLift(holdingObject)) return;
        // Can't be null here, because _CanLift has just required a result from _Lifted.
        var thing = _Lifted(holdingObject)!;
        // A table stays while guests sit at it or staff occupies it, with guests named first if
        // both apply. Other furniture is never refused here.
        string? refusal = thing is not QVPfTableBase table ? null
            : table.GetOccupiedChairCountForCustomer() > 0 ? "MessageCantReplaceTableDueToCustomer"
            : table.Staff_IsOccupying() ? "MessageCantReplaceTableDueToBusser"
            : null;
        if (refusal is not null)
        {
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey(refusal, 1);
            return;
        }
        Audio.PlaySfxHoldFurniture();
        Haptic.PlayShort();
        _BeginPlacing(thing, null);
        // Must follow _BeginPlacing, which sets the object that is snapped. The snapped position
        // makes placing and cancelling treat it as moved, not new.
        _playerInteractables.CurrentInstallingObject_TryToSnapOriginalPosition();
        RefreshActionMenusForExplorer();
    }
}
