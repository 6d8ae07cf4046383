using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game;

/// <summary>Standing at something: a counter, a machine, the hand-off table, a cow, a pier. There is one way in and one way out.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Metres between a wall and the eye before it.
    const float _roomBeforeWall = 0.25f;
    // And between the eye and what it looks at.
    const float _leastRoom = 0.9f;

    QVPfUIQueryExitEntity? _uiQueryExitEntity;
    Action? _onLeaving;
    (SceneObject Eye, Vector3 Place, Quaternion Turn)? _movedView;
    bool _isAtPlace;

    /// <summary>Who leads the view; galleries may have none.</summary>
    public ControllerCameraManager? CameraManager { get; set; }

    /// <summary>What he stands at.</summary>
    public QVPfEntityBase? Workplace => _playerInteractables.CurrentOccupyingEntity is { } place && place.Occupier_IsOccupiedByPlayer() ? place : null;

    public bool IsOccupyingSomething() => Workplace is not null;

    /// <summary>
    /// Steps up to a place: sends away who works there, takes over its view and shows the way out. False, with nothing
    /// changed, when it has no view or does not let him in.
    /// </summary>
    /// <param name="leaveAction">What the exit button does.</param>
    /// <param name="onLeaving">Ends what belongs to this kind of place; runs at every way out, while the place is still known.</param>
    bool _TryToOccupy(QVPfEntityBase place, QVActionMenuModeHandler.QVActionMenuMode mode, Act leaveAction, QVActionMenuTypeParam param = default, Action? onLeaving = null)
    {
        if (_isAtPlace || place.Occupier_GetVirtualCameraForPlayer() is not { } view) return false;
        if (place.Occupier_IsOccupiedByStaff(QVStaffPointType.Working)) place.Occupier_UnoccupyCurrentStaff(QVStaffPointType.Working, yieldToPlayer: true);
        if (!place.Occupier_Occupy(this)) return false;

        (_isAtPlace, _onLeaving) = (true, onLeaving);
        // Fish are on one side only.
        _BringBeforeWalls(view.Object, place.Occupier_GetRaycastDistanceForCamera(), mayTurn: place is not QVPfFishingPointBase);
        CameraManager?.ActivateNewCamera(view);
        EnableInputSimulator(false);
        _uiActionMenusModeHandler?.SetMode(mode, place.EntityID, param);
        _TryToShowUIExitEntity(leaveAction);
        _OnOccupySomething(place);
        _playerInteractables.CurrentOccupyingEntity_Set(place);
        ParentTask?.HireStaffByRV_TryToHide(true);
        return true;
    }

    /// <summary>Gives back view, hands and buttons, also when the place has vanished. False when he stands nowhere.</summary>
    public bool TryToLeaveOccupiedEntity()
    {
        if (!_isAtPlace) return false;
        if (_playerInteractables.CurrentOccupyingEntity is { } place && place.Occupier_IsOccupiedByPlayer() && !place.Occupier_Unoccupy(this)) return false;
        _isAtPlace = false;
        // Guests may have lined up where he stood before.
        var room = StepsAside.RoomNear(GetPosition());
        if (room != GetPosition()) SetPosition(room);
        EnableInputSimulator(true);
        _OnUnoccupySometing();
        _onLeaving?.Invoke();
        _onLeaving = null;
        _playerInteractables.CurrentOccupyingEntity_Set(null);
        _interactionSessionRunner.Stop(QVInteractionSessionExitReason.UserExit);
        CameraManager?.ActivateNewCamera(_virtualCamera);
        if (_movedView is { } moved && moved.Eye.IsAlive()) (moved.Eye.LocalPosition, moved.Eye.LocalRotation) = (moved.Place, moved.Turn);
        _movedView = null;
        _uiActionMenusModeHandler?.SetMode(QVActionMenuModeHandler.QVActionMenuMode.Explore);
        _playerInteractables.CurrentAimingTarget_Set(null);
        _TryToClearUIExitEntity();
        ParentTask?.HireStaffByRV_TryToShow(true);
        return true;
    }

    /// <summary>
    /// What stands with its face to a wall or a fence is seen from behind, be it a machine or a cow, and nothing from
    /// within one.
    /// </summary>
    void _BringBeforeWalls(SceneObject eye, float distance, bool mayTurn)
    {
        int walls = TagName.GetLayerMaskForObstacle() | _whatStopsBoxes;
        var target = eye.Position + eye.Forward * distance;
        if (RoomBefore() >= distance) return;
        _movedView = (eye, eye.LocalPosition, eye.LocalRotation);
        if (mayTurn && RoomBefore() < _leastRoom)
        {
            Turn();
            if (RoomBefore() < _leastRoom) Turn();
        }
        eye.Position = target - eye.Forward * RoomBefore();

        void Turn()
        {
            var round = Maths.Euler(0, 180, 0);
            eye.SetPose(target + Vector3.Transform(eye.Position - target, round), round * eye.Rotation);
        }

        float RoomBefore() => Physics.Ray(target, -eye.Forward, distance + _roomBeforeWall, out var wall, walls, triggers: false)
            ? MathF.Max(wall.Distance - _roomBeforeWall, 0) : distance;
    }

    void _OnOccupySomething(QVPfEntityBase place)
    {
        _doorDetectorCollider?.EnableCollider(false);
        EnableCharacterController(false);
        place.ShowOutline(false, false);
        QVPfUIWhatToDo.Instance?.HideWhatToDo(_hintFade);
        _tutorialDirectionToTarget?.SetCanShow(false);
        ParentTask?.TryToShowTargetIndicator(false);
    }

    void _OnUnoccupySometing()
    {
        _doorDetectorCollider?.EnableCollider(true);
        EnableCharacterController(true);
        if (Saves.PlayerTask.IsAllTaskCleared()) ParentTask?.TryToShowTargetIndicator(true);
        else ParentTask?.TryToShowCurrentTaskGuide(Saves.PlayerTask.GetCurrentWorkingTaskIndex(), ignoreCameraAutoRotate: true);
    }

    /// <summary>A machine or a cooker.</summary>
    void _HandleActionMenu_Entity_Occupy(QVActionMenuTypeParam param)
    {
        if (_playerInteractables.CurrentAimingTarget is not { } machine) return;
        var mode = QVInteractableType.KindOf(param.EntityType.InteractableType) is QVInteractableType.QVKind.InventoryCooker or QVInteractableType.QVKind.InventoryFarmProcessUnit
            ? QVActionMenuModeHandler.QVActionMenuMode.Processing : QVActionMenuModeHandler.QVActionMenuMode.None;
        if (!_TryToOccupy(machine, mode, Act.Entity_Unoccupy, param)) return;
        _Report(QVTaskType.QVType.Task_EnterMachine, machine.EntityType);
        _uiActionMenusModeHandler?.Processing_TryToShowTutorialForCurrentTask();
    }

    void _TryToShowUIExitEntity(Act leaveAction)
    {
        if (_uiQueryExitEntity.IsAlive()) return;
        _uiQueryExitEntity = Pool.PopupObject<QVPfUIQueryExitEntity>(QVObjectPoolItemType.QVPfUIQueryExitEntity, Object);
        _uiQueryExitEntity?.ShowDialogBox(leaveAction, default, _ => _uiQueryExitEntity = null);
        _uiQueryExitEntity?.OnButtonExitEntity = _OnUIAction_Explorer_InvokeMenuActions;
    }

    void _TryToClearUIExitEntity()
    {
        if (_uiQueryExitEntity.IsAlive()) _uiQueryExitEntity.DestroySelf();
        _uiQueryExitEntity = null;
    }
}
