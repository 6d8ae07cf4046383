/*
 * Shows the icon, name and count of a box's contents, or clears all three when the type has no
 * value.
 */
using Engine;

namespace Game;

/// <summary>What is in the box under the aim.</summary>
public sealed class QVPfUIContainerBoxContents : QVObjectPoolItemBase
{
    public Image? _imgItem;
    public QVLocalizeWithParam? _textItemNameParam, _textItemCountParam;

    public void SetItemContents(QVEntityTypeContainer itemType, int itemCount)
    {
        bool isFilled = itemType.HasValue();
        _imgItem?.Enabled = isFilled;
        _imgItem?.Sprite = isFilled ? Design.EntityWrapper.IconOf(itemType) : null;
        _textItemNameParam?.SetParamString(isFilled ? Screens.NameOf(itemType) : "");
        _textItemCountParam?.SetParamString(isFilled ? itemCount : 0);
    }

    public override void InitializeObjectPool() { }
    /// <summary>
    /// Emptied on return to the pool, so the next box does not start with the old contents.
    /// </summary>
    public override void CleanupObjectPool() => SetItemContents(default, 0);
}
