using Engine;

namespace Game;

/// <summary>
/// The player, seen from within: walks, looks, and has to do with the things of the city. One object for the whole
/// city; what it can do is in a file for each subject.
/// </summary>
public sealed partial class QVPfCharacterPlayer : Component
{
    /// <summary>How far a customer at the player's counter is.</summary>
    public enum QVPlayerCheckoutStatus { None = 0, Checkout_WaitCustomer = 1, Checkout_WaitPayFromCustomer = 2, Checkout_WaitPaymentComplete = 3 }

    public QVPfUIInputHandlerSimulator? _inputSimulator;
    public QVPfUIAim? _aim;
    public QVActionMenuModeHandler? _uiActionMenusModeHandler;
    public QVPfDoorDetectorCollider? _doorDetectorCollider;
    public VirtualCamera? _virtualCamera;
    public SceneObject? _posEye, _posWaist;
    public QVPfInputHandlerSwipe? _interactionInputSwipe;

    readonly QVPlayerInteractables _playerInteractables = new();
    readonly QVInteractionSessionRunner _interactionSessionRunner = new();
    PanTilt? _panTilt;
    CharacterController? _characterController;

    public QVPfCharacterPlayer() => _playerAimUIManager = new(this);

    /// <summary>Binds what the template brings, up to the first part that is missing.</summary>
    protected override void OnCreate()
    {
        (_playerInteractables.OnAimTargetEnter, _playerInteractables.OnAimTargetExit) = (_OnAimTargetEnter, _OnAimTargetExit);
        _playerInteractables.OnAimTargetChanged = _OnAimTargetChanged;
        if (_inputSimulator is not { } touch) return;
        (touch.OnRotatingDelta, touch.OnTapObject, touch.OnTapStaff) = (_OnRotatingDelta, _OnTapObject, _OnTapStaff);
        (touch.OnHoldBegin, touch.OnHolding, touch.OnHoldEnd, touch.OnHoldCanceled) = (_OnTouchHoldBegin, _OnTouchHolding, _OnTouchHoldEnd, _OnHoldCanceled);
        if (_aim is null || _uiActionMenusModeHandler is not { } menus) return;
        menus.OnExplorer_InvokeActionMenu = _OnUIAction_Explorer_InvokeMenuActions;
        menus.OnFishing_InvokeActionMenu = _OnUIAction_Fishing_InvokeMenuActions;
        menus.OnShowGuideNotAffordablePrice = price => _ShowNotAffordableAndGuide(QVEntityTypeContainer.None, price);
        menus.OnProcessing_ItemAddedInQueue = (machine, added) => _Report(QVTaskType.QVType.Task_ProcessProcessingUnit, machine, added);
        menus.OnProcessing_ItemCollected = (machine, collected) =>
        {
            // It may have been made before anybody asked for it.
            _Report(QVTaskType.QVType.Task_ProcessProcessingUnit, machine, collected);
            _Report(QVTaskType.QVType.Task_CollectProcessingUnit, machine, collected);
        };
        menus.OnProcessing_NeedTutorialHandOnExitButton = () => _uiQueryExitEntity?.TryToShowTutorialHandClick();
        if (_virtualCamera is null) return;
        _panTilt = _virtualCamera.Object.Get<PanTilt>();
        if (_panTilt is null || _posEye is null || _posWaist is null || _interactionInputSwipe is null) return;
        _characterController ??= Object.Get<CharacterController>();
        EnableInputSimulator(false);
    }

    protected override void OnEnable()
    {
        Clock.RegisterEvent_StoreClosing(_OnStoreClosingTime);
        Messages.FarmFieldStatusChanged.Listen(_OnFarmFieldStatusChanged);
    }

    protected override void OnDisable()
    {
        Clock.UnrgisterEvent_StoreClosing(_OnStoreClosingTime);
        Messages.FarmFieldStatusChanged.Leave(_OnFarmFieldStatusChanged);
        _TryToClearUICloseStore();
    }

    protected override void OnFirstFrame()
    {
        // The touch layer is created after the player and switches itself on.
        if (!_isInputWanted) EnableInputSimulator(false);
        EnableCharacterController(!_moveByNavMesh);
    }

    protected override void OnFrame()
    {
        float dt = Time.Delta;
        if (_characterController is not null && _inputSimulator is { } input && input.GetEnabled())
        {
            input.TurnByHeldMouse();
            _UpdateForMove(dt);
            _UpdateForRotateH(dt);
        }
        // The place may have been taken away from him.
        if (_isAtPlace && !IsOccupyingSomething()) TryToLeaveOccupiedEntity();
        if (_aim is not null)
        {
            _UpdateForAimingForInteractable();
            _UpdateForAimingForInstallableArea();
        }
        _UpdateForPositionOfInstallableObject();
        _UpdateForCheckout(dt);
        _UpdateForWaitForClosingStore();
        _UpdateForAutomaticInput(dt);
        _UpdateForEye(dt);
        _UpdateForElbowroom(dt);
        _interactionSessionRunner.Tick(dt);
    }

    bool _isInputWanted;

    /// <summary>Whether the player may walk and look. Off while a dialog or a machine has the hands.</summary>
    public void EnableInputSimulator(bool enabled)
    {
        _isInputWanted = enabled;
        _aim?.ShowAimUI(enabled);
        _inputSimulator?.SetEnabled(enabled);
    }

    /// <summary>He walks about with nothing open, and puts nothing up: only then may something come that he has not asked for.</summary>
    public bool IsAtLeisure => !Cursor.IsFree && _playerInteractables.CurrentInstallingObject is null;

    public void EnableCharacterController(bool bEnable) => _characterController?.Enabled = bEnable;

    public SceneObject GetBodyEyePoint() => _posEye ?? Object;
    public SceneObject GetBodyWaistPoint() => _posWaist ?? Object;
    public VirtualCamera? GetCharacterCamera() => _virtualCamera;

    /// <summary>Lets go of everything, and closes what he has open.</summary>
    public void Cleanup()
    {
        TryToLeaveOccupiedEntity();
        _TryToClearUICloseStore();
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(null);
        ClearTutorialDirectionToTarget();
        _PutBack();
        _playerInteractables.Cleanup();
        _playerAimUIManager.ClearAll();
        _uiActionMenusModeHandler?.Cleanup();
    }

    /// <summary>What was handed out to him goes back first, or it would end with him.</summary>
    public void DestroySelf()
    {
        Cleanup();
        Object.Destroy();
    }
}
