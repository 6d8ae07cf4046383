/*
 * Shows stock against need for one ingredient: a menu is counted in the pantry and anything else
 * in the silo, so a dish can itself be an ingredient.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>An ingredient, how many there are and how many are needed.</summary>
public sealed class QVPfUIIngredientListItem : Component
{
    public Image? _imageIcon;
    public QVLocalizeWithParam? _textName;
    public Label? _textCount;

    public void SetIngredientInfo(QVDataTypeIngredientType ingredientInfo)
    {
        var type = ingredientInfo.EntityType;
        int have = type.Category == QVEntityTypeContainer.QVEntityTypeContainerCategory.MenuType
            ? CityRecord.Pantry_GetMenuQuantityTotal(type.MenuType) : CityRecord.Silo_GetIngredientQuantity(type);
        _imageIcon!.Sprite = Design.Util_IconOf(type);
        _textName!.Term = QVLocaleHandler.KeyOfEntityType(type);
        _textCount!.Text = string.Create(CultureInfo.InvariantCulture, $"{have} / {ingredientInfo.EntityCount}");
        // Having just enough counts as enough: 3 / 3 is Good, 2 / 3 is Bad.
        _textCount.Colour = have < ingredientInfo.EntityCount ? Look.Bad : Look.Good;
    }
}
