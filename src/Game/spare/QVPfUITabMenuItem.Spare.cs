/*
 * Shows or hides a tab and measures it by its button.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUITabMenuItem
{
    public void ShowMenuItem(bool bShow) => Object.SetActive(bShow);
    public Vector2 GetItemSize() => _button?.GetButtonSize() ?? Vector2.Zero;
}
