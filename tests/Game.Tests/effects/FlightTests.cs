/*
 * Takes flying effects from the pool, steps the game by frames and checks where they are on the
 * way, whom they tell on landing and that they are back in the pool afterwards.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

public sealed class FlightTests : GameTest
{
    [Theory]
    [InlineData(Key.QVPfUIEffectCoinCollectedCircle)]
    [InlineData(Key.QVPfUIEffectCoinCollectedBend)]
    [InlineData(Key.QVPfUIEffectCoinCollected)]
    [InlineData(Key.QVPfUIEffectGemCollected)]
    [InlineData(Key.QVPfUIEffectEnergyCollected)]
    public void What_flies_lands_once_and_is_ready_for_the_next(Key key)
    {
        var counter = new Vector3(1800, 1000, 0);
        CurrencyFlight? first = null;
        for (int round = 0; round < 3; round++)
        {
            int landed = 0, waited = 0;
            var flight = Pool.PopupObject<CurrencyFlight>(key, null)!;
            // Round 0 keeps the instance; the later rounds must be handed the same one, which
            // shows that it went back and could be used again.
            Assert.Same(first ??= flight, flight);
            flight.SetPositionInCanvas(new(400, 300, 0));
            // The second one is stopped on its way.
            bool isStopped = round == 1;
            var caller = new SceneObject("Caller").Add<QVPfUIMoney>();
            // The wait runs on an object of its own, so stopping the flight does not stop the
            // routine that counts.
            caller.StartRoutine(Waits(flight));
            Frames(20);
            Assert.All(flight._allImages.Where(static image => image.IsActive), static image => Assert.InRange(image.Position.X, 200, 600));
            if (isStopped) flight.DestroySelf();
            Frames(180);
            // A stopped flight must not report a landing, yet whoever waits for it must go on:
            // round 1 expects (0, 1, true), rounds 0 and 2 expect (1, 1, true).
            Assert.Equal((isStopped ? 0 : 1, 1, true), (landed, waited, flight.IsObjectPooled()));

            IEnumerator<Wait> Waits(CurrencyFlight flight)
            {
                yield return Wait.Until(flight.ShowEffectAndWait(true, counter, true, 0, 3, () => landed++));
                waited++;
            }
        }
    }

    [Fact]
    public void Goods_go_on_to_their_silo_when_it_is_sold_meanwhile()
    {
        var silo = new SceneObject("Silo") { Position = new(10, 0, 0) };
        var flight = Pool.PopupObject<QVPfVisualEffectEntityFly>(Key.QVPfVisualEffectEntityFly, null)!;
        flight.Position = new(8, 0, 0);
        flight.IsInFront = true;
        flight.StartVisualEffect(QVFarmProduceType.QVType.Crops_Wheat, silo, 0.5f, null, null, null);
        var goods = flight.Object.GetBelow<MeshRenderer>()!;
        Assert.True(goods.IsInFront);
        Frames(10);
        // The silo vanishes and jumps to the origin in mid-flight. Goods that still followed it
        // would turn back from 8 towards 0 and miss the range of 9 to 10.
        silo.SetActive(false);
        silo.Position = Vector3.Zero;
        Frames(15);
        Assert.InRange(flight.Position.X, 9, 10);
        Frames(10);
        // Nor do they shine through walls when they are needed again.
        Assert.Equal((true, false), (flight.IsObjectPooled(), goods.IsInFront));
    }
}
