/*
 * Puts the player at the aimed cow and starts a milking session there. Entry goes through
 * _TryToOccupy, and the callback handed to it ends the cow's pause, the swipe hint and the
 * occlusion fade when TryToLeaveOccupiedEntity runs. Whatever is started here must therefore be
 * undone in that callback.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Milking a cow.</summary>
public sealed partial class QVPfCharacterPlayer
{
    public QVOcclusionFadeManager? _occlusionFadeManager;

    QVPfUITutorialDrag? _tutorialDragForMilking;

    void _HandleActionMenu_Cow_Milking()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfFarmSourceAnimalCow { ParentFarmFieldRef: QVPfFarmFieldAnimalCow } cow) return;
        if (!cow.IsFullyGrown()) _Tell(QVLocaleHandler.TextCantMilkBabyCow);
        else if (!QVInteractionMilkingSession.TellWhyNoMilk(cow)
            && _TryToOccupy(cow, QVActionMenuModeHandler.QVActionMenuMode.None, QVActionMenuType.QVType.Farm_Animal_Cow_Unoccupy, onLeaving: () =>
        {
            if (cow.IsAlive()) cow.ResumeWorking();
            _TryToClearTutorialForMilking();
            _occlusionFadeManager?.StopOcclusionFade();
        }))
        {
            cow.PauseWorking();
            _occlusionFadeManager?.StartOcclusionFade(cow.Occupier_GetRaycastDistanceForCamera(), cow.Object);
            // Without swipe input or a started session no hint appears, but the player still
            // stands at the cow with the fade on until he leaves.
            if (_interactionInputSwipe is { } input && _interactionSessionRunner.TryStart(new QVInteractionMilkingSession(this, cow, input))) _TryToShowTutorialForMilking();
        }
    }

    /// <summary>A hand pulls down, at each visit, until the first touch.</summary>
    void _TryToShowTutorialForMilking()
    {
        const float Seconds = 0.5f;
        // An earlier hint goes first, or its reference would be overwritten and nothing could
        // clear it.
        _TryToClearTutorialForMilking();
        if (Pool.CreateObject<QVPfUITutorialDrag>(QVObjectPoolItemType.QVPfUITutorialDrag, null) is not { } hint) return;
        _tutorialDragForMilking = hint;
        hint.IsTargetInWorld = false;
        hint.SetDuration(Seconds);
        // On a screen 1000 by 1000 the hand moves from (550, 600) to (550, 400).
        hint.SetDragTarget(new Vector3(0.55f * Screen.Width, 0.6f * Screen.Height, 0), new Vector3(0.55f * Screen.Width, 0.4f * Screen.Height, 0));
        hint.StartTutorial(0);
    }

    void _TryToClearTutorialForMilking()
    {
        if (_tutorialDragForMilking.IsAlive()) _tutorialDragForMilking.DestroySelf();
        _tutorialDragForMilking = null;
    }
}
