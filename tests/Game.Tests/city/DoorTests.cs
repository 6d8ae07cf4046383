/*
 * Checks doors that open by themselves for whoever carries a fitting detector, and a lid that is
 * opened and closed by call. Door and Somebody build the smallest objects that can meet: a trigger
 * box around the origin and a trigger ball that starts five away from it. Tests move or destroy
 * the ball and let frames pass, because the door answers only while the run goes on.
 */
using System.Numerics;
using Engine;
using static Game.QVStoreDoor.QVDoorType;

namespace Game.Tests;

public sealed class DoorTests : GameTest
{
    static QVStoreDoor Door(QVStoreDoor.QVDoorType lets) => SceneObject.Build("Door", null, root =>
    {
        root.Tag = TagName.TagDoor;
        root.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (new(2, 2, 2), true));
        var leaf = new SceneObject("Leaf", root).Add<QVStoreDoorRotator>();
        root.Add<QVStoreDoor>(door => (door._doorType, door._doorRotator) = (lets, [leaf]));
    }).Get<QVStoreDoor>()!;

    static SceneObject Somebody(QVStoreDoor.QVDoorType opens) => SceneObject.Build("Somebody", null, root =>
    {
        root.Position = new(0, 0, -5);
        var ball = root.Add<SphereCollider>(ball => ball.IsTrigger = true);
        root.Add<QVPfDoorDetectorCollider>(it => (it._collider, it._detectionDoorType) = (ball, opens));
    });

    /// <summary>
    /// Everything fits from either side, as the door's type or as the visitor's; None opens not
    /// even a door for everything.
    /// </summary>
    [Theory]
    [InlineData(StaffOnly, StaffOnly, true)]
    [InlineData(StaffOnly, Everything, true)]
    [InlineData(StaffOnly, Store, false)]
    [InlineData(Everything, StaffOnly, true)]
    [InlineData(None, Everything, false)]
    public void A_door_opens_for_those_it_is_meant_for(QVStoreDoor.QVDoorType who, QVStoreDoor.QVDoorType lets, bool opens)
    {
        var (door, guest) = (Door(lets), Somebody(who));
        Frames(5);
        Assert.False(door.IsOpened);
        guest.Position = Vector3.Zero;
        Frames(5);
        Assert.Equal(opens, door.IsOpened);
    }

    [Fact]
    public void It_closes_two_seconds_after_the_last_one_has_left()
    {
        var (door, first, second) = (Door(Store), Somebody(Store), Somebody(Store));
        (first.Position, second.Position) = (Vector3.Zero, Vector3.Zero);
        Frames(30);
        Assert.Equal(120, door._doorRotator[0].Object.LocalEuler.Y, 0.01f);
        first.Position = new(0, 0, 5);
        // Ten seconds, far beyond the two of the closing delay, so only the second visitor can be
        // holding the door open.
        Frames(600);
        Assert.True(door.IsOpened);
        // Whoever vanishes in the doorway has left it too.
        second.Destroy();
        // 115 frames are 1.92 s, just short of the delay. The 30 after them bring it to 2.42 s,
        // which leaves time for the leaf to swing back.
        Frames(115);
        Assert.True(door.IsOpened);
        Frames(30);
        Assert.Equal(0, door._doorRotator[0].Object.LocalEuler.Y, 0.01f);
    }

    [Fact]
    public void A_lid_that_is_closed_half_way_tells_whom_it_was_opened_for()
    {
        var heard = new List<string>();
        var lid = new SceneObject("Lid") { LocalEuler = new(0, 0, 10) }.Add<QVRotatingDoor>(it => it._angleOpened = new(90, 0, 0));
        lid.OpenDoor(true, () => heard.Add("open"));
        // Asked again while it is opening, the lid ignores the call: "again" is never heard.
        lid.OpenDoor(true, () => heard.Add("again"));
        // A quarter of a second brings it to 45 of 90 degrees, so the whole swing takes about half
        // a second.
        Frames(15);
        Assert.Equal(45, lid.Object.LocalEuler.X, 2f);
        lid.CloseDoor(true, () => heard.Add("closed"));
        // Closing calls the waiting open callback at once, before any frame, so whoever waits for
        // it is not left hanging.
        Assert.Equal(["open"], heard);
        Frames(31);
        Assert.Equal(["open", "closed"], heard);
        // The lid's own tilt of 10 degrees must come through the movement unharmed.
        Assert.Equal(10, lid.Object.LocalEuler.Z, 0.01f);
    }
}
