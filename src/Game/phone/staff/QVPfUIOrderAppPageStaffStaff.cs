using Engine;

namespace Game;

/// <summary>The trades, to hire and to train.</summary>
public sealed class QVPfUIOrderAppPageStaffStaff : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listView;
}
