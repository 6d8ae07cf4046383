/*
 * Blends each step's two colours by the part that the base class's walk has reached and gives the
 * result to images and renderers alike. Stopping keeps the walk's place, so a later start goes on
 * from there.
 */
using Engine;

namespace Game;

/// <summary>Blinks from colour to colour.</summary>
public sealed class ObstacleColorChange : KeyframeAnimator<ObstacleColorChange.ColorFrameKey>
{
    public readonly record struct ColorFrameKey(Colour from, Colour to, float duration = 1, Curve? pattern = null) : IKeyframe;

    public Image[] _targetImages = [];
    public MeshRenderer[] _targetMeshRenderers = [];

    protected override void _Show(ColorFrameKey step, float part)
    {
        var colour = Colour.Blend(step.from, step.to, part);
        foreach (var image in _targetImages) image.Colour = colour;
        foreach (var renderer in _targetMeshRenderers) renderer.Override(colour);
    }

    public void StartColorChange() => IsStarted = true;
    public void StopColorChange() => IsStarted = false;
    /// <summary>
    /// Works while stopped too, and leaves IsStarted as it is.
    /// </summary>
    public void ResetColor() => _ShowFirst();
}
