/*
 * Keeps one of three panels visible according to the current mode and forwards their events to the
 * public callbacks, so an owner need not know the panels. _VerifyAwake does the wiring once, and
 * SetMode changes the mode or the target. Both are stored together, and a call that repeats both
 * does nothing. A panel may be null; its wiring and display are then skipped.
 */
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

    /// <summary>
    /// Starts as Explore, so the first _UpdateUIMode in _VerifyAwake shows that panel without a
    /// call to SetMode.
    /// </summary>
    QVActionMenuMode _currentMode = QVActionMenuMode.Explore;
    ulong _currentTargetEntityID;
    bool _awakeVerified;

    protected override void OnCreate() => _VerifyAwake();

    /// <summary>
    /// Called from OnCreate and SetMode, whichever comes first; the flag keeps later calls from
    /// wiring again. The lambdas look up the callbacks when an event fires, so an owner may assign
    /// them after this has run.
    /// </summary>
    void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        Explore?.OnInvokeInteractionType = (action, param) => OnExplorer_InvokeActionMenu?.Invoke(action, param);
        Processing?.OnEvent_ItemAddedInQueue = (unit, added) => OnProcessing_ItemAddedInQueue?.Invoke(unit, added);
        Processing?.OnEvent_ItemCollected = (unit, collected) => OnProcessing_ItemCollected?.Invoke(unit, collected);
        Processing?.OnEvent_NeedTutorialHandOnExitButton = () => OnProcessing_NeedTutorialHandOnExitButton?.Invoke();
        Processing?.OnShowGuideNotAffordablePrice = price => OnShowGuideNotAffordablePrice?.Invoke(price);
        Fishing?.OnCast = tool => OnFishing_InvokeActionMenu?.Invoke(tool);
        _UpdateUIMode();
    }

    void _UpdateUIMode()
    {
        Explore?.ShowUI(_currentMode == QVActionMenuMode.Explore);
        Processing?.ShowUI(_currentMode == QVActionMenuMode.Processing);
        Fishing?.ShowUI(_currentMode == QVActionMenuMode.Fishing);
    }

    /// <summary>The parameter names the kind of machine.</summary>
    public void SetMode(QVActionMenuMode mode, ulong targetEntityID = 0, QVActionMenuTypeParam param = default)
    {
        _VerifyAwake();
        if (_currentMode == mode && _currentTargetEntityID == targetEntityID) return;
        bool isNewMode = _currentMode != mode;
        (_currentMode, _currentTargetEntityID) = (mode, targetEntityID);
        // Going from machine 5 to machine 7 within Processing leaves the visibility alone, but
        // still resets the processing panel below.
        if (isNewMode) _UpdateUIMode();
        if (mode == QVActionMenuMode.Processing) Processing?.ResetForStart(targetEntityID, param.EntityType);
        else if (mode == QVActionMenuMode.Fishing && isNewMode) Fishing?.ResetForStart();
    }

    public void Processing_TryToShowTutorialForCurrentTask()
    {
        if (_currentMode == QVActionMenuMode.Processing && _currentTargetEntityID != 0) Processing?.TryToShowTutorialForCurrentTask();
    }

    /// <summary>A button that is kept down stops repeating.</summary>
    public void ResetAllContinuousButtonWorking() => Explore?.ResetAllContinuousButtonWorking();

    public void Cleanup()
    {
        (_currentMode, _currentTargetEntityID) = (QVActionMenuMode.None, 0);
        // With None stored just before, SetMode sees a change even if Explore was showing already,
        // and so updates the panels again.
        SetMode(QVActionMenuMode.Explore);
    }
}
