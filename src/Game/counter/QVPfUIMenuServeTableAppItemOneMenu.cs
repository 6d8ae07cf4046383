using System.Globalization;
using Engine;

namespace Game;

/// <summary>A dish on a ticket, with its tick.</summary>
public sealed class QVPfUIMenuServeTableAppItemOneMenu : QVObjectPoolItemBase
{
    public Image? _iconMenu, _imageMarkCheck, _imageMarkX;
    public Label? _textMenuName, _textMenuCount;

    public QVMenuType.QVType MenuType { get; private set; }
    public int MenuCount { get; private set; } = 1;

    public void SetMenuInfo(QVMenuType.QVType menu, int count)
    {
        (MenuType, MenuCount) = (menu, count);
        _iconMenu?.Sprite = Icons.Of(menu);
        _textMenuName?.Text = QVLocaleHandler.Instance.NameOfMenu(menu);
        _textMenuCount?.Text = string.Create(CultureInfo.InvariantCulture, $"x{count}");
    }

    /// <param name="withEffect">A new tick is heard and jumps.</param>
    public void SetCheck(bool isChecked, bool withEffect = false)
    {
        if (withEffect && isChecked && _imageMarkCheck is { Object.IsSwitchedOn: false } tick)
        {
            tick.Object.Jump(1.4f);
            Audio.PlaySfxTicketTicked();
        }
        _imageMarkCheck?.Object.SetActive(isChecked);
        _imageMarkX?.Object.SetActive(!isChecked);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetCheck(false);
}
