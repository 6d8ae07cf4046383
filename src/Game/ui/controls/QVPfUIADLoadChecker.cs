using Engine;

namespace Game;

/// <summary>Marks a button whose postcard is not ready yet, and tells how long that takes.</summary>
public sealed class QVPfUIADLoadChecker : Component
{
    const float _checkingPeriod = 0.1f;

    public SceneObject? _pivot;
    public QVPfUISimpleButton? _button;
    /// <summary>Stands where the title does.</summary>
    public Label? _textRemainedTime;

    float _elapsed = _checkingPeriod;
    int _shownSeconds = -1;

    /// <summary>There is no postcard yet, and no ticket that makes up for it.</summary>
    public static bool IsWaiting => !Managers.Instance!.AD.IsRewardLoaded() && Wallet.VideoTicket <= 0;

    protected override void OnFrame()
    {
        _elapsed += Time.UnscaledDelta;
        if (_elapsed < _checkingPeriod) return;
        _elapsed = 0;
        bool isWaiting = IsWaiting;
        _pivot?.SetActive(isWaiting);
        _button?.ShowAsOff(isWaiting);
        if (_button?._textMainTitle is not { Object.IsSwitchedOn: true } title) return;
        // A button that is off for another reason keeps its title.
        _ShowTime(title, isWaiting && _button.GetEnabled() ? (int)MathF.Ceiling(Managers.Instance!.AD.SecondsUntilReward) : 0);
    }

    void _ShowTime(Label title, int seconds)
    {
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        title.Enabled = seconds <= 0;
        _textRemainedTime!.Text = seconds > 0 ? AfxGlobal.TimeToString(seconds - 0.99, false, true) : "";
    }
}
