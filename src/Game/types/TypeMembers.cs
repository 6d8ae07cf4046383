namespace Game;

/// <summary>The members of a type table that are real things, in ascending order: neither none nor the marks around a block.</summary>
static class TypeMembers
{
    public static List<T> Of<T>(Func<T, bool>? where = null) where T : struct, Enum
    {
        var members = new List<T>();
        // They come in ascending order. A plain loop: queries would be compiled anew for each type, half a hundred methods before the window opens.
        foreach (var member in Enum.GetValues<T>())
            if (Convert.ToInt32(member) != 0 && !IsMark(member.ToString()) && !(members.Count > 0 && members[^1].Equals(member)) && where?.Invoke(member) != false)
                members.Add(member);
        return members;
    }

    static bool IsMark(string name) => name.Contains("_Begin", StringComparison.Ordinal) || name.Contains("_End", StringComparison.Ordinal);
}
