using Engine;

namespace Game;

public sealed class QVPfUIIngredientListItem : Component
{
    public Image? _imageIcon;
    public QVLocalizeWithParam? _textName;
    public Label? _textCount;

    public void SetIngredientInfo(QVDataTypeIngredientType ingredientInfo) { }
}
