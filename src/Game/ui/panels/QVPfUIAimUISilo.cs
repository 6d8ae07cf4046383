using System.Numerics;
using Engine;

namespace Game;

/// <summary>What lies in the silos of the city, all of which hold one stock, and before it in red what has run out or is too little for an order.</summary>
public sealed class QVPfUIAimUISilo : QVObjectPoolItemBase
{
    public const int Columns = 3;
    public const float WidthOfFew = 470;
    /// <summary>Of each kind when there are many.</summary>
    public static readonly Vector2 Cell = new(208, 46);

    /// <summary>Seconds between two looks at the stock; with 0 there is only the first.</summary>
    public float _updateUIInterval = 0.2f;
    public SceneObject? _panel, _rootFew, _rootMany, _rootNoStock;
    /// <summary>Large rows while they are enough; one of the others for each kind that can be stored.</summary>
    public QVPfUIAimUISiloItem[] _few = [], _many = [];

    readonly Dictionary<QVEntityTypeContainer, int> _allIngredients = [], _shown = [];
    QVLocaleHandler.QVLanguageType _shownLanguage;
    ulong _targetSiloID;
    int _shownLacking;
    float _elapsed;

    public void SetTargetSiloID(ulong id)
    {
        (_targetSiloID, _elapsed) = (id, 0);
        _shown.Clear();
        _Refresh(isForced: true);
    }

    protected override void OnFrame()
    {
        _elapsed += Time.Delta;
        if (_updateUIInterval <= 0 || _elapsed < _updateUIInterval) return;
        _elapsed = 0;
        _Refresh(isForced: false);
    }

    void _Refresh(bool isForced)
    {
        if (_targetSiloID == 0) return;
        CityRecord.Silo_GetAndFillIngredientsForQuery(_allIngredients, withUsedUp: true);
        if (isForced || !_IsShown()) _Draw();
    }

    void _Draw()
    {
        _shown.Clear();
        foreach (var (type, count) in _allIngredients) _shown[type] = count;
        var texts = QVLocaleHandler.Instance;
        _shownLanguage = texts.GetCurrentLocale();
        var lacking = CityRecord.Needs_ListLacking();
        _shownLacking = lacking.Count;
        var sorted = _shown.Where(static stock => stock.Key.HasValue())
            .Select(stock => (Type: stock.Key, Count: stock.Value, Name: texts.NameOfEntityType(stock.Key), IsOut: stock.Value == 0 || lacking.Exists(one => one.Goods == stock.Key)))
            .OrderByDescending(static stock => stock.IsOut).ThenBy(static stock => stock.Name, StringComparer.Ordinal).ToList();
        bool areFew = sorted.Count <= _few.Length;
        _rootNoStock?.SetActive(sorted.Count == 0);
        _rootFew?.SetActive(sorted.Count > 0 && areFew);
        _rootMany?.SetActive(!areFew);
        _MakeRoom(areFew);
        var items = areFew ? _few : _many;
        for (int i = 0; i < items.Length; i++)
        {
            items[i].Object.SetActive(i < sorted.Count);
            if (i >= sorted.Count) continue;
            var (type, count, name, isOut) = sorted[i];
            items[i].SetIcon(Design.EntityWrapper.IconOf(type));
            string filled = $"{count}/{Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(type)}";
            items[i].SetText($"{name}\n{(isOut ? Screens.Red(filled) : Screens.Golden(filled))}");
        }
    }

    /// <summary>On a narrow screen the columns are narrower: the panel ends beside the reticle.</summary>
    void _MakeRoom(bool areFew)
    {
        const float Margins = 60, BesideReticle = 20;
        if (_panel?.Rectangle is not { } panel || _rootMany?.Get<GridLayout>() is not { } grid) return;
        float width = MathF.Min(Columns * Cell.X + Margins, Screen.Width / 2 - Screens.BesideButtons - BesideReticle);
        grid.Cell = Cell with { X = (width - Margins) / Columns };
        panel.SizeDelta = panel.SizeDelta with { X = areFew ? WidthOfFew : width };
    }

    bool _IsShown()
    {
        if (_shown.Count != _allIngredients.Count || _shownLacking != CityRecord.Needs_ListLacking().Count || _shownLanguage != QVLocaleHandler.Instance.GetCurrentLocale()) return false;
        foreach (var (type, count) in _allIngredients)
            if (!_shown.TryGetValue(type, out int known) || known != count) return false;
        return true;
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _targetSiloID = 0;
}
