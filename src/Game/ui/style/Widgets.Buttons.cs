using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player presses.</summary>
static partial class Widgets
{
    /// <summary>A raised button with a caption, an icon, or both.</summary>
    /// <param name="hasTitle">Its owner writes a title beside the icon.</param>
    public static QVPfUISimpleButton Button(this SceneObject parent, string name, Shade shade, Vector2 place, Vector2 offset, Vector2 size, string key = "", Sprite? icon = null, float fontSize = 38, bool hasTitle = false) =>
        parent.Raised<QVPfUISimpleButton, Button>(name, shade, place, offset, size, key, icon, fontSize, hasTitle);

    /// <summary>One that repeats while it is held.</summary>
    public static QVPfUISimpleContinuousButton RepeatingButton(this SceneObject parent, string name, Shade shade, Vector2 place, Vector2 offset, Vector2 size, Sprite? icon = null) =>
        parent.Raised<QVPfUISimpleContinuousButton, QVContinuousButton>(name, shade, place, offset, size, "", icon, 30, hasTitle: false);

    static TButton Raised<TButton, TFace>(this SceneObject parent, string name, Shade shade, Vector2 place, Vector2 offset, Vector2 size, string key, Sprite? icon, float fontSize, bool hasTitle)
        where TButton : QVPfUISimpleButton, new() where TFace : Button, new()
    {
        const float Depth = 8;
        float radius = MathF.Min(MathF.Min(size.X, size.Y) / 2, 30);
        // Its middle is its pivot, so that it pulses about that wherever it hangs.
        var root = parent.Area(name, place, offset + (Look.Middle - place) * size, size);
        root.Rectangle!.Pivot = Look.Middle;
        var pivot = root.Over("Pivot");
        pivot.Shadow(radius, drop: 5, softness: 10, cover: 0.22f);
        pivot.Over("Edge").Fill(Colour.Of(shade.Edge), radius);
        var body = pivot.Over("Body", 0, Depth);
        var normal = body.Over("Normal");
        normal.Plate(shade, radius, 0, isTouchable: true);
        normal.Over("Shine", 10, size.Y * 0.5f - Depth, 10, 5).Fill(Colour.Of(0xffffff, 0.16f), radius * 0.7f);
        var disabled = body.Over("Disabled");
        disabled.Fill(Colour.Clear, isTouchable: true);
        disabled.Grey(Depth, radius);
        var button = new TButton
        {
            _pivot = pivot, _posCenter = body,
            _btnNormal = AddFace<TFace>(normal, body, Depth), _btnDisabled = disabled.Add<Button>(),
        };

        bool hasIcon = icon is not null, hasText = hasTitle || key != "" || !hasIcon;
        float iconSize = MathF.Min(size.Y - Depth - 14, size.X * 0.8f);
        button._icon = body.Icon("Icon", hasText ? Look.Left : Look.Middle, hasText ? new(16, 0) : new(0, 0), iconSize, icon);
        button._icon.Enabled = hasIcon;
        float besideIcon = hasIcon ? iconSize + 22 : 14;
        var title = body.Over("Title", besideIcon, 2, 14, 0).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (fontSize, fontSize * 0.5f, Look.Middle));
        bool isPale = shade == Look.Back || shade == Look.Post;
        title.Colour = isPale ? Look.Ink : Look.White;
        if (!isPale) title.Outlined(2.5f, Colour.Of(shade.Edge));
        title.Object.SetActive(hasText);
        (button._textMainTitle, button._titleEdge) = (title, Colour.Of(shade.Edge));
        if (key != "") title.Key(key);

        button._badge = pivot.Badge();
        if (shade == Look.Post) button.ShowsWaiting(root, MathF.Min(50, size.Y * 0.6f), besideIcon);
        root.Add<QVFXScaleUpDown>();
        return root.Add(button, null);
    }

    static void Grey(this SceneObject face, float depth, float radius)
    {
        face.Over("Edge", 0, -depth).Fill(Colour.Of(Look.Off.Edge), radius);
        face.Over("Plate").Plate(Look.Off, radius);
    }

    /// <summary>Covers a button that still answers.</summary>
    public static SceneObject GreyFace(this QVPfUISimpleButton button, string name)
    {
        var normal = button._btnNormal!;
        var cover = normal.Object.Over(name);
        cover.Grey(normal.Depth, normal.Object.Get<Image>()!.Radius);
        return cover;
    }

    /// <summary>Grey with a clock on its corner and the time for a title, until there is a postcard. It still answers when the next one comes.</summary>
    static void ShowsWaiting(this QVPfUISimpleButton button, SceneObject root, float clockSize, float besideIcon)
    {
        var waiting = button.GreyFace("Waiting");
        waiting.Icon("Clock", Look.TopRight, new(12, 12), clockSize, Icons.Of(Icons.Sign.Clock));
        var time = waiting.Over("_textRemainedTime", besideIcon, 2, 14, 0).Add<Label>(label =>
            (label.FontSize, label.SmallestSize, label.Side) = (button._textMainTitle!.FontSize, 14, Look.Middle)).Outlined(2.5f, Colour.Of(Look.Off.Edge));
        root.Add<QVPfUIADLoadChecker>(check => (check._pivot, check._button, check._textRemainedTime) = (waiting, button, time));
    }

    /// <summary>A number on the upper right corner, red as long as nobody paints it otherwise.</summary>
    public static QVPfUIBadge Badge(this SceneObject parent)
    {
        var badge = parent.Area("Badge", Look.TopRight, new(14, 14), new(46));
        badge.Over("Edge").Fill(Look.White, 23);
        var plate = badge.Over("Plate", 4, 4, 4, 4).Plate(Look.Warn, 19);
        var count = badge.Over("Count").Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (28, 14, Look.Middle, Look.White));
        return badge.Add<QVPfUIBadge>(it => (it._pivot, it._plate, it._textBadgeCount) = (badge, plate, count));
    }

    /// <summary>Buys something. <see cref="ShowPrice"/> writes what it costs.</summary>
    public static QVPfUISimpleButton PriceButton(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, float fontSize = 42) =>
        parent.Button(name, Look.Buy, place, offset, size, icon: Icons.Of(QVPurchaseMethodType.QVType.ByMoney), fontSize: fontSize, hasTitle: true).WithCount();

    /// <summary>Gives something for a postcard.</summary>
    public static QVPfUISimpleButton VideoButton(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, string key = "Common_WatchVideo", float fontSize = 34) =>
        parent.Button(name, Look.Post, place, offset, size, key, Icons.Of(QVPurchaseMethodType.QVType.ByAD), fontSize).WithCount();

    /// <summary>A line counts what the icon shows.</summary>
    static QVPfUISimpleButton WithCount(this QVPfUISimpleButton button)
    {
        button._textDescription1 = button._icon!.Object.Write("_textDescription1", Look.BottomRight, new(10, -6), new(90, 40), 32, Look.White).Outlined(3, button._titleEdge);
        return button;
    }

    public static void ShowPrice(this QVPfUISimpleButton button, QVPriceCondition price, int count = 1)
    {
        button.MainTitle = price.GetLocalizedPrice(count);
        button.SetIcon(price.GetPriceIcon());
    }

    static T AddFace<T>(SceneObject face, SceneObject body, float depth) where T : Button, new() => face.Add<T>(button => (button.Face, button.Depth) = (body, depth));

    /// <summary>Answers to a touch anywhere on its parent, silently and without any look.</summary>
    public static QVPfUISimpleButton TouchArea(this SceneObject parent, string name)
    {
        var area = parent.Over(name);
        Button Face(string face)
        {
            var part = area.Over(face);
            part.Fill(Colour.Clear, isTouchable: true);
            return part.Add<Button>();
        }
        return area.Add<QVPfUISimpleButton>(button =>
            (button._pivot, button._btnNormal, button._btnDisabled, button._playDefaultClickSfx) = (area, Face("Normal"), Face("Disabled"), false));
    }

    /// <summary>The round cross that closes a dialog.</summary>
    public static QVPfUISimpleButton CloseButton(this SceneObject panel) =>
        panel.Button("Close", Look.Warn, Look.TopRight, new(16, 16), new(84), icon: Icons.Cross).ForBackKey();

    /// <summary>The key that leaves a screen presses it.</summary>
    public static QVPfUISimpleButton ForBackKey(this QVPfUISimpleButton button)
    {
        button.Object.Add<BackKey>();
        return button;
    }

    /// <summary>The key of the action presses it.</summary>
    /// <param name="restsWhilePointing">A free mouse clicks, and the key may mean something else then.</param>
    /// <param name="takesHeldMouse">The button of the held mouse presses it too.</param>
    public static T ForKey<T>(this T button, string action, bool restsWhilePointing = true, bool takesHeldMouse = false) where T : QVPfUISimpleButton
    {
        button.Object.Add<ActionKey>(key => (key._action, key._restsWhilePointing, key._takesHeldMouse) = (action, restsWhilePointing, takesHeldMouse));
        return button.Named(action);
    }

    /// <summary>The button that a dialog is made for.</summary>
    public static QVPfUISimpleButton ForMainKey(this QVPfUISimpleButton button)
    {
        var key = button.ForKey("Main button", restsWhilePointing: false).Object.Get<ActionKey>()!;
        (key._deafFor, key._hearsFreshHand) = (0.3f, true);
        return button;
    }

    /// <summary>There is nothing to decide: the hand that was at work goes on with it.</summary>
    public static QVPfUISimpleButton ForAnyHand(this QVPfUISimpleButton button) => button.ForKey("Only button", restsWhilePointing: false);

    /// <summary>Shows the key of the action on its lower left corner.</summary>
    public static T Named<T>(this T button, string action) where T : QVPfUISimpleButton
    {
        // On a small button it is smaller and hangs further out, so that the icon stays in view.
        float part = Math.Clamp(button.Object.Rectangle!.SizeDelta.Y / 100, 0.7f, 1);
        var cap = (button._pivot ?? button.Object).Area("Key", Look.BottomLeft, new(-8 - 20 * (1 - part)), new Vector2(46, 42) * part);
        cap.Over("Plate").Plate(Look.Paper, 12 * part, 3);
        var name = cap.Over("Name", 4, 2, 4, 2).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (26 * part, 12, Look.Middle, Look.Ink));
        button.Object.Add<KeyName>(key => (key._action, key._cap, key._text) = (action, cap, name));
        return button;
    }

    public static QVUISimpleToggle Toggle(this SceneObject parent, string name, Vector2 place, Vector2 offset)
    {
        var root = parent.Area(name, place, offset, new(128, 64));
        root.Over("Background").Plate(Look.Well, 32, 3, isTouchable: true);
        var on = root.Over("On").Plate(Look.Go, 32, 3);
        var off = root.Over("Off").Plate(Look.Off, 32, 3);
        Image Knob(string knob, Vector2 side, float x)
        {
            var area = root.Area(knob, side, new(x, 0), new(54));
            area.Shadow(27, 3, 6);
            area.Over("Ball").Plate(new(0xffffff, 0xf4ead8, 0xdccdb4), 27, 2);
            return area.Fill(Colour.Clear);
        }
        var (handleOn, handleOff) = (Knob("HandleOn", Look.Right, -5), Knob("HandleOff", Look.Left, 5));
        root.Add<Button>();
        return root.Add<QVUISimpleToggle>(toggle => (toggle._imageFrameOn, toggle._imageFrameOff, toggle._imageHandleOn, toggle._imageHandleOff) = (on, off, handleOn, handleOff));
    }

    public static Slider Slider(this SceneObject parent, string name, Vector2 place, Vector2 offset, float width)
    {
        var root = parent.Area(name, place, offset, new(width, 64));
        root.Fill(Colour.Clear, isTouchable: true);
        root.Over("Groove", 0, 20, 0, 20).Plate(Look.Well, 12, 2);
        var fill = root.Over("Fill", 0, 20, 0, 20).Plate(Look.Buy, 12);
        var handle = root.Area("Handle", Look.Middle, default, new(56));
        handle.Shadow(28, 3, 6);
        handle.Over("Ball").Plate(new(0xffffff, 0xf4ead8, 0xdccdb4), 28, 3);
        return root.Add<Slider>(slider => (slider.FillImage, slider.Handle) = (fill, handle));
    }
}
