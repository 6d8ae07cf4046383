/*
 * Lets callers change a progress bar's extra texts, colours, icon and place. A text, icon or pivot
 * that is absent is skipped, and restoring a colour passes the stored one through the ordinary
 * setter.
 */
using System.Numerics;
using Engine;

namespace Game;

public abstract partial class ProgressBar
{
    public void SetCustomText2(string text) => _textCustom2?.Text = text;
    public void SetCustomText3(string text) => _textCustom3?.Text = text;
    public bool ShowCustomText2 { get => _showCustomText2; set { _showCustomText2 = value; _ShowCustomTexts(); } }
    public bool ShowCustomText3 { get => _showCustomText3; set { _showCustomText3 = value; _ShowCustomTexts(); } }

    public void SetColorFillerToOriginal() => SetColorFiller(_originalFillerColor);

    public void SetColorCustomText(Colour colour) => _textCustom?.Colour = colour;

    public void SetColorCustomTextToOriginal() => SetColorCustomText(_originalCustomTextColor);
    public Colour GetOriginalColorOfCustomText() => _originalCustomTextColor;

    public void ShowProgressBar(bool bShow) => Object.SetActive(bShow);

    public Image? GetCustomIcon() => _customIcon;

    public void ShowChangeEffect() => _customIcon?.Object.Jump(1.2f);

    /// <summary>
    /// Falls back to the object's own position when it has no rectangle.
    /// </summary>
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Object.Position;

    /// <summary>
    /// The point is projected first, since the pivot is placed in screen coordinates.
    /// </summary>
    public void SetPositionInWorld(Vector3 position) => _pivot?.Position = MyHelper.WorldToScreenPoint(position);
}
