/*
 * Shows one thing on offer with its icon, name, description and price, or the level that unlocks
 * it. The button sends whatever type Show stored last, so a reused row has to go through Show
 * before it can be clicked for its new thing.
 */
using Engine;
using static Game.QVLocalizeWithParam;

namespace Game;

/// <summary>One thing to choose: what it is and costs, or from which level on it can be had.</summary>
public abstract class ChoiceRow : Component
{
    public Image? _icon;
    public QVLocalizeWithParam? _txtNameParam, _txtDescriptionParam, _txtUnlockCondition;
    public SceneObject? _rootLocked, _rootUnlocked;
    public QVPfUISimpleButton? _btnChoose;

    QVEntityTypeContainer _type;

    internal Action<QVEntityTypeContainer>? OnChosen { get; set; }

    protected override void OnCreate() => _btnChoose?.OnButtonClicked = _ => OnChosen?.Invoke(_type);

    internal void Show(QVEntityTypeContainer type)
    {
        _type = type;
        var unlock = Design.Util_UnlockConditionOf(type);
        // Comparing with true makes a missing condition count as locked; the level written below
        // is then 0.
        bool isUnlocked = unlock?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == true;
        _icon?.Show(Design.Util_IconOf(type));
        _txtNameParam?.SetParamString(new QVParamValue(QVLocaleHandler.KeyOfEntityType(type), NeedTranslate: true));
        _txtDescriptionParam?.SetParamString(new QVParamValue(QVLocaleHandler.KeyOfEntityDescription(type), NeedTranslate: true));
        _rootLocked?.SetActive(!isUnlocked);
        _rootUnlocked?.SetActive(isUnlocked);
        if (!isUnlocked) _txtUnlockCondition?.SetParamString(unlock?.UnlockBusinessLevel ?? 0);
        // The price is written whether or not the thing is unlocked.
        if (Design.Util_PriceConditionOf(type) is { } price) _btnChoose?.ShowPrice(price);
    }
}
