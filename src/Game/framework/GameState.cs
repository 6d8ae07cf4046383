namespace Game;

/// <summary>Where the running game stands. Nothing of it is saved.</summary>
public static partial class GameState
{
    public enum State { None = 0, Prepare = 1, BeforePlaying = 2, Playing = 3, Pause = 4, Revive = 5, GameOver = 6, PassLevel = 7 }

    static float _levelAccuracy;

    static GameState() => Engine.Run.OnEnd(_Reset);

    public static State gameState { get; set; }
    public static bool RewardVideoOnShowing { get; set; }
    public static bool KestrineSDKInitialized { get; set; }
    /// <summary>The main game task runs.</summary>
    public static bool IsGamePlaying { get; set; }
    public static string NextSceneToLoad { get; set; } = "";
    public static int FailTask { get; set; }
    public static DescriptorElement.QVGameMode GameMode { get; set; } = DescriptorElement.QVGameMode.Normal;
    public static int CurrentVirtualLevelIndex { get; set; }
    public static int CurrentRealLevelIndex { get; set; }
    public static GameStateResult GameResult { get; } = new();
    /// <summary>The player has pressed his goal: until he is there he sees all that leads to it.</summary>
    public static bool IsWayAsked { get; set; }
    /// <summary>What the goal lacks, while the phone is open: it is to be ordered first.</summary>
    public static QVEntityTypeContainer TempTutorial_OrderApp_IngredientToOrder { get; set; }
    /// <summary>The cart of the phone's shop while that is open.</summary>
    public static QVPfUIOrderAppCart? TempOrderAppCartRef { get; set; }
    /// <summary>An experiment that is off: slots and staff upgrades would also ask for a level.</summary>
    public static bool ABTest_EnoughMoneyAndUseUnlock { get; set; }

    public static float PlayTimeInLevel { get; set; }
    public static float CurrentRewardCoins { get; set; }
    public static float CollectedOriginalCoins { get; set; }
    public static float CollectedCoinMultiplier { get; set; } = 1;
    public static float CollectedCoinADMultiplier { get; set; } = 1;
    public static int CollectedCellCount { get; set; }

    /// <summary>From 0 to 1, kept in whole tenths.</summary>
    public static float LevelAccuracy
    {
        get => _levelAccuracy;
        set => _levelAccuracy = MathF.Truncate(Math.Clamp(value, 0, 1) * 10) / 10;
    }

    public static void ClearForLevel()
    {
        (PlayTimeInLevel, CurrentRewardCoins, CollectedOriginalCoins, CollectedCoinMultiplier, CollectedCoinADMultiplier) = (0, 0, 0, 1, 1);
        (CollectedCellCount, LevelAccuracy, FailTask, CurrentVirtualLevelIndex, CurrentRealLevelIndex) = (0, 0, 0, 0, 0);
        GameResult.Cleanup();
    }

    public static void ClearForGame()
    {
        PlayTimeInLevel = 0;
        ClearForLevel();
    }

    static void _Reset()
    {
        ClearForGame();
        (gameState, RewardVideoOnShowing, KestrineSDKInitialized, IsGamePlaying, NextSceneToLoad) = (State.None, false, false, false, "");
        (TempOrderAppCartRef, IsWayAsked) = (null, false);
        (GameMode, TempTutorial_OrderApp_IngredientToOrder, ABTest_EnoughMoneyAndUseUnlock) = (DescriptorElement.QVGameMode.Normal, default, false);
    }
}
