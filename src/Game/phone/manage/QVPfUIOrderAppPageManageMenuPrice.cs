using Engine;

namespace Game;

/// <summary>Lets the player set what his dishes cost.</summary>
public sealed class QVPfUIOrderAppPageManageMenuPrice : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listViewRecipe;

    public void RefreshMenuPriceList() { }
}
