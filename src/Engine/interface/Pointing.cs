using System.Numerics;

namespace Engine;

// What a component of an interface element may answer to. An event goes to the touched element or the nearest one above
// it that answers.
public interface IPointerDown { void OnPointerDown(Finger finger); }
/// <summary>Goes to who got the finger down, wherever it is lifted.</summary>
public interface IPointerUp { void OnPointerUp(Finger finger); }
/// <summary>Pressed and lifted on the same element, and not dragged between.</summary>
public interface IPointerClick { void OnPointerClick(Finger finger); }
/// <summary>Told to all that lie under the pointer, from the touched element up.</summary>
public interface IPointerEnter { void OnPointerEnter(Finger finger); void OnPointerExit(Finger finger); }
public interface IPointerDrag { void OnBeginDrag(Finger finger); void OnDrag(Finger finger, Vector2 moved); void OnEndDrag(Finger finger); }
/// <summary>Something that was dragged is let go over this element.</summary>
public interface IPointerDrop { void OnDrop(Finger finger, SceneObject dragged); }
public interface IPointerWheel { void OnWheel(float turns); }

/// <summary>Finds what the fingers touch on the interface and tells it. Works while an <see cref="EventSystem"/> is active.</summary>
public static class Pointing
{
    const float DragStart = 10;
    const double DoubleClick = 0.35;

    /// <summary>Who was told that the pointer came in. Switched off and on again it is somebody new, as rows of a list are.</summary>
    readonly record struct Entry(Component Who, long RunningSince);

    sealed class Touch
    {
        public SceneObject? Pressed, Dragged;
        public readonly List<Entry> Entered = [];
        public Vector2 Start, Last;
        public bool IsDown, MayClick;
    }

    static readonly Dictionary<int, Touch> touches = [];
    static readonly List<SceneObject> under = [];
    static readonly List<Entry> entering = [];
    static (IPointerClick? Who, Vector2 At, double When) lastClick;

    internal static void Start()
    {
        touches.Clear();
        lastClick = (null, default, double.MinValue);
        Input.FingerChanged += Tell;
    }

    /// <summary>The elements that stop a pointer at the point, topmost first. The list is used again by the next call.</summary>
    public static List<SceneObject> Under(Vector2 point) => Under(point, int.MaxValue);

    static List<SceneObject> Under(Vector2 point, int most)
    {
        under.Clear();
        if (!EventSystem.IsActive) return under;
        for (int i = Canvas.Shown.Length - 1; i >= 0 && under.Count < most; i--)
        {
            var canvas = Canvas.Shown[i];
            if (!canvas.IsRoot) continue;
            var place = Matrix3x2.CreateTranslation(canvas.Object.Rectangle!.Size * canvas.Object.Rectangle.Pivot);
            var at = point;
            if (canvas.IsInWorld)
            {
                if (!OnPlane(canvas.Object, point, out at)) continue;
                place = Matrix3x2.Identity;
            }
            Collect(canvas.Object, place, at, most);
        }
        return under;
    }

    public static SceneObject? TopAt(Vector2 point) => Under(point, most: 1) is [var top] ? top : null;

    /// <summary>Lets go of what left with its scene: one forgotten button would keep the whole old city in memory.</summary>
    internal static void ForgetGone()
    {
        under.Clear();
        entering.Clear();
        foreach (var touch in touches.Values)
        {
            touch.Entered.RemoveAll(static entered => !entered.Who.IsAlive());
            if (!touch.Pressed.IsAlive()) touch.Pressed = null;
            if (!touch.Dragged.IsAlive()) touch.Dragged = null;
        }
        if (lastClick.Who is Component clicked && !clicked.IsAlive()) lastClick.Who = null;
    }

    static bool OnPlane(SceneObject canvas, Vector2 point, out Vector2 at)
    {
        at = default;
        if (Camera.Main is not { } camera || canvas.Rectangle!.Canvas!.CoverFrom(camera.Object.Position) == 0) return false;
        Vector3 eye = canvas.ToLocal(camera.Object.Position), way = canvas.ToLocal(camera.Object.Position + camera.DirectionAt(point)) - eye;
        if (way.Z == 0 || -eye.Z / way.Z <= 0) return false;
        var hit = eye - way * (eye.Z / way.Z);
        at = new(hit.X, hit.Y);
        return true;
    }

    static void Collect(SceneObject thing, in Matrix3x2 place, Vector2 point, int most)
    {
        if (thing.Rectangle is not { } area) return;
        if (thing.Get<Fade>() is { Enabled: true, LetsPointerThrough: true }) return;
        bool isInside = Matrix3x2.Invert(place, out var inverse);
        var local = Vector2.Transform(point, inverse);
        var (low, high) = (area.Low, area.High);
        isInside &= local.X >= low.X && local.X < high.X && local.Y >= low.Y && local.Y < high.Y;
        if (!isInside && thing.Get<RectangleMask>() is { Enabled: true }) return;
        // What is drawn last lies on top.
        for (int i = thing.ChildList.Count - 1; i >= 0 && under.Count < most; i--)
            if (thing.ChildList[i].IsActive) Collect(thing.ChildList[i], InterfaceDrawing.PlaceOf(thing.ChildList[i]) * place, point, most);
        if (under.Count < most && isInside && thing.Get<Graphic>() is { Enabled: true, IsTouchable: true } graphic && !(graphic is Cover cover && cover.IsHoleAt(local))) under.Add(thing);
    }

    static void Tell(Finger finger)
    {
        if (!touches.TryGetValue(finger.Index, out var touch)) touches[finger.Index] = touch = new();
        var top = TopAt(finger.Position);
        Enter(touch, top, finger);
        switch (finger.Phase)
        {
            // The second half of a double click does not mean what the first one has brought up.
            case FingerPhase.Down when Time.UnscaledSeconds - lastClick.When < DoubleClick
                && Vector2.Distance(finger.Position, lastClick.At) < DragStart && top?.GetAbove<IPointerClick>() != lastClick.Who:
                break;
            case FingerPhase.Down:
                (touch.IsDown, touch.MayClick, touch.Pressed, touch.Start, touch.Last) = (true, true, top, finger.Position, finger.Position);
                top?.GetAbove<IPointerDown>()?.OnPointerDown(finger);
                break;
            case FingerPhase.Move when touch.IsDown: Drag(touch, finger); break;
            case FingerPhase.Up or FingerPhase.Cancel: Lift(touch, finger); break;
        }
        // A finger that is gone touches nothing; the mouse stays where it is.
        if (finger.Index != 0 && finger.Phase is FingerPhase.Up or FingerPhase.Cancel) Enter(touch, null, finger);
    }

    static void Enter(Touch touch, SceneObject? top, Finger finger)
    {
        entering.Clear();
        for (var thing = top; thing is not null; thing = thing.Parent)
            foreach (var component in thing.ComponentList)
                if (component is IPointerEnter) entering.Add(new(component, component.RunningSince));
        for (int i = touch.Entered.Count - 1; i >= 0; i--)
        {
            var left = touch.Entered[i];
            if (entering.Remove(left)) continue;
            touch.Entered.RemoveAt(i);
            if (left.Who.IsAlive()) ((IPointerEnter)left.Who).OnPointerExit(finger);
        }
        touch.Entered.AddRange(entering);
        // Who is told may change what lies there.
        for (int i = 0; i < entering.Count; i++) ((IPointerEnter)entering[i].Who).OnPointerEnter(finger);
    }

    /// <summary>The mouse rests on something else without having moved; on nothing while it is held.</summary>
    internal static void Rest(SceneObject? top)
    {
        if (touches.TryGetValue(0, out var touch)) Enter(touch, top, new(0, FingerPhase.Hover, Input.PointerPosition));
    }

    static void Drag(Touch touch, Finger finger)
    {
        if (touch.Dragged is null && touch.Pressed.IsAlive() && Vector2.Distance(touch.Start, finger.Position) >= DragStart
            && touch.Pressed.GetAbove<IPointerDrag>() is Component drags)
        {
            touch.Dragged = drags.Object;
            // Who moves a list does not mean the button under the finger.
            touch.MayClick = false;
            ((IPointerDrag)drags).OnBeginDrag(finger);
        }
        if (touch.Dragged.IsAlive()) touch.Dragged.Get<IPointerDrag>()?.OnDrag(finger, finger.Position - touch.Last);
        touch.Last = finger.Position;
    }

    static void Lift(Touch touch, Finger finger)
    {
        if (!touch.IsDown) return;
        var (pressed, dragged, mayClick) = (touch.Pressed, touch.Dragged, touch.MayClick);
        (touch.IsDown, touch.Pressed, touch.Dragged) = (false, null, null);
        if (pressed.IsAlive()) pressed.GetAbove<IPointerUp>()?.OnPointerUp(finger);
        // A button that had sunk from under the finger is back by now.
        var top = finger.Phase == FingerPhase.Up ? TopAt(finger.Position) : null;
        if (mayClick && pressed.IsAlive() && pressed.IsActive && pressed.GetAbove<IPointerClick>() is { } clicked && top?.GetAbove<IPointerClick>() == clicked)
        {
            lastClick = (clicked, finger.Position, Time.UnscaledSeconds);
            clicked.OnPointerClick(finger);
        }
        if (!dragged.IsAlive()) return;
        top?.GetAbove<IPointerDrop>()?.OnDrop(finger, dragged);
        if (dragged.IsAlive()) dragged.Get<IPointerDrag>()?.OnEndDrag(finger);
    }

    internal static void TellWheel(float turns)
    {
        if (turns == 0 || TopAt(Input.PointerPosition) is not { } top) return;
        NearestList(top)?.OnWheel(turns);
        // A list has moved below the resting mouse.
        Rest(TopAt(Input.PointerPosition));
    }

    /// <summary>Beside a list the wheel means the one on the same screen, but none behind it.</summary>
    static IPointerWheel? NearestList(SceneObject top)
    {
        for (var area = top; area is not null; area = area.Parent)
        {
            if (area.GetBelow<IPointerWheel>() is { } list) return list;
            if (area.Get<Canvas>() is not null) break;
        }
        return null;
    }
}
