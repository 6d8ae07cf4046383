using Engine;

namespace Game;

/// <summary>
/// How high things hop on their way into a box, onto a shelf or a tray: the height above the straight way, in parts of
/// the hop, from start to end. All end at 0, or things would come to rest in the air.
/// </summary>
public sealed class AnimationCurveManager : Component, IGameManager
{
    public enum QVAnimationCurveType
    {
        None = 0, PlacePatternCommon = 1, PlaceStock_Level1_HighToLow = 111, PlaceStock_Level1_LowToHigh = 112, PlaceStock_Level2_HighToLow = 121,
        PlaceStock_Level2_LowToHigh = 122, PlaceStock_Level3_HighToLow = 131, PlaceStock_Level3_LowToHigh = 132, PlaceMenuOrBagOnTray = 301,
    }

    // Up quickly, a moment at the top, then down with weight and a small rebound.
    static Curve Hop(float height, float topAt) => Curve.Through((0, 0), (topAt, height), (0.88f, 0), (0.94f, height * 0.07f), (1, 0));

    static readonly Dictionary<QVAnimationCurveType, Curve> curves = new()
    {
        { QVAnimationCurveType.PlacePatternCommon, Hop(0.45f, 0.42f) },
        { QVAnimationCurveType.PlaceStock_Level1_HighToLow, Hop(0.2f, 0.28f) },
        { QVAnimationCurveType.PlaceStock_Level1_LowToHigh, Hop(0.35f, 0.55f) },
        { QVAnimationCurveType.PlaceStock_Level2_HighToLow, Hop(0.28f, 0.3f) },
        { QVAnimationCurveType.PlaceStock_Level2_LowToHigh, Hop(0.45f, 0.58f) },
        { QVAnimationCurveType.PlaceStock_Level3_HighToLow, Hop(0.35f, 0.32f) },
        { QVAnimationCurveType.PlaceStock_Level3_LowToHigh, Hop(0.55f, 0.6f) },
        { QVAnimationCurveType.PlaceMenuOrBagOnTray, Hop(0.25f, 0.4f) },
    };

    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    public Curve? GetAnimationCurveFor(QVAnimationCurveType type) => curves.GetValueOrDefault(type);
}
