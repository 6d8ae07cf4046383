using Engine;

namespace Game;

/// <summary>Makes all of the staff faster at one kind of work.</summary>
public sealed class QVPfUIOrderAppPageStaffWorkingSpeed : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listScrollView;
}
