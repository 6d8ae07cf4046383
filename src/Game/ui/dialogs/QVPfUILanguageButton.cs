/*
 * Shows one language on a button and passes a press on to the listener, handing over itself so
 * that the language can be read from it. Setting LanguageType redraws at once; the first frame
 * redraws again, which covers a value put straight into the field.
 */
using Engine;

namespace Game;

/// <summary>Shows a language by its flag and its own name.</summary>
public sealed partial class QVPfUILanguageButton : Component
{
    public QVPfUISimpleButton? _button;
    public QVLocaleHandler.QVLanguageType _languageType = QVLocaleHandler.QVLanguageType.None;

    public Action<QVPfUILanguageButton>? OnLanguageButtonClicked { get; set; }

    public QVLocaleHandler.QVLanguageType LanguageType
    {
        get => _languageType;
        set
        {
            _languageType = value;
            Redraw();
        }
    }

    protected override void OnCreate() => _button?.OnButtonClicked = _ => OnLanguageButtonClicked?.Invoke(this);

    protected override void OnFirstFrame() => Redraw();

    public void Redraw()
    {
        // For None, or without a button, the icon and title stay as they were.
        if (_languageType == QVLocaleHandler.QVLanguageType.None || _button is null) return;
        _button.SetIcon(Managers.Instance?.Sprites.IconOfLanguage(_languageType));
        _button.MainTitle = QVLocaleHandler.HasInstance() ? QVLocaleHandler.Instance.GetLanguageName(_languageType) : "";
    }
}
