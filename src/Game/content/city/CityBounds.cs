using Engine;

namespace Game;

/// <summary>The floor under all feet, where people may walk and how far the player gets.</summary>
static class CityBounds
{
    public static void Build(SceneObject city)
    {
        var floor = city.Point("Floor", 5, 8, y: -0.5f);
        floor.Tag = TagName.TagGround;
        floor.Add<BoxCollider>().Size = new(140, 1, 90);

        foreach (var (west, east, south, north) in CityPlan.OpenGround) city.Ground(west, east, south, north);
        // The farm: its zones lie side by side.
        city.Ground(12, 60, -12, 30);
        city.Point("Farm", 36, 9).Blocks(48, 42, GroundKind.Private);
        for (int alley = 0; alley < CityPlan.Alleys; alley++)
        {
            float x = CityPlan.Alley(alley);
            city.Ground(x - 1.5f, x + 1.5f, -32, -20);
            city.Ground(x + 1.5f, x + 6, -32, -28);
        }

        // Round the player's ground, beginning at the street and going on against the clock.
        // Shop windows keep a step between them and the player's nose.
        city.Fence(-46, 62, -19.75f, -19.75f);
        city.Fence(61.75f, 61.75f, -20, 32);
        city.Fence(-17, 62, 32.15f, 32.15f);
        city.Fence(-17, -17, 32, 43);
        city.Fence(-22, -17, 43.15f, 43.15f);
        city.Fence(-22.1f, -22.1f, 0, 43);
        city.Fence(-33, -22, 0.15f, 0.15f);
        city.Fence(-33.15f, -33.15f, -12, 0);
        city.Fence(-46, -33, -11.85f, -11.85f);
        city.Fence(-45.75f, -45.75f, -20, -12);
    }
}
