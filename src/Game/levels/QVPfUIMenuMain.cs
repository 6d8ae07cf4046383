using Engine;

namespace Game;

/// <summary>Stands before a level that waits to be played. The city starts by itself, behind the curtain, so nobody meets it there.</summary>
public sealed class QVPfUIMenuMain : Component
{
    public QVPfUISimpleButton? _btnSettings;
    public QVPfUIMoney? _uiMoney, _uiGem;
    public Label? _textLevel;
    public ControllerGame? _controller;

    protected override void OnCreate() => _btnSettings!.OnButtonClicked = _ => _controller?.OnButtonSettingFromPlay();

    protected override void OnEnable()
    {
        _textLevel!.Text = AfxGlobal.LevelNumberToLevelText(GameState.CurrentVirtualLevelIndex + 1);
        (_uiMoney!.Money, _uiGem!.Money) = (Wallet.Money, Wallet.Gem);
    }

    public void _OnButtonPlay() => _controller?.OnButtonPlay();

    /// <summary>A special level is played for a postcard.</summary>
    public void _OnButtonPlayForSpecialLevel() => Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.IncomeMultiplyFromSpecialLevel, _OnButtonPlay);

    /// <summary>It counts as finished.</summary>
    public void _OnButtonSkipForSpecialLevel()
    {
        Managers.Instance!.Level.NotifyCurrentLevelCleared(LevelManager.QVVirtualLevelType.MainPlay);
        _controller?.GoToNextLevel();
    }
}
