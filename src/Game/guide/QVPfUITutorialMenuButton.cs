/*
 * Pops an icon up from nothing, waits for the player to go on, then flies it to a given place and
 * destroys itself. OnCreate notes the size of the icon and hides it, and StartTutorial runs
 * _Introduce, which plays the steps in order. The callback comes at the end of the flight, just
 * before the object goes.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Introduces a new button: it pops up large, says what it is for and flies to its place.</summary>
public sealed partial class QVPfUITutorialMenuButton : Component
{
    const float Ready = 0.1f;

    public Label? _textDescription, _textTapToContinue;
    public Image? _icon;
    /// <summary>What goes when the button flies.</summary>
    public SceneObject? _words;
    public float _durationShowUp = 0.5f, _durationMove = 0.5f;

    Vector3 _originalIconScale = Vector3.One;

    protected override void OnCreate()
    {
        if (_icon is null) return;
        // Must be read before the next line sets it to zero. NewButton builds the icon at 4, and
        // that is the size it pops up to.
        _originalIconScale = _icon.Object.LocalScale;
        _icon.Object.LocalScale = Vector3.Zero;
        _textTapToContinue?.Object.SetActive(false);
    }

    public void SetDescription(string text) => _textDescription?.Text = text;

    /// <summary>
    /// Without an icon nothing starts, and onComplete is not called.
    /// </summary>
    public void StartTutorial(Vector3 posTarget, Action? onComplete)
    {
        if (_icon is not null) StartRoutine(_Introduce(_icon.Object, posTarget, onComplete));
    }

    IEnumerator<Wait> _Introduce(SceneObject icon, Vector3 target, Action? onComplete)
    {
        icon.ScaleTo(_originalIconScale, _durationShowUp).With(Ease.OutBack);
        // By default 0.5 + 0.1 = 0.6 seconds, so the growth is over before a press is looked for.
        if (_durationShowUp > 0) yield return Wait.Seconds(_durationShowUp + Ready);
        _textTapToContinue?.Object.SetActive(true);
        while (!AfxGlobal.InputSystem_WasToldToGoOn()) yield return Wait.Frame;
        _words?.SetActive(false);
        Tweens.StopOf(icon);
        icon.MoveTo(target, _durationMove);
        // Starts 0.1 seconds after the move and lasts as long, so the icon has arrived when this
        // ends and the object is destroyed.
        icon.ScaleTo(1, _durationMove).After(Ready).Then(() =>
        {
            onComplete?.Invoke();
            Object.Destroy();
        });
    }
}
