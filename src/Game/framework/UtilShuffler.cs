namespace Game;

/// <summary>Mixes lists by a number of random swaps: a few leave most of a long list in place.</summary>
public static class UtilShuffler
{
    public static void ShuffleList<T>(List<T>? lst, int shuffleCount)
    {
        if (lst is null || lst.Count < 2) return;
        for (int i = 0; i < shuffleCount; i++)
        {
            int a = RandomGenerator.Instance.GetRange(0, lst.Count), b = RandomGenerator.Instance.GetRange(0, lst.Count);
            (lst[a], lst[b]) = (lst[b], lst[a]);
        }
    }

    public static List<int> GetShuffledListInt(int startIndex, int elementCount, int shuffleCount)
    {
        List<int> list = [.. Enumerable.Range(startIndex, Math.Max(elementCount, 0))];
        ShuffleList(list, shuffleCount);
        return list;
    }
}
