/*
 * Puts the city together under one scene object. Two Lazy fields make the meshes of the blocks and
 * of the store's levels in parallel; Warm can force them early, otherwise the first Build does.
 * Build then adds the city's components, bounds, ground, houses, scenery, facilities and zones,
 * and hands the store to BuildStore, which lays out a section for every level.
 */
using Engine;

namespace Game;

/// <summary>The template of the first city: meshes of its blocks, ground to walk on and the named points that the game uses.</summary>
public static class City1
{
    /// <summary>The ground and the rows of houses, each one mesh. Nobody sees the shadows of the farthest rows.</summary>
    static readonly (Func<Mesh> Make, bool IsShadeless)[] blocks =
    [
        (CityGround.Land, true), (CityGround.Street, true), (CityGround.Paving, true), (CityGround.Paths, true), (CityGround.Quay, true),
        .. Enumerable.Range(0, CityPlan.Alleys + 1).Select(lot => ((Func<Mesh>)(() => Quarter.SouthRow(lot)), false)),
        (Quarter.StreetEnds, false), (Quarter.BackRow, true), (Quarter.OldTown, true),
    ];

    static readonly Material water = new("Water", MaterialKind.Water) { Colours = { [Material.BaseColour] = new(1, 1, 1, 0.82f) } };

    /// <summary>The meshes of the store for each of its levels.</summary>
    static readonly Lazy<(Mesh Walls, Mesh Roof, Mesh Front, Mesh Garden)[]> stores = new(() =>
    {
        var made = new (Mesh, Mesh, Mesh, Mesh)[CityPlan.TopStoreLevel + 1];
        // Each turn writes its own slot, so the array needs no lock. The makers run at the same
        // time, though, and must not change anything they share.
        Parallel.For(0, made.Length, level => made[level] =
            (StoreBuilding.Walls(level), StoreBuilding.Roof(level), StoreBuilding.Front(level), StoreGrounds.Garden(level)));
        return made;
    });

    static readonly Lazy<Mesh[]> meshes = new(() =>
    {
        var made = new Mesh[blocks.Length];
        Parallel.For(0, blocks.Length, i => made[i] = blocks[i].Make());
        return made;
    });

    /// <summary>Makes the meshes ahead of time, on any thread.</summary>
    public static void Warm()
    {
        // Reading Value is what starts the work. Lazy lets a single thread make the meshes, so a
        // Build that comes meanwhile waits and gets the same ones.
        _ = (meshes.Value, stores.Value);
        PersonBody.Warm();
    }

    public static void Build(SceneObject city)
    {
        city.Add<QVPfCity>(it => it._deliveryPointHalfSize = new(1.4f, 0.1f, 1.4f));
        Facilities.Points(city);
        CityBounds.Build(city);
        var land = new SceneObject("Land", city);
        for (int i = 0; i < blocks.Length; i++)
            if (blocks[i].IsShadeless) land.Flat(meshes.Value[i]);
            else land.Still(meshes.Value[i]);
        // The water is separate from the blocks because it needs its own translucent material.
        land.Flat(CityGround.Water, material: water);
        Quarter.ClockHands(city);
        Scenery.Build(city);
        Facilities.Build(city);
        Zones.Build(city);
        var fences = new SceneObject("_rootFence", city);
        city.Add<QVPfFarmZoneFenceManager>(it => it._rootFence = fences);
        BuildStore(new SceneObject("_store", city));
    }

    static void BuildStore(SceneObject store)
    {
        Facilities.StorePoints(store);
        var pivot = new SceneObject("_pivot", store);
        // The top level is included, matching the + 1 in the size of the stores array.
        for (int level = 0; level <= CityPlan.TopStoreLevel; level++)
        {
            var section = new SceneObject($"_sectionData_{level}", pivot);
            var shown = new SceneObject("_rootShow", section);
            var (walls, roof, front, garden) = stores.Value[level];
            // The building's origin lies on the store's east side. Its meshes are in city
            // coordinates, so they are moved back by the same distance and stay where they were
            // drawn; the garden hangs on the section's root and needs no shift.
            var building = shown.Point("_building", CityPlan.StoreEast, 0);
            foreach (var part in (ReadOnlySpan<Mesh>)[walls, roof, front]) building.Still(part, -CityPlan.StoreEast);
            shown.Still(garden);
            StoreGrounds.Dust(shown, level);
            StoreGrounds.Build(shown, level);
            Facilities.IndoorTrashCan(shown, level);
            StoreGrounds.Areas(shown, level);
            section.Add<QVPfStoreSection>()._size = new(CityPlan.StoreEast - CityPlan.StoreWest(level), CityPlan.StoreNorth(level));
        }
        StoreFront.Build(pivot);
        store.Add<QVPfStore>(it => it._customerMenuWaitingMaxCount = Facilities.WaitingGuests);
    }
}
