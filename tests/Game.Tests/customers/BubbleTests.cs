using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class BubbleTests : GameTest
{
    public BubbleTests() => GameContent.Register();

    [Fact]
    public void A_bubble_is_read_past_those_who_stand_between_but_not_through_walls()
    {
        var eye = new SceneObject("Eye") { Position = new(0, 1.6f, 0) };
        eye.Add<Camera>();
        var guest = new SceneObject("Guest") { Position = new(1, 0, 6) };
        var bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, guest)!;
        bubble.LocalPosition = new(0, 1.7f, 0);
        bubble.ShowChatDialogMenu([QVMenuType.QVType.Bread], null, 0);
        Frames(2);
        var board = bubble._pivot!.Parent!;
        Assert.InRange(Vector3.Distance(eye.Position, board.Position), 1.5f, 1.8f);

        var wall = new SceneObject("Wall") { Position = new(0, 0, 4), Layer = TagName.LayerOf(TagName.LayerObstacle) };
        wall.Add<BoxCollider>().Size = new(10, 10, 0.2f);
        Frames(2);
        Assert.InRange(board.Position.Z, 4, 6);
    }
}
