using Engine;

namespace Game;

/// <summary>Decides through which virtual camera the player sees the world.</summary>
public sealed class ControllerCameraManager : Component
{
    const int _camPriorityHigh = 90, _camPriorityLow = 0;

    CameraBrain? _cameraBrain;
    (float Seconds, Ease Ease) _defaultBrainDefinition;
    VirtualCamera? _currentActiveCamera;

    protected override void OnCreate() => _VerifyCameraBrain();

    void _VerifyCameraBrain()
    {
        if (_cameraBrain.IsAlive() || MyHelper.GetCamera()?.Object.Get<CameraBrain>() is not { } found) return;
        _cameraBrain = found;
        _defaultBrainDefinition = found.Blend;
    }

    /// <summary>Goes over to another camera, in the usual way or in one that suits this change. None leaves the view to the others.</summary>
    public void ActivateNewCamera(VirtualCamera? cam, (float Seconds, Ease Ease)? blend = null)
    {
        _VerifyCameraBrain();
        if (_currentActiveCamera.IsAlive()) _currentActiveCamera.Priority = _camPriorityLow;
        _currentActiveCamera = cam;
        if (cam is null) return;
        if (_cameraBrain.IsAlive()) _cameraBrain.Blend = blend ?? _defaultBrainDefinition;
        cam.Priority = _camPriorityHigh;
    }
}
