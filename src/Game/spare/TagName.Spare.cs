/*
 * Holds further tag names as constants, and a test for the obstacle layer.
 */
namespace Game;

public static partial class TagName
{
    public const string TagCameraAngleChanger = "TagCameraAngleChanger";
    public const string TagObstacle = "TagObstacle";
    public const string TagRoad = "TagRoad";
    public const string TagFinishLine = "TagFinishLine";
    public const string TagEnemy = "TagEnemy";
    public const string TagDrawableFloor = "TagDrawableFloor";
    public const string TagBorder = "TagBorder";
    public const string TagVehicle = "TagVehicle";

    /// <summary>
    /// Compares layer numbers through LayerOf; TagObstacle plays no part in it.
    /// </summary>
    public static bool IsLayerObstacle(int layer) => layer == LayerOf(LayerObstacle);
}
