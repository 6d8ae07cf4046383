namespace Game;

/// <summary>The names of tags and layers in the game's scenes.</summary>
public static partial class TagName
{
    public const string TagPlayer = "Player", TagAcceptInputOnGUI = "TagAcceptInputOnGUI", TagGround = "TagGround", TagWall = "TagWall", TagDoor = "TagDoor";

    public const string LayerTouchByDrag = "LayerTouchByDrag", LayerInteractable = "LayerInteractable", LayerIgnoreWithPlayer = "LayerIgnoreWithPlayer",
        LayerObstacle = "LayerObstacle", LayerFurnitureInstallable = "LayerFurnitureInstallable", LayerPlayer = "LayerPlayer", LayerOpening = "LayerOpening", LayerChair = "LayerChair";

    // The aim sees layers 0 to 23; what it must look through lies above.
    static readonly Dictionary<string, int> layers = new()
    {
        ["Default"] = 0,
        ["IgnoreRaycast"] = 2,
        ["UI"] = 5,
        [LayerTouchByDrag] = 6,
        [LayerInteractable] = 7,
        [LayerObstacle] = 8,
        [LayerFurnitureInstallable] = 9,
        ["LayerAnimal"] = 10,
        ["LayerOccluder"] = 11,
        [LayerOpening] = 12,
        [LayerChair] = 13,
        [LayerIgnoreWithPlayer] = 24,
        [LayerPlayer] = 25,
        ["LayerFence"] = 26,
    };

    /// <summary>-1 for a name that no layer has.</summary>
    public static int LayerOf(string name) => layers.GetValueOrDefault(name, -1);

    public static int GetLayerMaskForObstacle() => 1 << LayerOf(LayerObstacle);
    public static int GetLayerMaskForFurnitureInstallable() => 1 << LayerOf(LayerFurnitureInstallable);
    public static int GetLayerMaskForPlayer() => 1 << LayerOf(LayerPlayer);
}
