/*
 * Switches a machine's moving parts, effects and working visuals on and off together, and shows a
 * separate visual when something is ready. _SetUp gathers the parts by name and gives each machine
 * its own delay. StartProcessing and StopProcessing both end in _SetProcessing, which acts only
 * when _isUnitProcessing changes, and Cleanup brings the machine to rest the same way. The queue
 * is not read here: the caller says when work begins and ends.
 */
using Engine;

namespace Game;

/// <summary>A machine that makes one thing of another. Its queue stands in the saves; it shows that it works.</summary>
public class QVPfFarmProcessUnitBase : QVPfInstallableObjectBase
{
    ObstacleRotationByOffset[] _rotator = [];
    ObstacleMoveByOffset[] _mover = [];
    ObstacleScaleByOffset[] _scaler = [];
    QVUnitWorkingVisualBase[] _workingVisuals = [];
    SceneObject[] _effectProcessing = [];
    SceneObject? _visualRootForHasCompletedItem;
    bool _isUnitProcessing;

    /// <summary>
    /// Shared by all machines and raised by one for each that is set up; the end of a run sets it
    /// back to 0.
    /// </summary>
    static int _rhythm;

    static QVPfFarmProcessUnitBase() => Run.OnEnd(static () => _rhythm = 0);

    protected override void _SetUp()
    {
        base._SetUp();
        _rotator = Row<ObstacleRotationByOffset>("_rotator");
        _mover = Row<ObstacleMoveByOffset>("_mover");
        _scaler = Row<ObstacleScaleByOffset>("_scaler");
        _workingVisuals = Row<QVUnitWorkingVisualBase>("_workingVisuals");
        _effectProcessing = Object.FindOwnRow("_effectProcessing");
        _visualRootForHasCompletedItem = Object.FindOwn("_visualRootForHasCompletedItem");
        // Machines that begin together, as in the morning, would shake in step.
        float delay = _rhythm++ % 5 * 0.17f;
        // The delays go 0, 0.17, 0.34, 0.51, 0.68, and the sixth machine starts at 0 again.
        foreach (var part in _mover) part._delayTime = delay;
        foreach (var part in _scaler) part._delayTime = delay;

        // OfType drops objects that lack the component, so the rows hold no null and the loops
        // need no check.
        T[] Row<T>(string name) where T : class => [.. Object.FindOwnRow(name).Select(static part => part.Get<T>()).OfType<T>()];
    }

    public override void Cleanup()
    {
        base.Cleanup();
        StopProcessing();
        SetHasCompletedItemVisual(false);
    }

    public void StartProcessing() => _SetProcessing(true);
    public void StopProcessing() => _SetProcessing(false);

    void _SetProcessing(bool isWorking)
    {
        // A second stop would otherwise set the speed back to 1 and let the rotation run out once
        // more.
        if (_isUnitProcessing == isWorking) return;
        _VerifyAwake();
        _isUnitProcessing = isWorking;
        foreach (var effect in _effectProcessing) effect.SetActive(isWorking);
        foreach (var part in _rotator) _Turn(part, isWorking);
        foreach (var part in _mover)
            if (isWorking) part.StartMove();
            else
            {
                // A pan must not hang in the air.
                part.ResetMove(moveInstantly: true);
                part.StopMove();
            }
        foreach (var part in _scaler)
            if (isWorking) part.StartScale();
            else part.StopScale();
        foreach (var part in _workingVisuals)
            if (isWorking) part.StartVisual();
            else part.StopVisual();
    }

    /// <summary>What turns runs out slowly.</summary>
    static void _Turn(ObstacleRotationByOffset part, bool isWorking)
    {
        const float RunsOut = 0.9f;
        // Without this, a machine started again within 0.9 seconds would still be slowed by the
        // old tween and then stopped by its end.
        Tweens.StopOf(part.Object);
        part.Speed = 1;
        if (isWorking) part.StartRotation();
        else Tweens.Value(part.Object, 1, 0, RunsOut, speed => part.Speed = speed).Then(part.StopRotation);
    }

    /// <summary>Something is ready to be taken out.</summary>
    public void SetHasCompletedItemVisual(bool hasCompleteItem)
    {
        _VerifyAwake();
        _visualRootForHasCompletedItem?.SetActive(hasCompleteItem);
    }

    /// <summary>
    /// Nothing is offered while a box is held or a tool is active; a missing toolbox counts as no
    /// tool.
    /// </summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        holdingBox is not null || VRToolBox?.IsAnyToolActive() == true ? null : [(QVActionMenuType.QVType.Farm_FarmProcessUnit_Occupy, new(EntityType))];
}
