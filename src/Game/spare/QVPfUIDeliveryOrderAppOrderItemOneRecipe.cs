/*
 * Writes the name and price of one menu into two labels.
 */
using Engine;

namespace Game;

/// <summary>A dish of an order for delivery, with its price.</summary>
public sealed class QVPfUIDeliveryOrderAppOrderItemOneRecipe : Component
{
    public Label? _textRecipeName, _textRecipePrice;

    public void SetRecipeType(QVMenuType.QVType menu)
    {
        _textRecipeName!.Text = QVLocaleHandler.Instance.NameOfMenu(menu);
        // None has no price to calculate, so its label stays empty; Cleanup relies on this.
        _textRecipePrice!.Text = menu == QVMenuType.QVType.None ? "" : AfxGlobal.PriceToString(QVGameManager.UtilCalculateTotalPriceOfMenu(menu), false, true, true);
    }

    public void Cleanup() => SetRecipeType(QVMenuType.QVType.None);
}
