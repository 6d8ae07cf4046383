/*
 * Gives a read-only view of the menu prices and tells which are set.
 */
namespace Game;

using Menu = QVMenuType.QVType;

public sealed partial class ArchiveMenuPrice
{
    public IReadOnlyDictionary<Menu, QVMenuPriceInfo> GetAllMenuPrices() => _menuPrices;

    public bool IsPriceSet(Menu menu) => _menuPrices.ContainsKey(menu);
}
