/*
 * Runs the tools window: a page that asks for the code, a page of tool buttons and an input window
 * that all tools share. OnCreate wires the buttons and adds the tools; Show picks the page by a
 * saved flag. A tool's click stores its action and opens the input, and _TakeInput hands the typed
 * text to that action. The managers of VTManager must exist before OnCreate runs.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>Tools for who builds the game, behind a code. Only debug builds open it.</summary>
public sealed partial class SettingsDebugWindow : Dialog
{
    /// <summary>
    /// Saved once the right code was entered, so later openings go straight to the tools.
    /// </summary>
    const string _isUnlocked = "DEBUG_OPENED";

    public SceneObject? pwdPopup, cheatsWindow, cheatsContent, customInputWindow;
    public TextField? pwdInput, customInput;
    public QVPfUISimpleButton? _btnCode, _btnInput, _btnCancelInput;

    /// <summary>
    /// What to do with the typed text; the tool clicked last has set it.
    /// </summary>
    Action<string>? _currentInputAction;

    static VTManager Publisher => VTManager.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Typing again takes back the colour that a wrong code left.
        pwdInput!.OnChanged = _ => pwdInput.Label!.Colour = Look.Ink;
        _btnCode!.OnButtonClicked = _ => _Enter(pwdInput.Text);
        _btnInput!.OnButtonClicked = _ => _TakeInput();
        _btnCancelInput!.OnButtonClicked = _ => customInputWindow!.SetActive(false);

        var (ads, samples) = (Publisher.adsManager!, Publisher.abTestingManager!);
        _AddInput("Change Interstitial Delay", () => _Written(ads.InterstitialInterval), text => _Read(text, seconds => ads.delayInterstitialOverride = seconds));
        _AddInput("Change Timescale", static () => _Written(Time.Scale), static text => _Read(text, static scale => Time.Scale = scale));
        // The button is still there when no samples exist, but cannot be used.
        _AddInput("Change A/B Sample", static () => "control", _ChangeSample).SetEnabled(samples.GetABSamples().Length > 0);
    }

    public void Show()
    {
        _ShowUI(true, true);
        // An input left open at the last closing would otherwise lie over the page.
        customInputWindow!.SetActive(false);
        _ShowTools(ADataManager.GetBool(_isUnlocked, false));
    }

    protected override void _OnButtonExit() => _ShowUI(false, false);

    void _ShowTools(bool show)
    {
        pwdPopup!.SetActive(!show);
        cheatsWindow!.SetActive(show);
    }

    void _Enter(string code)
    {
        // Without a code nobody gets in.
        if (code == "" || code != Publisher.Config.gameVtId)
        {
            pwdInput!.Label!.Colour = Look.Bad;
            return;
        }
        ADataManager.SetBool(_isUnlocked, true);
        _ShowTools(true);
    }

    QVPfUISimpleButton _Add(string title, Action onClick)
    {
        // The title serves as the object's name and, set below, as the text to read.
        var button = cheatsContent!.Button(title, Look.Tell, Look.Middle, default, new(620, 80), fontSize: 32);
        (button.MainTitle, button.OnButtonClicked) = (title, _ => onClick());
        return button;
    }

    /// <summary>
    /// The current value is asked for at the click, not when the button is made, so the field
    /// starts with what holds now.
    /// </summary>
    QVPfUISimpleButton _AddInput(string title, Func<string> current, Action<string> onValidate) => _Add(title, () =>
    {
        (_currentInputAction, customInput!.Text) = (onValidate, current());
        customInputWindow!.SetActive(true);
    });

    void _TakeInput()
    {
        // Closes first; the action may quit the game.
        customInputWindow!.SetActive(false);
        _currentInputAction?.Invoke(customInput!.Text);
    }

    /// <summary>
    /// Written and read with the same culture, so 0.5 is 0.5 on a system that writes 0,5 as well.
    /// </summary>
    static string _Written(float value) => value.ToString(CultureInfo.InvariantCulture);

    static void _Read(string text, Action<float> use)
    {
        // Text that is no number, NaN or an infinity is dropped, and the old value stays.
        if (float.TryParse(text, CultureInfo.InvariantCulture, out float value) && float.IsFinite(value)) use(value);
    }

    /// <summary>Who belongs to another sample begins anew.</summary>
    static void _ChangeSample(string sample)
    {
        // An unknown name ends here, before anything is deleted.
        if (!Publisher.abTestingManager!.IsSample(sample)) return;
        // Deletes before the sample is set, so that the new choice is not deleted with the rest.
        ADataManager.DeleteAll(forceDeletion: true);
        Publisher.abTestingManager.SetSample(ABTestingManager._NameOf(sample));
        Run.Quit();
    }
}
