using System.Numerics;
using Engine;

namespace Game;

/// <summary>An offer that slides in from the side. It stays open while it is hidden.</summary>
public abstract class OfferBanner : QVObjectPoolItemBase
{
    const float _durationShowUp = 0.75f;
    static readonly Vector2 _posMainUIHide = new(1080, 0);

    /// <summary>The first is on while it shows, the second slides.</summary>
    public SceneObject? _pivotShow, _pivotMove;

    Vector2? _shownOffset;

    protected bool IsOffering { get; private set; }
    protected bool IsShowing { get; private set; }

    protected override void OnCreate() => _pivotShow!.SetActive(IsShowing);

    /// <summary>Opens the offer without showing it.</summary>
    public void EnableRV() => IsOffering = true;

    public void DisableRV()
    {
        EndOffer();
        TryToHide(withEffect: false);
    }

    /// <summary>It may still be on its way out.</summary>
    protected void EndOffer() => IsOffering = false;

    public void TryToShow(bool withEffect)
    {
        if (!IsOffering || IsShowing) return;
        IsShowing = true;
        _pivotShow!.SetActive(true);
        _Slide(_posMainUIHide, default, withEffect);
        if (withEffect) Audio.PlaySfxOfferShown();
    }

    public void TryToHide(bool withEffect)
    {
        if (!IsShowing) return;
        IsShowing = false;
        _Slide(default, _posMainUIHide, withEffect, () => _pivotShow!.SetActive(false));
    }

    void _Slide(Vector2 from, Vector2 to, bool withEffect, Action? then = null)
    {
        var area = _pivotMove!.Rectangle!;
        var place = _shownOffset ??= area.Offset;
        Tweens.StopOf(_pivotMove);
        var slide = Tweens.Value(_pivotMove, 0, 1, withEffect ? _durationShowUp : 0, part => area.Offset = place + Vector2.Lerp(from, to, part)).From(0);
        if (then is not null) slide.Then(then);
        if (!withEffect) slide.Finish();
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => DisableRV();
}
