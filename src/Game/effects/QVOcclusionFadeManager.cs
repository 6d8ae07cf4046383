using Engine;

namespace Game;

/// <summary>Hides what stands between the camera and what the player works at.</summary>
public sealed class QVOcclusionFadeManager : Component
{
    public float _raycastRadius = 0.3f;
    public int _layerForOcclusionFade;

    public void StartOcclusionFade(float maxDistanceToTarget) { }
    public void StopOcclusionFade() { }
}
