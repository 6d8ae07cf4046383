using Engine;

namespace Game;

/// <summary>The store's walls and floor for feet, and on the ground that it has not reached yet the lawn between pier and court, and a closed garden.</summary>
static class StoreGrounds
{
    public static void Build(SceneObject section, int level)
    {
        float west = CityPlan.StoreWest(level), east = CityPlan.StoreEast, north = CityPlan.StoreNorth(level);
        const float Thick = 0.2f;
        section.Ground(west, east, 0, north);
        // Its own light keeps the room warm, most of all at night.
        new SceneObject("Light", section) { LocalPosition = new((west + east) / 2, 2.8f, north / 2) }
            .Add<Lamp>(lamp =>
            {
                (lamp.Colour, lamp.Strength, lamp.HaloSize) = (Colour.Of(0xffdcb4), 1.3f, 0);
                (lamp.Room, lamp.IsAlwaysOn) = (new((east - west) / 2, 3, north / 2), true);
            });
        // The sign and the awning light the court before the door.
        for (float x = west + 2; x < east; x += 4) section.Light(x, 2.4f, -1.5f, 6, 0.8f, 0);
        // The front is open where one pays and serves: the aim reaches the guests, counters and table close the way for feet.
        float at = west - Thick;
        foreach (var (from, to) in CityPlan.StoreOpenings)
        {
            section.Wall(at, from, -Thick, 0);
            at = to;
        }
        section.Wall(at, east + Thick, -Thick, 0);
        section.Wall(west - Thick, west, 0, north);
        section.Wall(west - Thick, east + Thick, north, north + Thick);
        section.Wall(east, east + Thick, 0, CityPlan.StaffDoor.From);
        section.Wall(east, east + Thick, CityPlan.StaffDoor.To, north);
        // The player's nose stays off walls and shelves, or the whole view would be one colour.
        section.Fence(west + 0.05f, west + 0.05f, 0, north);
        section.Fence(west, east, north - 0.25f, north - 0.1f);
        section.Fence(east - 0.05f, east - 0.05f, CityPlan.StaffDoor.To + 0.2f, north);
        if (level == CityPlan.TopStoreLevel) return;
        section.Ground(CityPlan.GardenWest, west - Thick, 0, north);
        // The garden's hedges.
        section.Wall(CityPlan.GardenWest, west - Thick, north, north + 0.5f);
        section.Wall(CityPlan.GardenWest, CityPlan.GardenWest + 0.5f, north + 0.5f, CityPlan.GardenNorth);
        section.Wall(CityPlan.GardenWest, east, CityPlan.GardenNorth - 0.5f, CityPlan.GardenNorth);
        section.Wall(east - 0.5f, east, north + Thick, CityPlan.GardenNorth);
    }

    static readonly ParticleSettings dust = new()
    {
        Seconds = 1.6f, Bursts = [(0, 9), (0.15f, 7)], Most = 20, Life = (0.8f, 1.5f), Speed = (0.8f, 2.2f), Size = (0.6f, 1.2f), Spread = 80,
        Radius = 0.8f, Gravity = -0.25f, Drag = 2.2f, Tints = [Colour.Of(Palette.Cream), Colour.White, Colour.Of(Palette.Sand)],
        Colours = [new(1, 1, 1, 0.9f), new(1, 1, 1, 0.7f), Colour.Clear], Sizes = [0.5f, 1, 1.5f],
    };

    /// <summary>Flies up along the walls that move when the store grows.</summary>
    public static void Dust(SceneObject shown, int level)
    {
        const float Step = 2.2f;
        float west = CityPlan.StoreWest(level) - 0.5f, north = CityPlan.StoreNorth(level) + 0.5f;
        for (float z = 0; z < north; z += Step) Cloud(west, z);
        for (float x = west; x < CityPlan.StoreEast; x += Step) Cloud(x, north);

        void Cloud(float x, float z) =>
            shown.Point("Dust", x, z, y: EffectTemplates.OverGround(dust).Y).Add<ParticleSystem>(cloud => (cloud.Settings, cloud.PlaysByItself) = (dust, false));
    }

    /// <summary>Where furniture may stand once the store has grown, instead of the floor of the first day.</summary>
    public static void Areas(SceneObject shown, int level)
    {
        var areas = shown.Point("_rootInstallArea", 0, 0);
        if (level > 0) areas.InstallArea(InstallGround.Store, -6.8f - 2 * level, 6.8f, 2.8f, 7.8f + 2 * level);
    }

    /// <summary>Hedges, lawn, beds and trees; each level has taken some away.</summary>
    public static Mesh Garden(int level)
    {
        float west = CityPlan.StoreWest(level) - 0.2f;
        float east = CityPlan.StoreEast;
        float north = CityPlan.StoreNorth(level) + 0.2f;
        float left = CityPlan.GardenWest;
        float back = CityPlan.GardenNorth;
        var m = new MeshBuilder($"Garden{level}");
        if (level == CityPlan.TopStoreLevel) return m.Build(0);
        m.Paint(Palette.Clover)
            .Flat((left + west) / 2, 0.004f, back / 2, west - left, back)
            .Flat((west + east) / 2, 0.004f, (north + back) / 2, east - west, back - north);
        Hedge(m, left, west, north + 0.08f, north + 0.08f);
        Hedge(m, left + 0.28f, left + 0.28f, north + 0.3f, back);
        Hedge(m, left, east, back - 0.28f, back - 0.28f);
        Hedge(m, east - 0.28f, east - 0.28f, north + 0.2f, back);
        for (int i = 0; i < 60; i++)
        {
            // Spread evenly, whatever the level.
            float x = left + 1.3f + i * 0.618f % 1 * 21.5f, z = 1.4f + i * 0.7548f % 1 * 15;
            if (x > west - 0.9f && z < north + 0.9f) continue;
            // Nothing stands in the way on the lawn.
            var (plant, scale) = (i % 10) switch
            {
                _ when z < north + 0.9f => (Greenery.FlowerOf(i), 1.5f),
                0 => (Greenery.AppleTree, 0.85f),
                5 => (Greenery.BlossomTree, 0.8f),
                2 or 7 => (Greenery.FlowerBush, 1.2f),
                3 => (Greenery.Bush, 1.2f),
                _ => (Greenery.FlowerOf(i), 1.5f),
            };
            m.Pose(x, 0, z, yaw: i * 47, scale: scale).Add(plant);
        }
        return m.Pose().Build(0);
    }

    static void Hedge(MeshBuilder m, float west, float east, float south, float north)
    {
        bool isAlongX = east - west > north - south;
        float length = isAlongX ? east - west : north - south;
        int parts = (int)MathF.Max(1, MathF.Round(length / 0.62f));
        for (int i = 0; i < parts; i++)
        {
            float at = (i + 0.5f) * length / parts, wide = length / parts * 0.8f;
            float x = isAlongX ? west + at : west, z = isAlongX ? south : south + at, thick = 0.33f + i % 2 * 0.03f;
            m.Paint((i % 3) switch { 0 => 0x4f9f4au, 1 => 0x5aad50u, _ => 0x549f4cu }, sway: 0.08f)
                .Ball(x, 0.42f, z, isAlongX ? wide : thick, 0.52f + i % 3 * 0.03f, isAlongX ? thick : wide, 9, 6, 0.12f);
            if (i % 2 == 0)
                m.Paint(i % 4 == 0 ? Palette.White : Palette.Candy, sway: 0.05f)
                    .Ball(x + 0.1f, 0.95f, z - 0.12f, 0.06f, 0.05f, 0.06f, 5, 4)
                    .Ball(x - 0.2f, 0.7f, isAlongX ? z - 0.26f : z + 0.2f, 0.06f, 0.06f, 0.05f, 5, 4);
        }
    }
}
