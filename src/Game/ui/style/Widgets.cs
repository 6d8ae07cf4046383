using System.Numerics;
using Engine;

namespace Game;

/// <summary>The parts that screens are made of. Each hangs on its parent by the named place, moved by an offset.</summary>
static partial class Widgets
{
    public static SceneObject Area(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size)
    {
        var area = new SceneObject(name, parent);
        area.Add<Rectangle>(rectangle => rectangle.At(place, offset, size));
        return area;
    }

    /// <summary>Covers its parent, less the margins.</summary>
    public static SceneObject Over(this SceneObject parent, string name, float left = 0, float low = 0, float right = 0, float high = 0)
    {
        var area = new SceneObject(name, parent);
        area.Add<Rectangle>(rectangle => rectangle.Fill(left, low, right, high));
        return area;
    }

    /// <summary>Makes the object the root of a screen.</summary>
    /// <param name="needsPointer">The mouse is free while it is shown, and does not turn the view.</param>
    public static SceneObject Screen(this SceneObject root, int order, bool needsPointer = false)
    {
        root.Add<Rectangle>();
        root.Add<Canvas>(canvas => canvas.Order = order);
        if (needsPointer) root.Add<FreeCursor>();
        return root;
    }

    /// <summary>What hangs on its left does so for every reader: thumbs and the keys of a till have their places.</summary>
    public static SceneObject KeepsSides(this SceneObject area)
    {
        area.Rectangle!.FollowsReading = false;
        return area;
    }

    /// <summary>Paints the area as a rounded plate.</summary>
    public static Image Plate(this SceneObject area, Shade shade, float radius, float border = 0, bool isTouchable = false) => area.Add<Image>(image =>
    {
        image.Paint(shade);
        (image.Radius, image.Border, image.IsTouchable) = (radius, border, isTouchable);
    });

    public static void Paint(this Image plate, Shade shade) =>
        (plate.Colour, plate.LowColour, plate.BorderColour) = (Colour.Of(shade.High), Colour.Of(shade.Low), Colour.Of(shade.Edge));

    public static Image Fill(this SceneObject area, Colour colour, float radius = 0, bool isTouchable = false) =>
        area.Add<Image>(image => (image.Colour, image.Radius, image.IsTouchable) = (colour, radius, isTouchable));

    /// <summary>Takes all clicks that miss a dialog, and dims what lies behind it.</summary>
    public static void Veil(this SceneObject area)
    {
        area.Fill(Colour.Clear, isTouchable: true);
        area.Add<Veil>();
    }

    /// <summary>A soft shadow that lies under what is added to the parent after it.</summary>
    public static SceneObject Shadow(this SceneObject parent, float radius, float drop = 8, float softness = 18, float cover = 0.28f)
    {
        var shadow = parent.Over("Shadow", 0, -drop, 0, drop);
        shadow.Add<Image>(image => (image.Colour, image.Radius, image.Softness) = (Colour.Of(0x4a3222, cover), radius, softness));
        return shadow;
    }

    /// <summary>A sheet of paper that stands out from what is behind it.</summary>
    public static SceneObject Panel(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, float radius = 34)
    {
        var panel = parent.Area(name, place, offset, size);
        panel.Shadow(radius);
        panel.Over("Edge").Fill(Colour.White, radius, isTouchable: true);
        panel.Over("Paper", 5, 5, 5, 5).Plate(Look.Paper, radius - 5, 2);
        return panel;
    }

    /// <summary>A card on a panel.</summary>
    public static SceneObject Card(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, float radius = 22)
    {
        var card = parent.Area(name, place, offset, size);
        card.Over("Plate").Plate(Look.Card, radius, 3);
        return card;
    }

    public static Label Write(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, float fontSize, Colour colour, string text = "")
    {
        var area = parent.Area(name, place, offset, size);
        return area.Add<Label>(label =>
        {
            (label.Text, label.FontSize, label.Colour, label.Side) = (text, fontSize, colour, new(place.X, 0.5f));
            label.SmallestSize = fontSize * 0.55f;
        });
    }

    /// <summary>The text of a key, in the player's language from then on.</summary>
    public static Label Key(this Label label, string key)
    {
        label.Object.Add<QVLocalizeWithParam>(text => text.Term = key);
        return label;
    }

    public static Label Wrapped(this Label label, float lineSpacing = 1)
    {
        (label.Wraps, label.LineSpacing) = (true, lineSpacing);
        return label;
    }

    public static Label Outlined(this Label label, float width, Colour colour)
    {
        (label.Outline, label.OutlineColour) = (width, colour);
        return label;
    }

    public static Image Icon(this SceneObject parent, string name, Vector2 place, Vector2 offset, float size, Sprite? sprite = null) =>
        parent.Area(name, place, offset, new(size)).Add<Image>(image => image.Sprite = sprite);

    /// <summary>Without a sprite an image would be a white plate.</summary>
    public static void Show(this Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite is not null);

    /// <summary>A coloured band with the title, at the head of a panel.</summary>
    public static Label Header(this SceneObject panel, Shade shade, string key, float height = 84)
    {
        var band = panel.Area("Header", Look.Top, new(0, -14), new(0, height));
        (band.Rectangle!.AnchorLow, band.Rectangle.AnchorHigh, band.Rectangle.SizeDelta) = (new(0, 1), new(1, 1), new(-28, height));
        band.Over("Band").Plate(shade, 24, 3);
        var title = band.Over("Title", 90, 0, 90, 4).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (44, 24, Look.Middle));
        title.Outlined(3, Colour.Of(shade.Edge));
        return key == "" ? title : title.Key(key);
    }

    /// <summary>Comes down hard on its place: this is the player's now.</summary>
    public static void Stamp(this SceneObject seal)
    {
        Tweens.StopOf(seal);
        seal.ScaleTo(1, 0.22f).From(new Vector3(2.2f)).With(Ease.InCubic).Then(Audio.PlaySfxStamped);
    }

    /// <summary>An amount that rises from a place and fades.</summary>
    public static void FloatAway(this Label label, string text, Vector3 from, float rise, float seconds)
    {
        var thing = label.Object;
        Tweens.StopOf(thing);
        thing.SetActive(true);
        (label.Text, thing.LocalPosition) = (text, from);
        thing.MoveLocallyTo(from + new Vector3(0, rise, 0), seconds);
        Tweens.Value(thing, 1, 0, seconds, cover => label.Colour = label.Colour.WithCover(cover)).With(Ease.InCubic);
    }

    /// <summary>Lets a sign jump: something has come in.</summary>
    public static void Jump(this SceneObject icon, float size)
    {
        Tweens.StopOf(icon);
        icon.LocalScale = Vector3.One;
        icon.ScaleTo(size, 0.15f).With(Ease.InOutSine).Repeat(2, swing: true);
    }
}
