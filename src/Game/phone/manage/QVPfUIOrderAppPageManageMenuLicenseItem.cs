using System.Globalization;
using Engine;

namespace Game;

/// <summary>A recipe: locked, for sale or owned.</summary>
public class QVPfUIOrderAppPageManageMenuLicenseItem : AppCard
{
    public Image? _iconRecipe;
    public SceneObject? _rootLocked, _rootUnlocked, _rootAcquired, _rootNotAcquired;
    public QVLocalizeWithParam? _textUnlockCondition, _textMenuName;
    public Label? _textIngredientExtended;
    public QVPfUISimpleButton? _btnAcquire, _btnAcquireForFree, _btnForLocked;

    public QVMenuType.QVType MenuType { get; private set; }
    public Action<QVPfUIOrderAppPageManageMenuLicenseItem>? OnButtonAcquireMenuLicense { get; set; }

    protected override void OnCreate()
    {
        _btnAcquire!.OnButtonClicked = _btnAcquireForFree!.OnButtonClicked = _ =>
        {
            _PointAt(null);
            OnButtonAcquireMenuLicense?.Invoke(this);
        };
        _btnForLocked!.OnButtonClicked = _ => Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(
            Design.MenuInfo.MenuInfoOf(MenuType)!.UnlockCondition!.UnlockBusinessLevel);
    }

    public void SetItemType(QVMenuType.QVType type)
    {
        MenuType = type;
        RefreshUI();
        bool isWanted = AppGoal.Is(QVTaskType.QVType.Task_AcquireLicence, type) && !Saves.MenuPrice.IsMenuAcquired(type)
            && _rootUnlocked!.IsSwitchedOn;
        _PointAt(!isWanted ? null : _btnAcquire!.Object.IsSwitchedOn ? _btnAcquire : _btnAcquireForFree);
    }

    public void RefreshUI()
    {
        if (Design.MenuInfo.MenuInfoOf(MenuType) is not { } recipe) return;
        bool isAcquired = Saves.MenuPrice.IsMenuAcquired(MenuType);
        bool isLocked = !isAcquired && recipe.UnlockCondition?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false;
        _WriteName();
        _iconRecipe!.Show(Icons.Of(MenuType));
        _iconRecipe!.Colour = isLocked ? Colour.Black.WithCover(0.3f) : Colour.White;
        _rootLocked!.SetActive(isLocked);
        _rootUnlocked!.SetActive(!isLocked);
        if (isLocked)
        {
            _WriteUnlockLevel(recipe.UnlockCondition!.UnlockBusinessLevel);
            return;
        }
        var texts = QVLocaleHandler.Instance;
        bool isOrdered = isAcquired && CityRecord.Silo_HasHadAllFor(MenuType);
        var machine = Design.Util_GetMachineFor(MenuType);
        string nameOfMachine = texts.NameOfEntityType(machine);
        if (CityRecord.StockEtcInCity.GetTotalCountOf(machine) == 0) nameOfMachine = Screens.Red(nameOfMachine);
        _textIngredientExtended!.Text = texts.GetLocalizedString(QVLocaleHandler.TextNamedValue, nameOfMachine, texts.Listed(recipe.Ingredients!
            .Where(static one => one.HasValue())
            .Select(NameOf)));
        _ShowPrice(recipe.AcquiringPrice);
        _rootAcquired!.SetActive(isAcquired);
        _rootNotAcquired!.SetActive(!isAcquired);

        // He shall see what is missing before he buys it, and until guests order it.
        string NameOf(QVDataTypeIngredientType one)
        {
            string name = texts.NameOfEntityType(one.EntityType), count = one.EntityCount > 1 ? string.Create(CultureInfo.InvariantCulture, $" x{one.EntityCount}") : "";
            if (isOrdered || !CityRecord.Silo_Lacks(one)) return name + count;
            // Nobody looks for a steak at his milk cow.
            var animal = QVFarmSourceType.GetAllAnimalTypes().Find(animal => one.EntityType.FarmProduceType != 0
                && Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(animal) == one.EntityType.FarmProduceType);
            if (animal != 0 && texts.NameOfEntityType(animal) is var source && !name.Contains(source, StringComparison.CurrentCultureIgnoreCase))
                name = texts.GetLocalizedString(QVLocaleHandler.TextValueFrom, name, source);
            return Screens.Red(name + count);
        }
    }

    protected virtual void _WriteName() =>
        _textMenuName!.SetParamString(new QVLocalizeWithParam.QVParamValue(QVLocaleHandler.KeyOfMenu(MenuType), NeedTranslate: true));

    protected virtual void _WriteUnlockLevel(int level) => _textUnlockCondition!.SetParamString(level);

    protected virtual void _ShowPrice(QVPriceCondition? price)
    {
        bool isFree = price?.Util_IsFreeOrNoPrice() != false;
        if (!isFree) _btnAcquire!.ShowPrice(price!);
        _btnAcquire!.Object.SetActive(!isFree);
        _btnAcquireForFree!.Object.SetActive(isFree);
    }

    /// <summary>The stamp comes down.</summary>
    public void ShowAcquired()
    {
        RefreshUI();
        _rootAcquired!.Stamp();
    }
}
