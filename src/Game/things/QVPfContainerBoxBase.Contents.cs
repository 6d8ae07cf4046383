using System.Numerics;
using Engine;

namespace Game;

/// <summary>What is in the box. The saved record is kept in step by whoever puts things in and takes them out.</summary>
public partial class QVPfContainerBoxBase
{
    QVPfContainerBoxSpace? _containerBoxSpace;
    MeshRenderer? _body;

    QVPfContainerBoxSpace? _Space
    {
        get
        {
            _VerifyAwake();
            return _containerBoxSpace;
        }
    }

    /// <summary>What lies on top; none for an empty box.</summary>
    public QVEntityTypeContainer PeekItemTypeInBox() => _Space?.PeekInventoryItemType() ?? default;

    public int GetItemCountInBox() => _Space?.GetCurrentOccupyCount() ?? 0;
    public bool IsBoxEmpty() => _Space?.IsEmpty() ?? true;
    public bool IsBoxFull() => _Space?.IsFull() ?? false;
    public bool CanContainDifferentType() => _Space?.CanContainDifferentType() ?? false;

    /// <summary>Such harvest goes into such a box, which has room and nothing else in it.</summary>
    public bool Accepts(QVEntityTypeContainer harvest) => !IsBoxFull() && QVEntityTypeContainerUtility.GetDeliveryBoxType(harvest) == EntityType
        && (IsBoxEmpty() || QVEntityTypeContainer.CanStoreTogetherInContainerBox(PeekItemTypeInBox(), harvest));

    /// <summary>The unit counts as inside at once; with a duration a copy flies in after it.</summary>
    public bool TryToPushBoxItem(QVEntityIdentifier itemType, float delay = 0, float duration = 0, bool useSpawnPoint = false,
        Vector3 spawnPoint = default, Quaternion spawnRotation = default) =>
        _ChangeContents(_Space?.TryToPushInventoryItem(itemType, delay, duration, useSpawnPoint, spawnPoint, spawnRotation) ?? false);

    /// <summary>Puts back all that was saved, even if such a box holds less by now.</summary>
    public void RestoreBoxItems(QVArchiveTypeContainerBox saved)
    {
        _Space?.Restore(saved);
        // Also on an empty one: before, the same box may have held something else.
        _PrintFurniture(saved.StockType);
    }

    /// <summary>Furniture comes in cartons that show it.</summary>
    void _PrintFurniture(QVEntityTypeContainer contents)
    {
        if (EntityType.InteractableType != QVInteractableType.QVType.ContainerBox_Furniture || contents is not { InteractableType: not 0 and var furniture }) return;
        var (body, lid) = Goods.BoxOf(furniture);
        (_body!.Mesh, _door[0].Object.Get<MeshRenderer>()!.Mesh) = (body, lid);
    }

    /// <summary>Takes the top unit; one without an id when there is none.</summary>
    public QVEntityIdentifier TryToPopupBoxItem() => TryToPopupBoxItem(1) is [var top] ? top : QVEntityIdentifier.None;

    /// <summary>The top one first; none when there are fewer.</summary>
    public List<QVEntityIdentifier>? TryToPopupBoxItem(int cnt)
    {
        var taken = _Space?.TryToPopupEntityItem(cnt);
        _ChangeContents(taken is not null);
        return taken;
    }

    bool _ChangeContents(bool isChanged)
    {
        if (isChanged) _PrintFurniture(PeekItemTypeInBox());
        if (isChanged && IsHeldByPlayer) Object.ShowInFront(true);
        return isChanged;
    }

    // Where the next unit lies.
    public Vector3 GetBoxItemPosition() => _Space?.PeekPosition() ?? Position;
    public Quaternion GetBoxItemRotation() => _Space?.PeekRotation() ?? Rotation;
}
