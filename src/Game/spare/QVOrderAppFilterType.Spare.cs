namespace Game;

public static partial class QVOrderAppFilterType
{
    public enum QVKind { None = 0, FarmSource = 1000, Furniture = 2000 }

    /// <summary>The things of a list that pass the filter, in its order; none when nothing passes.</summary>
    public static List<QVEntityTypeContainer>? Util_ListFrom(IEnumerable<QVEntityTypeContainer>? things, QVType filterType)
    {
        var passed = things?.Where(pair => pair.HasValue() && IsFilteredIn(pair, filterType)).ToList();
        return passed is { Count: > 0 } ? passed : null;
    }
}
