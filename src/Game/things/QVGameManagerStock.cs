using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Knows every thing that stands or lies in the running city, by its id and by its kind. It saves nothing: each morning it is
/// filled anew while the city is set up.
/// </summary>
public sealed partial class QVGameManagerStock : QVGameManagerBase
{
    // Fields and trash cans are only in maps of their own, all else also here.
    readonly Dictionary<ulong, QVPfInteractableObjectBase> _interactables = [];
    readonly Dictionary<ulong, QVPfFarmFieldBase> _farmFieldRefCache = [];
    readonly Dictionary<QVEntityTypeContainer, QVPfCounterBase> _counterCaches = [];
    readonly Dictionary<QVEntityTypeContainer, QVPfMenuServeTable> _menuServeTableCache = [];
    readonly Dictionary<ulong, QVPfTableBase> _tableCache = [];
    readonly Dictionary<ulong, QVPfFarmSiloBase> _farmSiloCache = [];
    readonly Dictionary<ulong, QVPfBoxShelf> _boxShelfCache = [];

    SceneObject? _rootInteractableObject;

    /// <summary>What is put down in the city hangs here.</summary>
    public SceneObject RootInteractableObject => _rootInteractableObject ??= Object.Part("_rootInteractableObject")!;

    public bool AddOrUpdateInstallableInventoryItem(QVPfInteractableObjectBase? item, bool enableInteractable, bool parentingAtManager)
    {
        if (!item.IsAlive()) return false;
        if (parentingAtManager) item.SetObjectParent(RootInteractableObject);
        _interactables[item.EntityID] = item;
        item.TryToSetInteractable(enableInteractable);
        // What people work or eat at can always be used.
        if (_AddToKind(item)) item.TryToSetInteractable(true);
        return true;
    }

    bool _AddToKind(QVPfInteractableObjectBase item)
    {
        switch (item)
        {
            case QVPfCounterBase counter: _counterCaches[item.EntityType] = counter; break;
            case QVPfMenuServeTable table: _menuServeTableCache[item.EntityType] = table; break;
            case QVPfTableBase table: _tableCache[item.EntityID] = table; break;
            case QVPfFarmSiloBase silo: _farmSiloCache[item.EntityID] = silo; break;
            case QVPfBoxShelf shelf: _boxShelfCache[item.EntityID] = shelf; break;
            case QVPfServingStationBase station: _servingStationCache[item.EntityID] = station; break;
            case QVPfFarmSprinklerBase sprinkler:
                _sprinklerCache[item.EntityID] = sprinkler;
                sprinkler.RebuildWateringCacheByExternalRequest();
                break;
            case QVPfFarmProcessUnitBase machine:
                _MachinesOf(item.EntityType)[item.EntityID] = machine;
                if (_gameStarted) _RefreshProcessingUnitVisual(machine);
                break;
            default: return false;
        }
        return true;
    }

    /// <summary>Sets a saved thing up; true and none when it stands already.</summary>
    public bool CreateNewInventoryAt(QVDataTypeInteractableInfo inventoryInfo, Vector3 spawnAt, Quaternion rotation,
        out QVPfInteractableObjectBase? spawnedObject)
    {
        spawnedObject = null;
        if (_interactables.ContainsKey(inventoryInfo.ItemID)) return true;
        spawnedObject = Pool.PopupEntity<QVPfInteractableObjectBase>(inventoryInfo.SelfType, RootInteractableObject);
        if (spawnedObject is null) return false;
        (spawnedObject.EntityID, spawnedObject.RotationType) = (inventoryInfo.ItemID, inventoryInfo.RotationType);
        spawnedObject.Object.SetPose(spawnAt, rotation);
        spawnedObject.SetFacilityOpened(inventoryInfo.IsOpened);
        return AddOrUpdateInstallableInventoryItem(spawnedObject, true, false);
    }

    /// <summary>
    /// Forgets a thing. Furniture and machines go back to the pool in any case, boxes and decorations only on request: who
    /// throws a box away returns it himself.
    /// </summary>
    public bool RemoveInteractableObject(ulong id, float durationEffect, bool destroyObject)
    {
        bool isKnown = _interactables.Remove(id, out var thing);
        if (_containerBoxCaches.Remove(id, out var box) && box.IsAlive() && box.BoxShelfStorageRef is { BoxShelfRef: not null } place)
        {
            place.PopupBox(Object);
            box.BoxShelfStorageRef = null;
        }
        var ofKind = Take(_tableCache) ?? Take(_farmSiloCache) ?? Take(_servingStationCache) ?? Take(_sprinklerCache)
            ?? Take(_boxShelfCache) ?? Take(_cookers) ?? Take(_farmProcessUnits);
        var toReturn = ofKind ?? (destroyObject ? thing : null);
        if (toReturn.IsAlive())
        {
            toReturn.TryToSetInteractable(false);
            toReturn.DestroySelf(0, durationEffect);
        }
        return isKnown || ofKind is not null;

        QVPfInteractableObjectBase? Take<T>(Dictionary<ulong, T> things) where T : QVPfInteractableObjectBase =>
            things.Remove(id, out var found) ? found : null;
    }

    public void Counter_Register(QVPfCounterBase? counter)
    {
        if (!counter.IsAlive()) return;
        InstallableArea_TryToAdd(counter.InstallableAreaForBeverageMachine);
        AddOrUpdateInstallableInventoryItem(counter, true, false);
    }

    public void MenuServeTable_Register(QVPfMenuServeTable? table) => AddOrUpdateInstallableInventoryItem(table, true, false);

    public void FarmField_Register(QVPfFarmFieldBase? farmField)
    {
        if (!farmField.IsAlive() || farmField.EntityID == 0) return;
        if (!farmField.IsFacilityOpened()) farmField.SetFacilityOpened(true);
        _farmFieldRefCache[farmField.EntityID] = farmField;
        Sprinkler_NotifyFarmFieldRelocatingComplete(farmField);
    }

    public void FarmField_Unregister(ulong farmFieldID)
    {
        if (!_farmFieldRefCache.ContainsKey(farmFieldID)) return;
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.OnFarmFieldRemoved(farmFieldID);
        _farmFieldRefCache.Remove(farmFieldID);
    }

    public QVPfFarmFieldBase? FarmField_Get(ulong farmFieldID) => _farmFieldRefCache.GetValueOrDefault(farmFieldID);
    public QVPfTableBase? Table_Get(ulong tableID) => _tableCache.GetValueOrDefault(tableID);
    public QVPfBoxShelf? BoxShelf_Get(ulong boxShelfID) => _boxShelfCache.GetValueOrDefault(boxShelfID);
    public QVPfCounterBase? Counter_Get(QVEntityTypeContainer counterType) =>
        _counterCaches.GetValueOrDefault(counterType) is var counter && counter.IsAlive() ? counter : null;
    public QVPfMenuServeTable? MenuServeTable_Get(QVEntityTypeContainer tableType) =>
        _menuServeTableCache.GetValueOrDefault(tableType) is var table && table.IsAlive() ? table : null;

    // To read only. They may name things that are gone.
    public Dictionary<ulong, QVPfFarmFieldBase> FarmField_GetAll() => _farmFieldRefCache;
    public Dictionary<QVEntityTypeContainer, QVPfCounterBase> Counter_GetAll() => _counterCaches;
    public Dictionary<QVEntityTypeContainer, QVPfMenuServeTable> MenuServeTable_GetAll() => _menuServeTableCache;
    public Dictionary<ulong, QVPfTableBase> Table_GetAll() => _tableCache;
    public Dictionary<ulong, QVPfBoxShelf> BoxShelf_GetAll() => _boxShelfCache;

    protected override void _OnStartGame()
    {
        _processingPollElapsedSec = 0;
        _processingUnitDirtyQueue.Clear();
        _RefreshAllProcessingUnits();
    }

    protected override void _MyUpadate()
    {
        if (_gameStarted) _UpdateForProcessingUnits(Time.Delta);
    }

    // Whatever is kept of the old city would name things that the pool hands out again for the next one.
    protected override void _OnStopGame() => Cleanup();

    /// <summary>What the pool made goes back to it; what belongs to the city goes with it.</summary>
    public override void Cleanup()
    {
        // Who returns may ask for something here.
        foreach (var thing in _interactables.Values.ToList())
        {
            if (!thing.IsAlive()) continue;
            if (ArchiveID.IsDefaultID(thing.EntityID)) thing.Cleanup();
            else thing.DestroySelf();
        }
        InstallArea_Hide();
        _interactables.Clear();
        _farmFieldRefCache.Clear();
        _containerBoxCaches.Clear();
        _counterCaches.Clear();
        _menuServeTableCache.Clear();
        _tableCache.Clear();
        _farmSiloCache.Clear();
        _boxShelfCache.Clear();
        _servingStationCache.Clear();
        _sprinklerCache.Clear();
        _cookers.Clear();
        _farmProcessUnits.Clear();
        _processingUnitDirtyQueue.Clear();
        _installAreas.Clear();
        _trashCanForPlayer.Clear();
        _trashCanIndoor.Clear();
    }
}
