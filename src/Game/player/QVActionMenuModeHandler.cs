using Engine;

namespace Game;

/// <summary>Shows the panel of buttons for what the player is doing, and passes on what he presses there.</summary>
public sealed class QVActionMenuModeHandler : Component
{
    public enum QVActionMenuMode { None = 0, Explore = 1, Processing = 2, Fishing = 3 }

    public QVPfUIActionMenusForExplorer? Explore;
    public QVPfUIActionMenusForProcessing? Processing;
    public QVPfUIActionMenusForFishing? Fishing;

    public Action<QVActionMenuType.QVType, QVActionMenuTypeParam>? OnExplorer_InvokeActionMenu;
    /// <summary>The machine, and what was put into its queue or taken out.</summary>
    public Action<QVEntityTypeContainer, QVEntityTypeContainer>? OnProcessing_ItemAddedInQueue, OnProcessing_ItemCollected;
    public Action? OnProcessing_NeedTutorialHandOnExitButton;
    public Action<QVFishingToolType.QVType>? OnFishing_InvokeActionMenu;
    public Action<QVPriceCondition>? OnShowGuideNotAffordablePrice;

    public void SetMode(QVActionMenuMode mode, ulong targetEntityID = 0, QVActionMenuTypeParam param = default) { }
    public void Processing_TryToShowTutorialForCurrentTask() { }
    /// <summary>A button that is kept down stops repeating.</summary>
    public void ResetAllContinuousButtonWorking() { }
    public void Cleanup() => SetMode(QVActionMenuMode.Explore);
}
