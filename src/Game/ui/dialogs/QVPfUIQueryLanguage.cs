/*
 * Lets the player pick from a set of language buttons and reports the result to the opener. A
 * language button ends in _ProcessExit with true and its language, the exit buttons with false and
 * None; the callback runs first and then the dialog destroys itself. Changing the language is left
 * to the opener.
 */
using Engine;

namespace Game;

/// <summary>Lets the player pick a language.</summary>
public sealed class QVPfUIQueryLanguage : QVObjectPoolItemBase
{
    public SceneObject? _pivotScale;
    public QVPfUISimpleButton? _btnExit, _btnExitBorder;
    public QVPfUILanguageButton[] _buttonLanguage = [];

    /// <summary>Whether to change, and to what.</summary>
    public Action<bool, QVLocaleHandler.QVLanguageType>? _onExit;

    protected override void OnCreate()
    {
        if (_pivotScale is null || _btnExit is null) return;
        _btnExit.OnButtonClicked = _ => _ProcessExit(false, QVLocaleHandler.QVLanguageType.None);
        // Copies the handler of the exit button, so it has to come after that one is set.
        _btnExitBorder?.OnButtonClicked = _btnExit.OnButtonClicked;
        foreach (var button in _buttonLanguage) button.OnLanguageButtonClicked = picked => _ProcessExit(true, picked.LanguageType);
    }

    protected override void OnDestroy()
    {
        if (_pivotScale.IsAlive()) Tweens.StopOf(_pivotScale);
    }

    public void ShowUI(bool bShow, bool withEffect, Action<bool, QVLocaleHandler.QVLanguageType>? onExit)
    {
        _onExit = onExit;
        ShowObject(bShow);
    }

    void _ProcessExit(bool changeLanguage, QVLocaleHandler.QVLanguageType language)
    {
        // Goes before DestroySelf, because cleanup clears the callback.
        _onExit?.Invoke(changeLanguage, language);
        DestroySelf();
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _onExit = null;
}
