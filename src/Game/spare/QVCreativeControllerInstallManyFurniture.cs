/*
 * Hides the children of the root when created, then shows one per period with a growing tween once
 * _start is set. The children are gathered once, so those added later do not take part.
 */
using Engine;

namespace Game;

/// <summary>Lets furniture pop up piece by piece, for films of the game.</summary>
public sealed class QVCreativeControllerInstallManyFurniture : Component
{
    /// <summary>What hangs on it appears in that order.</summary>
    public SceneObject? _rootFurnitures;
    public float _scaleEffectDuration = 0.25f, _showingPeriod = 1;
    public Ease _scaleEffectPattern = Ease.OutBack;
    public bool _start;

    SceneObject[] _furnitures = [];
    float _elapsed;
    int _currentShownCount;

    protected override void OnCreate()
    {
        _furnitures = [.. _rootFurnitures?.Children ?? []];
        foreach (var piece in _furnitures) piece.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (!_start || _currentShownCount >= _furnitures.Length) return;
        _elapsed += Time.Delta;
        if (_elapsed <= _showingPeriod) return;
        // Subtracted and not zeroed, so the rest counts for the next piece: 1.02 with a period of
        // 1 leaves 0.02.
        _elapsed -= _showingPeriod;
        var piece = _furnitures[_currentShownCount++];
        piece.SetActive(true);
        piece.ScaleTo(1, _scaleEffectDuration).From(0).With(_scaleEffectPattern);
    }
}
