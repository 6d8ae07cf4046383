using System.Numerics;
using Engine;

namespace Game;

/// <summary>Delivery boxes.</summary>
public sealed partial class QVGameManagerStock
{
    // Seconds of an hour of the store's clock.
    const double _hour = 60;

    readonly Dictionary<ulong, QVPfContainerBoxBase> _containerBoxCaches = [];

    /// <summary>Sets up a box with all that its record holds.</summary>
    public QVPfContainerBoxBase? CreateNewContainerBoxAt(QVArchiveTypeContainerBox boxInfo, Vector3 spawnAt, Quaternion boxRotation,
        ulong idForBoxName)
    {
        var (id, type) = (boxInfo.EntityIdentifier.EntityID, boxInfo.EntityIdentifier.EntityType);
        if (Pool.PopupEntity<QVPfContainerBoxBase>(type, RootInteractableObject) is not { } box) return null;
        if (idForBoxName != 0) box.Object.Name = $"{type.InteractableType}-{id}";
        (box.EntityID, box.RotationType) = (id, boxInfo.RotationType);
        box.Object.SetPose(spawnAt, boxRotation);
        box.RestoreBoxItems(boxInfo);
        // Nobody looks into a box of furniture.
        if (boxInfo.IsOpened && !QVInteractableType.CanInstallInteractableTypeAtPlace(box.PeekItemTypeInBox())) box.OpenBox(false);
        else box.CloseBox(false);
        box.TryToSetInteractable(true);
        box.EnableGravity(true);
        if (_interactables.TryAdd(id, box)) _containerBoxCaches[id] = box;
        return box;
    }

    /// <summary>A new one to collect in.</summary>
    public QVPfContainerBoxBase? CreateEmptyContainerBox(QVEntityTypeContainer boxType, Vector3 place, Quaternion turn)
    {
        var record = new QVArchiveTypeContainerBox
        {
            EntityIdentifier = new(Saves.ID.GetNextCommonID(), boxType),
            TransformValue = new() { OriginalPosition = place, OriginalRotation = turn, OriginalScale = Vector3.One },
        };
        if (CreateNewContainerBoxAt(record, place, turn, record.EntityIdentifier.EntityID) is not { } box) return null;
        CityRecord.StockContainerBox.AddNewBox(record, true);
        return box;
    }

    public Dictionary<ulong, QVPfContainerBoxBase> ContainerBox_GetAll() => _containerBoxCaches;
    public QVPfContainerBoxBase? ContainerBox_FindWithID(ulong boxID) => _containerBoxCaches.GetValueOrDefault(boxID);

    public QVPfContainerBoxBase? ContainerBox_FindWithContentsType(QVEntityTypeContainer type)
    {
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && _IsSame(box.PeekItemTypeInBox(), type)) return box;
        return null;
    }

    // Nothing waits for a flower pot.
    static readonly Func<QVPfContainerBoxBase, bool> _isToSetUp = static box => box.IsAlive() && box.BoxShelfStorageRef is null
        && box.PeekItemTypeInBox().InteractableType is not 0 and var thing && !QVInteractableType.IsTypeDecorator(thing);

    public int ContainerBox_CountToSetUp() => _containerBoxCaches.Values.Count(_isToSetUp);

    /// <summary>The nearest furniture or machine that waits in its box and still has a place somewhere.</summary>
    public QVEntityTypeContainer ContainerBox_FindToSetUp(Vector3 posFrom) => _containerBoxCaches.Values.Where(_isToSetUp)
        .OrderBy(box => Vector3.DistanceSquared(box.Position, posFrom))
        .Select(static box => box.PeekItemTypeInBox()).Distinct().FirstOrDefault(InstallArea_HasRoomFor);

    /// <summary>What only lies about is in no thing's way.</summary>
    public void ContainerBox_MakeRoomFor(Bounds thing)
    {
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive()) box.MakeRoomFor(thing);
    }

    /// <summary>The nearest empty one of the type that nobody is after.</summary>
    public QVPfContainerBoxBase? ContainerBox_FindEmptyNear(QVEntityTypeContainer type, Vector3 from, float reach)
    {
        var nearest = new Nearest<QVPfContainerBoxBase>(from);
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && box.EntityType == type && box.IsBoxEmpty() && box.CanPickUp(isByPlayer: false) && Vector3.Distance(box.Position, from) < reach) nearest.Offer(box, box.Position);
        return nearest.Best;
    }

    /// <summary>One that stands about until the player brings it away: nobody else does, or not for an hour of the store's clock.</summary>
    /// <param name="wanted">None for whatever is in it; what stands on a shelf is in nobody's way then.</param>
    public QVPfContainerBoxBase? ContainerBox_FindLeftToPlayer(QVEntityTypeContainer wanted = default)
    {
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && box.CanPickUp(isByPlayer: false) && box.PeekItemTypeInBox() is var goods
                && (wanted == default ? box.BoxShelfStorageRef is null : _IsSame(goods, wanted))
                && IsLeftToPlayer(goods, box.LiesForSeconds > _hour)) return box;
        return null;
    }

    /// <summary>There is a place for these goods or animals, and nobody is hired who brings them there.</summary>
    /// <param name="isStaffBusy">Who is hired for it does not get round to it. Seeds and animals only wait for their place.</param>
    public bool IsLeftToPlayer(QVEntityTypeContainer goods, bool isStaffBusy = false)
    {
        var seeds = goods.FarmSourceType;
        return goods.HasValue() && goods.InteractableType == 0
            && (isStaffBusy && seeds == 0 || !Saves.Staff.IsAnybodyHired(_WhoBrings(goods)))
            && (seeds != 0 ? !MissingFieldFor(goods, isAhead: false).HasValue() : HasRoomFor(goods));
    }

    static QVStaffType.QVKind _WhoBrings(QVEntityTypeContainer goods) => goods.FarmSourceType switch
    {
        0 => QVStaffType.QVKind.Hauler,
        var seeds => QVFarmSourceType.IsTypeAnimal(seeds) ? QVStaffType.QVKind.RanchKeeper : QVStaffType.QVKind.Farmer,
    };

    /// <summary>Who brings what is in the box to its place, or why it has none; nothing about what the player puts up.</summary>
    public string WhatBecomesOf(QVPfContainerBoxBase box)
    {
        var (texts, goods) = (QVLocaleHandler.Instance, box.PeekItemTypeInBox());
        var (place, whoBrings) = (Design.EntityWrapper.CanBeAcceptedIn(goods), _WhoBrings(goods));
        if (!place.HasValue()) return "";
        bool isSource = goods.FarmSourceType != 0, isAnybodyHired = Saves.Staff.IsAnybodyHired(whoBrings);
        if (!isSource && !HasRoomFor(goods)) return texts.GetLocalizedString(QVLocaleHandler.WhatToDoNoRoomFor, texts.NameOfEntityType(goods));
        if (MissingFieldFor(goods, isAhead: false).HasValue() || isSource && isAnybodyHired && !_IsAnyFieldFor(box, whoBrings))
            return isAnybodyHired && QVFarmSourceType.IsTypeCrop(goods.FarmSourceType) && !MissingFieldFor(goods, isAhead: true).HasValue()
                ? texts.GetLocalizedString("Box_FarmerPlantsLater") : HowToMakeRoomFor(goods);
        // They don't get round to it.
        if (!isAnybodyHired || box.LiesForSeconds > _hour) return texts.GetLocalizedString("Box_BelongsIn", texts.NameOfEntityType(place));
        return texts.GetLocalizedString(whoBrings switch
        {
            QVStaffType.QVKind.Farmer => "Box_FarmerPlants",
            QVStaffType.QVKind.RanchKeeper => "Box_RancherTakes",
            _ => "Box_HaulerTakes",
        });
    }

    /// <summary>A free one may be kept for something else, whose seeds lie beside these.</summary>
    bool _IsAnyFieldFor(QVPfContainerBoxBase box, QVStaffType.QVKind whoBrings)
    {
        foreach (var field in _farmFieldRefCache.Values)
            if (CityRecord.Util_CanStaffPlaceFarmSourceNow(whoBrings, box, field)) return true;
        return false;
    }

    /// <summary>Seeds, a tree or animals for this field lie in a box, and somebody is hired who brings them there.</summary>
    public bool IsSomebodyComingTo(QVPfFarmFieldBase field)
    {
        if (!field.IsTended) return false;
        foreach (var box in _containerBoxCaches.Values)
            if (CityRecord.Util_CanStaffPlaceFarmSourceNow(QVStaffType.KindAt(field.EntityType), box, field)) return true;
        return false;
    }

    public QVPfContainerBoxBase? ContainerBox_FindEmptyBox()
    {
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && box.IsBoxEmpty()) return box;
        return null;
    }

    /// <summary>One of those in which the harvest is carried.</summary>
    public QVPfContainerBoxBase? ContainerBox_FindCrate()
    {
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && QVInteractableType.IsTypeContainerBoxForFarmProduce(box.EntityType.InteractableType)) return box;
        return null;
    }
}
