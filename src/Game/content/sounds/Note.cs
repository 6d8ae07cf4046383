namespace Game;

/// <summary>The notes that all sounds of the game are tuned to, in hertz: any two of them sound well together.</summary>
public static class Note
{
    public const float G3 = 196.00f, A3 = 220.00f;
    public const float C4 = 261.63f, D4 = 293.66f, E4 = 329.63f, G4 = 392.00f, A4 = 440.00f;
    public const float C5 = 523.25f, D5 = 587.33f, E5 = 659.26f, G5 = 783.99f, A5 = 880.00f;
    public const float C6 = 1046.50f, D6 = 1174.66f, E6 = 1318.51f, G6 = 1567.98f, A6 = 1760.00f;
    public const float C7 = 2093.00f, D7 = 2349.32f, E7 = 2637.02f;
}
