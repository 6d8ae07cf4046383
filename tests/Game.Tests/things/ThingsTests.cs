/*
 * Tests things that stand in the store: an installable oven, its flight to a new parent, the
 * ground that furniture is set on, and the waiting line of the guests. The constructor registers
 * Build as the pool's template under Key, and the oven tests then get their ovens from the pool
 * and give them back to it. The ground and the line are built on the spot. Movement needs frames
 * to pass, so the checks between calls to Frames depend on how many have gone by.
 */
using System.Numerics;
using Engine;
using static Game.QVStaffPointType;

namespace Game.Tests;

public sealed class ThingsTests : GameTest
{
    const QVObjectPoolItemType Key = QVObjectPoolItemType.QVPfCookerOven;

    /// <summary>
    /// Writes down which hooks the occupier calls, and in what order, so that a test can compare
    /// the whole history at once.
    /// </summary>
    sealed class Oven : QVPfInstallableObjectBase
    {
        public readonly List<string> Heard = [];
        public override void Occupier_OnOccupyingByPlayer(QVPfCharacterPlayer player) => Heard.Add("player");
        public override void Occupier_OnOccupyingByStaff(QVPfNPCStaffBase staff) => Heard.Add("staff");
        public override void Occupier_OnUnoccupyingByStaff(QVPfNPCStaffBase staff) => Heard.Add("staff gone");
    }

    static void Build(SceneObject root)
    {
        root.Add<BoxCollider>();
        root.Add<MeshRenderer>(it => it.Mesh = new MeshBuilder("Oven").Box(0, 0, 0, 1, 1, 1).Build(0));
        // Nothing in Build hands these points to a component. Their names are the only tie, so
        // they must be kept as they are.
        root.Point("_staffPoints_Working", 0, -1);
        root.Point("_staffPoints_Ready", 1, -1);
        root.Point("_rootNavMeshObstacles", 0, 0).Add<WalkObstacle>();
        // The area's middle lies half a unit off the oven's own origin, so placing by the
        // footprint and placing by the origin give different results.
        var area = root.Point("_installArea", 0, 0.5f);
        area.Point("_pointCenter", 0, 0);
        area.Point("_canvas", 0, 0);
        // Remainder and whole division by 2 give the four corners: 0 is (-0.5, -0.5), 1 is (0.5,
        // -0.5), 2 is (-0.5, 0.5) and 3 is (0.5, 0.5).
        for (int i = 0; i < 4; i++) area.Point($"_areaEdges_{i}", i % 2 - 0.5f, i / 2 - 0.5f);
        area.Add<QVPfInstallArea>();
        root.Add<QVPfEntityOccupier>();
        root.Add<Oven>(it => (it.EntityType, it._setInteractableAtAwake) = (QVInteractableType.QVType.Cooker_Oven, true));
    }

    readonly SceneObject kitchen;
    readonly ObjectPoolManager pool;

    public ThingsTests()
    {
        (kitchen, pool) = (new("Kitchen"), Pool);
        // Must run before the first PopupObject with this key. xUnit makes a new instance for each
        // test case, so each one registers it again.
        ObjectPoolManager.RegisterTemplate(Key, Build);
    }

    /// <summary>Nobody who does anything by himself.</summary>
    static T Somebody<T>() where T : Component, new()
    {
        var one = new SceneObject(typeof(T).Name);
        // Switched off before the component is added, so the component never sits on an active
        // object.
        one.SetActive(false);
        return one.Add<T>();
    }

    [Fact]
    public void An_oven_is_placed_worked_at_taken_over_and_used_again()
    {
        var oven = pool.PopupObject<Oven>(Key, kitchen)!;
        var renderer = oven.Object.Get<MeshRenderer>()!;
        int arrived = 0;
        oven.IsRelocating = true;
        oven.SetRenderVisualMode(QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable);
        // While it is being placed, the oven is drawn as a ghost and its collider is off.
        Assert.Equal((MaterialKind.Ghost, false), (renderer.Materials[0].Kind, oven.GetInteractableCollider()!.Enabled));
        // The middle of its footprint comes to lie on the point, whichever way it is turned.
        var turn = Maths.Euler(0, 90, 0);
        // This target is replaced at once by the next call. The two callbacks add 10 and 1, so a
        // final count of 1 shows that only the second was called, and only once.
        oven.SetTargetPosition(new(9, 0, 9), true, () => arrived += 10);
        oven.SetTargetPosition(oven.GetTargetPositionByInstallAreaCenter(new(3, 0, 0), turn), true, () => arrived++);
        oven.SetTargetRotation(turn, false);
        // The bounds already speak of the target, while the centre in the world, checked below, is
        // still on its way there.
        Assert.Equal(3, oven.GetInstallAreaBounds().Centre.X, 0.001f);
        Frames(10);
        Assert.InRange(oven.GetInstallAreaCenterInWorld().X, 0.5f, 2.99f);
        Frames(80);
        Assert.Equal((1, 3), (arrived, MathF.Round(oven.GetInstallAreaCenterInWorld().X, 4)));
        oven.IsRelocating = false;
        oven.SetRenderVisualMode(QVPfInteractableObjectBase.QVRendererVisualMode.Normal);
        // Back in normal mode the ghost is taken off again, and the list is as empty as Build left
        // it.
        Assert.Empty(renderer.Materials);

        var (cook, other, player) = (Somebody<QVPfNPCStaffAgent>(), Somebody<QVPfNPCStaffAgent>(), Somebody<QVPfCharacterPlayer>());
        // A reservation keeps the place for one person: the other is refused, the cook who
        // reserved it gets in. The ready point is separate and can be taken at the same time.
        Assert.True(oven.Occupier_TryReserveByStaff(Working, cook));
        Assert.False(oven.Occupier_Occupy(Working, other));
        Assert.True(oven.Occupier_Occupy(Working, cook) && oven.Occupier_Occupy(Ready, other));
        Assert.False(oven.Occupier_Occupy(player));
        oven.Occupier_UnoccupyCurrentStaff(Working, yieldToPlayer: true);
        Assert.True(oven.Occupier_Occupy(player));
        // Neither point is open to the cook now: the player has the working place, and Build makes
        // no visiting point.
        Assert.False(oven.Occupier_CanStaffOccupy(Working, cook) || oven.Occupier_CanStaffOccupy(Visiting, cook));
        // The one who took the ready point left no entry, so the hooks speak of the working place
        // alone.
        Assert.Equal(["staff", "staff gone", "player"], oven.Heard);

        // It goes back into its box, and the next one that is put up comes out of the same pool.
        oven.IsRelocating = true;
        oven.DestroySelf(0, 0.5f);
        Frames(10);
        // After 10 frames the half second is not over and the oven still counts as in use; after
        // 25 more it is back in the pool.
        Assert.False(oven.IsObjectPooled());
        Frames(25);
        Assert.True(oven.IsObjectPooled());
        Assert.Same(oven, pool.PopupObject<Oven>(Key, kitchen));
        // An oven that comes out again must show nothing of its last use: full size, no leftover
        // way to a target, a free working place and an obstacle that is on.
        Assert.Equal((Vector3.One, Vector3.Zero), (oven.LocalScale, oven.GetOffsetFromTargetPosition()));
        Assert.True(oven.Occupier_CanStaffOccupy(Working, other) && oven.Object.GetBelow<WalkObstacle>()!.Enabled);
    }

    [Fact]
    public void A_thing_lands_in_a_moving_hand()
    {
        var (oven, hand) = (pool.PopupObject<Oven>(Key, kitchen)!, new SceneObject("Hand") { Position = new(0, 1, 0) });
        // The curve starts and ends at 0 with its peak halfway, so the arc adds no height at the
        // landing.
        var arc = Curve.Through((0, 0), (0.5f, 1), (1, 0));
        // The returned time is the sum of both spans, 0.2 + 0.5.
        Assert.Equal(0.7f, oven.DO_LocalReset(hand, 0.2f, 0.5f, true, true, false, yParabola: arc), 0.001f);
        Frames(6);
        // Six frames in, the oven still belongs to the kitchen; it changes hands later.
        Assert.Same(kitchen, oven.Object.Parent);
        for (int i = 0; i < 40; i++)
        {
            // The hand goes on moving during the flight, so a target fixed at the start would be
            // missed by far.
            hand.Position += new Vector3(0.1f, 0, 0);
            Frames(1);
        }
        Assert.Equal((hand, true), (oven.Object.Parent, oven.LocalPosition.Length() < 0.0001f));
        // A flight that is broken off calls nothing any more.
        oven.DO_LocalReset(kitchen, 0.2f, 0.5f, true, false, false, destroyOnComplete: true);
        // A move without any duration breaks off the flight. The oven stays with the hand at the
        // new position, and the return to the pool that was asked for on completion does not come.
        oven.DO_LocalMove(null, 0, 0, true, Vector3.One, false, default, false, default);
        Frames(60);
        Assert.Equal((hand, Vector3.One, false), (oven.Object.Parent, oven.LocalPosition, oven.IsObjectPooled()));
    }

    /// <summary>
    /// The expected values fit steps of 0.2 in the world: 0.5 is 2.5 steps and goes to 2, 0.7 is
    /// 3.5 and goes to 4. With a stretch of 2, 0.33 becomes 0.66, snaps to 0.6 and is 0.3 again in
    /// local terms. A point far outside ends at half the width, 2.1 / 2.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 1, 0.4f)]     // an exact half goes to the even cell
    [InlineData(0.7f, 1, 0.8f)]
    [InlineData(-0.3f, 1, -0.4f)]
    [InlineData(0.33f, 2, 0.3f)]    // stretched ground keeps its grid in the world
    [InlineData(5, 1, 1.05f)]       // the rim lies beside the grid
    public void Ground_for_furniture_has_a_grid(float x, float stretch, float expected)
    {
        var area = SceneObject.Build("Ground", null, root =>
        {
            root.LocalScale = new(stretch, 1, 1);
            root.Add<BoxCollider>().Size = new(2.1f, 0.1f, 2.1f);
            root.Add<QVPfInstallableArea>()._acceptableKinds = [QVInteractableType.QVKind.InventoryTable];
        }).Get<QVPfInstallableArea>()!;
        Assert.Equal(expected, area.SnapLocalPoint(new(x, 0, 0), true).X, 0.0001f);
        Assert.True(area.CanInteractableTypeBeInstalled(QVInteractableType.QVType.Table_TableAnd4Chair_1));
        Assert.False(area.CanInteractableTypeBeInstalled(QVInteractableType.QVType.Cooker_Oven));
    }

    [Fact]
    public void People_close_up_and_nobody_pushes_in()
    {
        var line = SceneObject.Build("Line", null, root =>
        {
            for (int i = 0; i < 4; i++) root.Point($"_waitPoints_{i}", 0, -i);
            root.Add<QVCustomerWaitLine>();
        }).Get<QVCustomerWaitLine>()!;
        SceneObject[] guests = [.. Enumerable.Range(0, 5).Select(static i => new SceneObject($"Guest {i}"))];
        for (int i = 0; i < 4; i++) Assert.Same(line.GetWaitPointAt(i), line.OccupyTail(guests[i]));
        Assert.Null(line.OccupyTail(guests[4]));
        // Someone who already stands in the line gets his own place back, even when it is full.
        Assert.Same(line.GetWaitPointAt(2), line.OccupyTail(guests[2]));
        line.UnoccupyPoint(guests[0]);
        // The last place is taken, so the gap in front is not for newcomers.
        Assert.Null(line.PeekPoint());
        // From front to back: guest 1 moves to place 0 and so empties place 1 for guest 2. The
        // other way round, nobody would find a gap before him.
        for (int i = 1; i < 4; i++) line.ChangeOccupyingPoint(guests[i], line.GetEmptyPointInFrontOf(i));
        Assert.Same(line.GetWaitPointAt(3), line.OccupyTail(guests[4]));
        line.Cleanup();
        // Four draws must give four different points, so a draw may not repeat one before the
        // others have had their turn.
        Assert.Equal(4, Enumerable.Range(0, 4).Select(_ => line.PeekRandomPoint()).Distinct().Count());
    }
}
