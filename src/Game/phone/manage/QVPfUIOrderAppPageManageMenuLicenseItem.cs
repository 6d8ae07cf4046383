/*
 * Shows one recipe as locked, on offer or acquired, and passes a press on either acquire button to
 * the page. SetItemType sets the recipe, lets RefreshUI switch the parts on or off and only then
 * places the hint hand, which depends on what is on. Name, unlock level and price go through
 * virtual methods, so that a derived card can write them in its own way.
 */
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
        // Free and priced recipes take the same path; the page looks up the price itself.
        _btnAcquire!.OnButtonClicked = _btnAcquireForFree!.OnButtonClicked = _ =>
        {
            _PointAt(null);
            OnButtonAcquireMenuLicense?.Invoke(this);
        };
        // The condition cannot be null while the locked part shows: RefreshUI turns that part on
        // only if a condition answered false.
        _btnForLocked!.OnButtonClicked = _ => Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(
            Design.MenuInfo.MenuInfoOf(MenuType)!.UnlockCondition!.UnlockBusinessLevel);
    }

    public void SetItemType(QVMenuType.QVType type)
    {
        MenuType = type;
        RefreshUI();
        // Read after RefreshUI, which sets this switch: a locked recipe gets no hand even when the
        // goal wants it.
        bool isWanted = AppGoal.Is(QVTaskType.QVType.Task_AcquireLicence, type) && !Saves.MenuPrice.IsMenuAcquired(type)
            && _rootUnlocked!.IsSwitchedOn;
        _PointAt(!isWanted ? null : _btnAcquire!.Object.IsSwitchedOn ? _btnAcquire : _btnAcquireForFree);
    }

    public void RefreshUI()
    {
        if (Design.MenuInfo.MenuInfoOf(MenuType) is not { } recipe) return;
        bool isAcquired = Saves.MenuPrice.IsMenuAcquired(MenuType);
        // A licence wins over the level, so an acquired recipe does not show as locked. A missing
        // condition counts as unlocked.
        bool isLocked = !isAcquired && recipe.UnlockCondition?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false;
        _WriteName();
        _iconRecipe!.Show(Icons.Of(MenuType));
        _iconRecipe!.Colour = isLocked ? Colour.Black.WithCover(0.3f) : Colour.White;
        _rootLocked!.SetActive(isLocked);
        _rootUnlocked!.SetActive(!isLocked);
        // Ingredients, price and stamp all lie under the unlocked root, which is off now, so
        // nothing else needs to be written.
        if (isLocked)
        {
            _WriteUnlockLevel(recipe.UnlockCondition!.UnlockBusinessLevel);
            return;
        }
        var texts = QVLocaleHandler.Instance;
        _textIngredientExtended!.Text = texts.Listed(recipe.Ingredients!.Where(static one => one.HasValue()).Select(one => texts.NameOfEntityType(one.EntityType)));
        _ShowPrice(recipe.AcquiringPrice);
        _rootAcquired!.SetActive(isAcquired);
        _rootNotAcquired!.SetActive(!isAcquired);
    }

    protected virtual void _WriteName() =>
        _textMenuName!.SetParamString(new QVLocalizeWithParam.QVParamValue(QVLocaleHandler.KeyOfMenu(MenuType), NeedTranslate: true));

    protected virtual void _WriteUnlockLevel(int level) => _textUnlockCondition!.SetParamString(level);

    protected virtual void _ShowPrice(QVPriceCondition? price)
    {
        // No price gives null, which differs from false, and so counts as free. When isFree is
        // false the price is therefore not null, as the next line requires.
        bool isFree = price?.Util_IsFreeOrNoPrice() != false;
        if (!isFree) _btnAcquire!.ShowPrice(price!);
        _btnAcquire!.Object.SetActive(!isFree);
        _btnAcquireForFree!.Object.SetActive(isFree);
    }

    /// <summary>The stamp comes down.</summary>
    public void ShowAcquired()
    {
        // The acquired part has to be switched on before the stamp can be seen on it.
        RefreshUI();
        _rootAcquired!.Stamp();
    }
}
