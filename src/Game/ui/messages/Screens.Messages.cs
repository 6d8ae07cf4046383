/*
 * Builds the object trees of short messages, particle showers, two dialogs and the speech bubble
 * under a root that the caller hands in. Each builder first lays out areas, labels and buttons,
 * then hands these parts to the component that runs them. What only announces something goes on
 * the Toasts layer through root.Screen, while the dialogs get their panel and title from Frame.
 * Both showers differ only in their settings and meet in Shower.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class Screens
{
    static void InformMessage(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var place = root.Area("Place", Look.Top, new(0, -6), default);
        place.LocalScale = new(0.7f);
        var from = place.Area("_posFrom", Look.Middle, default, default);
        var frame = place.Area("_imageFrame", Look.Top, default, new(600, 110));
        frame.Add<Fade>();
        frame.Shadow(34);
        // The white edge shows as a rim 5 wide, because the plate is inset by 5 on each side. Its
        // corner radius is 34 - 5 = 29, which keeps the rim equally wide round the corners; change
        // the three numbers together.
        frame.Over("Edge").Fill(Look.White, 34);
        frame.Over("Plate", 5, 5, 5, 5).Plate(new(0x7a5a44, 0x5a4033, 0x5a4033), 29);
        var text = frame.Over("_text", 36, 12, 36, 12)
            .Add<Label>(label => (label.FontSize, label.Side) = (QVPfUIEffectInformMessage.DefaultFontSize, Look.Middle));
        root.Add<QVPfUIEffectInformMessage>(message => (message._posFrom, message._imageFrame, message._text) = (from, frame, text));
    }

    /// <summary>
    /// The bursts make 22 + 12 = 34 particles, which stays under the limit of 40.
    /// </summary>
    static void Upgraded(SceneObject root) => Shower(root, Look.Middle, new()
    {
        Seconds = 0.6f, Bursts = [(0, 22), (0.12f, 12)], Most = 40, Life = (0.6f, 1.1f), Speed = (260, 620), Size = (26, 54),
        Spin = (-300, 300), Spread = 180, Radius = 30, Gravity = 700, Drag = 1.2f,
        Picture = Dots.Star, Tints = [Look.Gold, Colour.Of(Palette.Sun), Look.White, Colour.Of(Palette.Coral)], Sizes = [0.4f, 1, 0.3f],
    });

    /// <summary>Shot from below over the whole screen, twice so many.</summary>
    static void Confetti(SceneObject root, int count) => Shower(root, Look.Bottom, new()
    {
        Seconds = 0.8f, Bursts = [(0, count), (0.25f, count)], Most = 2 * count, Life = (2, 2.8f), Speed = (1100, 2500), Size = (22, 42),
        Spin = (-500, 500), Spread = 42, Radius = 40, Gravity = 900, Drag = 1,
        Picture = Dots.Paper, Tumbles = true, Tints = [Colour.Of(Palette.Coral), Colour.Of(Palette.Sun), Colour.Of(Palette.Leaf),
            Colour.Of(Palette.Azure), Colour.Of(Palette.Candy)],
    });

    /// <summary>
    /// The times handed to the effect come from the settings: the seconds of emission, then the
    /// longest life a particle can have. Upgraded gives 0.6 and 1.1, so the last particle is gone
    /// about 1.7 seconds after the start.
    /// </summary>
    static void Shower(SceneObject root, Vector2 place, ParticleSettings settings)
    {
        root.Screen(Look.Toasts);
        var move = root.Area("_moveObject", place, default, new(10));
        var particles = move.Add<InterfaceParticles>(it => it.Settings = settings);
        root.Add<QVPfUIEffectUIParticleAutoDestroy>(effect =>
        {
            (effect._moveObject, effect._interfaceParticle) = (move, particles);
            (effect._autoDestroyTime, effect._destroyCoolTime) = (settings.Seconds, settings.Life.Item2);
        });
    }

    static void AskYesNo(SceneObject root) => Question<QVPfUIAskYesNo>(root);

    /// <summary>
    /// Fills a dialog of type T with the parts every yes-no question shares and returns it, so that
    /// a caller can go on with a derived type. Title, message and button labels get no words here.
    /// </summary>
    static T Question<T>(SceneObject root) where T : QVPfUIAskYesNo, new()
    {
        var dialog = new T();
        (var panel, dialog._textTitle) = Frame(root, dialog, Look.Tell, "", new(900, 560));
        dialog._textMessage = panel.Over("_textMessage", 60, 170, 60, 120)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (40, 24, Look.Middle, Look.Ink))
            .Wrapped(1.05f);
        var buttons = panel.Area("Buttons", Look.Bottom, new(0, 44), new(800, 104));
        // The layout places the buttons, hence their default positions. Two of 340 and a gap of 36
        // take 716 of the 800.
        buttons.Add<LineLayout>(line => (line.Gap, line.Side) = (new(36), Look.Middle));
        dialog._btnNo = buttons.Button("_btnNo", Look.Back, Look.Middle, default, new(340, 104));
        dialog._btnYes = buttons.Button("_btnYes", Look.Go, Look.Middle, default, new(340, 104)).ForMainKey();
        // Attached last, when its fields already hold their parts.
        root.Add(dialog, null);
        return dialog;
    }

    static void NotEnough(SceneObject root)
    {
        var dialog = new QVPfUIGuideNotEnoughEnergy();
        (var panel, dialog._textTitle) = Frame(root, dialog, Look.Buy, "", new(820, QVPfUIGuideNotEnoughEnergy.Height));
        // Both icons have the same place and size, so they cover each other unless just one is
        // shown.
        dialog._rootEnergy = panel.Icon("_rootEnergy", Look.Top, new(0, -112), 210, Icons.Of(QVPurchaseMethodType.QVType.ByEnergy)).Object;
        dialog._rootMoney = panel.Icon("_rootMoney", Look.Top, new(0, -112), 210, Icons.Of(QVPurchaseMethodType.QVType.ByMoney)).Object;
        dialog._textReason = [panel.Write("_textReason_0", Look.Bottom, new(0, 176), new(700, 110), 36, Look.Ink).Wrapped()];
        dialog._btnMoveToBank = panel.Button("_btnMoveToBank", Look.Go, Look.Bottom, new(0, 48), new(460, 108), "NotEnough_GoToBank").ForMainKey();
        root.Add(dialog, null);
    }

    static void SpeechBubble(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var place = root.Area("_pivotMove", Look.Middle, default, default);
        var frame = place.Area("_imageChatFrame", Look.Bottom, new(0, 16), new(300, 90));
        var tail = frame.Area("_imageChatFrameArrow", Look.Bottom, default, new(34));
        // With the pivot in its middle, the square turns about its own centre on the lower edge of
        // the frame. Turned by 45 degrees, a side of 34 has a diagonal of about 48, so a tip of
        // about 24 sticks out below.
        tail.Rectangle!.Pivot = Look.Middle;
        tail.LocalEuler = new(0, 0, 45);
        tail.Fill(Colour.Of(Look.Tell.Low), 6);
        // Added after the tail, to lie over its upper half and leave just the tip to see.
        frame.Over("Plate").Plate(Look.Tell, 28);
        // The label is far wider than the frame's first 300, so that width does not confine a long
        // line.
        var text = frame.Area("_text", Look.Middle, default, new(1200, 90)).Add<Label>(label => (label.FontSize, label.Side) = (QVPfUIEffectChatDialog.DefaultFontSize, Look.Middle));
        root.Add<QVPfUIEffectChatDialog>(bubble =>
            (bubble._pivotMove, bubble._imageChatFrame, bubble._imageChatFrameArrow, bubble._text, bubble._fade) = (place, frame, tail, text, place.Add<Fade>()));
    }
}
