using System.Numerics;
using Engine;

namespace Game;

/// <summary>An arrow at the border of the screen that points to a target outside the view.</summary>
public sealed class QVPfUITargetIndicator : QVObjectPoolItemBase
{
    const float Following = 8;

    /// <summary>The arrow stands on its tip and points to the right; the mark in it stays upright.</summary>
    public SceneObject? _pivot, _arrowImage, _imageExclamation;
    public float _gap = 32;

    SceneObject? _target;
    Vector3 _targetOffset;

    public void SetTarget(SceneObject? target) => _target = target;
    /// <summary>Whether the buttons for placing stand in their column at the right edge.</summary>
    public bool IsPlacing { get; set; }
    /// <summary>What is told about the aimed thing, when it hangs at the edge of the screen.</summary>
    public Rectangle? Panel { get; set; }
    public void SetTargetOffset(Vector3 offset) => _targetOffset = offset;

    protected override void OnCreate() => _arrowImage!.SetActive(false);

    // By now the camera has moved.
    protected override void OnLateFrame()
    {
        if (MyHelper.GetCamera() is not { } camera) return;
        bool wasShown = _arrowImage!.IsSwitchedOn, hasTarget = _target.IsAlive() && _target.IsActive;
        bool isLeft = _arrowImage.Position.X < Screen.Width / 2;
        _arrowImage.SetActive(hasTarget && PlaceOf(camera.ToScreen(_target!.Position + _targetOffset), new(Screen.Width, Screen.Height), _gap, isLeft) is { } place
            && _Follow(place, wasShown ? MyHelper.DampenFactor(Following, Time.Delta) : 1));
        _imageExclamation!.Rotation = Quaternion.Identity;
    }

    bool _Follow((Vector2 At, float Degrees) place, float part)
    {
        // Exactly beside the eye a target has no place on the screen; it will have one in the next frame.
        if (!float.IsFinite(place.At.X + place.At.Y + place.Degrees)) return _arrowImage!.IsSwitchedOn;
        _arrowImage!.Position = Vector3.Lerp(_arrowImage.Position, new(_OffThePanel(_OffTheHud(place.At, IsPlacing)), 0), part);
        _arrowImage.Rotation = Quaternion.Slerp(_arrowImage.Rotation, Maths.Euler(0, 0, place.Degrees), part);
        return true;
    }

    /// <summary>Clock, goal and delivery stand at the upper left, the round buttons at the upper right, the money between them, what the hands hold and can do below, and above that in the middle what is aimed at. In Arabic left is right.</summary>
    static Vector2 _OffTheHud(Vector2 at, bool isPlacing)
    {
        const float MoneyDepth = Screens.BelowTip + 38, ColumnWidth = 200, HandsHeight = 210, NameWidth = 800, NameHeight = 312;
        bool isLeft = at.X < Screen.Width / 2;
        var (width, depth) = isLeft != Screen.BeginsRight ? (Screens.BesideGoal + 50, Screens.BelowDelivery + 62) : (Screens.BesideButtons + 20, Screens.BelowButtons + 34);
        float inwards = width - (isLeft ? at.X : Screen.Width - at.X), down = at.Y + depth - Screen.Height;
        // Out of a corner it goes the shorter way.
        if (inwards > 0 && down > 0) at -= inwards < down ? new Vector2(isLeft ? -inwards : inwards, 0) : new Vector2(0, down);
        float height = MathF.Abs(at.X - Screen.Width / 2) < NameWidth / 2 ? NameHeight : HandsHeight;
        return new(isPlacing ? MathF.Min(at.X, Screen.Width - ColumnWidth) : at.X, Math.Clamp(at.Y, height, Screen.Height - MoneyDepth));
    }

    /// <summary>Beside it, on the side of the reticle.</summary>
    Vector2 _OffThePanel(Vector2 at)
    {
        const float Beside = 70, Above = 150;
        if (Panel is not { } panel || !panel.IsAlive()) return at;
        var (middle, half) = (panel.Centre, panel.Size / 2);
        if (MathF.Abs(at.Y - middle.Y) > half.Y + Above) return at;
        return at with { X = middle.X > Screen.Width / 2 ? MathF.Min(at.X, middle.X - half.X - Beside) : MathF.Max(at.X, middle.X + half.X + Beside) };
    }

    /// <summary>Where on the border the arrow belongs and where it points, for a target's place on the screen; none while that is in view.</summary>
    /// <param name="isLeft">Where it stands by now. To what is straight behind him the player may turn either way.</param>
    internal static (Vector2 At, float Degrees)? PlaceOf(Vector3 shown, Vector2 screen, float gap, bool isLeft)
    {
        var (point, middle) = (new Vector2(shown.X, shown.Y), screen / 2);
        var low = new Vector2(gap);
        var high = screen - low;
        bool isInside = point.X >= low.X && point.X <= high.X && point.Y >= low.Y && point.Y <= high.Y;
        if (shown.Z > 0 && isInside) return null;
        var way = point - middle;
        if (shown.Z > 0) return (Vector2.Clamp(point, low, high), Maths.ToDegrees(MathF.Atan2(way.Y, way.X)));
        // What lies behind shows mirrored. It is always at one side: an arrow that points down seems to mean the ground before his feet.
        if (MathF.Abs(way.X) > screen.X / 8) isLeft = way.X > 0;
        return (new(isLeft ? low.X : high.X, Math.Clamp(middle.Y - way.Y, low.Y, high.Y)), isLeft ? 180 : 0);
    }

    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot!.SetActive(bShow);

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        (_target, _targetOffset, Panel) = (null, Vector3.Zero, null);
        _arrowImage!.SetActive(false);
        ShowObject(true);
    }
}
