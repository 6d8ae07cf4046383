using Engine;

namespace Game;

public sealed partial class QVPfUIAssignStaffItem
{
    public Label? _textStaffName;

    public void SetStaffName(string text) => _textStaffName?.Text = text;
}
