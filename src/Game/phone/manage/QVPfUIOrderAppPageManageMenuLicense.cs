using Engine;

namespace Game;

/// <summary>Sells the recipes.</summary>
public sealed class QVPfUIOrderAppPageManageMenuLicense : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewMenu;
}
