using System.Numerics;
using Engine;

namespace Game;

/// <summary>Throws the pieces of a thing apart; after a while they are gone.</summary>
public sealed class QVRigidExplosion : Component
{
    readonly record struct Piece(Body Body, Collider Collider, Vector3 Position, Quaternion Rotation, Vector3 Scale);

    /// <summary>Where it blasts; without one the offset from here counts.</summary>
    public SceneObject? _explodingCenter;
    public Vector3 _explodingCenterOffset = new(0, -5, 0);
    public float _explodingForceMin = 300, _explodingForceMax = 300;
    public SceneObject? _rootDebris;
    /// <summary>Seconds; 0 keeps the pieces.</summary>
    public float _debrisDisappearTime = 3;
    public bool _autoDestroy = true;

    readonly List<Piece> _pieces = [];
    readonly List<QVRigidExplosion> _allSubRigidExplosion = [];
    float _elapsedAfterExploding;
    bool _exploded, _flagCheckDestroyDebris;

    public Action? OnAllMeshDestroyed { get; set; }

    protected override void OnCreate()
    {
        if (_explodingForceMin > _explodingForceMax) (_explodingForceMin, _explodingForceMax) = (_explodingForceMax, _explodingForceMin);
        if (_rootDebris is not null) _Collect(_rootDebris);
    }

    void _Collect(SceneObject thing)
    {
        if (thing.Get<Body>() is { } body && thing.Get<Collider>() is { } collider)
        {
            (collider.Enabled, collider.IsTrigger, body.IsKinematic) = (false, false, true);
            _pieces.Add(new(body, collider, thing.LocalPosition, thing.LocalRotation, thing.LocalScale));
        }
        // What can burst by itself has pieces of its own.
        if (thing != Object && thing.Get<QVRigidExplosion>() is { } inner)
        {
            _allSubRigidExplosion.Add(inner);
            return;
        }
        foreach (var child in thing.Children)
            if (child.IsSwitchedOn) _Collect(child);
    }

    public void SetExplodingCenter(SceneObject? center) => _explodingCenter = center;
    public bool IsExploded() => _exploded;

    public void Explode()
    {
        if (_exploded) return;
        _exploded = true;
        var center = _explodingCenter?.Position ?? Object.Position + _explodingCenterOffset;
        foreach (var (body, collider, _, _, _) in _pieces)
        {
            // Only a solid piece can be pushed.
            (collider.Enabled, body.IsKinematic) = (true, false);
            body.Push(Maths.Normalised(body.Object.Position - center) * RandomGenerator.Instance.GetRange(_explodingForceMin, _explodingForceMax));
        }
        foreach (var inner in _allSubRigidExplosion) inner.Explode();
        (_elapsedAfterExploding, _flagCheckDestroyDebris) = (0, _debrisDisappearTime > 0);
    }

    protected override void OnFrame()
    {
        if (!_flagCheckDestroyDebris) return;
        _elapsedAfterExploding += Time.Delta;
        if (_elapsedAfterExploding < _debrisDisappearTime) return;
        _flagCheckDestroyDebris = false;
        foreach (var piece in _pieces) piece.Body.Object.SetActive(false);
        OnAllMeshDestroyed?.Invoke();
        if (_autoDestroy) Object.Destroy();
    }

    /// <summary>Puts the pieces together again. They stay loose.</summary>
    public void ResetRigidExplosion()
    {
        (_exploded, _flagCheckDestroyDebris, _elapsedAfterExploding) = (false, false, 0);
        foreach (var (body, _, position, rotation, scale) in _pieces)
        {
            body.Object.SetActive(true);
            (body.Velocity, body.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
            (body.Object.LocalPosition, body.Object.LocalRotation, body.Object.LocalScale) = (position, rotation, scale);
        }
    }
}
