namespace Game;

/// <summary>Putting things up, moving and selling them.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Lifting a thing by holding it.
    void _OnTouchHoldBegin(QVPfEntityBase touchObject) { }
    void _OnTouchHolding(QVPfEntityBase? holdingObject, float factor) { }
    void _OnTouchHoldEnd(QVPfEntityBase holdingObject, bool success) { }
    void _OnHoldCanceled() { }

    void _UpdateForAimingForInstallableArea() { }
    void _UpdateForPositionOfInstallableObject() { }

    void _HandleActionMenu_Place_InstallableObject() { }
    void _HandleActionMenu_Place_InstallableObject_RotateNormal() { }
    void _HandleActionMenu_Place_InstallableObject_RotateInverse() { }
    void _HandleActionMenu_Place_InstallableObject_Cancel() { }
    void _HandleActionMenu_Furniture_Sell() { }
    void _HandleActionMenu_Farm_ChooseFarmFieldToInstall() { }

    /// <summary>No plot beside it is bought, so nobody could get there.</summary>
    bool _IsFarmZoneIsolated(QVInteractableType.QVType farmZoneType) => false;
}
