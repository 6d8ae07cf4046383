/*
 * Builds the card pad, the cash pad and the payment message below a root that the caller hands in.
 * Each builder lays out its parts first and adds the component that works them last, because that
 * component is given references to the finished parts. Both pads use the same action names, such
 * as Till 7 or Till confirm, so what a key does depends on which pad is there to hear it.
 */
using Engine;
using static Game.DescriptorElement;
using Key = Game.QVPfUICheckoutCardItem.QVPfUICheckoutCardItemButonType;

namespace Game;

/// <summary>The pads at the till. Its screen, the change on the counter and the guest's face stay in view beside them.</summary>
static partial class Screens
{
    static void CheckoutCard(SceneObject root)
    {
        const float Width = 150, Height = 104, Step = 12;
        root.Screen(Look.Actions, needsPointer: true).KeepsSides();
        var pivot = root.Area("_pivot", Look.BottomLeft, new(36, 0), new(3 * Width + 4 * Step + 12, 756));
        var panel = pivot.Panel("Panel", Look.Bottom, new(0, 30), new(3 * Width + 4 * Step + 12, 720));
        panel.Write("Caption", Look.TopLeft, new(26, -18), new(3 * Width + 4 * Step - 40, 44), 32, Look.SoftInk).Key(QVLocaleHandler.TextTotalPriceColon);
        var well = panel.Area("Display", Look.Top, new(0, -62), new(3 * Width + 2 * Step, 96));
        well.Plate(Look.Well, 20, 3);
        var value = well.Write("_textCurrentValue", Look.Right, new(-22, 0), new(440, 92), 78, Look.Ink, "0");
        List<QVPfUICheckoutCardItem> keys = [];
        // The position in this list is the place in the grid, three to a row: Digit1 lands at
        // place 0 and Digit0 at 10, under Digit8. Place 11 is left for the back key.
        Key[] order = [Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Digit6, Key.Digit7, Key.Digit8, Key.Digit9,
            Key.Dot, Key.Digit0];
        foreach (var (place, key) in order.Index())
        {
            var button = At(place, Look.Back, fontSize: 62);
            // The caption is the number behind the key, so Digit7 must have the value 7; it also
            // makes up the action name, here Till 7.
            string caption = key == Key.Dot ? "." : $"{(int)key}";
            button._textMainTitle!.Text = caption;
            button.Pressed($"Till {caption}");
            keys.Add(button.Object.Add<QVPfUICheckoutCardItem>(it => it._digitType = key));
        }
        var back = At(11, Look.Back, Icons.ArrowLeft).Pressed("Till back");
        back._icon!.Colour = Look.Ink;
        var reset = panel.Button("_btnReset", Look.Warn, Look.BottomLeft, new(Step + 6, 18), new(Width, 96),
            icon: Icons.Cross).Pressed("Till reset");
        var confirm = panel.Button("_btnConfirm", Look.Go, Look.BottomRight, new(-Step - 6, 18), new(2 * Width + Step, 96),
            icon: Icons.Tick).Pressed("Till confirm");
        root.Add<QVPfUICheckoutCard>(pad =>
        {
            (pad._paymentType, pad._pivot, pad._textCurrentValue, pad._cardButtons) = (QVPaymentType.CreditCard, pivot, value, keys);
            (pad._btnBack, pad._btnReset, pad._btnConfirm) = (back, reset, confirm);
        });
        // The column is the remainder by 3 and the row the whole-number quotient. Place 11 gives
        // column 2 and row 3, so x is 18 + 2 * 162 = 342 and y is -172 - 3 * 110 = -502. That row
        // ends at -606, just where reset and confirm begin (720 - 18 - 96 = 606), so taller keys
        // would run into them.
        QVPfUISimpleButton At(int place, Shade shade, Sprite? icon = null, float fontSize = 38)
        {
            var button = panel.Button($"Key {place}", shade, Look.TopLeft,
                new(Step + 6 + place % 3 * (Width + Step), -172 - place / 3 * (Height + 6)), new(Width, Height), icon: icon,
                fontSize: fontSize);
            // The keys click by themselves.
            button._playDefaultClickSfx = false;
            return button;
        }
    }

    static void CheckoutCash(SceneObject root)
    {
        const float Width = 178, Height = 88, Step = 8;
        root.Screen(Look.Actions, needsPointer: true).KeepsSides();
        var pivot = root.Area("_pivot", Look.Bottom, default, new(1330, 204));
        var panel = pivot.Panel("Panel", Look.Middle, default, new(1330, 200));
        List<QVPfUICheckoutCashItem> items = [];
        // Notes above, coins below; the keys run from the smallest coin to the largest note.
        foreach (var (number, type) in GetAllCashTypes().AsEnumerable().Reverse().Index())
        {
            // The row comes from the kind and the column from the position, which fits five coins
            // followed by five notes: a sixth coin would land on the first. The position also
            // gives the key, so position 6 answers to Till 7 and position 9 to Till 0.
            bool isCoin = IsCashTypeCent(type);
            var button = panel.Button(type.ToString(), Look.Back, Look.TopLeft,
                new(14 + number % 5 * (Width + Step), isCoin ? -12 - Height : -8), new(Width, Height),
                icon: Icons.Of(type), fontSize: 38, hasTitle: true).ForKey($"Till {(number + 1) % 10}", restsWhilePointing: false);
            button._textMainTitle!.Text = CashStringOf(type);
            button._playDefaultClickSfx = false;
            items.Add(button.Object.Add<QVPfUICheckoutCashItem>(it => it._cashType = type));
        }
        // The fifth column ends at 14 + 4 * 186 + 178 = 936, so wider keys would soon reach these
        // buttons at 952.
        var back = panel.Button("_btnBack", Look.Back, Look.TopLeft, new(952, -8), new(130, Height),
            icon: Icons.ArrowLeft).Pressed("Till back");
        back._icon!.Colour = Look.Ink;
        var reset = panel.Button("_btnReset", Look.Warn, Look.TopLeft, new(952, -12 - Height), new(130, Height),
            icon: Icons.Cross).Pressed("Till reset");
        var confirm = panel.Button("_btnConfirm", Look.Go, Look.Right, new(-14, 0), new(216, 180),
            icon: Icons.Tick).Pressed("Till confirm");
        root.Add<QVPfUICheckoutCash>(pad =>
        {
            (pad._paymentType, pad._pivot, pad._cashItems) = (QVPaymentType.Cash, pivot, items);
            (pad._btnBack, pad._btnReset, pad._btnConfirm) = (back, reset, confirm);
        });
    }

    /// <summary>A key of the same meaning presses it; the button itself says which.</summary>
    static QVPfUISimpleButton Pressed(this QVPfUISimpleButton button, string action)
    {
        button.Object.Add<ActionKey>(key => (key._action, key._restsWhilePointing) = (action, false));
        return button;
    }

    /// <summary>Pops up between the guest's bubble and the way out.</summary>
    public static void PaymentErrorMessage(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var pivot = root.Over("_pivot");
        var frame = pivot.Area("_imgFrameBackground", Look.Top, new(245, -112), new(660, 88));
        frame.Shadow(40);
        frame.Over("Plate").Plate(Look.Paper, 40, 4);
        var text = frame.Over("_textErrorMessage", 36, 4, 36, 4).Add<Label>(label =>
            (label.FontSize, label.SmallestSize, label.Side, label.Wraps) = (46, 24, Look.Middle, true));
        var fade = frame.Add<Fade>();
        // The component sits on the root and switches the pivot below it. Fade and pop-up both
        // work on the frame, so shadow, plate and text grow and fade as one.
        root.Add<QVPfUIPaymentErrorMessage>(it => (it._pivot, it._frame, it._fade, it._textErrorMessage) = (pivot, frame, fade, text));
    }
}
