/*
 * Shows how one staff role is trained: its level, the speed gained since level 1, what the next
 * level adds, and a bar whose two values place this level and the next between the first and the
 * highest.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>How well a trade is trained, and what the next level brings.</summary>
public sealed class QVPfUIStaffUpgradeLevel : Component
{
    public QVLocalizeWithParam? _textStaffLevel;
    public Label? _textTotalPercent, _textQuantity;
    public QVPfUIProgressBarMaskFill? _progress;

    public void SetStaffRole(QVStaffType.QVKind role)
    {
        var design = Design.StaffInfo;
        int level = Saves.Staff.GetStaffLevel(role), most = design.Upgrade_GetMaxLevel(role);
        float SpeedAt(int at) => design.Upgrade_GetWorkSpeedMultiplier(role, at);
        // With speeds 1, 1.2 and 1.4 at levels 1 to 3, level 2 gives a total of 20.0%, a step of
        // +20.0% and bar values 0.5 and 1. At the highest level next equals now, so the step is
        // +0.0%.
        float first = SpeedAt(1), now = SpeedAt(level), next = level < most ? SpeedAt(level + 1) : now, range = SpeedAt(most) - first;
        _textStaffLevel?.SetParamString(level);
        _textTotalPercent?.Text = string.Create(CultureInfo.InvariantCulture, $"{(first > 0 ? MathF.Max(now - first, 0) / first * 100 : 0):F1}%");
        _textQuantity?.Text = string.Create(CultureInfo.InvariantCulture, $"+{MathF.Max(next - now, 0) * 100:F1}%");
        // Where training brings no speed the range is zero; a full bar then takes the place of a
        // division by zero.
        _progress?.SetValue(range > 0 ? (now - first) / range : 1, progressively: true);
        _progress?.SetSecondValue(range > 0 ? (next - first) / range : 1, progressively: true);
        _progress?.SetCustomText(string.Create(CultureInfo.InvariantCulture, $"{level} / {most}"));
    }
}
