namespace Game;

/// <summary>An offer that slides in from the side. It stays open while it is hidden.</summary>
public abstract class OfferBanner : QVObjectPoolItemBase
{
    public SlideIn? _slide;

    protected bool IsOffering { get; private set; }
    protected bool IsShowing => _slide!.IsShown;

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
        _slide!.Show(true, withEffect);
        if (withEffect) Audio.PlaySfxOfferShown();
    }

    public void TryToHide(bool withEffect) => _slide!.Show(false, withEffect);

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => DisableRV();
}
