/*
 * Shows one section of the store and passes a press on its buy button to the page. SetItemType
 * stores the section number, and RefreshUI derives the look from that number, the city record, the
 * business level and the design data. Exactly one of the roots for owned, for sale and locked is
 * on afterwards. The card buys nothing itself: the handler in OnButtonPurchaseSection does that
 * and then calls ShowOwned.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>A section of the store: locked, for sale or owned.</summary>
public sealed class QVPfUIOrderAppPageManageGrowthItem : AppCard
{
    public Image? _iconSection, _imageNewServiceIcon;
    /// <summary>One of the two backgrounds shows; the special one is for a section with a counter of its own.</summary>
    public SceneObject? _rootNormalSection, _rootSpecialSection;
    public SceneObject? _rootSpecialEffect, _rootLocked, _rootOwned, _rootNotOwned;
    public Label? _textSpecialEffect, _textSectionName, _textUnlockCondition;
    public QVPfUISimpleButton? _btnBuy, _btnForLocked;

    public int SectionLevel { get; private set; }
    public Action<QVPfUIOrderAppPageManageGrowthItem>? OnButtonPurchaseSection { get; set; }

    protected override void OnCreate()
    {
        _btnBuy!.OnButtonClicked = _ =>
        {
            _PointAt(null);
            OnButtonPurchaseSection?.Invoke(this);
        };
        _btnForLocked!.OnButtonClicked = _ => _OnButtonForLocked();
    }

    /// <summary>
    /// Numbers below 1 count as owned, so section 1 passes the test for the section before it.
    /// </summary>
    static bool _IsOwned(int section) => section < 1 || CityRecord.GlobalData.IsSectionOwned(section);
    /// <summary>
    /// 0 stands for a section without an unlock condition; it is reached at any level from 0 up,
    /// and _Conditions leaves it out of the text.
    /// </summary>
    static int _LevelFor(int section) => Design.StoreSection.UnlockConditionOf(section)?.UnlockBusinessLevel ?? 0;
    static bool _IsLevelReached(int section) => Saves.Status.BusinessLevel_GetCurrentLevel() >= _LevelFor(section);

    public void SetItemType(int sectionLevel)
    {
        SectionLevel = sectionLevel;
        RefreshUI();
        // The hand appears only if the goal names exactly this section; otherwise null clears a
        // hand left from an earlier one.
        _PointAt(AppGoal.Is(QVTaskType.QVType.Task_ExpandStore) && AppGoal.Current!.TargetInt == sectionLevel ? _btnBuy : null);
    }

    public void RefreshUI()
    {
        var (section, texts) = (SectionLevel, QVLocaleHandler.Instance);
        // Section 3 is for sale when section 2 is owned and the level for 3 is reached; if either
        // is missing it is locked. For an owned section isNext has no effect.
        bool isOwned = _IsOwned(section), isNext = _IsOwned(section - 1) && _IsLevelReached(section);
        bool bringsCounter = QVInteractableType.IsTypeCounter(Design.StoreSection.GetUnlockCashierDeskOf(section));
        _rootNormalSection!.SetActive(!bringsCounter);
        _rootSpecialSection!.SetActive(bringsCounter);
        _rootSpecialEffect!.SetActive(bringsCounter && !isOwned);
        _imageNewServiceIcon!.Show(Icons.Of(Icons.Sign.Counter));
        _textSpecialEffect!.Text = texts.GetLocalizedString(QVLocaleHandler.TextNewCashierDesk);
        _iconSection!.Show(QVStaticDataStoreSection.SectionIconOf(section));
        _textSectionName!.Text = texts.NameOfStoreSection(section);
        _textUnlockCondition!.Text = _Conditions(section);
        if (Design.StoreSection.PriceConditionOf(section) is { } price) _btnBuy!.ShowPrice(price);
        _rootOwned!.SetActive(isOwned);
        _rootNotOwned!.SetActive(!isOwned && isNext);
        _rootLocked!.SetActive(!isOwned && !isNext);
    }

    /// <summary>What is reached is green, what is missing red.</summary>
    static string _Conditions(int section)
    {
        var texts = QVLocaleHandler.Instance;
        List<string> conditions = [];
        string level = _LevelFor(section).ToString(CultureInfo.InvariantCulture);
        // The no-break space keeps the word and its number on one line. An owned section shows its
        // level in green even if the current level is lower.
        if (level != "0") conditions.Add(Coloured($"{texts.GetLocalizedString(QVLocaleHandler.TextStoreLevel)}\u00a0{level}", _IsOwned(section) || _IsLevelReached(section)));
        if (section > 1) conditions.Add(Coloured(texts.NameOfStoreSection(section - 1), _IsOwned(section - 1)));
        return texts.NamedValue(QVLocaleHandler.TextUNLOCK, texts.Listed(conditions));

        static string Coloured(string text, bool isReached) => isReached ? $"<#3f9634>{text}</color>" : Screens.Red(text);
    }

    void _OnButtonForLocked()
    {
        // If both are missing, the message names the level only; the previous section is mentioned
        // once the level is reached.
        if (!_IsLevelReached(SectionLevel)) Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(_LevelFor(SectionLevel));
        else if (!_IsOwned(SectionLevel - 1)) Managers.Instance!.UtilShowInformMessage_OpenPreviousSectionFirst(SectionLevel - 1);
    }

    /// <summary>The stamp comes down.</summary>
    public void ShowOwned() => _rootOwned!.Stamp();
}
