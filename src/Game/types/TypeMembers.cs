namespace Game;

/// <summary>The members of a type table that are real things, in ascending order: neither none nor the marks around a block.</summary>
static class TypeMembers
{
    public static List<T> Of<T>(Func<T, bool>? where = null) where T : struct, Enum =>
        [.. Enum.GetValues<T>().Distinct().Where(value => Convert.ToInt32(value) != 0 && !IsMark(value.ToString()) && where?.Invoke(value) != false).OrderBy(value => Convert.ToInt32(value))];

    static bool IsMark(string name) => name.Contains("_Begin", StringComparison.Ordinal) || name.Contains("_End", StringComparison.Ordinal);
}
