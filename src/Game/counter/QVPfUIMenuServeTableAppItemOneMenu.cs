using System.Globalization;
using Engine;

namespace Game;

/// <summary>A dish on a ticket, with its tick.</summary>
public sealed class QVPfUIMenuServeTableAppItemOneMenu : QVObjectPoolItemBase
{
    public Image? _iconMenu, _imageMarkCheck, _imageMarkX, _iconMissing;
    public SceneObject? _rootMissing;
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

    /// <param name="lacking">What there is none of for it; its picture takes the place of the empty circle.</param>
    /// <param name="withEffect">A new tick is heard and jumps.</param>
    public void SetCheck(bool isChecked, QVEntityTypeContainer lacking = default, bool withEffect = false)
    {
        if (withEffect && isChecked && _imageMarkCheck is { Object.IsSwitchedOn: false } tick)
        {
            tick.Object.Jump(1.4f);
            Audio.PlaySfxTicketTicked();
        }
        _imageMarkCheck?.Object.SetActive(isChecked);
        _imageMarkX?.Object.SetActive(!isChecked && !lacking.HasValue());
        _rootMissing?.SetActive(lacking.HasValue());
        if (lacking.HasValue()) _iconMissing?.Sprite = Icons.Of(lacking);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetCheck(false);
}
