/*
 * Switches between two views by the count alone: above zero the icon, name and number of the
 * contents, otherwise the icon of the box itself and the label for an empty one.
 */
using Engine;

namespace Game;

/// <summary>What is left in the box that the player carries.</summary>
public sealed class QVPfUIContainerBoxItemCount : QVObjectPoolItemBase
{
    public Image? _imgIcon;
    public QVLocalizeWithParam? _textContentsParam;
    public Label? _textNoItemInBox;

    public void SetContentCount(QVEntityTypeContainer type, int count, QVInteractableType.QVType box = QVInteractableType.QVType.ContainerBox_FarmProduce)
    {
        bool isFilled = count > 0;
        _imgIcon?.Sprite = isFilled ? Design.EntityWrapper.IconOf(type) : Icons.Of(box);
        _textContentsParam?.Object.SetActive(isFilled);
        _textNoItemInBox?.Object.SetActive(!isFilled);
        // Left alone when empty, as its object is then hidden.
        if (isFilled) _textContentsParam?.SetParamString(Screens.NameOf(type), count);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetContentCount(default, 0);
}
