using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>Where things still find a place, for whoever does not look for it himself.</summary>
static class Ground
{
    /// <summary>On all ground that the player has, the free place nearest to that one.</summary>
    public static (Vector3 Middle, Quaternion Turn)? RoomFor(QVEntityTypeContainer type, Vector3 near) => Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfInstallableArea>())
        .Where(area => area.IsAreaActivated() && area.CanInteractableTypeBeInstalled(type.InteractableType))
        .Select(area => area.FindRoomFor(type, near)).Where(static room => room is not null)
        .OrderBy(room => Vector3.Distance(room!.Value.Middle, near)).FirstOrDefault();
}
