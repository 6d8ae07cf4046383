/*
 * Checks who hears a message when listeners come, go or throw while it is being sent, and that the
 * end of a run drops them.
 */
namespace Engine.Tests;

public sealed class MessageTests : RunTest
{
    static readonly Message dayEnds = new("Day ends");
    static readonly Message<float> paid = new("Paid");

    [Fact]
    public void A_message_goes_to_those_who_listened_when_it_began_and_still_do()
    {
        var heard = new List<string>();
        void Late() => heard.Add("late");
        void Gone() => heard.Add("gone");
        dayEnds.Listen(() =>
        {
            heard.Add("first");
            dayEnds.Leave(Gone);
            dayEnds.Listen(Late);
        });
        dayEnds.Listen(Gone);
        dayEnds.Listen(() => heard.Add("last"));
        dayEnds.Send();
        Assert.Equal(["first", "last"], heard);
        dayEnds.Send();
        // The second send reaches the Late added during the first; the Listen call repeated
        // meanwhile does not add another "late" to this round.
        Assert.Equal(["first", "last", "first", "last", "late"], heard);
    }

    [Fact]
    public void An_error_is_noted_and_the_others_still_hear_until_the_run_ends()
    {
        // Lets the listener's error end as a line in Log.Lines, so that Send goes on to the next
        // listener.
        Log.Throws = false;
        float money = 0;
        paid.Listen(_ => throw new InvalidOperationException("no till"));
        paid.Listen(amount => money += amount);
        paid.Send(2.5f);
        Assert.Equal(2.5f, money);
        Assert.Single(Log.Lines);
        Run.End();
        paid.Send(2.5f);
        Assert.Equal(2.5f, money);
    }
}
