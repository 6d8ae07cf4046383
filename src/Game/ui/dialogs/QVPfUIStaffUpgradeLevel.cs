using Engine;

namespace Game;

/// <summary>How well a trade is trained, and what the next level brings.</summary>
public sealed class QVPfUIStaffUpgradeLevel : Component
{
    public Label? _textStaffLevel, _textTotalPercent, _textQuantity;
    public QVPfUIProgressBarMaskFill? _progress;

    public void SetStaffRole(QVStaffType.QVKind role) { }
}
