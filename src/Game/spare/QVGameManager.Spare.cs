/*
 * Prices two menus together: the overload for one list totals each, and their sum is rounded once
 * more.
 */
namespace Game;

public sealed partial class QVGameManager
{
    public static float UtilCalculateTotalPriceOfMenu(IReadOnlyList<QVMenuType.QVType>? menus1, IReadOnlyList<QVMenuType.QVType>? menus2) =>
        AfxGlobal.RoundMoney(UtilCalculateTotalPriceOfMenu(menus1) + UtilCalculateTotalPriceOfMenu(menus2));
}
