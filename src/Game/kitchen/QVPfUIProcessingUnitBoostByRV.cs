/*
 * Passes a press of the button on to OnButtonApplyProcessingUnitByRV, but only while the slide
 * says it is shown; Show moves the offer in or out.
 */
using Engine;

namespace Game;

/// <summary>Offers a faster machine for a postcard.</summary>
public sealed class QVPfUIProcessingUnitBoostByRV : Component
{
    public SlideIn? _slide;
    public QVPfUISimpleButton? _btnApplyBoostByRV;

    public Action? OnButtonApplyProcessingUnitByRV { get; set; }

    protected override void OnCreate() => _btnApplyBoostByRV?.OnButtonClicked = _ =>
    {
        if (_slide is { IsShown: true }) OnButtonApplyProcessingUnitByRV?.Invoke();
    };

    public void Show(bool bShow, bool withEffect) => _slide?.Show(bShow, withEffect);
}
