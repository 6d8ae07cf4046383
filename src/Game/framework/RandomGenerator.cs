using Engine;

namespace Game;

/// <summary>The one stream of chance that everything in a run draws from.</summary>
public sealed class RandomGenerator
{
    static RandomGenerator? _instance;

    static RandomGenerator() => Run.OnEnd(() => _instance = null);

    readonly Random _random;

    public RandomGenerator(int seed) => _random = new Random(seed);

    public static RandomGenerator Instance => _instance ??= new RandomGenerator(Run.Options.Seed);

    /// <summary>From 0 to 1, both of which can come.</summary>
    public float value => _random.Next(1 << 24) / (float)((1 << 24) - 1);

    /// <summary>The maximum never comes.</summary>
    public int GetRange(int min, int max) => min >= max ? min : _random.Next(min, max);

    public float GetRange(float min, float max) => min + (max - min) * value;

    public bool CheckPossibility(float possibility) => value <= possibility;
}
