using Engine;

namespace Game;

/// <summary>A piece of fence.</summary>
public sealed class QVPfFarmZoneFence : QVObjectPoolItemBase
{
    // Metres below the ground, and seconds to come out of it.
    const float _depth = 1.1f, _seconds = 0.3f;

    public SceneObject? _pivot, _solid, _rails;

    internal QVFarmZoneFenceBuilder.QVFarmFenceInstallInfo Info { get; private set; }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        Info = default;
        Tweens.StopOf(_rails!);
        _rails!.LocalPosition = default;
        _solid!.SetActive(true);
    }

    internal void Stand(QVFarmZoneFenceBuilder.QVFarmFenceInstallInfo info)
    {
        Info = info;
        Position = info.FencePosition;
        _pivot!.LocalRotation = QVDirectionType.RotationOf(System.Numerics.Quaternion.Identity, info.RotationType);
    }

    public void Rise()
    {
        _rails!.LocalPosition = new(0, -_depth, 0);
        _rails.MoveLocallyTo(default, _seconds).With(Ease.OutBack);
    }

    /// <summary>Into the pool. Nobody has to wait for the way.</summary>
    public void Sink()
    {
        _solid!.SetActive(false);
        _rails!.MoveLocallyTo(new(0, -_depth, 0), _seconds).Then(() => DestroySelf());
    }
}
