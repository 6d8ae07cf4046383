using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a pointing hand lies at an element: its fingertip touches the edge, so that what it shows stays in view.</summary>
/// <param name="Fingertip">Seen from the middle of the element.</param>
/// <param name="Lift">Degrees by which it is turned up from the way in which it usually hangs.</param>
readonly record struct HandPose(Vector2 Fingertip, bool IsFromLeft, bool IsFromAbove, float Lift)
{
    /// <summary>Seconds: what lies under a hand is found too slowly to ask in every frame.</summary>
    public const float BetweenLooks = 0.2f;

    const float Level = 48, OverEdge = 8;

    // The sides from which it may come, the usual one first. From beside an element it lies level, above the name of the key.
    static readonly (Vector2 Side, float Lift)[] _ways =
        [(new(1, -1), 0), (new(-1, -1), 0), (new(1, 1), 0), (new(-1, 1), 0), (new(1, 0), Level), (new(-1, 0), Level)];

    // Where finger, knuckles, palm and the corners of the cuff lie, seen from the fingertip, when the hand comes from the lower right.
    static readonly Vector2[] _hand = [new(6, -9), new(15, -22), new(29, -42), new(59, -36), new(68, -59), new(39, -82)];

    // A thing of the world is about so large on the screen.
    static readonly Vector2 _sizeOfThing = new(60);

    static readonly List<Label> _texts = [];

    /// <summary>From the usual side, whatever lies there; near an edge of the screen from the other one.</summary>
    /// <param name="target">What is there; none for a thing of the world.</param>
    public static HandPose Usual(Vector3 point, SceneObject? target = null, bool isFromLeft = false, bool isFromAbove = false)
    {
        const float Room = 93, Depth = 82;
        var side = new Vector2(isFromLeft || point.X > Screen.Width - Room ? -1 : 1, isFromAbove || point.Y < Depth ? 1 : -1);
        return _At(side, target?.Rectangle?.Size ?? _sizeOfThing, 0);
    }

    /// <summary>The first way in which the hand covers no other buttons, no texts and no name of a key; else the one that covers least.</summary>
    /// <param name="list">Would cut it off at its edge.</param>
    public static HandPose Choose(SceneObject target, bool isFromLeft = false, bool isFromAbove = false, Rectangle? list = null)
    {
        if (target.Rectangle is not { } area) return Usual(target.Position, null, isFromLeft, isFromAbove);
        _FindTexts(target);
        var (best, least) = (default(HandPose), int.MaxValue);
        foreach (var (side, lift) in _ways)
        {
            var pose = _At(side * new Vector2(isFromLeft ? -1 : 1, isFromAbove ? -1 : 1), area.Size, lift);
            int covered = pose._CountCovered(target, area, list);
            if (covered < least) (best, least) = (pose, covered);
            if (covered == 0) break;
        }
        _texts.Clear();
        return best;
    }

    static HandPose _At(Vector2 side, Vector2 size, float lift)
    {
        // At a corner it could mean the next one.
        float inwards = side.Y == 0 ? OverEdge : size.X * 0.2f;
        return new(side * (size / 2 - new Vector2(inwards, OverEdge)), side.X < 0, side.Y > 0, lift);
    }

    /// <summary>All on the same screen, but not what is written on the button itself.</summary>
    static void _FindTexts(SceneObject target)
    {
        var screen = target;
        while (screen.Parent is { Rectangle: not null } parent) screen = parent;
        screen.GetAllBelow(_texts);
        var button = target.GetAbove<QVPfUISimpleButton>()?.Object ?? target;
        for (int i = _texts.Count - 1; i >= 0; i--)
            if (_texts[i].Text == "" || _texts[i].Object.IsWithin(button)) _texts.RemoveAt(i);
    }

    /// <summary>How many parts of the hand lie on something that has to be seen, or where they would be cut off.</summary>
    int _CountCovered(SceneObject target, Rectangle area, Rectangle? list)
    {
        int covered = 0;
        var key = target.GetAbove<KeyName>()?._cap is { IsActive: true, Rectangle: { } cap } ? cap : null;
        var tip = new Vector2(area.Centre.X, area.Centre.Y) + Fingertip;
        var turn = Matrix3x2.CreateRotation(Maths.ToRadians(Lift));
        foreach (var part in _hand)
        {
            var at = tip + Vector2.Transform(part, turn) * new Vector2(IsFromLeft ? -1 : 1, IsFromAbove ? -1 : 1);
            // A hand of which a part is missing shows nothing.
            if (at.X < 0 || at.Y < 0 || at.X > Screen.Width || at.Y > Screen.Height || list is not null && !_Holds(list, at)) covered += 2;
            else if (key is not null && _Holds(key, at) || _IsText(at) || Pointing.TopAt(at)?.GetAbove<Button>() is { } other && !other.Object.IsWithin(target)
                && !target.IsWithin(other.Object) && other.Object.Rectangle!.Size.X < Screen.Width) covered++;
        }
        return covered;
    }

    static bool _IsText(Vector2 at)
    {
        foreach (var text in _texts)
        {
            if (text.Object.Rectangle is not { } area || !_Holds(area, at)) continue;
            var (size, room) = (text.TextSize, area.Size);
            float left = area.Centre.X - room.X / 2 + MathF.Max(room.X - size.X, 0) * text.Side.X, top = area.Centre.Y + room.Y / 2 - MathF.Max(room.Y - size.Y, 0) * text.Side.Y;
            if (at.X >= left && at.X <= left + size.X && at.Y <= top && at.Y >= top - size.Y) return true;
        }
        return false;
    }

    static bool _Holds(Rectangle area, Vector2 at) =>
        MathF.Abs(at.X - area.Centre.X) <= area.Size.X / 2 && MathF.Abs(at.Y - area.Centre.Y) <= area.Size.Y / 2;

    /// <summary>Turns a hand that stands on its fingertip.</summary>
    public void Turn(SceneObject hand) => hand.LocalEuler = new(IsFromAbove ? 180 : 0, IsFromLeft ? 180 : 0, Lift);
}
