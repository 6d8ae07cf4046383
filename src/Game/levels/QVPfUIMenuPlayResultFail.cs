/*
 * Shows a lost level with the balances from before it, and offers a restart. The button is wired
 * once in OnCreate, while OnEnable makes it usable again at each showing, because a click switches
 * it off.
 */
using Engine;

namespace Game;

/// <summary>Shown when a level was lost.</summary>
public sealed partial class QVPfUIMenuPlayResultFail : Component
{
    public QVPfUIMoney? _uiMoney, _uiGem;
    public Label? _txtLevel;
    public QVPfUISimpleButton? _btnRestart;
    public ControllerGame? _controller;

    int _levelNumber = 1;

    public int levelNumber
    {
        get => _levelNumber;
        set => _txtLevel?.Text = AfxGlobal.LevelNumberToLevelText(_levelNumber = value);
    }

    public void SetResultInformation(int failedRealLevelIndex, GameStateResult result, float previousMoney, float previousGem, float totalBonus) =>
        (_uiMoney!.Money, _uiGem!.Money) = (previousMoney, previousGem);

    protected override void OnCreate() => _btnRestart!.OnButtonClicked = _ =>
    {
        Managers.Instance!.AD.ShowInterstitial(GameState.CurrentVirtualLevelIndex);
        // Switched off before the retry is asked for, so a second click can't ask for another.
        _btnRestart.SetEnabled(false);
        _controller?.OnButtonRetry();
    };

    protected override void OnEnable()
    {
        _btnRestart!.SetEnabled(true);
        _btnRestart.StartButtonClickFX();
    }
}
