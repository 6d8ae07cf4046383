/*
 * Settles the end of a level and leads on from it. ProcessSuccess and ProcessFail first set the
 * game state, which makes them ignore later reports, then record the outcome and open the result
 * screen. OnButtonRetry readies a level again within this scene, while GoToNextLevel loads the
 * main scene; both clear the game state and the old level first.
 */
using Engine;

namespace Game;

/// <summary>What follows when a level was finished or lost.</summary>
public sealed partial class ControllerGame
{
    static bool _HasEnded => GameState.gameState is GameState.State.PassLevel or GameState.State.GameOver;

    /// <summary>
    /// Without a UI this is false, so the end is still recorded.
    /// </summary>
    bool _IsResultShown => UI?.GetCurrentUIMode() is ControllerUI.UIMode.PlayResultSuccess or ControllerUI.UIMode.PlayResultFail;

    /// <summary>Only the first report of an end counts.</summary>
    public bool ProcessSuccess(QVLevelMapBase level)
    {
        if (_HasEnded) return false;
        GameState.gameState = GameState.State.PassLevel;
        if (!_IsResultShown && Managers.Instance is { } managers && CurrentLevel?.LevelData is { } data) _ShowSuccess(managers, data);
        // True means that this call ended the level, even if no reward was paid.
        return true;
    }

    void _ShowSuccess(Managers managers, QVJSONLevelData data)
    {
        const LevelManager.QVVirtualLevelType MainPlay = LevelManager.QVVirtualLevelType.MainPlay;
        managers.Audio.PlaySfxLevelSuccess();
        managers.Haptic.HapticLightImpact();
        managers.ObjectPool.PopupObject<QVPfUIEffectUIParticleAutoDestroy>(QVObjectPoolItemType.QVPfUIEffectConfetti, null)?.StartEffect();
        // Both indices must be read before MoveToNextVirtualLevel, or the result could name the
        // next level.
        int played = GameState.CurrentVirtualLevelIndex, real = managers.Level.GetCurrentRealLevelIndex(MainPlay);
        managers.Level.NotifyCurrentLevelCleared(MainPlay);
        managers.Level.MoveToNextVirtualLevel(MainPlay);

        // The balances before the reward, which the menu gets along with the gain.
        var (money, gem) = (Wallet.Money, Wallet.Gem);
        float reward = AfxNumberBalancing.GetBonusLevelClear(played) * AfxNumberBalancing.GetBonusMultiplierForDifficulty(data.LevelDifficulty);
        Wallet.ChangeMoney(reward);
        // The cast drops a fraction: 2.9 would pay 2.
        int gems = (int)AfxNumberBalancing.GetBonusGemLevelClear(played);
        Wallet.ChangeGem(gems);
        (GameState.GameResult.TotalBonusMoney, GameState.GameResult.TotalBonusGem) = (reward, gems);
        // The reward is already paid here, so a missing menu costs only the display.
        if (UI?.MenuPlayResultSuccess is not { } menu) return;
        menu.levelNumber = played + 1;
        menu.SetResultInformation(real, GameState.GameResult, money, gem);
        UI.SetUIMode(ControllerUI.UIMode.PlayResultSuccess);
    }

    public void ProcessFail(QVLevelMapBase level)
    {
        if (_HasEnded) return;
        GameState.gameState = GameState.State.GameOver;
        if (_IsResultShown || Managers.Instance is not { } managers) return;
        managers.Audio.PlaySfxLevelFail();
        managers.Haptic.HapticsLevelFail();
        // The index counts from zero: index 0 is level 1.
        int number = GameState.CurrentVirtualLevelIndex + 1;
        managers.Archive.Status.AddLevelFailCount(number, true);
        Wallet.Save();
        if (UI?.MenuPlayResultFail is not { } menu) return;
        menu.levelNumber = number;
        menu.SetResultInformation(managers.Level.GetCurrentRealLevelIndex(LevelManager.QVVirtualLevelType.MainPlay), GameState.GameResult, Wallet.Money, Wallet.Gem, 0);
        UI.SetUIMode(ControllerUI.UIMode.PlayResultFail);
    }

    public void OnButtonRetry()
    {
        GameState.ClearForLevel();
        // Has to precede PrepareGame, which overwrites CurrentLevel and would leave the old level
        // standing in the scene.
        _CleanupCurrentLevel();
        UI?.SetUIMode(ControllerUI.UIMode.Main);
        PrepareGame();
    }

    public void GoToNextLevel() => StartRoutine(_CoroutineGoToNextLevel());

    IEnumerator<Wait> _CoroutineGoToNextLevel()
    {
        UI?.SetUIMode(ControllerUI.UIMode.None);
        yield return Wait.EndOfFrame;
        GameState.ClearForLevel();
        _CleanupCurrentLevel();
        QVSceneManager.LoadMain();
    }
}
