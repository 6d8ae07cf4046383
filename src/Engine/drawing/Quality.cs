namespace Engine;

/// <summary>How much the machine draws: 0 for weak ones, 1 with smooth edges and soft shadows, 2 also with shaded corners and glowing lamps. May change at any time.</summary>
public static class Quality
{
    static int level = 2;

    static Quality() => Run.OnEnd(static () => level = 2);

    public static int Level { get => level; set => level = Math.Clamp(value, 0, 2); }
}
