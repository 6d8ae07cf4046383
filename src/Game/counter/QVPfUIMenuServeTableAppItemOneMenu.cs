using Engine;

namespace Game;

/// <summary>A dish on a ticket, with its tick.</summary>
public sealed class QVPfUIMenuServeTableAppItemOneMenu : QVObjectPoolItemBase
{
    public Image? _iconMenu, _imageMarkCheck, _imageMarkX;
    public Label? _textMenuName, _textMenuCount;

    public QVMenuType.QVType MenuType { get; private set; }
    public int MenuCount { get; private set; } = 1;

    public void SetMenuInfo(QVMenuType.QVType menu, int count) => (MenuType, MenuCount) = (menu, count);
    public void SetCheck(bool isChecked) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
