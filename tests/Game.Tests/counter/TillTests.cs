/*
 * Checks the till's arithmetic with plain values and no frames played: what the card pad lets one
 * type, which notes and coins make up the change, and how a confirmed payment is judged.
 */
using static Game.DescriptorElement;
using Key = Game.QVPfUICheckoutCardItem.QVPfUICheckoutCardItemButonType;

namespace Game.Tests;

public sealed class TillTests : GameTest
{
    [Theory]
    [InlineData("005", "5")]        // no zeros in front
    [InlineData(".5", ".5")]
    [InlineData("1.234", "1.23")]   // no more than cents
    [InlineData("1..5", "1.5")]
    [InlineData("1234567.", "1234567")]
    [InlineData("123456.78", "123456.")]
    public void The_pad_takes_seven_characters_that_make_an_amount(string keys, string expected)
    {
        string typed = "";
        // Typed gives null for a key it refuses and the text then stays as it was, so "1..5" ends
        // as "1.5". The cast needs the digit keys to have the values 0 to 9.
        foreach (char key in keys) typed = QVPfUICheckoutCard.Typed(typed, key == '.' ? Key.Dot : (Key)(key - '0')) ?? typed;
        Assert.Equal(expected, typed);
    }

    /// <summary>
    /// As floats, 20 - 12.35 comes out a hair below 7.65, so the last 0.05 appears only if Change
    /// allows for the rounding error.
    /// </summary>
    [Theory]
    [InlineData(20, 12.35f, "5 1 1 0.5 0.1 0.05")]
    [InlineData(10, 7.4f, "1 1 0.5 0.1")]
    [InlineData(5, 5, "")]
    public void The_hand_shows_the_fewest_notes_and_coins(float cash, float total, string expected) =>
        Assert.Equal(expected, string.Join(' ', QVPfUICheckoutCash.Change(cash - total).Select(CashAmountOf)));

    /// <summary>
    /// For cash, the gain is the cash less the confirmed change, and the extra is what goes beyond
    /// the change due: 10 - 3 = 7 and 3 - 2.6 = 0.4.
    /// </summary>
    [Theory]
    [InlineData(QVPaymentType.CreditCard, 12.5f, 0, 12.5f, null, 12.5f, 0)]
    [InlineData(QVPaymentType.CreditCard, 12.5f, 0, 12.05f, "TextPaymentIncorrect", 12.05f, 0)]
    [InlineData(QVPaymentType.Cash, 7.4f, 10, 2.6f, null, 7.4f, 0)]
    [InlineData(QVPaymentType.Cash, 7.4f, 10, 2.5f, "TextPaymentNotEnough", 7.5f, 0)]
    [InlineData(QVPaymentType.Cash, 7.4f, 10, 3, null, 7, 0.4f)]
    [InlineData(QVPaymentType.Cash, 7.4f, 10, 12.22f, null, -2.22f, 9.62f)]     // the most that the till lets pass
    [InlineData(QVPaymentType.Cash, 7.4f, 10, 15, "TextPaymentTooHigh", -5, 12.4f)]
    public void Every_payment_is_judged_to_the_cent(QVPaymentType type, float total, float cash, float confirmed, string? refusal,
        float gain, float extra)
    {
        var verdict = QVPfCharacterPlayer.Verdict.On(type, total, cash, confirmed, wallet: 100);
        Assert.Equal((refusal, gain), (verdict.Refusal, verdict.Gain));
        Assert.Equal(extra, verdict.Extra, 0.001f);
    }
}
