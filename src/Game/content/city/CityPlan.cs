using System.Numerics;

namespace Game;

/// <summary>
/// The measures of the city in metres. The origin lies in the middle of the store's front door, the front looks to -z.
/// Saves hold places in the city, so these numbers stay as they are.
/// </summary>
public static class CityPlan
{
    public const int TopStoreLevel = 5, FarmZones = 55, FishingZones = 9, TableZones = 10, Alleys = 8;
    public const float StoreEast = 7, GardenWest = -17, GardenNorth = 18;
    /// <summary>Where the kitchen's tiles begin; guests eat to the left of it.</summary>
    public const float KitchenWest = 1;

    /// <summary>The store grows to the left and to the back; its front and its right wall stay.</summary>
    public static float StoreWest(int level) => -7 - 2 * level;
    public static float StoreNorth(int level) => 8 + 2 * level;

    /// <summary>Between which places in the east wall the staff's door stands: wide enough for who comes round the corner.</summary>
    public static readonly (float From, float To) StaffDoor = (0.8f, 2.4f);
    /// <summary>From there people pass along the wall behind the first row of machines.</summary>
    public const float PassageWest = 5.9f, PassageNorth = 4.8f;
    /// <summary>The openings in the store's front from left to right: hand-off table, door, two counters.</summary>
    public static readonly (float From, float To)[] StoreOpenings = [(-6.2f, -2.2f), (-0.8f, 0.8f), (1.8f, 3.8f), (4.4f, 6.4f)];

    /// <summary>Where the player stands in the morning, with the store before him.</summary>
    public static readonly Vector3 Start = new(0, 0, -11);

    public static Vector3 FarmZone(int number) => new(15 + 6 * ((number - 1) % 8), 0, -9 + 6 * ((number - 1) / 8));
    public static Vector3 TableZone(int number) => new(-10.5f - 5 * ((number - 1) % 5), 0, -4 - 5 * ((number - 1) / 5));
    public static Vector3 FishingZone(int number) => new(-20.5f, 0, 4 + 4 * number);

    /// <summary>The middle of an alley between the houses, by which people come and go.</summary>
    public static float Alley(int number) => -40 + 12 * number;
    public static Vector3 Spawn(int alley) => new(Alley(alley) + 4.5f, 0, -31);
    public static Vector3 Exit(int alley) => new(Alley((alley + 4) % Alleys) + 4.5f, 0, -29.5f);

    /// <summary>How far north the winding path through the park runs at a place.</summary>
    public static float ParkPath(float x) => 25 + MathF.Sin((x + 5) * 0.35f) * 2.2f;

    /// <summary>Ground that is open to everybody: left, right, near, far.</summary>
    public static readonly (float West, float East, float South, float North)[] OpenGround =
    [
        (-46, 62, -20, -12), (-33, 12, -12, 0), (7, 12, 0, 32), (60, 62, -12, 32), (12, 60, 30, 32), (-17, 7, 18, 32), (-22, -17, 0, 43),
    ];
}
