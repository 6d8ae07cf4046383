/*
 * Shows the feed, fertiliser, sources and produce of one farm field. SetTargetFarmFieldID writes
 * what stays the same for the field and refreshes once; after that OnFrame refreshes at each
 * interval. A refresh sets the feed bar and fertiliser every time, but rebuilds the item rows only
 * when the counts or the language differ from those last shown. The remembered values are reset
 * with each new target, so that its first refresh draws everything.
 */
using Engine;

namespace Game;

/// <summary>What grows and lies in the field under the aim, and what it has to drink or eat.</summary>
public sealed class QVPfUIAimUIFarmField : QVObjectPoolItemBase
{
    /// <summary>
    /// A share of the full trough, itself included: with room for 100, the alarm starts at 5.
    /// </summary>
    const float _lowFeed = 0.05f;

    /// <summary>Seconds between two looks at the field; with 0 there is only the first.</summary>
    public float _updateUIInterval = 0.1f;
    public QVLocalizeWithParam? _textTitleParam, _feedName, _specialfeedName, _textFarmSourceTitle, _textFarmProduceTitle;
    public SceneObject? _rootSpecialFeed, _rootFarmSource, _rootFarmProduces;
    public Image? _feedIcon, _specialfeedIcon;
    /// <summary>Low feed is the farm's only alarm.</summary>
    public ObstacleScaleByOffset? _iconScaleEffect;
    public ObstacleColorChange? _iconColorEffect;
    public QVPfUIProgressBarEx? _feedProgress, _specialfeedProgress;
    public Label? _specialfeedRemainedTime;
    public QVPfUIAimUIFarmFieldItemEntityCount[] _itemCountFarmSources = [], _itemCountFarmProduces = [];

    /// <summary>
    /// Working space for one list at a time: filled with the sources and shown, then cleared and
    /// filled with the produce.
    /// </summary>
    readonly Dictionary<QVEntityTypeContainer, int> _counts = [];
    QVEntityIdentifier _targetFarmFieldIdentifier;
    float _elapsed;
    /// <summary>
    /// Whole seconds last written; -1 matches no real time and so forces the first writing.
    /// </summary>
    int _shownSeconds;
    (int, int, int, QVLocaleHandler.QVLanguageType)? _shownCounts;
    /// <summary>
    /// Kept when the target changes, because it tells whether the effects are running now.
    /// </summary>
    bool _isHungry;

    public void SetTargetFarmFieldID(QVEntityIdentifier identifier)
    {
        (_targetFarmFieldIdentifier, _elapsed, _shownCounts, _shownSeconds) = (identifier, 0, null, -1);
        if (CityRecord.StockFarmProduce.FarmField_Get(identifier.EntityID) is null || Stock.FarmField_Get(identifier.EntityID) is not { } field) return;
        _textTitleParam?.Term = QVLocaleHandler.KeyOfEntityType(identifier.EntityType);
        var feed = QVFeedType.FeedTypeForFeedBin(field.Feed_GetFeedBinType());
        _feedIcon?.Sprite = feed == QVFeedType.QVType.Water ? Icons.Of(Icons.Sign.WateringCan) : Icons.Of(feed);
        _feedName?.Term = QVLocaleHandler.KeyOfEntityType(feed);
        bool isPen = QVInteractableType.IsTypeFarmFieldAnimal(identifier.EntityType.InteractableType);
        _textFarmSourceTitle?.Term = isPen ? "AimUIField_SourceTitle_Animal" : "AimUIField_SourceTitle_Crop";
        _textFarmProduceTitle?.Term = isPen ? "AimUIField_ProduceTitle_Animal" : "AimUIField_ProduceTitle_Crop";
        _Refresh();
    }

    protected override void OnFrame()
    {
        _elapsed += Time.Delta;
        if (_updateUIInterval <= 0 || _elapsed < _updateUIInterval) return;
        _elapsed = 0;
        _Refresh();
    }

    void _Refresh()
    {
        var (id, type) = (_targetFarmFieldIdentifier.EntityID, _targetFarmFieldIdentifier.EntityType);
        if (CityRecord.StockFarmProduce.FarmField_Get(id) is not { } record || Stock.FarmField_Get(id) is not { } field) return;
        // An amount of 50 in a space of 200 gives 0.25. Without any space the level is 0, which
        // avoids dividing by zero.
        float space = Design.EntityWrapper.Util_GetMaxFeedAmountSpace(type), level = space > 0 ? Math.Clamp(record.GetCurrentResourceAmount() / space, 0, 1) : 0;
        _feedProgress?.SetValue(level, false);
        // Acts only on a change, or the effects would be started anew at each refresh.
        if (_isHungry != level <= _lowFeed) _Warn(!_isHungry);
        // Stands before the early return below, since the time runs on even while no count
        // changes.
        _ShowFertilizer(type, record.GetGrowthBoostRemainingWorldSeconds());

        // Counting takes longer than asking whether anything has come or gone.
        var basket = field.FarmProduceBasket_Get() is { } pail ? record.FarmProduceBasket_GetAllFor(pail.EntityType) : null;
        // The language belongs to the key because the rows hold translated names.
        var counts = (record.FarmSource_GetCurrentCount(), record.FarmProduce_GetAll().Count, basket?.Count ?? 0, QVLocaleHandler.Instance.GetCurrentLocale());
        if (_shownCounts == counts) return;
        _shownCounts = counts;
        _counts.Clear();
        foreach (var source in record.FarmSource_GetAll().Values) _Count(source.FarmSourceType);
        _ShowCounts(_rootFarmSource, _itemCountFarmSources);
        _counts.Clear();
        foreach (var produce in record.FarmProduce_GetAll().Values) _Count(produce.FarmProduceType);
        // Joins what lies in the field: 2 there and 3 of the same kind in the basket become one
        // row with x5.
        foreach (var produce in basket?.Values ?? []) _Count(produce.FarmProduceType);
        _ShowCounts(_rootFarmProduces, _itemCountFarmProduces);
    }

    void _Warn(bool isHungry)
    {
        _isHungry = isHungry;
        if (isHungry)
        {
            _iconScaleEffect?.StartScale();
            _iconColorEffect?.StartColorChange();
            return;
        }
        _iconScaleEffect?.StopScale();
        _iconColorEffect?.StopColorChange();
        // Comes after the stop, so that the running change cannot tint the icon again.
        _iconColorEffect?.ResetColor();
    }

    void _Count(QVEntityTypeContainer type)
    {
        if (type.HasValue()) _counts[type] = _counts.GetValueOrDefault(type) + 1;
    }

    void _ShowCounts(SceneObject? root, QVPfUIAimUIFarmFieldItemEntityCount[] rows)
    {
        root?.SetActive(_counts.Count > 0);
        // Sorted by kind, so that rows do not swap places between refreshes. Kinds beyond the last
        // row are left out.
        var sorted = _counts.OrderBy(static pair => pair.Key).ToList();
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].ShowObject(i < sorted.Count);
            if (i >= sorted.Count) continue;
            rows[i].SetIcon(Design.EntityWrapper.IconOf(sorted[i].Key));
            rows[i].SetText($"{QVLocaleHandler.Instance.NameOfEntityType(sorted[i].Key)} {Screens.Golden($"x{sorted[i].Value}")}");
        }
    }

    /// <summary>Doses add up: the bar is that of the running one.</summary>
    void _ShowFertilizer(QVEntityTypeContainer field, float remaining)
    {
        var fertilizer = Design.EntityWrapper.Util_GetPossibleFertilizer(field);
        bool isShown = fertilizer != 0 && remaining > float.Epsilon;
        _rootSpecialFeed?.SetActive(isShown);
        if (!isShown) return;
        float dose = Design.FarmFertilizer.GetFertilizingDurationSecondsInWorldTime(fertilizer), rest = dose > 0 ? remaining % dose : 0;
        // With a dose of 100, a remaining 250 leaves 50: the bar is half full and the text says
        // x3. At exactly 200 the remainder is 0, yet a whole dose is about to run, so the bar is
        // full and the text says x2.
        _specialfeedProgress?.SetValue(dose <= 0 ? 0 : rest > 0 ? rest / dose : 1, false);
        // Rounds up, so 59.2 counts as 60, and the texts are rewritten only when this number
        // changes.
        int seconds = (int)(remaining + 0.99f);
        if (_shownSeconds == seconds) return;
        _shownSeconds = seconds;
        _specialfeedIcon?.Sprite = Icons.Of(fertilizer);
        _specialfeedName?.Term = QVLocaleHandler.KeyOfEntityType(fertilizer);
        int doses = dose > 0 ? (int)MathF.Ceiling(remaining / dose) : 1;
        _specialfeedRemainedTime?.Text = AfxGlobal.TimeToString(remaining, false, true) + (doses > 1 ? $" (x{doses})" : "");
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => (_targetFarmFieldIdentifier, _shownCounts) = (default, null);
}
