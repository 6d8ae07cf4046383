/*
 * Sets up the till on a counter: a body, a screen drawn as a canvas on its face, a card and the
 * point where that card goes in. Build makes the screen parts first and at the end hands them to a
 * QVPfPosDevice, which needs the references to show a payment. The areas for waiting, card and
 * cash lie on the same spot under the title, so they are meant to be seen one at a time. The
 * canvas and the face in the body mesh have to agree in size and tilt.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The till on a counter. Its screen looks to the one who works there, and is a canvas of 420 by 300 units.</summary>
static class Till
{
    /// <summary>So far beside the middle of its counter that it leaves the guest's face free.</summary>
    public const float X = -0.55f;

    /// <summary>
    /// Turns canvas units into metres: 420 by 300 units become 0.42 by 0.3 m, which is just the
    /// dark face in body.
    /// </summary>
    const float MetresAUnit = 0.001f;
    static readonly Vector2 size = new(420, 300);
    static readonly Colour glow = Colour.Of(0xe9fff6), pale = Colour.Of(0x9cc7c2), yellow = Colour.Of(0xffe35a);

    public static void Build(SceneObject counter)
    {
        var till = counter.Point("_posDevice", X, 0.12f, 180, 1.07f);
        till.Still(body);
        // The tilt of 18 degrees is that of the screen part in body. Change one without the other
        // and the canvas cuts into the face or floats off it.
        var screen = new SceneObject("Screen", till)
        {
            LocalPosition = new(0, 0.265f, 0.074f), LocalEuler = new(18, 0, 0),
            LocalScale = new(MetresAUnit)
        };
        screen.Add<Rectangle>(area => area.SizeDelta = size);
        screen.Add<Canvas>(canvas => (canvas.IsInWorld, canvas.Reach) = (true, 6));
        var title = screen.Area("_rootTitlePayment", Look.Top, default, new(size.X, 58));
        title.Over("Band").Fill(Colour.Of(0x3f7f86), 10);
        var textTitle = title.Write("_textPaymentTitle", Look.Middle, default, new(size.X - 20, 50), 38, Look.White);

        // Height 236 and the title's 58 make 294 of the 300 units, so 6 stay free between title
        // and content. The card and cash areas below keep the same measure.
        var waiting = screen.Area("_rootWaitingPayment", Look.Bottom, default, new(size.X, 236));
        waiting.Icon("Card", Look.Middle, new(-80, 0), 130, Icons.Of(Icons.Sign.Card));
        waiting.Icon("Cash", Look.Middle, new(80, 0), 130, Icons.Of(Icons.Sign.Cash));

        var byCard = screen.Area("_rootPaymentCard", Look.Bottom, default, new(size.X, 236));
        var guideTotal = byCard.Over("_tutorialMoneyGuide_Total", 8, 12, 8, 12).Fill(Colour.Clear, 18);
        byCard.Write("Caption", Look.Top, new(0, -18), new(size.X - 40, 50), 40, pale).Key(QVLocaleHandler.TextTotalPriceColon);
        var total = byCard.Write("_textTotalPrice1", Look.Middle, new(0, -26), new(size.X - 30, 130), 116, glow);

        var byCash = screen.Area("_rootPaymentCash", Look.Bottom, default, new(size.X, 236));
        var guideChange = byCash.Area("_tutorialMoneyGuide_Change", Look.Top, new(0, -92), new(size.X - 8, 62)).Fill(Colour.Clear, 14);
        // The rows follow each other downwards: 44 high from -2, 44 from -46, then 60 from -92.
        // The last ends at -152, and the well takes the lowest 78 of the 236 units, so 6 remain
        // between them. The guide for the change above is set to the same -92.
        var totalOfCash = Row(byCash, "_textTotalPrice2", QVLocaleHandler.TextTotalPriceColon, -2, 44, 36, glow);
        var received = Row(byCash, "_textCashReceived", QVLocaleHandler.TextCashColon, -46, 44, 36, glow);
        var change = Row(byCash, "_textCashChange", QVLocaleHandler.TextChangeColon, -92, 60, 54, yellow);
        var well = byCash.Area("Given", Look.Bottom, new(0, 4), new(size.X - 8, 74));
        well.Fill(Colour.Of(0x0b2027, 0.7f), 16);
        var tick = well.Icon("_tickChange", Look.Left, new(14, 0), 62, Icons.Tick);
        tick.Colour = Colour.Of(0x8dff7a);
        var giving = well.Write("_textCashGiving", Look.Right, new(-18, 0), new(300, 72), 68, glow);

        var correct = screen.Area("_rootTitleEffectPaymentCorrect", Look.Top, default, new(size.X, 58));
        // With its pivot in the middle the band grows and shrinks about its own centre. The offset
        // of -29, half its height of 58, then puts it exactly over the title.
        correct.Rectangle!.Pivot = Look.Middle;
        correct.Rectangle.Offset = new(0, -29);
        correct.Over("Band").Fill(Colour.Of(0x4fb54a), 10);
        correct.Icon("Tick", Look.Middle, default, 62, Icons.Tick);

        var shownCard = till.Show("_creditCardInPosDevice", card);
        var slot = till.Point("_creditCardInPosDevicePosition", -0.25f, 0.02f, y: 0.08f);
        // Comes last because it refers to all the parts made above. The total has two labels, one
        // in the card area and one in the cash area, and both must be handed over.
        till.Add<QVPfPosDevice>(device =>
        {
            (device._rootTitlePayment, device._rootWaitingPayment, device._rootPaymentCard, device._rootPaymentCash) =
                (title, waiting, byCard, byCash);
            (device._rootTitleEffectPaymentCorrect, device._textPaymentTitle, device._tickChange) = (correct, textTitle, tick.Object);
            (device._textTotalPrice1, device._textTotalPrice2, device._textCashReceived) = (total, totalOfCash, received);
            (device._textCashChange, device._textCashGiving) = (change, giving);
            (device._creditCardInPosDevice, device._creditCardInPosDevicePosition) = (shownCard, slot);
            (device._tutorialMoneyGuide_Total, device._tutorialMoneyGuide_Change) = (guideTotal, guideChange);
            (device._tutorialPosMoneyGuide_Total, device._tutorialPosMoneyGuide_Change) = (LeftEnd(guideTotal), LeftEnd(guideChange));
            (device._tutorialColorFlickerFrom, device._tutorialColorFlickerTo) = (yellow.WithCover(0.08f), yellow.WithCover(0.45f));
        });
    }

    // A line that leads there covers no number: it comes from the left for every reader.
    static SceneObject LeftEnd(Image guide) => guide.Object.Over("Line").KeepsSides().Area("End", Look.Left, default, default);

    /// <summary>
    /// Writes the caption at the left by its text key and returns only the number at the right, for
    /// the device to fill. The plain name goes to that label, and the group round it gets the
    /// ending "_row".
    /// </summary>
    static Label Row(SceneObject group, string name, string key, float y, float height, float fontSize, Colour colour)
    {
        var row = group.Area(name + "_row", Look.Top, new(0, y), new(size.X - 36, height));
        row.Write("Caption", Look.Left, default, new(190, height), 32, pale).Key(key);
        return row.Write(name, Look.Right, default, new(210, height), fontSize, colour);
    }

    const uint ScreenLight = 0x8be0c8;

    /// <summary>
    /// Four groups, each in its own pose: the foot, the tilted screen, a small lit display turned
    /// by 180 degrees so that it faces the other way, and the card reader at x -0.25, where Build
    /// also puts the slot for the card.
    /// </summary>
    static readonly Mesh body = new MeshBuilder("Till")
        .Paint(Palette.White, gloss: 0.3f).Box(0, 0, 0.02f, 0.5f, 0.09f, 0.36f, 0.03f, 2)
        .Paint(Palette.Teal).Box(0, 0.02f, -0.165f, 0.44f, 0.05f, 0.02f, 0.01f)
        .Pose(0, 0.09f, 0.06f, pitch: 18)
        .Paint(Palette.White, gloss: 0.3f).Box(0, 0, 0, 0.48f, 0.36f, 0.07f, 0.03f, 2)
        .Paint(0x294a5au).Box(0, 0.03f, -0.03f, 0.42f, 0.3f, 0.02f, 0.005f)
        .Pose(0, 0.22f, 0.16f, yaw: 180, pitch: 0).Paint(ScreenLight, glow: 0.8f).Box(0, 0, -0.02f, 0.2f, 0.08f, 0.02f, 0.005f)
        .Pose(-0.25f, 0, -0.02f)
        .Paint(Palette.Ink).Box(0, 0, 0, 0.1f, 0.05f, 0.17f, 0.015f)
        .Paint(ScreenLight, glow: 0.6f).Box(0, 0.05f, 0.045f, 0.07f, 0.006f, 0.05f, 0)
        .Build(0);

    /// <summary>
    /// 86 by 54 mm, about a real bank card. The chip ends 2 mm and the dark stripe 1 mm above the
    /// card's top, for surfaces at one height would flicker.
    /// </summary>
    static readonly Mesh card = new MeshBuilder("Card")
        .Paint(Palette.Azure, gloss: 0.4f).Box(0, 0, 0, 0.086f, 0.004f, 0.054f, 0.001f)
        .Paint(Palette.Gold, gloss: 0.5f).Box(-0.02f, 0.003f, 0.005f, 0.014f, 0.003f, 0.012f, 0)
        .Paint(Palette.Ink).Box(0, 0.003f, -0.018f, 0.086f, 0.002f, 0.01f, 0)
        .Build(0);
}
