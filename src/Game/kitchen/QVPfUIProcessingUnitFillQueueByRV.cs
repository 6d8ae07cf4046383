using Engine;

namespace Game;

/// <summary>Offers a full queue for a postcard when an ingredient is missing.</summary>
public sealed class QVPfUIProcessingUnitFillQueueByRV : Component
{
    public SlideIn? _slide;
    public Image? _imgIconToFill;
    public QVPfUISimpleButton? _btnFillQueueByRV;

    public QVEntityTypeContainer EntityToFill { get; private set; }
    public Action<QVEntityTypeContainer>? OnButtonFillProcessingUnitByRV { get; set; }

    protected override void OnCreate() => _btnFillQueueByRV?.OnButtonClicked = _ =>
    {
        if (_slide is { IsShown: true }) OnButtonFillProcessingUnitByRV?.Invoke(EntityToFill);
    };

    /// <summary>Another thing to make is another offer: it comes in anew.</summary>
    public void Show(QVEntityTypeContainer entityToFill, bool withEffect)
    {
        if (EntityToFill != entityToFill) Hide(withEffect: false);
        EntityToFill = entityToFill;
        if (Design.Util_IconOf(entityToFill) is { } icon) _imgIconToFill?.Sprite = icon;
        _slide?.Show(true, withEffect);
    }

    public void Hide(bool withEffect) => _slide?.Show(false, withEffect);
}
