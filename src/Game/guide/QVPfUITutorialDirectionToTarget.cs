/*
 * Points a line of flowing pictures from a fixed spot on the screen to a target while the two
 * given objects are near each other with no obstacle between. ShowLineToTarget stores the pair and
 * starts the pulse of the start circle; from then on OnLateFrame decides anew in each frame
 * whether the pivot shows, and moves the end circle and the line. Hiding switches the pivot off
 * and not the component, so the test goes on and the line can come back. _Cleanup forgets the
 * pair, both at creation and when the pool takes the object back.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A flowing line on the screen from the player to what he should use.</summary>
public sealed class QVPfUITutorialDirectionToTarget : QVObjectPoolItemBase
{
    public SceneObject? _pivot, _rootForImage, _line;
    public Image? _imageAimCircle, _imageEndCircle;
    public RawImage? _imageLineToTarget;
    public Colour _aimCircleColorStart = Colour.White, _aimCircleColorEnd = Colour.White;
    public float _durationAimCircleFade = 0.5f;
    /// <summary>Pictures that pass in a second, and how many lie on 100 units of the line.</summary>
    public float _lineFlowSpeed = 1, _lineUVBaseWidth = 5;

    QVPfEntityBase? _targetEntityObject;
    SceneObject? _fromObject, _targetObject;
    float _minDistance;
    bool _canShow = true;

    protected override void OnCreate() => _Cleanup();

    /// <summary>The line shows while both are at most that far apart.</summary>
    public void ShowLineToTarget(QVPfEntityBase? targetInteractableObject, SceneObject? fromObject, SceneObject? targetObject, float minDistanceToTarget)
    {
        // A refused call changes nothing: a line that is already set up goes on with its old pair.
        if (fromObject is null || targetObject is null || minDistanceToTarget <= 0) return;
        (_targetEntityObject, _fromObject, _targetObject, _minDistance) = (targetInteractableObject, fromObject, targetObject, minDistanceToTarget);
        // Without this a second call would start its fade from a colour halfway and beside the old
        // fade.
        _KillTween();
        if (_imageAimCircle is not { } circle) return;
        Tweens.Tint(circle.Object, () => circle.Colour, colour => circle.Colour = colour, _aimCircleColorEnd, _durationAimCircleFade)
            .With(Ease.InOutSine).Repeat(-1, swing: true);
    }

    public void SetCanShow(bool canShow) => _canShow = canShow;
    public QVPfEntityBase? GetTargetObject() => _targetEntityObject;

    // By now the camera has moved.
    protected override void OnLateFrame()
    {
        if (_pivot is null || _rootForImage is null || _line is null || _imageLineToTarget is null || _imageEndCircle is null) return;
        // TryFind must come first: it turns down a null or dead target, which _IsNearAndFree then
        // uses without a test of its own.
        bool isShown = QVTutorialBase.TryFind(_targetObject, isInWorld: true, out var end) && _canShow && _IsNearAndFree();
        _pivot.SetActive(isShown);
        if (!isShown) return;
        _imageEndCircle.Object.Position = end;
        QVTutorialBase.Stretch(_line, _rootForImage.Position, end);
        var part = _imageLineToTarget.Part;
        part.X = Maths.Repeat(part.X - _lineFlowSpeed * Time.Delta, 1);
        part.Z = part.X + _line.Rectangle!.SizeDelta.X * _lineUVBaseWidth * 0.01f;
        _imageLineToTarget.Part = part;
    }

    bool _IsNearAndFree()
    {
        if (!_fromObject.IsAlive()) return false;
        var way = _targetObject!.Position - _fromObject.Position;
        float distance = way.Length();
        // The ray ends at the target, so an obstacle behind it does not count.
        return distance <= _minDistance && !Physics.Ray(_fromObject.Position, Maths.Normalised(way), distance, out _, TagName.GetLayerMaskForObstacle());
    }

    void _KillTween()
    {
        if (_imageAimCircle is not { } circle) return;
        Tweens.StopOf(circle.Object);
        circle.Colour = _aimCircleColorStart;
    }

    void _Cleanup()
    {
        _KillTween();
        _pivot?.SetActive(false);
        (_targetEntityObject, _fromObject, _targetObject, _canShow, _minDistance) = (null, null, null, true, 0);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _Cleanup();
}
