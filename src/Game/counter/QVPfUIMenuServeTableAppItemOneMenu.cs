using System.Globalization;
using Engine;
using static Game.ArchiveCityWrapper;

namespace Game;

/// <summary>A dish on a ticket, with its tick.</summary>
public sealed class QVPfUIMenuServeTableAppItemOneMenu : QVObjectPoolItemBase
{
    public Image? _iconMenu, _imageMarkCheck, _imageMarkX, _iconMissing, _frameMissing;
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

    public bool IsChecked { get; private set; }

    /// <param name="withEffect">A new tick is heard and jumps.</param>
    public void SetCheck(bool isChecked, bool withEffect = false)
    {
        if (withEffect && isChecked && _imageMarkCheck is { Object.IsSwitchedOn: false } tick)
        {
            tick.Object.Jump(1.4f);
            Audio.PlaySfxTicketTicked();
        }
        IsChecked = isChecked;
        _imageMarkCheck?.Object.SetActive(isChecked);
        _imageMarkX?.Object.SetActive(!isChecked);
        _rootMissing?.SetActive(false);
    }

    /// <summary>
    /// Why it is not there: for want of an ingredient, or because it is in a machine, green when the player only has to take it out. Red says
    /// that nothing of it is on its way yet. Until a cook is free it shows a clock, since his face would look like one more ingredient. Without
    /// cooks it waits for the player, who knows. What lies ready has its tick, though another order may still get it.
    /// </summary>
    public void ShowWhatIsMissing(ulong orderID)
    {
        var stage = CityRecord.Needs_StageOf(orderID, MenuType, out var at);
        bool isThere = stage == DishStage.None;
        bool hasChefs = Saves.Staff.IsAnybodyHired(QVStaffType.QVKind.Chef);
        bool isShown = !isThere && (stage != DishStage.Cook || hasChefs);
        _imageMarkCheck?.Object.SetActive(isThere);
        _imageMarkX?.Object.SetActive(!isThere && !isShown);
        _rootMissing?.SetActive(isShown);
        if (!isShown) return;
        _iconMissing?.Sprite = stage == DishStage.Cook ? Icons.Of(Icons.Sign.Clock) : Icons.Of(at);
        _frameMissing?.Colour = stage switch
        {
            DishStage.TakingOut when !hasChefs => Look.Good,
            DishStage.TakingOut or DishStage.Machine => Look.Gold,
            DishStage.Ingredient when CityRecord.Silo_CountOnItsWay(at) > 0 => Look.Gold,
            DishStage.Cook => Look.PaleInk,
            _ => Look.Bad,
        };
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetCheck(false);
}
