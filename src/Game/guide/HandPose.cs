using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a pointing hand lies at an element: where its fingertip is, from the middle, and from which sides it comes.</summary>
/// <param name="Lift">Degrees by which it is turned up from the way in which it usually hangs.</param>
readonly record struct HandPose(Vector2 Fingertip, bool IsFromLeft = false, bool IsFromAbove = false, float Lift = 0)
{
    /// <summary>Seconds: what lies under a hand is found too slowly to ask in every frame.</summary>
    public const float BetweenLooks = 0.2f;

    const float Level = 48;

    // Where finger, knuckles, palm and the corners of the cuff lie, seen from the fingertip, when the hand comes from the lower right.
    static readonly Vector2[] _hand = [new(8, -12), new(20, -29), new(39, -57), new(92, -80), new(52, -110)];

    static readonly List<Label> _texts = [];

    /// <summary>The hand hangs down to the right of what it shows; near an edge of the screen it comes from the other side.</summary>
    public static HandPose Usual(Vector3 middle, Vector2 fingertip = default, bool isFromLeft = false, bool isFromAbove = false)
    {
        const float Room = 125, Depth = 80;
        return new(fingertip, isFromLeft || middle.X + fingertip.X > Screen.Width - Room, isFromAbove || middle.Y + fingertip.Y < Depth);
    }

    /// <summary>The usual one, unless the hand would cover other buttons, texts or the name of the key; then the one that covers least.</summary>
    public static HandPose Choose(SceneObject target, HandPose usual, Rectangle? list = null)
    {
        _FindTexts(target);
        var best = _Choose(target, usual, list);
        _texts.Clear();
        return best;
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

    static HandPose _Choose(SceneObject target, HandPose usual, Rectangle? list)
    {
        if (target.Rectangle is not { } area || usual._CountCovered(target, area, list) is not (> 0 and var least)) return usual;
        var best = usual;
        // From beside it the hand lies level, above the name of the key.
        foreach (var (x, y, lift) in (ReadOnlySpan<(float, float, float)>)
            [(-0.4f, 0.15f, Level), (0.4f, 0.15f, Level), (-0.4f, 0.4f, 0), (0.4f, 0.4f, 0), (-0.4f, -0.4f, 0), (0.4f, -0.4f, 0), (0, -0.4f, 0)])
        {
            var other = new HandPose(new Vector2(x, y) * area.Size, IsFromLeft: x <= 0, IsFromAbove: y > 0.2f, lift);
            int covered = other._CountCovered(target, area, list);
            if (covered < least) (best, least) = (other, covered);
        }
        return best;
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
            if (at.X < 0 || at.Y < 0 || at.X > Screen.Width || at.Y > Screen.Height || list is not null && !_Holds(list, at) || key is not null && _Holds(key, at)
                || Pointing.TopAt(at)?.GetAbove<Button>() is { } other && !other.Object.IsWithin(target) && !target.IsWithin(other.Object)
                    && other.Object.Rectangle!.Size.X < Screen.Width || _IsText(at)) covered++;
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
