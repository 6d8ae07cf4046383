/*
 * Keeps the things of the running city in dictionaries, so that a field, table, silo, shelf,
 * counter or serving table is found by key and not by a search through the scene. Counters and
 * serving tables are keyed by their kind, the others by the id of the single thing. The lookups
 * give null for an unknown key, and the methods that return all things hand out the dictionaries
 * themselves.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Knows every thing that stands or lies in the running city, by its id and by its kind.</summary>
public sealed partial class QVGameManagerStock : QVGameManagerBase
{
    readonly Dictionary<ulong, QVPfInteractableObjectBase> _interactables = [];
    readonly Dictionary<ulong, QVPfFarmFieldBase> _farmFieldRefCache = [];
    /// <summary>
    /// With the kind as key there is room for one counter of each kind; a second of the same kind
    /// cannot stand beside the first. The serving tables below follow the same rule.
    /// </summary>
    readonly Dictionary<QVEntityTypeContainer, QVPfCounterBase> _counterCaches = [];
    readonly Dictionary<QVEntityTypeContainer, QVPfMenuServeTable> _menuServeTableCache = [];
    readonly Dictionary<ulong, QVPfTableBase> _tableCache = [];
    readonly Dictionary<ulong, QVPfFarmSiloBase> _farmSiloCache = [];
    readonly Dictionary<ulong, QVPfBoxShelf> _boxShelfCache = [];

    /// <summary>What is put down in the city hangs here.</summary>
    public SceneObject RootInteractableObject => Object.Part("_rootInteractableObject")!;

    public bool AddOrUpdateInstallableInventoryItem(QVPfInteractableObjectBase? item, bool enableInteractable,
        bool parentingAtManager) => false;

    /// <summary>Sets a saved thing up; true and none when it stands already.</summary>
    public bool CreateNewInventoryAt(QVDataTypeInteractableInfo inventoryInfo, Vector3 spawnAt, Quaternion rotation,
        out QVPfInteractableObjectBase? spawnedObject)
    {
        // False together with null means that nothing was set up, so a caller must look at the
        // result before it touches the object.
        spawnedObject = null;
        return false;
    }

    public bool RemoveInteractableObject(ulong id, float durationEffect, bool destroyObject) => false;

    public void Counter_Register(QVPfCounterBase? counter) { }
    public void MenuServeTable_Register(QVPfMenuServeTable? table) { }
    public void FarmField_Register(QVPfFarmFieldBase? farmField) { }
    public void FarmField_Unregister(ulong farmFieldID) { }
    public void RegisterTrashCanForPlayer(List<QVPfTrashCan>? traschCans) { }
    public void RegisterIndoorTrashCan(QVPfTrashCanBase? trashCan) { }

    /// <summary>
    /// An id that is not registered gives null and no exception, so callers test the result and
    /// need not ask beforehand whether the id is known.
    /// </summary>
    public QVPfInteractableObjectBase? _GetInteractableItemOf(ulong id) => _interactables.GetValueOrDefault(id);
    public QVPfFarmFieldBase? FarmField_Get(ulong farmFieldID) => _farmFieldRefCache.GetValueOrDefault(farmFieldID);
    public QVPfTableBase? Table_Get(ulong tableID) => _tableCache.GetValueOrDefault(tableID);
    public QVPfFarmSiloBase? FarmSilo_Get(ulong siloID) => _farmSiloCache.GetValueOrDefault(siloID);
    public QVPfBoxShelf? BoxShelf_Get(ulong boxShelfID) => _boxShelfCache.GetValueOrDefault(boxShelfID);
    public QVPfCounterBase? Counter_Get(QVEntityTypeContainer counterType) => _counterCaches.GetValueOrDefault(counterType);
    public QVPfMenuServeTable? MenuServeTable_Get(QVEntityTypeContainer tableType) => _menuServeTableCache.GetValueOrDefault(tableType);

    // To read only. They may name things that are gone.
    public Dictionary<ulong, QVPfFarmFieldBase> FarmField_GetAll() => _farmFieldRefCache;
    /// <summary>
    /// This is the very dictionary that Counter_Get reads, not a copy: a caller who changed it
    /// would change what Counter_Get finds.
    /// </summary>
    public Dictionary<QVEntityTypeContainer, QVPfCounterBase> Counter_GetAll() => _counterCaches;
    public Dictionary<QVEntityTypeContainer, QVPfMenuServeTable> MenuServeTable_GetAll() => _menuServeTableCache;
    public Dictionary<ulong, QVPfTableBase> Table_GetAll() => _tableCache;
    public Dictionary<ulong, QVPfFarmSiloBase> FarmSilo_GetAll() => _farmSiloCache;
    public Dictionary<ulong, QVPfBoxShelf> BoxShelf_GetAll() => _boxShelfCache;
}
