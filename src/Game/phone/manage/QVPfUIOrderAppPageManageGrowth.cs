using Engine;

namespace Game;

/// <summary>Sells the sections of the store.</summary>
public sealed class QVPfUIOrderAppPageManageGrowth : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewGrowth;
}
