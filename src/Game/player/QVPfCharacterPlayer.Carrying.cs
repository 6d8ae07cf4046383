using Engine;

namespace Game;

/// <summary>A box in the hands.</summary>
public sealed partial class QVPfCharacterPlayer
{
    SceneObject? _parentHand;
    QVPfVRToolBox? _VRToolBox;

    /// <summary>Where held things hang, with the tools.</summary>
    public void SetParentHand(SceneObject? parentHand, QVPfVRToolBox? VRToolBox) => (_parentHand, _VRToolBox) = (parentHand, VRToolBox);

    public QVPfContainerBoxBase? GetHoldingContainerBox() => _playerInteractables.CurrentHoldingBox;

    void _HandleActionMenu_PickUp() { }
    void _HandleActionMenu_Drop() { }
    void _HandleActionMenu_BoxOpen() { }
    void _HandleActionMenu_BoxClose() { }
    void _HandleActionMenu_BoxPlaceItem() { }
    void _HandleActionMenu_BoxThrowAway() { }
    void _HandleActionMenu_BoxPlaceAtShelf() { }

    /// <summary>Shows how much is in the box, or nothing without one.</summary>
    void _TryToCreateOrUpdateUIContainerBoxItemCountFor(QVPfContainerBoxBase? box) { }
}
