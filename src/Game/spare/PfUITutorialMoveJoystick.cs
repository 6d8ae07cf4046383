using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that runs along a path again and again, as a thumb on a stick would.</summary>
public sealed class PfUITutorialMoveJoystick : QVTutorialBase
{
    /// <summary>The corners of the path are the children of its root.</summary>
    public SceneObject? _handRoot, _pathRoot;

    float _durationOneway = 2, _totalDuration = 6, _elapsed;

    public float DurationOneway { get => _durationOneway; set => _durationOneway = value > 0 ? value : _durationOneway; }
    public float TotalDuration { get => _totalDuration; set => _totalDuration = value > 0 ? value : _totalDuration; }
    public Action? OnTutorialFinished { get; set; }

    public override void StartTutorial(float delayTime)
    {
        base.StartTutorial(delayTime);
        _handRoot?.Position = Vector3.Zero;
    }

    /// <summary>A press finishes it too.</summary>
    protected override void _End()
    {
        OnTutorialFinished?.Invoke();
        base._End();
    }

    protected override void _MyUpdate()
    {
        _elapsed += Time.Delta;
        if (_elapsed > _totalDuration)
        {
            OnTutorialFinished?.Invoke();
            DestroySelf();
            return;
        }
        if (_pathRoot is not { Children.Count: > 0 } || _handRoot is null) return;
        float part = Maths.Repeat(_elapsed / _durationOneway, 1);
        // Slow at both ends.
        _handRoot.Position = PointAt(part * part * (3 - 2 * part));
    }

    /// <summary>The point of the path after a part of its length.</summary>
    Vector3 PointAt(float part)
    {
        var corners = _pathRoot!.Children;
        float left = 0;
        for (int i = 1; i < corners.Count; i++) left += Vector3.Distance(corners[i - 1].Position, corners[i].Position);
        left *= part;
        for (int i = 1; i < corners.Count; i++)
        {
            var (from, to) = (corners[i - 1].Position, corners[i].Position);
            float length = Vector3.Distance(from, to);
            if (left < length) return Vector3.Lerp(from, to, left / length);
            left -= length;
        }
        return corners[^1].Position;
    }
}
