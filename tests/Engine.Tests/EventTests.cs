/*
 * Checks how Events.Broadcast treats listeners that come, go, fail or expect another type of
 * argument.
 */
namespace Engine.Tests;

public sealed class EventTests : RunTest
{
    [Fact]
    public void A_message_goes_to_those_who_listened_when_it_began_and_still_do()
    {
        var heard = new List<string>();
        void Late() => heard.Add("late");
        void Gone() => heard.Add("gone");
        Events.Listen("Day ends", () =>
        {
            heard.Add("first");
            // Gone stands behind this listener in the queue, so it has not been called yet and
            // must now be skipped, while Late has to wait for the next broadcast.
            Events.Leave("Day ends", Gone);
            Events.Listen("Day ends", Late);
        });
        Events.Listen("Day ends", Gone);
        Events.Listen("Day ends", () => heard.Add("last"));
        Events.Broadcast("Day ends");
        Assert.Equal(["first", "last"], heard);
        Events.Broadcast("Day ends");
        Assert.Equal(["first", "last", "first", "last", "late"], heard);
    }

    [Fact]
    public void Wrong_arguments_and_errors_are_noted_and_the_others_still_hear()
    {
        Log.Throws = false;
        float money = 0;
        Events.Listen("Paid", (int whole) => money += whole);
        Events.Listen("Paid", (float _) => throw new InvalidOperationException("no till"));
        Events.Listen("Paid", (float paid) => money += paid);
        Events.Broadcast("Paid", 2.5f);
        Assert.Equal(2.5f, money);
        // One line is for the int listener, which does not fit 2.5, and one for the listener that
        // throws.
        Assert.Equal(2, Log.Lines.Count);
        Events.Broadcast("Nobody listens", 1, 2);
    }
}
