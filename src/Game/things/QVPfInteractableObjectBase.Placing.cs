using System.Numerics;
using Engine;

namespace Game;

/// <summary>Being put up, carried to another place and judged on the way.</summary>
public abstract partial class QVPfInteractableObjectBase
{
    public enum QVRendererVisualMode { Normal = 0, IsInstallable = 1, IsNotInstallable = 2, IsRangeTarget = 3 }

    // Neighbours may touch.
    const float Slack = 0.02f, Thinnest = 0.01f;

    // What each part wears at rest; only for what can be placed.
    Dictionary<MeshRenderer, Material[]>? _originalMaterialCache;
    SceneObject[] _visualRoots = [];
    readonly List<QVPfUnInstallableArea> _uninstallableAreaCache = [];
    readonly List<WalkObstacle> _navMeshObstaclesCache = [];
    protected QVPfInstallArea? _InstallArea { get; private set; }
    QVRendererVisualMode _visualMode;
    bool _isRelocating;

    public QVDirectionType.QVRotation RotationType { get; set; } = QVDirectionType.QVRotation.Rotation0;

    void _SetUpPlacing()
    {
        _InstallArea = Object.FindOwn("_installArea")?.Get<QVPfInstallArea>();
        Object.FindOwn("_rootUninstallableArea")?.GetAllBelow(_uninstallableAreaCache, inactive: true);
        Object.FindOwn("_rootNavMeshObstacles")?.GetAllBelow(_navMeshObstaclesCache, inactive: true);
        if (!QVInteractableType.CanInstallInteractableTypeAtPlace(EntityType)) return;
        _originalMaterialCache = [];
        _visualRoots = Object.FindOwnRow("_rootVisualRenderer");
        foreach (var root in _visualRoots.Length > 0 ? _visualRoots : [Object])
            foreach (var renderer in root.GetAllBelow<MeshRenderer>(inactive: true))
                if (renderer.Mesh is not null) _originalMaterialCache[renderer] = [.. renderer.Materials];
    }

    void _CleanupPlacing()
    {
        _isRelocating = false;
        // It may have gone back into its box; the next time people would walk through it.
        foreach (var obstacle in _navMeshObstaclesCache)
            if (obstacle.IsAlive()) obstacle.Enabled = true;
        ShowRoomToKeep(false);
        ResetLocalScale();
        ShowAllStorages(true);
        SetRenderVisualMode(QVRendererVisualMode.Normal);
    }

    /// <summary>The player carries it to another place. Writing it always runs all its steps, also with the same value.</summary>
    public bool IsRelocating
    {
        get => _isRelocating;
        set
        {
            _isRelocating = value;
            _TurnOnAllNavMeshObstacles(!value);
            TryToSetInteractable(!value);
            if (value) OnRelocatingStart();
            else
            {
                OnRelocatingComplete();
                _Land();
            }
        }
    }

    /// <summary>It is heavy: it gives a little, and dust flies.</summary>
    void _Land()
    {
        const float Seconds = 0.35f;
        if (!Object.IsActive) return;
        foreach (var part in _visualRoots)
        {
            Tweens.StopOf(part);
            part.ScaleTo(1, Seconds).From(new Vector3(1.05f, 0.84f, 1.05f)).With(Ease.OutBack);
        }
        if (Managers.Instance?.ObjectPool.PopupObject<QVPfEffectParticleAutoDestroy>(QVObjectPoolItemType.QVPfEffectRepackFurniture, null) is not { } dust) return;
        dust.Position = GetInstallAreaBounds().Centre;
        dust.StartEffect();
    }

    public virtual void OnRelocatingStart() { }
    public virtual void OnRelocatingComplete() { }

    /// <summary>Whoever stands where it is put steps aside.</summary>
    protected virtual void _TurnOnAllNavMeshObstacles(bool turnOn)
    {
        _VerifyAwake();
        foreach (var obstacle in _navMeshObstaclesCache)
        {
            if (!obstacle.IsAlive()) continue;
            obstacle.Enabled = turnOn;
            if (turnOn) Navigation.MakeRoomFor(obstacle);
        }
    }

    public void RotateRotateType() => RotationType = QVDirectionType.RotateTypeRotate(RotationType);
    public void RotateRotateInverseType() => RotationType = QVDirectionType.RotateTypeInverseRotate(RotationType);

    /// <summary>Shows whether it can stand where it is now: all of it becomes one see-through figure.</summary>
    public virtual void SetRenderVisualMode(QVRendererVisualMode mode)
    {
        // It is asked for in every frame.
        if (_visualMode != mode) _ShowVisualMode(mode);
    }

    void _ShowVisualMode(QVRendererVisualMode mode)
    {
        _VerifyAwake();
        _visualMode = mode;
        ShowOutline(false, false);
        bool isBeingPlaced = mode is QVRendererVisualMode.IsInstallable or QVRendererVisualMode.IsNotInstallable;
        if (_originalMaterialCache is not null || !isBeingPlaced) _InstallArea?.ShowObject(isBeingPlaced);
        _InstallArea?.ShowWhetherFree(mode != QVRendererVisualMode.IsNotInstallable);
        if (_originalMaterialCache is null || Managers.Instance?.Materials is not { } materials) return;
        var figure = mode switch
        {
            QVRendererVisualMode.Normal => null,
            QVRendererVisualMode.IsNotInstallable => materials.FurnitureNotInstallable1,
            _ => materials.FurnitureInstallable1,
        };
        foreach (var (renderer, own) in _originalMaterialCache)
            if (renderer.IsAlive())
            {
                renderer.Materials.Set(figure is null ? own : [.. renderer.Mesh!.Parts.Select((_, part) => figure[part % figure.Length])]);
                // Else it would float behind the walls of a small room, and nobody would know why it can't be put down.
                renderer.IsInFront = mode == QVRendererVisualMode.IsNotInstallable;
            }
    }

    public QVRendererVisualMode GetRenderVisualMode() => _visualMode;

    public virtual List<SceneObject>? GetRaycastEdgeForInstall()
    {
        _VerifyAwake();
        return _InstallArea?.GetAreaEdges();
    }

    /// <summary>The ground that it takes, a hair smaller on all sides; what it is aimed at by when it has no footprint.</summary>
    public virtual Bounds GetInstallAreaBounds()
    {
        _VerifyAwake();
        var bounds = _InstallArea?.GetBoundsInWorld() ?? default;
        if (bounds.Size == Vector3.Zero && _colliderInteractable is not null) bounds = _colliderInteractable.Bounds;
        return Bounds.Around(bounds.Centre, Vector3.Max(bounds.HalfSize - new Vector3(Slack, 0, Slack), new(Thinnest)));
    }

    /// <summary>One of its own areas where nothing else may be placed.</summary>
    public virtual bool IsUninstallableAreaOf(QVPfUnInstallableArea? uninstallableArea)
    {
        _VerifyAwake();
        return uninstallableArea is not null && _uninstallableAreaCache.Contains(uninstallableArea);
    }

    public void ShowRoomToKeep(bool show)
    {
        foreach (var area in _uninstallableAreaCache) area.ShowGuide(show);
    }

    /// <summary>Whether the other thing may be placed onto this one.</summary>
    public virtual bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) => false;
    public virtual void ShowAllStorages(bool bShow) { }
    public virtual void ResetLocalScale() => LocalScale = Vector3.One;
}
