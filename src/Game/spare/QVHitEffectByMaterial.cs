/*
 * Lays one overlay material on the listed renderers and from then on changes only its base colour.
 * _Show stops a running blink, puts the overlay on at first use and sets the colour; ShowHitEffect
 * then lets a tween change the cover. HideEffectInRange keeps the overlay on but clear, while
 * ClearOverlayMaterial puts back the materials remembered in OnCreate.
 */
using Engine;

namespace Game;

/// <summary>Lets a thing blink in a colour that lies over its own.</summary>
public sealed class QVHitEffectByMaterial : Component
{
    static readonly Colour _steady = new(1, 0, 0, 0.3f);

    public MeshRenderer[] _renderer = [];

    Material[][] _originalMaterial = [];
    Material? _overlayMaterial;
    Tween? _blink;

    /// <summary>
    /// Copied into arrays, because _PutOn later adds to the renderers' own lists.
    /// </summary>
    protected override void OnCreate() => _originalMaterial = [.. _renderer.Select(static renderer => renderer.Materials.ToArray())];
    protected override void OnDestroy() => _blink?.Stop();

    /// <param name="blickPeriod">Seconds there, and as many back.</param>
    public void ShowHitEffect(Colour col, int loopCount, float blickPeriod, float alphaFrom, float alphaTo)
    {
        var (from, to) = (Math.Clamp(alphaFrom, 0, 1), Math.Clamp(alphaTo, 0, 1));
        _Show(col.WithCover(from));
        // One loop is a way there and a way back, so a loopCount of 3 asks for 6 runs.
        _blink = Tweens.Value(Object, from, to, blickPeriod, cover => _overlayMaterial!.Colours[Material.BaseColour] = col.WithCover(cover))
            .Repeat(2 * loopCount, swing: true);
    }

    public void ShowEffectPermanantly() => _Show(_steady);
    public void HideEffectInRange() => _Show(Colour.Clear);

    void _Show(Colour colour)
    {
        _blink?.Stop();
        // A copy, so that the colour set here does not reach the shared overlay material.
        if (_overlayMaterial is null) _PutOn(_overlayMaterial = Managers.Instance!.Materials.OverlayMaterial.Copy());
        _overlayMaterial.Colours[Material.BaseColour] = colour;
    }

    void _PutOn(Material overlay)
    {
        foreach (var renderer in _renderer)
        {
            // Without any a mesh shows as it is painted; with the overlay alone it would be nothing else.
            if (renderer.Materials.Count == 0)
                for (int i = 0; i < renderer.Mesh!.Parts.Count; i++) renderer.Materials.Add(Material.Painted);
            renderer.Materials.Add(overlay);
        }
    }

    public void ClearOverlayMaterial()
    {
        if (_overlayMaterial is null) return;
        // Stopped before the field is emptied, since the tween's callback writes to
        // _overlayMaterial and would fail on null.
        _blink?.Stop();
        _overlayMaterial = null;
        for (int i = 0; i < _renderer.Length; i++) _renderer[i].Materials.Set(_originalMaterial[i]);
    }
}
