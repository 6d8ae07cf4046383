using System.Numerics;
using Engine;

namespace Game;

public sealed partial class QVPfUIMoney
{
    public Label? _textCustom;

    public Image? ImageMoneyIcon => _imgMoneyIcon;

    public void SetMoneyText(string text) => _textMoney?.Text = text;
    public void SetCustomText(string text) => _textCustom?.Text = text;

    /// <summary>The point of the world that lies under the icon, as far away as the thing.</summary>
    public Vector3 GetMoneyIcon3DPosition(SceneObject atDepthOf) =>
        _imgMoneyIcon?.Object.Rectangle is { } icon ? MyHelper.CanvasToWorldPoint(icon, atDepthOf.Position) : Vector3.Zero;
}
