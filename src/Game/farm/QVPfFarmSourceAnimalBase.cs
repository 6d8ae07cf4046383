using System.Numerics;
using Engine;

namespace Game;

/// <summary>An animal in its pen: it grows up, strolls about, and bears a sign when it has given all that it can.</summary>
public abstract class QVPfFarmSourceAnimalBase : QVPfFarmSourceBase
{
    const int BLEND_SHAPE_INDEX_AGE = 0;
    /// <summary>Of a grown one.</summary>
    const float YoungSize = 0.45f;
    const int _bodySteps = 20;

    /// <summary>Radius and height of the body for a young animal (x) and a grown one (y).</summary>
    public Vector2 _ccRadiusRange, _ccHeightRange;

    protected MeshRenderer? _skinnedMeshRenderer;
    CharacterController? _characterController;
    QVSimpleAnimalMovements? _animalController;
    Animator? _animator;
    SceneObject? _sizeRoot, _indicatorPoint, _visualSlaughterIndicator;
    // Where each eye is on the young and on the grown animal.
    (SceneObject Eye, SceneObject Young, SceneObject Grown)[] _eyes = [];

    protected QVPfFarmSourceAnimalBase() => _growingVisualFactorRange = new(0, 1);

    protected override void _SetUp()
    {
        _skinnedMeshRenderer = Object.FindOwn("_skinnedMeshRenderer")?.Get<MeshRenderer>();
        (_characterController, _animalController, _animator) = (Object.Get<CharacterController>(), Object.Get<QVSimpleAnimalMovements>(), Object.Get<Animator>());
        (_sizeRoot, _indicatorPoint) = (Object.FindOwn("_sizeRoot"), Object.FindOwn("_indicatorPoint"));
        _visualSlaughterIndicator = Object.FindOwn("_visualSlaughterIndicator");
        _eyes = [EyeOf("_leftEye", "Left"), EyeOf("_rightEye", "Right")];
        base._SetUp();

        (SceneObject, SceneObject, SceneObject) EyeOf(string eye, string side) =>
            (Object.FindOwn(eye)!, Object.FindOwn($"_eyeBoneBaby{side}")!, Object.FindOwn($"_eyeBoneAdult{side}")!);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _animalController?.StopWorking();
        ShowSlaughterIndicator(false);
    }

    protected override void _OnGrowingVisualFactor(float factor)
    {
        base._OnGrowingVisualFactor(factor);
        float size = float.Lerp(YoungSize, 1, factor);
        _skinnedMeshRenderer?.SetWeight(BLEND_SHAPE_INDEX_AGE, 100 * (1 - factor));
        _skinnedMeshRenderer?.OverrideAge(factor);
        _sizeRoot?.LocalScale = new(size);
        // Short legs take quicker steps.
        _animator?.Speed = 1 / size;
        foreach (var (eye, young, grown) in _eyes)
        {
            eye.LocalPosition = Vector3.Lerp(young.LocalPosition, grown.LocalPosition, factor);
            eye.LocalRotation = Maths.Blend(young.LocalRotation, grown.LocalRotation, factor);
            eye.LocalScale = Vector3.Lerp(young.LocalScale, grown.LocalScale, factor);
        }
        _FitBody(MathF.Round(factor * _bodySteps) / _bodySteps);
    }

    /// <summary>A new shape among the solid things costs something, so the body grows in steps.</summary>
    void _FitBody(float factor)
    {
        float height = float.Lerp(_ccHeightRange.X, _ccHeightRange.Y, factor);
        if (_characterController is not { } body || body.Height == height) return;
        (body.Radius, body.Height, body.Centre) = (float.Lerp(_ccRadiusRange.X, _ccRadiusRange.Y, factor), height, new(0, height / 2, 0));
    }

    public override void OnFarmSourcePlacingInFarmField(Bounds boundFarmField, float yFloor, float delayPlaceTime) =>
        _animalController?.StartWorkingInPen(boundFarmField, yFloor, delayPlaceTime);

    public override void OnFarmFieldRelocatingStart() => PauseWorking();

    public override void OnFarmFieldRelocatingComplete(Bounds boundFarmField, float yFloor, float delayPlaceTime)
    {
        _animalController?.ResetWorkingPen(boundFarmField, yFloor);
        ResumeWorking();
    }

    public void PauseWorking() => _animalController?.PauseWorking();
    public void ResumeWorking() => _animalController?.ResumeWorking();
    public override SceneObject GetIndicatorPoint() => _indicatorPoint ?? Object;

    /// <summary>It is grown, and only its meat is left.</summary>
    public bool GivesNothingMore() => IsFullyGrown() && ParentFarmFieldRef is { EntityID: not 0 } field && EntityID != 0 && _HasGivenAll(field);

    public bool CanShowSlaughterIndicator() => GivesNothingMore();

    /// <summary>Beside its meat; none when that is all that is left.</summary>
    public QVFarmProduceType.QVType StillGives =>
        GivesNothingMore() ? default : Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(EntityType);

    protected virtual bool _HasGivenAll(QVPfFarmFieldBase field) => CityRecord.Util_IsFarmSourceMaxHarvestReached(field.EntityID, EntityID);
    public void ShowSlaughterIndicator(bool bShow) => _visualSlaughterIndicator?.SetActive(bShow);
    public void RefreshSlaughterIndicator() => ShowSlaughterIndicator(CanShowSlaughterIndicator());

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        holdingBox is not null || VRToolBox?.IsAnyToolActive() == true ? null : _Actions;

    protected virtual ActionMenus _Actions => [(QVActionMenuType.QVType.Farm_Animal_Slaughter, default)];
}
