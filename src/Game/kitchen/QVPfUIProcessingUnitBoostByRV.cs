using Engine;

namespace Game;

/// <summary>Offers a faster machine for a video.</summary>
public sealed class QVPfUIProcessingUnitBoostByRV : Component
{
    public Action<QVPfUIProcessingUnitBoostByRV, QVPfUISimpleButton>? OnButtonApplyProcessingUnitByRV { get; set; }

    /// <summary>Allows the offer without showing it.</summary>
    public void EnableRV() { }
    public void DisableRV() { }
    public void TryToShow(bool withEffect) { }
    public void TryToHide(bool withEffect) { }
}
