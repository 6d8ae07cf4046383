/*
 * Turns presses on the rod and net buttons into OnCast with the matching tool, and switches the
 * buttons as the fishing goes on. NotifyReadyToCast brings everything back to the state before a
 * cast, and ShowUIForFishHitByRod lights the rod button and its prompt for the pull. A tutorial
 * hand may point at the rod; a press, disabling the buttons or hiding the panel takes it away.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>The buttons of the angler. The one with which he has cast also pulls.</summary>
public sealed class QVPfUIActionMenusForFishing : Component
{
    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnCastFishingRod, _btnCastFishingNet;
    public ObstacleScaleByOffset? _rootForFishHitByRod;

    QVPfUIHandClick? _handClick;

    public Action<QVFishingToolType.QVType>? OnCast { get; set; }

    protected override void OnCreate()
    {
        Bind(_btnCastFishingRod, QVFishingToolType.QVType.FishingRod_Normal);
        Bind(_btnCastFishingNet, QVFishingToolType.QVType.FishingNet_Normal);

        // A disabled button reports its press as well, so whoever listens to OnCast has to decide
        // whether a cast is possible.
        void Bind(QVPfUISimpleButton? button, QVFishingToolType.QVType tool) => button?.OnButtonClicked = button.OnButtonClickedOnDisable = _ =>
        {
            _ClearHand();
            OnCast?.Invoke(tool);
        };
    }

    public void ShowUI(bool bShow)
    {
        _pivot?.SetActive(bShow);
        if (!bShow) _ClearHand();
    }

    /// <summary>
    /// Show the panel first: the tutorial hand comes only while the pivot is active.
    /// </summary>
    public void ResetForStart()
    {
        RefreshUI();
        NotifyReadyToCast();
    }

    public void NotifyReadyToCast()
    {
        // Hiding the prompt also disables the rod button, so the buttons are enabled after it, not
        // before.
        ShowUIForFishHitByRod(false);
        EnableButtons(true);
        _TryToShowTutorialHandForFishing();
    }

    public void EnableButtons(bool bEnable)
    {
        _btnCastFishingRod?.SetEnabled(bEnable);
        _btnCastFishingNet?.SetEnabled(bEnable);
        if (!bEnable) _ClearHand();
    }

    public void ShowUIForFishHitByRod(bool bShow)
    {
        // When the prompt is already in the wanted state, the rod button stays as it is too.
        if (_rootForFishHitByRod is not { } prompt || prompt.Object.IsSwitchedOn == bShow) return;
        prompt.Object.SetActive(bShow);
        // What pulls lights up.
        _btnCastFishingRod?.SetEnabled(bShow);
        prompt.StopScale();
        if (bShow) prompt.StartScale();
    }

    /// <summary>How many casts of the net are left.</summary>
    public void RefreshUI() => _btnCastFishingNet?.Description1 =
        "x" + Saves.GlobalItems.FishingNet_GetPurchasedCount(new(QVFishingToolType.QVType.FishingNet_Normal)).ToString(CultureInfo.InvariantCulture);

    void _TryToShowTutorialHandForFishing()
    {
        const QVTutorialID.TutorialID Hint = QVTutorialID.TutorialID.FishingUI_CastFishingRod;
        _ClearHand();
        if (_pivot is not { IsActive: true } || _btnCastFishingRod is null || Saves.Tutorial.GetTutorialShowCountForTutorialID(Hint) >= Define.TutorialCountForFishing_FishingRod) return;
        if (Pool.PopupObject<QVPfUIHandClick>(QVObjectPoolItemType.QVPfUIHandClick, _pivot) is not { } hand) return;
        _handClick = hand;
        hand.StartHandClick(_btnCastFishingRod.GetCenterPoint());
        // Counted only once a hand has really appeared, so a failed attempt uses up none of the
        // showings.
        Saves.Tutorial.AddTutorialShowCountForTutorialID(Hint, 1, true);
    }

    void _ClearHand()
    {
        if (_handClick.IsAlive()) _handClick.DestroySelf();
        _handClick = null;
    }
}
