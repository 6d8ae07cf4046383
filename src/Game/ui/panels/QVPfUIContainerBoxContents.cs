using Engine;

namespace Game;

/// <summary>What is in the box under the aim, and what becomes of it.</summary>
public sealed class QVPfUIContainerBoxContents : QVObjectPoolItemBase
{
    public Image? _imgItem;
    public QVLocalizeWithParam? _textItemNameParam, _textItemCountParam;
    public Label? _textNote;

    public void SetItemContents(QVEntityTypeContainer itemType, int itemCount, string note = "")
    {
        bool isFilled = itemType.HasValue();
        _imgItem?.Enabled = isFilled;
        _imgItem?.Sprite = isFilled ? Design.EntityWrapper.IconOf(itemType) : null;
        _textItemNameParam?.SetParamString(isFilled ? Screens.NameOf(itemType) : "");
        _textItemCountParam?.SetParamString(isFilled ? itemCount : 0);
        _textNote?.Text = note;
        _textNote?.Object.SetActive(note.Length > 0);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetItemContents(default, 0);
}
