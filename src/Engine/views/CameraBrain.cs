using System.Numerics;

namespace Engine;

/// <summary>Carries the camera on its object to the live virtual camera: softly when another one takes over.</summary>
public sealed class CameraBrain : Component
{
    static readonly List<CameraBrain> all = [];

    static CameraBrain() => Run.OnEnd(all.Clear);

    VirtualCamera? live;
    (Vector3 Position, Quaternion Rotation, float FieldOfView) from;
    float elapsed;

    /// <summary>How the view goes over to another virtual camera, in scaled seconds.</summary>
    public (float Seconds, Ease Ease) Blend { get; set; } = (0.6f, Ease.InOutSine);

    public bool IsBlending => live is not null && elapsed < Blend.Seconds;

    protected internal override void OnEnable() => all.Add(this);
    protected internal override void OnDisable() => all.Remove(this);

    internal static void RunAll(float seconds)
    {
        foreach (var brain in all) brain.Follow(seconds);
    }

    void Follow(float seconds)
    {
        if (Object.Get<Camera>() is not { } camera || VirtualCamera.Live is not { } wanted) return;
        if (wanted != live)
        {
            // The first view is simply there.
            elapsed = live is null ? Blend.Seconds : 0;
            from = (Object.Position, Object.Rotation, camera.FieldOfView);
            live = wanted;
        }
        else elapsed += seconds;
        camera.Next = IsBlending ? wanted : null;
        var (position, rotation) = (wanted.Object.Position, wanted.Object.Rotation);
        float part = IsBlending ? Easing.At(Blend.Ease, elapsed / Blend.Seconds) : 1;
        Object.SetPose(Vector3.Lerp(from.Position, position, part), part < 1 ? Maths.Blend(from.Rotation, rotation, part) : rotation);
        camera.FieldOfView = float.Lerp(from.FieldOfView, wanted.FieldOfView, part);
    }
}
