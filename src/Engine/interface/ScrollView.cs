using System.Numerics;

namespace Engine;

/// <summary>Moves its content behind its own area by dragging, with the wheel and with momentum.</summary>
public sealed class ScrollView : Component, IPointerDrag, IPointerWheel, IPointerDown
{
    const float Friction = 5, WheelStep = 90, Stretch = 0.45f, SpringBack = 14;

    Vector2 speed;
    bool isHeld, isOnThumb;
    Tween? glide;

    public SceneObject? Content { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    /// <summary>False where a drag belongs to what the content holds: then it moves with the wheel and by <see cref="GlideTo"/>.</summary>
    public bool IsDragged { get; set; } = true;
    /// <summary>Shows the place in a vertical list, and moves it when it is dragged.</summary>
    public SceneObject? Thumb { get; set; }
    /// <summary>What the thumb runs along. Both are gone while there is nothing to scroll.</summary>
    public SceneObject? Bar { get; set; }
    public Action? OnMoved { get; set; }

    Rectangle Area => Object.Rectangle!;
    Vector2 Beyond => Content?.Rectangle is { } content ? Vector2.Max(content.Size - Area.Size, Vector2.Zero) : Vector2.Zero;

    /// <summary>How far the content is moved: to where its rows begin, and up.</summary>
    public Vector2 Moved
    {
        get => Content?.Rectangle is { } content ? content.Offset * new Vector2(-1, 1) : Vector2.Zero;
        set
        {
            if (Content?.Rectangle is not { } content || Moved == value) return;
            content.Offset = value * new Vector2(-1, 1);
            OnMoved?.Invoke();
        }
    }

    /// <summary>0 where rows begin and 1 at the top.</summary>
    public Vector2 Normalised
    {
        get => new(Beyond.X > 0 ? Moved.X / Beyond.X : 0, Beyond.Y > 0 ? 1 - Moved.Y / Beyond.Y : 1);
        set
        {
            Stop();
            Moved = new Vector2(value.X, 1 - value.Y) * Beyond;
        }
    }

    public void Stop()
    {
        speed = Vector2.Zero;
        glide?.Stop();
    }

    /// <summary>Moves the content softly, as far as it reaches; whoever touches it meanwhile has it in his hand.</summary>
    public void GlideTo(Vector2 moved, float seconds)
    {
        Stop();
        var (from, to) = (Moved, Vector2.Clamp(moved, Vector2.Zero, Beyond));
        if (seconds <= 0) Moved = to;
        else glide = Tweens.Value(Object, 0, 1, seconds, part => Moved = Vector2.Lerp(from, to, part)).With(Ease.InOutQuad).Unscaled();
    }

    public void OnPointerDown(Finger finger)
    {
        Stop();
        (isHeld, isOnThumb) = (true, Thumb is { IsActive: true, Rectangle: { } thumb } && thumb.Holds(finger.Position));
    }

    public void OnBeginDrag(Finger finger) => isHeld = true;

    public void OnDrag(Finger finger, Vector2 moved)
    {
        if (!IsDragged) return;
        if (isOnThumb)
        {
            // None when the content has become short meanwhile.
            float room = Area.Size.Y * (1 - ThumbLength), along = room > 0 ? -moved.Y * Beyond.Y / room : 0;
            Moved = Vector2.Clamp(Moved + new Vector2(0, along), Vector2.Zero, Beyond);
            return;
        }
        moved *= new Vector2(!Horizontal ? 0 : Area.IsMirrored ? 1 : -1, Vertical ? 1 : 0);
        var to = Moved + moved;
        // The content follows more slowly when it is pulled over its end.
        if (to.Y < 0 && moved.Y < 0 || to.Y > Beyond.Y && moved.Y > 0) moved.Y *= Stretch;
        if (to.X < 0 && moved.X < 0 || to.X > Beyond.X && moved.X > 0) moved.X *= Stretch;
        Moved += moved;
        if (Time.UnscaledDelta > 0) speed = Vector2.Lerp(speed, moved / Time.UnscaledDelta, 0.4f);
    }

    public void OnEndDrag(Finger finger) => isHeld = false;

    public void OnWheel(float turns)
    {
        Stop();
        // From beyond an end it comes back softly.
        Moved = Vector2.Clamp(Moved + (Vertical ? new Vector2(0, -turns) : new Vector2(-turns, 0)) * WheelStep, Vector2.Min(Moved, Vector2.Zero), Vector2.Max(Moved, Beyond));
    }

    protected internal override void OnFrame()
    {
        if (!Input.IsTouched) isHeld = isOnThumb = false;
        // A touch stops the glide, also when a button in the content gets it.
        if (Input.Primary is { WentDown: true, Position: var at } && Area.Holds(at) && Pointing.TopAt(at)?.IsWithin(Object) == true) Stop();
        if (isHeld || Content is null) return;
        float dt = Time.UnscaledDelta;
        var target = Vector2.Clamp(Moved, Vector2.Zero, Beyond);
        if (target != Moved)
        {
            speed = Vector2.Zero;
            var back = Vector2.Lerp(Moved, target, Maths.Damp(SpringBack, dt));
            Moved = Vector2.Distance(back, target) < 0.5f ? target : back;
        }
        else if (speed.LengthSquared() > 25)
        {
            Moved += speed * dt;
            speed *= 1 - Maths.Damp(Friction, dt);
        }
    }

    // Last, since the content may grow at any time.
    protected internal override void OnLateFrame()
    {
        if (Thumb?.Rectangle is not { } thumb) return;
        bool isLong = Beyond.Y > 0.1f;
        (Bar ?? Thumb).SetActive(isLong);
        if (!isLong) return;
        float from = Math.Clamp(Normalised.Y, 0, 1) * (1 - ThumbLength);
        (thumb.AnchorLow, thumb.AnchorHigh) = (new(thumb.AnchorLow.X, from), new(thumb.AnchorHigh.X, from + ThumbLength));
    }

    // As much of its bar as can be seen of the content, and never too little to be grasped.
    float ThumbLength => MathF.Max(Area.Size.Y / (Area.Size.Y + Beyond.Y), 0.1f);
}
