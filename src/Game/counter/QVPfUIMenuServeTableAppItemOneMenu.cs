using System.Globalization;
using Engine;

namespace Game;

/// <summary>A dish on a ticket, with its tick.</summary>
public sealed class QVPfUIMenuServeTableAppItemOneMenu : QVObjectPoolItemBase
{
    static readonly List<QVEntityTypeContainer> _missing = [];

    public Image? _iconMenu, _imageMarkCheck, _imageMarkX, _iconMissing;
    /// <summary>Instead of the empty circle.</summary>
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
        _rootMissing?.SetActive(false);
    }

    /// <summary>The ingredient without which nobody can cook it, if there is one.</summary>
    public void ShowWhatIsMissing()
    {
        _missing.Clear();
        CityRecord.Silo_AddWhatIsMissingFor(MenuType, MenuCount, _missing);
        if (_missing.Count == 0) return;
        _imageMarkX?.Object.SetActive(false);
        _rootMissing?.SetActive(true);
        _iconMissing?.Sprite = Icons.Of(_missing[0]);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetCheck(false);
}
