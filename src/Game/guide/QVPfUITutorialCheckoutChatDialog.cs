using System.Numerics;
using Engine;

namespace Game;

/// <summary>Explains at the till what to type, with a line to the amount.</summary>
public sealed class QVPfUITutorialCheckoutChatDialog : QVObjectPoolItemBase
{
    // From the lower left corner: beside the keys for a card and the hand at them, above the drawer for cash. Guest, till and change stay free.
    static readonly Vector2 besideKeys = new(690, 40), aboveDrawer = new(28, 236);

    public SceneObject? _pivot, _rootForImage, _lineParent, _line;
    public Image? _iconPaymentType, _imageEndCircle;
    public Label? _textDescription, _textPrice;

    SceneObject? _targetObject;

    protected override void OnCreate() => _pivot?.SetActive(false);

    public void SetPaymentIcon(Sprite? sprite) => _iconPaymentType?.Show(sprite);
    public void SetDescription(string text) => _textDescription?.Text = text;
    public void SetPriceText(string text) => _textPrice?.Text = text;

    public void ShowDialog(SceneObject? posDestination, DescriptorElement.QVPaymentType paymentType)
    {
        if (posDestination is null) return;
        _rootForImage?.Rectangle!.Offset = paymentType == DescriptorElement.QVPaymentType.CreditCard ? besideKeys : aboveDrawer;
        _targetObject = posDestination;
        _pivot?.SetActive(true);
    }

    // By now the camera has moved.
    protected override void OnLateFrame()
    {
        if (_targetObject is null || _lineParent is null || _line is null || _imageEndCircle is null) return;
        bool isFound = QVTutorialBase.TryFind(_targetObject, isInWorld: true, out var end);
        _line.SetActive(isFound);
        _imageEndCircle.Object.SetActive(isFound);
        if (!isFound) return;
        _imageEndCircle.Object.Position = end;
        QVTutorialBase.Stretch(_line, _lineParent.Position, end);
    }

    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        _targetObject = null;
        _pivot?.SetActive(false);
        SetPaymentIcon(null);
        SetDescription("");
        SetPriceText("");
    }
}
