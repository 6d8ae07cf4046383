namespace Game;

/// <summary>Which entry counts when the design data names a key twice, and what an empty entry does.</summary>
enum KeyedBy { First, Last, FirstUntilEmpty }

static class Keyed
{
    /// <summary>The entries by their key, in order of first appearance. Keys without value are left out.</summary>
    public static Dictionary<TKey, T> By<TKey, T>(this IEnumerable<T?> entries, KeyedBy policy, Func<T, TKey> keyOf) where TKey : struct where T : class
    {
        var map = new Dictionary<TKey, T>();
        foreach (var entry in entries)
        {
            if (entry is null)
            {
                if (policy == KeyedBy.FirstUntilEmpty) break;
                continue;
            }
            var key = keyOf(entry);
            if (EqualityComparer<TKey>.Default.Equals(key, default)) continue;
            if (policy == KeyedBy.Last) map[key] = entry;
            else map.TryAdd(key, entry);
        }
        return map;
    }
}
