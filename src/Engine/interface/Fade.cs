namespace Engine;

/// <summary>Makes an element and all below it see-through together, and may take them from the pointer.</summary>
public sealed class Fade : Component
{
    public float Cover { get; set; } = 1;
    public bool LetsPointerThrough { get; set; }

    public Tween CoverTo(float cover, float seconds) => Tweens.Value(Object, Cover, cover, seconds, value => Cover = value);
}
