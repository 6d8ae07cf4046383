namespace Engine;

/// <summary>Shakes the gamepad in the player's hands, where there is one.</summary>
public static class Rumble
{
    static (float Strength, float Seconds) wish;

    static Rumble() => Run.OnEnd(() => wish = default);

    /// <summary>Of several in one frame the strongest is felt.</summary>
    /// <param name="strength">0 to 1.</param>
    public static void Play(float strength, float seconds)
    {
        if (strength > wish.Strength) wish = (strength, seconds);
    }

    /// <summary>For the window: what to play now. A strength of 0 is nothing.</summary>
    public static (float Strength, float Seconds) Take()
    {
        var taken = wish;
        wish = default;
        return taken;
    }
}
