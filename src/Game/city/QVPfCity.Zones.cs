/*
 * Keeps the city's farm, fishing and table plots by zone type, and picks which one is nearest,
 * emptiest or next for sale. _FindZones fills the three collections and then has the fence manager
 * index the farm plots on a grid. The test for bought neighbours reads that grid, and the farm's
 * signs follow from it; rebuilding the fences refreshes the signs too. The area installed on each
 * farm plot is a running sum, counted afresh from the save and then adjusted as things are added,
 * removed or moved.
 */
using System.Numerics;
using Engine;

namespace Game;

using Zone = QVInteractableType.QVType;

/// <summary>The plots of the farm, the quay and the terrace, their fences, and how full each plot of the farm is.</summary>
public sealed partial class QVPfCity
{
    /// <summary>The plots of one kind, in the order in which they lie.</summary>
    sealed class Plots<T> where T : QVPfZoneBase
    {
        /// <summary>
        /// Nothing is taken out, so it is walked in the order of finding, which GetNextToBuy needs.
        /// </summary>
        readonly Dictionary<Zone, T> _byType = [];

        public readonly List<Zone> Types = [];
        public Dictionary<Zone, T>.ValueCollection All => _byType.Values;

        /// <summary>
        /// Takes direct children that are switched on. Of two plots with the same type the first
        /// stays, and Types gets an entry only when the dictionary does. Without a root the
        /// collection stays empty.
        /// </summary>
        public void Find(SceneObject? root)
        {
            foreach (var child in root?.Children ?? [])
                if (child.IsSwitchedOn && child.Get<T>() is { } plot && _byType.TryAdd(plot.EntityType.InteractableType, plot))
                    Types.Add(plot.EntityType.InteractableType);
        }

        /// <summary>
        /// A destroyed plot keeps its entry, hence the check before it is handed out.
        /// </summary>
        public T? Get(Zone type) => _byType.GetValueOrDefault(type) is var plot && plot.IsAlive() ? plot : null;

        /// <summary>For what is sold in a row.</summary>
        public T? GetNextToBuy()
        {
            foreach (var plot in _byType.Values)
                if (!plot.IsPurchased()) return plot;
            return null;
        }

        public T? GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened)
        {
            var nearest = new Nearest<T>(position);
            // Opened means bought: each plot is let in by the flag for its own state, so with both
            // flags false the result is null.
            foreach (var plot in _byType.Values)
                if (plot.IsAlive() && (plot.IsPurchased() ? includeOpened : includeNotOpened)) nearest.Offer(plot, plot.Position);
            return nearest.Best;
        }
    }

    readonly Plots<QVPfZoneFarm> _farmZones = new();
    readonly Plots<QVPfZoneFishing> _fishingZones = new();
    readonly Plots<QVPfZoneTable> _tableZones = new();
    // Square metres of what stands on a plot.
    readonly Dictionary<Zone, float> _farmZoneInstallCountCache = [];
    QVPfFarmZoneFenceManager? _fenceManager;

    void _FindZones()
    {
        _farmZones.Find(Object.Part("_rootFarmZone"));
        _fishingZones.Find(Object.Part("_rootFarmZoneFishing"));
        _tableZones.Find(Object.Part("_rootTableZone"));
        // Needs the farm plots found above and _fenceManager, which OnCreate sets before it calls
        // this method.
        FarmZoneFence_RebuildIndex();
    }

    public QVPfZoneFarm? FarmZone_Get(Zone type) => _farmZones.Get(type);
    public QVPfZoneFarm? FarmZone_GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened) =>
        _farmZones.GetNearest(position, includeOpened, includeNotOpened);

    /// <summary>Where the player is led who wants to buy land: nobody sells him a plot without a way to it.</summary>
    public QVPfZoneFarm? FarmZone_GetNearestToBuy(Vector3 position)
    {
        var nearest = new Nearest<QVPfZoneFarm>(position);
        foreach (var zone in _farmZones.All)
            if (zone.IsAlive() && _IsNextToBuy(zone)) nearest.Offer(zone, zone.Position);
        // With no bought neighbour anywhere, as before the first purchase, the nearest unbought
        // plot has to do.
        return nearest.Best ?? FarmZone_GetNearest(position, false, true);
    }

    /// <summary>Of the plots that are bought, and have room for such a thing if a kind is named.</summary>
    public QVPfZoneFarm? FarmZone_GetLeastInstalled(QVEntityTypeContainer toInstall = default)
    {
        QVPfZoneFarm? emptiest = null;
        float least = float.MaxValue;
        foreach (var zone in _farmZones.All)
        {
            if (!zone.IsAlive() || !zone.IsPurchased()) continue;
            float area = FarmZoneInstalledCountCache_Get(zone.EntityType.InteractableType);
            // The strict comparison leaves a tie to the plot found first. A plot without an entry
            // counts as 0, and one without room is passed over however empty it is.
            if (area < least && (!toInstall.HasValue() || zone.HasRoomFor(toInstall))) (emptiest, least) = (zone, area);
        }
        return emptiest;
    }

    public List<Zone> FishingZone_GetAllTypes() => _fishingZones.Types;
    public QVPfZoneFishing? FishingZone_Get(Zone type) => _fishingZones.Get(type);

    public QVPfZoneTable? TableZone_Get(Zone type) => _tableZones.Get(type);

    /// <summary>The one that shows a board.</summary>
    public QVPfZoneTable? TableZone_GetNextToBuy() => _tableZones.GetNextToBuy();
    public QVPfZoneFishing? FishingZone_GetNextToBuy() => _fishingZones.GetNextToBuy();

    public bool FarmZoneFence_RebuildIndex() => _fenceManager?.IndexMap_Rebuild([.. _farmZones.All]) ?? false;

    /// <summary>The place of a plot on the grid of the farm.</summary>
    public bool FarmZoneFence_TryGetIndex(Zone farmZoneType, out (int X, int Y) index)
    {
        // Set beforehand because without a fence manager the call is skipped, and the out value
        // must still hold something.
        index = (-1, -1);
        return _fenceManager?.IndexMap_TryGet(farmZoneType, out index) ?? false;
    }

    public bool FarmZoneFence_TryGetFarmZone((int X, int Y) index, out QVPfZoneFarm? zone)
    {
        zone = null;
        return _fenceManager?.IndexMap_TryGetFarmZone(index, out zone) ?? false;
    }

    public bool FarmZoneFence_RebuildFences()
    {
        // Signs depend on the same purchases as fences, so they are renewed even if there is no
        // fence manager. The farm then has no grid, and its boards all go off.
        _RefreshSigns();
        return _fenceManager?.RebuildFences() ?? false;
    }

    /// <summary>A board on every plot would make a graveyard: only what can be bought next shows one.</summary>
    void _RefreshSigns()
    {
        foreach (var zone in _farmZones.All) zone.ShowSign(_IsNextToBuy(zone));
        Next(_fishingZones);
        Next(_tableZones);

        static void Next<T>(Plots<T> inARow) where T : QVPfZoneBase
        {
            // Null once the whole row is bought; no plot equals it, so every board goes off.
            var next = inARow.GetNextToBuy();
            foreach (var zone in inARow.All) zone.ShowSign(zone == next);
        }
    }

    bool _IsNextToBuy(QVPfZoneFarm zone)
    {
        // The plot must be unbought and share an edge with a bought one: for (2, 1) these are (1,
        // 1), (3, 1), (2, 0) and (2, 2). Diagonals do not count.
        return !zone.IsPurchased() && FarmZoneFence_TryGetIndex(zone.EntityType.InteractableType, out var at)
            && (IsBought(at.X - 1, at.Y) || IsBought(at.X + 1, at.Y) || IsBought(at.X, at.Y - 1) || IsBought(at.X, at.Y + 1));

        bool IsBought(int x, int y) => FarmZoneFence_TryGetFarmZone((x, y), out var neighbour) && neighbour!.IsPurchased();
    }

    public void FarmZoneFence_OnPurchasedStateChanged() => FarmZoneFence_RebuildFences();

    /// <summary>
    /// Starts from an empty table, so a second call does not count things twice. Without an archive
    /// the old sums stay.
    /// </summary>
    public bool FarmZoneInstalledCountCache_Rebuild(ArchiveCityWrapper? archiveCity)
    {
        if (archiveCity is null) return false;
        _farmZoneInstallCountCache.Clear();
        foreach (var field in archiveCity.StockFarmProduce.FarmField_GetAll().Values)
            FarmZoneInstalledCountCache_Add(field.EntityIdentifier.EntityType, field.ParentZoneType);
        foreach (var thing in archiveCity.StockEtcInCity.GetAllStocks().Values)
            FarmZoneInstalledCountCache_Add(thing.SelfType, thing.ParentZoneType);
        return true;
    }

    public bool FarmZoneInstalledCountCache_Add(QVEntityTypeContainer typeToInstall, QVEntityTypeContainer parentZoneType) =>
        _ChangeInstalledArea(parentZoneType.InteractableType, _AreaOf(typeToInstall));

    public bool FarmZoneInstalledCountCache_Remove(QVEntityTypeContainer typeToRemove, QVEntityTypeContainer parentZoneType) =>
        _ChangeInstalledArea(parentZoneType.InteractableType, -_AreaOf(typeToRemove));

    public void FarmZoneInstalledCountCache_Move(QVEntityTypeContainer moveFacility, QVEntityTypeContainer fromParentZoneType,
        QVEntityTypeContainer toParentZoneType)
    {
        // Removing and adding back need not cancel out: with 1 on record and a thing of 4, the
        // floor at 0 would leave 4.
        if (fromParentZoneType == toParentZoneType) return;
        FarmZoneInstalledCountCache_Remove(moveFacility, fromParentZoneType);
        FarmZoneInstalledCountCache_Add(moveFacility, toParentZoneType);
    }

    public float FarmZoneInstalledCountCache_Get(Zone farmZoneType) => _farmZoneInstallCountCache.GetValueOrDefault(farmZoneType);

    /// <summary>
    /// The footprint: 2 by 3 gives 6.
    /// </summary>
    static float _AreaOf(QVEntityTypeContainer type) => QVInteractableType.SizeOfEntity(type) is var size ? size.X * size.Y : 0;

    bool _ChangeInstalledArea(Zone zone, float squareMetres)
    {
        // Things outside the farm's plots, or without a footprint, are not recorded, and the
        // caller gets false.
        if (squareMetres == 0 || !QVInteractableType.IsTypeZoneFarm(zone)) return false;
        // Never below zero: taking 4 from 3 leaves 0, and still returns true.
        _farmZoneInstallCountCache[zone] = MathF.Max(FarmZoneInstalledCountCache_Get(zone) + squareMetres, 0);
        return true;
    }
}
