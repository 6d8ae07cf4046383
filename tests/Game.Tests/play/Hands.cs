using System.Globalization;
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>
/// Plays with nothing but a player's hands: looks, walks, presses keys and clicks. Each deed takes game time and ends when
/// it is done; what never ends fails. With FARM_SCRIPT set to a file, everything is written there as a script that the
/// program can play again with pictures.
/// </summary>
partial class Hands(bool hasThumbsOnly = false)
{
    const float LongestWay = 60, Stroke = 0.2f;

    protected static readonly List<Vector3> way = [];
    // He is asked for in every frame; the next day has another one.
    static QVPfCharacterPlayer? player;
    readonly StreamWriter? script = Environment.GetEnvironmentVariable("FARM_SCRIPT") is { Length: > 0 } file ? new StreamWriter(file) { AutoFlush = true } : null;

    /// <summary>Seconds; with longer ones weeks go by sooner.</summary>
    public float Frame { get; init; } = 1 / 60f;

    protected static QVPfCharacterPlayer Player => player is { Object: { IsDestroyed: false, IsActive: true } } ? player : player = Scenes.Find<QVPfCharacterPlayer>()!;
    protected static Vector3 Eye => Player.GetCharacterCamera()!.Object.Position;
    protected static QVPfEntityBase? Aimed => Player._aim!.GetInteractableObject(null);
    protected static QVPfUIActionMenusForExplorer Offers => Player._uiActionMenusModeHandler!.Explore!;

    public static double Seconds => Time.UnscaledSeconds;

    static string Line(FormattableString words) => FormattableString.Invariant(words);

    void Send(string words, InputEvent done)
    {
        // Numbers are written in full: a frame or a hair's breadth later the city would go another way.
        script?.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{Time.UnscaledSeconds:0.######} {words}"));
        Input.Send(done);
    }

    /// <summary>What was done and when, a line a deed.</summary>
    public string Diary { get; private set; } = "";

    protected void Note(string line)
    {
        Diary += line + "\n";
        script?.WriteLine($"# {line}");
    }

    public void Wait(float seconds)
    {
        for (int frames = (int)MathF.Ceiling(seconds / Frame); frames > 0; frames--) Run.Step(Frame);
    }

    /// <summary>False when it does not come true in time.</summary>
    public bool WaitUntil(Func<bool> isSo, float longest)
    {
        for (float waited = 0; !isSo(); waited += Frame)
        {
            if (waited >= longest) return false;
            Run.Step(Frame);
        }
        return true;
    }

    public void Key(string name, float seconds = 0.1f)
    {
        if (hasThumbsOnly)
        {
            Touch(name, seconds);
            return;
        }
        Send($"key {name} down", InputEvent.Key(name, true));
        Wait(seconds);
        Send($"key {name} up", InputEvent.Key(name, false));
        Wait(Frame);
    }

    public void Push(Vector2 mouse)
    {
        if (hasThumbsOnly) Pull(mouse);
        else Send(Line($"look {mouse.X} {mouse.Y}"), InputEvent.Move(Mouse, mouse));
        Run.Step(Frame);
    }

    /// <summary>The wheel, over the list at the left of the phone.</summary>
    public void Turn(float turns)
    {
        Move(new(700, 450));
        Send(string.Create(CultureInfo.InvariantCulture, $"wheel {turns}"), InputEvent.Wheel(turns));
        Wait(0.5f);
    }

    public void Click(Vector2 at)
    {
        LiftThumb();
        Move(at);
        Press(at, true);
        Wait(0.05f);
        Press(at, false);
        Wait(Frame);
    }

    public void Click(SceneObject element) => Click(MiddleOf(element));

    public void Drag(SceneObject from, SceneObject to) => Drag(MiddleOf(from), MiddleOf(to));

    public void Drag(Vector2 start, Vector2 end)
    {
        LiftThumb();
        Move(start);
        Press(start, true);
        for (float moved = Frame; moved < Stroke; moved += Frame)
        {
            Move(Vector2.Lerp(start, end, moved / Stroke));
            Run.Step(Frame);
        }
        Move(end);
        Run.Step(Frame);
        Press(end, false);
        Wait(Frame);
    }

    int Pointer => hasThumbsOnly ? RightThumb : Mouse;

    void Press(Vector2 at, bool isDown) =>
        Send(Line($"pointer {Pointer} {(isDown ? "down" : "up")} {at.X} {at.Y}"), InputEvent.Pointer(Pointer, isDown, at));

    void Move(Vector2 to) => Send(Line($"pointer {Pointer} move {to.X} {to.Y}"), InputEvent.Move(Pointer, to));

    protected static Vector2 MiddleOf(SceneObject element) => new(element.Rectangle!.Centre.X, element.Rectangle.Centre.Y);

    /// <summary>Turns the view with the mouse until the point is in its middle.</summary>
    public void LookAt(Func<Vector3> point)
    {
        // Behind a dialog nobody turns.
        for (int tries = 0; tries < 240 && Scenes.Find<Dialog>() is null; tries++)
        {
            var to = point() - Eye;
            float turn = Maths.DeltaAngle(Player.Object.Euler.Y, Maths.Heading(to));
            float tilt = -Maths.ToDegrees(MathF.Atan2(to.Y, (to with { Y = 0 }).Length())) - Maths.DeltaAngle(0, Player.GetCharacterCamera()!.Object.LocalEuler.X);
            if (MathF.Abs(turn) < 0.7f && MathF.Abs(tilt) < 0.7f) break;
            // The view follows softly: small pushes do not overshoot.
            Push(new(Math.Clamp(turn, -40, 40) * 0.45f, -Math.Clamp(tilt, -30, 30) * 1.5f));
            Wait(0.03f);
        }
        LiftThumb();
    }

    /// <summary>Walks round whatever stands in the way, until the place is this near.</summary>
    public bool WalkTo(Func<Vector3> place, float near = 1.2f)
    {
        const float Headway = 0.3f, Patience = 0.6f;
        float waited = 0, caught = 0;
        int asides = 0;
        var last = Player.GetPosition();
        bool isWalking = false;
        // Nobody walks behind a dialog.
        while (Distance(place()) > near && waited < LongestWay && Scenes.Find<Dialog>() is null)
        {
            if (!Navigation.FindPath(Player.GetPosition(), place(), way, GroundUse.People, 20) || way.Count == 0) break;
            var next = way.Find(corner => Distance(corner) > 0.15f);
            if (next == default) break;
            var to = next - Player.GetPosition();
            float turn = Maths.DeltaAngle(Player.Object.Euler.Y, Maths.Heading(to));
            if (MathF.Abs(turn) > 2) Push(new(Math.Clamp(turn, -60, 60) * 0.45f, 0));
            bool shallWalk = MathF.Abs(turn) < 25;
            if (shallWalk != isWalking) Forward(isWalking = shallWalk);
            Wait(Frame);
            // Who is caught at a corner or between things steps aside or back, each time a little farther.
            caught = Distance(last) >= Headway ? 0 : isWalking ? caught + 2 * Frame : caught;
            if (caught == 0) last = Player.GetPosition();
            if (caught > Patience && isWalking)
            {
                Forward(isWalking = false);
                Key((asides % 3) switch { 0 => "A", 1 => "D", _ => "S" }, 0.3f + 0.1f * asides++);
                (caught, last) = (0, Player.GetPosition());
            }
            waited += 2 * Frame;
        }
        if (isWalking) Forward(false);
        LiftThumb();
        Wait(0.2f);
        return Distance(place()) <= near + 0.5f;
    }

    void Forward(bool isDown)
    {
        if (!hasThumbsOnly) Send($"key W {(isDown ? "down" : "up")}", InputEvent.Key("W", isDown));
        else if (isDown) PushStick(Vector2.UnitY);
        else LetStickGo();
    }

    static float Distance(Vector3 place) => ((place - Player.GetPosition()) with { Y = 0 }).Length();
}
