using Engine;

namespace Game.Tests;

/// <summary>Guests in the running city, from the alleys to the table and home again.</summary>
public sealed class GuestTests(Xunit.Abstractions.ITestOutputHelper output) : GameTest(withServices: false)
{
    [Fact]
    public void Trace()
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        Frames(600);
        Script.Parse(["0 visit"]).Play();
        string before = "";
        for (int i = 0; i < 60 * 100; i++)
        {
            Frames(1);
            var first = QVGameManager.Instance!.Object.Find("_rootCustomer")!.Children.Select(x => x.Get<QVPfNPCCustomer>()!).Where(c => c.TargetCounter is not null || c.CurrentStatus != QVPfNPCCustomer.QVCustomerStatus.GoExit).Take(3);
            string now = string.Join(" | ", first.Select(c => $"{c.NPC_ID} {c.CurrentStatus} {c.TargetDestination?.Name} {c.TargetCounter?.Object.Name} {c.DidPaymentComplete} {c.CurrentTableChairIndex}"));
            if (now != before) output.WriteLine($"{i / 60f:0.0} {now}");
            before = now;
        }
    }
}
