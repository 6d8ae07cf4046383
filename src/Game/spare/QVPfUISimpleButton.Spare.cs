/*
 * Adds a second description to the button, along with switches for its parts, a reset of its click
 * effects and its size.
 */
using System.Numerics;
using Engine;

namespace Game;

public partial class QVPfUISimpleButton
{
    public Label? _textDescription2;

    string _description2 = "";

    /// <summary>
    /// The text is remembered even if there is no label to show it.
    /// </summary>
    public string Description2 { get => _description2; set { _description2 = value; _textDescription2?.Text = value; } }

    public void ShowMainTitle(bool bShow) => _textMainTitle?.Object.SetActive(bShow);
    public void ShowIcon(bool bShow) => _icon?.Object.SetActive(bShow);

    public void ResetButtonClickFX()
    {
        foreach (var effect in _fxes) effect.ResetFX();
    }

    public Vector2 GetButtonSize() => GetCenterPoint().Rectangle?.Size ?? Vector2.Zero;
}
