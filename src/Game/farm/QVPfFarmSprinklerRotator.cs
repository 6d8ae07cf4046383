/*
 * Turns the sprinkler's head and switches its water jets, both governed by one flag that the
 * sprinkler sets each frame.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The head of a sprinkler: it turns while the water runs.</summary>
public sealed class QVPfFarmSprinklerRotator : BehaviourProperty
{
    public SceneObject[] _rootsWateringEffect = [];
    /// <summary>Degrees a second.</summary>
    public float _rotateSpeed = 30;

    bool _isStarted;

    /// <summary>
    /// Brings the jets in line with the flag, so they are off unless a start came earlier.
    /// </summary>
    protected override void OnCreate() => _Spray(_isStarted);

    protected override void OnFrame()
    {
        // Scaled by frame time: at 30 degrees a second, a frame of 0.02 seconds turns it by 0.6
        // degrees.
        if (_isStarted) LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Maths.ToRadians(_rotateSpeed * Time.Delta));
    }

    public void StartRotating() => _Spray(true);
    public void StopRotation() => _Spray(false);

    void _Spray(bool isStarted)
    {
        _isStarted = isStarted;
        foreach (var jet in _rootsWateringEffect) jet.SetActive(isStarted);
    }
}
