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

    /// <summary>What the button gives, where that takes longer than the rest.</summary>
    public QVRewardElement.QVRewardADType _gift = QVRewardElement.QVRewardADType.None;

    float _elapsed = _checkingPeriod;
    int _shownSeconds = -1;

    /// <summary>There is no postcard yet, and no ticket that makes up for it.</summary>
    public static bool IsWaiting => !Managers.Instance!.AD.IsRewardLoaded() && Wallet.VideoTicket <= 0;

    protected override void OnFrame()
    {
        _elapsed += Time.UnscaledDelta;
        if (_elapsed < _checkingPeriod) return;
        _elapsed = 0;
        float seconds = Managers.Instance!.AD.SecondsUntilReward(_gift);
        bool isWaiting = IsWaiting || seconds > 0 && Wallet.VideoTicket <= 0;
        _pivot?.SetActive(isWaiting);
        _button?.ShowAsOff(isWaiting);
        if (_button?._textMainTitle is not { Object.IsSwitchedOn: true } title) return;
        // A button that is off for another reason keeps its title.
        _ShowTime(title, isWaiting && _button.GetEnabled() ? (int)MathF.Ceiling(seconds) : 0);
    }

    void _ShowTime(Label title, int seconds)
    {
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        title.Enabled = seconds <= 0;
        _textRemainedTime!.Text = seconds > 0 ? AfxGlobal.TimeToString(seconds - 0.99, false, true) : "";
    }
}
