using Engine;

namespace Game;

/// <summary>Shows every text in the player's language, which can change at any time.</summary>
public sealed partial class QVLocaleHandler : Component
{
    /// <summary>The languages in the order of the columns of the text table.</summary>
    public enum QVLanguageType
    {
        None = -1, English = 0, Korean = 1, French = 2, Spanish = 3, Portuguese = 4, German = 5, Arabic = 6, Japanese = 7, Russian = 8, Turkish = 9,
    }

    const string Preference = "Language";

    // By language type: the code that systems use, and the name as its speakers write it.
    static readonly (string Code, string Name)[] languages =
    [
        ("en", "English"), ("ko", "한국어"), ("fr", "Français"), ("es", "Español"), ("pt", "Português"), ("de", "Deutsch"),
        ("ar", "العربية"), ("ja", "日本語"), ("ru", "Русский"), ("tr", "Türkçe"),
    ];
    static readonly List<QVLanguageType> _allLanguageTypes = [.. Array.FindAll(Enum.GetValues<QVLanguageType>(), static type => type != QVLanguageType.None)];
    static QVLocaleHandler? _instance;

    static QVLocaleHandler()
    {
        AddRegularKeys();
        Run.OnEnd(() => _instance = null);
    }

    QVLanguageType _currentLocale
    {
        get;
        set => (field, Screen.BeginsRight) = (value, value == QVLanguageType.Arabic);
    }
    bool _isChanging;

    // Texts come and go all the time: a plain event would copy the list of all of them each time.
    readonly HashSet<Action> _localeListeners = [];

    /// <summary>The texts are in another language now.</summary>
    public event Action OnLocaleChanged
    {
        add => _localeListeners.Add(value);
        remove => _localeListeners.Remove(value);
    }

    /// <summary>Made on first use.</summary>
    public static QVLocaleHandler Instance
    {
        get
        {
            if (!HasInstance()) SceneObject.Build("[QVLocaleObject]", null, static root => root.Add<QVLocaleHandler>(static handler => handler._Register()));
            return _instance!;
        }
    }

    public static bool HasInstance()
    {
        if (_instance is null && Scenes.Find<QVLocaleHandler>() is { } found) found._Register();
        return _instance is not null;
    }

    protected override void OnCreate()
    {
        if (_instance is null) _Register();
        else if (_instance != this) Object.Destroy();
    }

    protected override void OnDestroy()
    {
        if (_instance == this) _instance = null;
    }

    void _Register()
    {
        _instance = this;
        Object.Keep();
        _currentLocale = _FirstLocale();
    }

    /// <summary>What the player chose, else the first of the system's languages that the game speaks, else English.</summary>
    static QVLanguageType _FirstLocale()
    {
        foreach (var code in Run.Options.Languages.Prepend(Preferences.Get(Preference)))
            if (Array.FindIndex(languages, language => language.Code == code) is >= 0 and var index)
                return (QVLanguageType)index;
        return QVLanguageType.English;
    }

    /// <summary>A key without a text shows itself.</summary>
    public string GetLocalizedString(string strKey)
    {
        if (string.IsNullOrEmpty(strKey)) return strKey;
        return GameTexts.Find(strKey, (int)_currentLocale) is { Length: > 0 } text ? text : strKey;
    }

    /// <summary>The text with {0}, {1} and so on filled; one whose placeholders are wrong is shown as it is.</summary>
    public string GetLocalizedString(string strKey, params ReadOnlySpan<object?> values) => GameTexts.Fill(GetLocalizedString(strKey), values);

    /// <summary>"Tips: $12", with the colon as the language sets it.</summary>
    public string NamedValue(string strKey, object value) => GetLocalizedString(TextNamedValue, GetLocalizedString(strKey), value);

    /// <summary>"Flour, Eggs", with the comma of the language.</summary>
    public string Listed(IEnumerable<string> names) => names.DefaultIfEmpty("").Aggregate((all, name) => GetLocalizedString(TextListedValue, all, name));

    public string GetLanguageName(QVLanguageType language) => (int)language >= 0 && (int)language < languages.Length ? languages[(int)language].Name : "Unknown";

    public static List<QVLanguageType> GetAllLanguages() => _allLanguageTypes;

    public QVLanguageType GetCurrentLocale() => _currentLocale;

    public bool ChangeLocale(QVLanguageType language) => ChangeLocale((int)language);

    /// <summary>False for a language that the game lacks, and while another change is being told to everybody.</summary>
    public bool ChangeLocale(int indexLocale)
    {
        if (_isChanging || indexLocale < 0 || indexLocale >= GameTexts.Languages.Count) return false;
        _currentLocale = (QVLanguageType)indexLocale;
        Preferences.Set(Preference, languages[indexLocale].Code);
        _isChanging = true;
        try
        {
            foreach (var tell in _localeListeners.ToList()) tell();
        }
        finally { _isChanging = false; }
        return true;
    }
}
