using Engine;

namespace Game;

/// <summary>
/// Writes the text of a key on the label beside it, in the player's language. Up to ten values fill its places {P_1} to
/// {P_10}; the key that it starts with shows nothing but the first of them.
/// </summary>
public sealed partial class QVLocalizeWithParam : Component
{
    const int _maxParamCount = 10;
    static readonly string[] _places = [.. Enumerable.Range(1, _maxParamCount).Select(number => $"{{P_{number}}}")];

    /// <summary>A value as it is, or a key whose text is the value.</summary>
    public readonly record struct QVParamValue(string ParamValue, bool NeedTranslate)
    {
        public static implicit operator QVParamValue(string value) => new(value, NeedTranslate: false);
        public static implicit operator QVParamValue(int number) => new(number.ToString(System.Globalization.CultureInfo.InvariantCulture), NeedTranslate: false);
    }

    string _term = QVLocaleHandler.Param_1;
    QVParamValue[] _currentParams = [];

    Label? Text => Object.Get<Label>();

    public string Term
    {
        get => _term;
        set
        {
            _term = value;
            _Refresh();
        }
    }

    /// <summary>Values after the tenth are left out.</summary>
    public void SetParamString(params QVParamValue[]? paramValues)
    {
        _currentParams = paramValues ?? [];
        _Refresh();
    }

    public void SetTextColor(Colour colour)
    {
        if (Text is { } text) text.Colour = colour;
    }

    public void ShowText(bool bShow)
    {
        if (Text is { } text) text.Enabled = bShow;
    }

    protected override void OnEnable()
    {
        QVLocaleHandler.Instance.OnLocaleChanged += _Refresh;
        _Refresh();
    }

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= _Refresh;
    }

    void _Refresh()
    {
        if (Text is not { } label) return;
        var texts = QVLocaleHandler.Instance;
        string text = texts.GetLocalizedString(_term);
        // A place without a value stays empty.
        for (int i = 0; i < _maxParamCount && text.Contains("{P_", StringComparison.Ordinal); i++)
        {
            var value = i < _currentParams.Length ? _currentParams[i] : "";
            text = text.Replace(_places[i], value.NeedTranslate ? texts.GetLocalizedString(value.ParamValue) : value.ParamValue, StringComparison.Ordinal);
        }
        label.Text = text;
    }
}
