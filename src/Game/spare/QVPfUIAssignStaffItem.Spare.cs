/*
 * Sets the name label if there is one, and reads both kinds of visibility from the pivot, which
 * counts as hidden when missing.
 */
using Engine;

namespace Game;

public sealed partial class QVPfUIAssignStaffItem
{
    public Label? _textStaffName;

    public void SetStaffName(string text) => _textStaffName?.Text = text;
    public override bool IsVisible() => _pivot is { IsSwitchedOn: true };
    public override bool IsVisibleInHierarchy() => _pivot is { IsActive: true };
}
