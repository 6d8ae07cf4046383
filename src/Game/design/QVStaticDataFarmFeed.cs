/*
 * Gives an icon to water and feed types only when a non-null entry in the list names them, and
 * null to others.
 */
namespace Game;

/// <summary>What water and feed there are.</summary>
public sealed class QVStaticDataFarmFeed : QVStaticDataBase
{
    public sealed class QVFeedTypeInfo
    {
        public QVEntityTypeContainer FeedType { get; set; }
    }

    public List<QVFeedTypeInfo?> _allFeedInfo { get; set; } = [];

    public Engine.Sprite? IconOf(QVEntityTypeContainer pair) => _allFeedInfo.Exists(feed => feed?.FeedType == pair) ? Icons.Of(pair) : null;
}
