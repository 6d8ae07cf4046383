using Engine;

namespace Game;

/// <summary>Hides what stands between the camera and what the player works at, for as long as it is in the way.</summary>
public sealed class QVOcclusionFadeManager : Component
{
    const float ShortestWay = 0.01f, StartsBehind = 0.05f;

    public float _raycastRadius = 0.3f;
    public int _layerForOcclusionFade;

    readonly List<Hit> _hits = [];
    readonly HashSet<QVOcculusionFadeTarget> _found = [], _currentFadeTargets = [];
    SceneObject? _lookedAt;
    float _maxDistanceToTarget;
    bool _started;

    /// <summary>The distance in metres from the camera to what the player must see. What he looks at never fades itself.</summary>
    public void StartOcclusionFade(float maxDistanceToTarget, SceneObject? lookedAt = null)
    {
        if (maxDistanceToTarget <= ShortestWay) return;
        _ShowAll();
        (_maxDistanceToTarget, _lookedAt, _started) = (maxDistanceToTarget, lookedAt, true);
    }

    public void StopOcclusionFade()
    {
        _ShowAll();
        _started = false;
    }

    protected override void OnDisable() => _ShowAll();

    protected override void OnLateFrame()
    {
        if (!_started) return;
        _FindOccluders();
        foreach (var target in _currentFadeTargets)
            if (!_found.Contains(target) && target.IsAlive()) target.SetFadeIn();
        _currentFadeTargets.IntersectWith(_found);
        foreach (var target in _found)
            if (_currentFadeTargets.Add(target)) target.SetFadeOut();
    }

    void _FindOccluders()
    {
        _found.Clear();
        if (Camera.Main?.Object is not { } eye) return;
        // It begins behind the eye: who stands below a roof touches it already.
        float back = _raycastRadius + StartsBehind;
        Physics.SweepSphere(eye.Position - eye.Forward * back, _raycastRadius, eye.Forward, _maxDistanceToTarget + back, _hits, _layerForOcclusionFade);
        foreach (var hit in _hits)
            if (hit.Collider.Object is var found && found.Get<QVOcculusionFadeTarget>() is { } target && (_lookedAt is null || !found.IsWithin(_lookedAt))) _found.Add(target);
    }

    void _ShowAll()
    {
        foreach (var target in _currentFadeTargets)
            if (target.IsAlive()) target.SetFadeIn();
        _currentFadeTargets.Clear();
    }
}
