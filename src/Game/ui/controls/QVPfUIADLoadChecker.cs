using Engine;

namespace Game;

/// <summary>Marks a button whose postcard is not ready yet.</summary>
public sealed class QVPfUIADLoadChecker : Component
{
    const float _checkingPeriod = 0.1f;

    public SceneObject? _pivot;
    public QVPfUISimpleButton? _button;

    float _elapsed = _checkingPeriod;

    protected override void OnFrame()
    {
        _elapsed += Time.UnscaledDelta;
        if (_elapsed < _checkingPeriod) return;
        _elapsed = 0;
        // A ticket needs no postcard.
        bool isWaiting = !Managers.Instance!.AD.IsRewardLoaded() && Wallet.VideoTicket <= 0;
        _pivot?.SetActive(isWaiting);
        _button?.ShowAsOff(isWaiting);
    }
}
