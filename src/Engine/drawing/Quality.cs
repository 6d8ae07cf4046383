namespace Engine;

/// <summary>How much the machine draws: 0 for weak ones, 1 with smooth edges and soft shadows, 2 also with shaded corners and glowing lamps. May change at any time.</summary>
public static class Quality
{
    static int level = 2;

    static Quality() => Run.OnEnd(static () => (level, LongestFrame) = (2, float.PositiveInfinity));

    public static int Level { get => level; set => level = Math.Clamp(value, 0, 2); }

    /// <summary>Seconds: a machine whose frames stay longer draws too much. In runs that play by themselves none is too long.</summary>
    public static float LongestFrame { get; set; } = float.PositiveInfinity;

    /// <summary>Else the game goes on while meshes are built, and shows them some frames later. Runs that play by themselves wait: their pictures never differ.</summary>
    internal static bool WaitsForMeshes => float.IsPositiveInfinity(LongestFrame);
}
