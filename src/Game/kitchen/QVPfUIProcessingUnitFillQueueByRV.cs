using Engine;

namespace Game;

/// <summary>Offers a full queue for a video when an ingredient is missing.</summary>
public sealed class QVPfUIProcessingUnitFillQueueByRV : Component
{
    public QVEntityTypeContainer EntityToFill { get; private set; }
    public Action<QVPfUIProcessingUnitFillQueueByRV, QVPfUISimpleButton>? OnButtonFillProcessingUnitByRV { get; set; }

    /// <summary>Allows the offer without showing it.</summary>
    public void EnableRV() { }
    public void DisableRV() { }
    public void TryToShow(bool withEffect, QVEntityTypeContainer entityToFill) => EntityToFill = entityToFill;
    public void TryToHide(bool withEffect) { }
}
