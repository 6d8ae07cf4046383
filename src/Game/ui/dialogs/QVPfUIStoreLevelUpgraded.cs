/*
 * Announces a new store level with what it unlocks and pays. OnCreate ties the list to
 * _allUnlockItems and the OK button to the exit. ShowDialogBox then fills that list, passes on its
 * count, fits the panel to the rows and holds back the OK button. A press on OK runs the caller's
 * callback and destroys the dialog. The height constants are shared with the code that lays out
 * the panel, so both change together.
 */
using System.Globalization;
using Engine;
using static Game.QVEntityTypeContainer;

namespace Game;

/// <summary>The store has reached a new level: what that pays and opens.</summary>
public sealed class QVPfUIStoreLevelUpgraded : Dialog
{
    public const float RowHeight = 104;
    /// <summary>Of the panel above and below its rows.</summary>
    public const float AboveRows = 186, BelowRows = 180;
    /// <summary>Height of the panel; who gets more news has to scroll.</summary>
    public const float Lowest = 600, Highest = 930;
    /// <summary>
    /// Seconds before the OK button appears.
    /// </summary>
    const float UntilOK = 1;

    /// <summary>What the new level brings.</summary>
    readonly record struct News(Sprite? Icon, string Title, string Name);

    public Label? _textCafeLevel;
    public QVPfUISimpleButton? _btnOK;
    public SceneObject? _rootUnlockService, _rootNoUnlockService;
    /// <summary>Behind the panel: it must not cover what is to be read.</summary>
    public SceneObject? _rootConfetti;
    public RecyclingList? _scrollView;

    /// <summary>
    /// The list's row callback reads this by index, so the count given to _scrollView has to follow
    /// each refill.
    /// </summary>
    readonly List<News> _allUnlockItems = [];
    Action<QVPfUIStoreLevelUpgraded>? _onExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnOK?.OnButtonClicked = _ => _OnButtonExit();
        // Starts with no rows; ShowDialogBox sets the real count. The name returned here is the
        // one under which the row's template is registered.
        _scrollView?.SetUp(0, static _ => (nameof(QVPfUILevelUpUnlockItem), RowHeight), (index, row) =>
        {
            var item = row.Get<QVPfUILevelUpUnlockItem>()!;
            var (icon, title, name) = _allUnlockItems[index];
            item.SetIcon(icon);
            item.SetTitle(title);
            item.SetName(name);
        });
    }

    public void ShowDialogBox(int storeLevel, int rewardEnergy, float rewardMoney, bool withEffect, Action<QVPfUIStoreLevelUpgraded>? onExit)
    {
        // Without a callback the dialog goes away at once, before any sound, effect or row.
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        _onExit = onExit;
        Audio.PlaySfxUpgraded();
        _ShowUI(true, withEffect);
        var confetti = Pool.PopupObject<QVPfUIEffectUIParticleAutoDestroy>(QVObjectPoolItemType.QVPfUIEffectConfetti2, _rootConfetti);
        confetti?.SetPositionInCanvas(new(Screen.Width / 2, 0, 0));
        confetti?.StartEffect();
        _textCafeLevel?.Text = storeLevel.ToString(CultureInfo.InvariantCulture);
        _RefreshUnlockItems(storeLevel, rewardEnergy, rewardMoney);
        _scrollView?.SetCount(_allUnlockItems.Count, resetsPosition: true);
        // Comes after SetCount, as it measures the rows. Rows of 300 give 186 + 300 + 180 = 666;
        // rows of 100 give 466, raised to 600; from 564 on the panel stays at 930 and the list
        // scrolls.
        if (_rootScale?.Rectangle is { } panel && _scrollView?.View?.Content?.Rectangle is { } rows)
            panel.Size = panel.Size with { Y = Math.Clamp(AboveRows + rows.Size.Y + BelowRows, Lowest, Highest) };
        _rootUnlockService?.SetActive(_allUnlockItems.Count > 0);
        _rootNoUnlockService?.SetActive(_allUnlockItems.Count == 0);
        // It comes in the midst of work: whoever presses for that one more time still gets to read it.
        _btnOK!.Object.SetActive(false);
        // The button grows from nothing in a quarter of a second, and is switched on when that
        // starts, not before. Unlike the other widgets, _btnOK must be assigned here.
        _btnOK.Object.ScaleTo(1, 0.25f).From(0).After(UntilOK).With(Ease.OutBack).Unscaled().OnStart(() => _btnOK.Object.SetActive(true));
    }

    /// <summary>
    /// Rebuilds the news in the order shown: tip box, staff, visitors, rewards, then licences and
    /// equipment. A reward of zero or less gets no row.
    /// </summary>
    void _RefreshUnlockItems(int level, int energy, float money)
    {
        var texts = QVLocaleHandler.Instance;
        string unlocked = Screens.Golden(texts.GetLocalizedString("TextUNLOCK")) + "\n";
        // Exact match: what opened at an earlier level is not news again, and a thing without a
        // condition never counts.
        bool Opens(QVUnlockCondition? condition) => condition?.UnlockBusinessLevel == level;
        void Add(Sprite? icon, string title, string name) => _allUnlockItems.Add(new(icon, title, name));

        _allUnlockItems.Clear();
        if (Design.TipBox.TipBoxUnlockStoreLevel == level)
            Add(QVStaticDataTipBoxInfo.TipBoxIcon, texts.GetLocalizedString(QVLocaleHandler.TextTipBox), unlocked + texts.GetLocalizedString(QVLocaleHandler.TextTipBox));
        foreach (var staff in QVStaffType.GetAllStaffKinds())
            if (Opens(Design.StaffInfo.UnlockConditionOf(staff)))
                Add(Design.StaffInfo.IconOfStaff(staff), texts.NameOfMenuItemType(QVTabMenuItemType.Play_Staff), unlocked + texts.StaffRoleOf(staff));
        // Asks the saved level rather than the parameter, and strictly: at the cap itself visitors
        // come no faster, so there is no row.
        if (Saves.Status.BusinessLevel_GetCurrentLevel() < Design.StoreOption.CustomerFasterSpawnMaxBusinessLevel)
            Add(Icons.Of(Icons.Sign.Visitors), texts.GetLocalizedString("TextVisitorRate"), _MoreVisitors());
        if (energy > 0)
            Add(Icons.Of(QVPurchaseMethodType.QVType.ByEnergy), texts.GetLocalizedString("TextENERGY"), string.Create(CultureInfo.InvariantCulture, $"+{energy}"));
        if (money > 0) Add(Icons.Of(QVPurchaseMethodType.QVType.ByMoney), texts.GetLocalizedString("TextMONEY"), "+" + AfxGlobal.PriceToString(money, false, true, true));
        // These may be so many that one has to scroll.
        foreach (var menu in QVMenuType.GetAllMenuTypes())
            if (Opens(Design.Util_UnlockConditionOf(menu)))
                Add(Icons.Of(menu), texts.NameOfMenuItemType(QVTabMenuItemType.Play_Manage_License), unlocked + texts.NameOfEntityType(menu));
        // The "or" belongs to the pattern, so things of both categories must open at this level
        // and have a price condition.
        foreach (var thing in Design.EntityWrapper.All)
            if (Opens(thing.UnlockCondition) && thing.PriceCondition is not null && thing.EntityType.Category is QVEntityTypeContainerCategory.FarmSourceType or QVEntityTypeContainerCategory.InteractableType)
            {
                // Chooses the heading alone: farm fields are announced under the farm source menu,
                // the rest under the store menu.
                bool isField = QVInteractableType.KindOf(thing.EntityType.InteractableType) == QVInteractableType.QVKind.FarmField;
                Add(Icons.Of(thing.EntityType), texts.NameOfMenuItemType(isField ? QVTabMenuItemType.Play_Store_FarmSource : QVTabMenuItemType.Play_Store),
                    unlocked + texts.NameOfEntityType(thing.EntityType));
            }
    }

    /// <summary>How many more come in an hour with each level.</summary>
    static string _MoreVisitors()
    {
        var store = Design.StoreOption;
        // Counts from the upper end of the period range, in seconds. A period of 60 shortened by
        // 10 gives 3600 / 50 - 3600 / 60 = 72 - 60, shown as "+12/h". The current level plays no
        // part in it.
        float period = store.CustomerSpawningPeriodRange.Y, shorter = period - store.CustomerFasterSpawnPeriodPerBusinessLevel;
        return string.Create(CultureInfo.InvariantCulture, $"+{3600 / shorter - 3600 / period:0.#}/h");
    }

    protected override void _OnButtonExit()
    {
        // The callback comes first, so it still gets a living dialog.
        _onExit?.Invoke(this);
        DestroySelf();
    }

    /// <summary>Each level gets a new one.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();
}
