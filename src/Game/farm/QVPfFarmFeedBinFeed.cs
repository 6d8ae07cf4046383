/*
 * Slides a feed surface between two marker objects to show how full the trough is.
 * SetRemainedResource sets the wanted share and either shows it at once or leaves OnFrame to glide
 * there; both ways end in _ShowLevel. It also offers the feeding actions to whoever aims at it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A trough, in which the feed rises and falls.</summary>
public sealed class QVPfFarmFeedBinFeed : QVPfFarmFeedBinBase
{
    const float _dampening = 4, _closeEnough = 0.01f;

    SceneObject? _visualObject, _heightVisualObjectFrom, _heightVisualObjectTo;
    float _targetFactor, _currentFactor;
    bool _flagUpdate;

    protected override void _SetUp()
    {
        base._SetUp();
        _visualObject = Object.FindOwn("_visualObject");
        (_heightVisualObjectFrom, _heightVisualObjectTo) = (Object.FindOwn("_heightVisualObjectFrom"), Object.FindOwn("_heightVisualObjectTo"));
        _ShowLevel();
    }

    public override void SetRemainedResource(float max, float val, bool withEffect)
    {
        _VerifyAwake();
        // A maximum of 0 shows an empty trough instead of dividing by zero.
        _targetFactor = max > 0 ? Math.Clamp(val / max, 0, 1) : 0;
        // Stores the flag and tests it in one go, so a call without effect also ends a glide under
        // way.
        if (_flagUpdate = withEffect) return;
        _currentFactor = _targetFactor;
        _ShowLevel();
    }

    protected override void OnFrame()
    {
        if (!_flagUpdate) return;
        _currentFactor += (_targetFactor - _currentFactor) * MyHelper.DampenFactor(_dampening, Time.Delta);
        // Damping only ever comes nearer, so within 0.01 it jumps to the target and the frames
        // fall idle.
        if (MathF.Abs(_targetFactor - _currentFactor) <= _closeEnough) (_currentFactor, _flagUpdate) = (_targetFactor, false);
        _ShowLevel();
    }

    void _ShowLevel()
    {
        if (_heightVisualObjectFrom is { } empty && _heightVisualObjectTo is { } full)
            _visualObject?.LocalPosition = Vector3.Lerp(empty.LocalPosition, full.LocalPosition, _currentFactor);
    }

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox)
    {
        if (holdingBox is not null || VRToolBox?.IsAnyToolActive() == true) return null;
        ActionMenus actions = [(QVActionMenuType.QVType.Farm_Animal_Feed, new(EntityType))];
        if (ParentFarmFieldRef is { } pen && pen.Fertilizer_CanApply()) actions.Add((QVActionMenuType.QVType.Farm_Animal_SpecialFeed, new(pen.EntityType)));
        return actions;
    }
}
