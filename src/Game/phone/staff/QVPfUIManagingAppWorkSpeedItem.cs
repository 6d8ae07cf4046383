/*
 * Draws one kind of work from the saved level and the design tables. SetItemType picks the kind
 * and RefreshUI reads everything again, so the card keeps no level of its own and has to be
 * refreshed after an upgrade. A press only calls OnButtonUpgade; the page checks, saves and pays.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>One kind of work, its speed and what the next level brings.</summary>
public sealed class QVPfUIManagingAppWorkSpeedItem : AppCard
{
    public Image? _iconWorkSpeedType;
    public QVPfUIProgressBarMaskFill? _progressBar;
    public Label? _textName, _textDescription, _textTotalSpeedPercent, _textUpgradeQuantity;
    public QVLocalizeWithParam? _textCurrentLevel;
    public SceneObject? _rootMAX, _rootNotMAX;
    public QVPfUISimpleButton? _btnUpgrade;

    public DescriptorElement.QVWorkSpeedType WorkSpeedType { get; private set; }
    public Action<QVPfUIManagingAppWorkSpeedItem>? OnButtonUpgade { get; set; }

    protected override void OnCreate() => _btnUpgrade!.OnButtonClicked = _ => OnButtonUpgade?.Invoke(this);

    public void SetItemType(DescriptorElement.QVWorkSpeedType type)
    {
        WorkSpeedType = type;
        RefreshUI();
    }

    public void RefreshUI()
    {
        var (type, design, texts) = (WorkSpeedType, Design.WorkingSpeed, QVLocaleHandler.Instance);
        int level = Saves.WorkSpeed.GetWorkSpeedLevel(type), highest = design.GetMaxUpgradeLevelOf(type);
        float first = design.GetWorkSpeedMultiplier(type, 1), now = design.GetWorkSpeedMultiplier(type, level);
        // At the highest level this equals now, so the gain reads +0.0% and no level past the last
        // is looked up.
        float next = level < highest ? design.GetWorkSpeedMultiplier(type, level + 1) : now;
        float range = design.GetWorkSpeedMultiplier(type, highest) - first;
        _textName!.Text = texts.NameOfWorkSpeedType(type);
        _textDescription!.Text = texts.DescriptionOfWorkSpeedType(type);
        _iconWorkSpeedType!.Show(design.IconOfWorkSpeed(type));
        _textCurrentLevel!.SetParamString(level);
        // The gain relative to level 1: from 1 to 1.25 reads 25.0%. A first value of zero gives 0
        // instead of a division by zero.
        _textTotalSpeedPercent!.Text = _Text($"{(first > 0 ? MathF.Max(now - first, 0) / first * 100 : 0):F1}%");
        // The plain difference of the multipliers, not relative to level 1: from 1.25 to 1.5 reads
        // +25.0%.
        _textUpgradeQuantity!.Text = _Text($"+{MathF.Max(next - now, 0) * 100:F1}%");
        // The place between the first and the last multiplier: with 1 and 2 at the ends, 1.25
        // fills a quarter. Without a range the bar is full. The second value marks the next level
        // in the same way.
        _progressBar!.SetValue(range > 0 ? Math.Clamp((now - first) / range, 0, 1) : 1, true);
        _progressBar.SetSecondValue(range > 0 ? Math.Clamp((next - first) / range, 0, 1) : 1, true);
        _progressBar.SetCustomText(_Text($"{level} / {highest}"));
        _rootMAX!.SetActive(level >= highest);
        _rootNotMAX!.SetActive(level < highest);
        _btnUpgrade!.ShowPrice(new(QVPurchaseMethodType.QVType.ByMoney, level < highest ? design.PriceForUpgrade(type, level + 1) : 0));
    }

    static string _Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
