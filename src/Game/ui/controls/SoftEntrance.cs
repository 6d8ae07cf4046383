using Engine;

namespace Game;

/// <summary>An element that comes in softly and a moment late, so that what is only passed by does not flicker.</summary>
sealed class SoftEntrance : Component
{
    const float Delay = 0.1f, Seconds = 0.15f, Way = 10;

    Fade? _fade;
    float _rest;

    protected override void OnCreate() => (_fade, _rest) = (Object.Add<Fade>(), Object.Rectangle!.Offset.X);

    protected override void OnEnable()
    {
        Tweens.StopOf(Object);
        _Show(0);
        Tweens.Value(Object, 0, 1, Seconds, _Show).After(Delay).Unscaled();
    }

    void _Show(float part)
    {
        _fade!.Cover = part;
        Object.Rectangle!.Offset = Object.Rectangle.Offset with { X = _rest - Way * (1 - part) };
    }
}
