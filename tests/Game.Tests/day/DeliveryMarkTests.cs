/*
 * Starts the game from its first scene and orders one box after another, to see that each finds a
 * free spot on the ground.
 */
using Engine;

namespace Game.Tests;

public sealed class DeliveryMarkTests : GameTest
{
    public DeliveryMarkTests() : base(withServices: false)
    {
        Buttons.Bind();
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        // The limit lets a game that never gets to play fail the test instead of hanging it.
        for (int frames = 0; !GameState.IsGamePlaying && frames < 3000; frames++) Frames(1);
    }

    [Fact]
    public void Boxes_that_come_one_by_one_lie_beside_each_other()
    {
        const int Boxes = 12;
        var manager = QVGameManager.Instance!;
        for (int i = 0; i < Boxes; i++)
        {
            Assert.True(manager.Order.AddNewOrder(QVFarmSourceType.QVType.Crops_Corn, 1));
            Script.Commands["deliver"]([]);
            Frames(90);
        }
        Frames(300);
        var boxes = manager.Stock.ContainerBox_GetAll().Values;
        Assert.True(boxes.Count >= Boxes);
        // Some lean on their neighbours.
        Assert.DoesNotContain(boxes, static box => box.Position.Y > 0.3f);
    }
}
