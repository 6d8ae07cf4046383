namespace Game;

using Menu = QVMenuType.QVType;

public sealed partial class ArchiveMenuPrice
{
    public bool IsPriceSet(Menu menu) => _menuPrices.ContainsKey(menu);
}
