using System.Globalization;
using Engine;

namespace Game;

/// <summary>A small number on the corner of a button.</summary>
public sealed class QVPfUIBadge : Component
{
    public SceneObject? _pivot;
    public Image? _plate;
    public Label? _textBadgeCount;

    public void ShowBadge(bool bShow) => _pivot?.SetActive(bShow);

    public void SetBadgeCount(int count) => _textBadgeCount?.Text = count.ToString(CultureInfo.InvariantCulture);
}
