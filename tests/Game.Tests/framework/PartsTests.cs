/*
 * Checks small components that pass something on for another object: a component search, a turn
 * towards a target, particle hits and trigger contacts. Listener and Bed are receivers that record
 * what reaches them. The tests build bare scene objects, let frames run so that movement and
 * physics take place, and then read the records.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class PartsTests : GameTest
{
    [Fact]
    public void A_collider_answers_for_the_object_that_it_belongs_to()
    {
        var entity = new SceneObject("entity");
        var size = entity.Add<UtilScaleToMeter>();
        var collider = new SceneObject("collider", entity);
        var own = collider.Add<UtilScaleToMeter>();
        var finder = collider.Add<UtilComponentFinder>();

        Assert.Same(own, UtilComponentFinder.FindComponent<UtilScaleToMeter>(collider));
        // Before this the search finds the collider's own component. With a delegator it finds the
        // one on the entity, although the collider still has its own.
        finder.Delegator = entity;
        Assert.Same(size, UtilComponentFinder.FindComponent<UtilScaleToMeter>(collider));
        Assert.Null(UtilComponentFinder.FindComponent<MeshRenderer>(collider));
        Assert.Null(UtilComponentFinder.FindComponent<UtilScaleToMeter>(null));
    }

    [Fact]
    public void Somebody_turns_to_look_and_stops_there()
    {
        var person = new SceneObject("person");
        var target = new SceneObject("target") { Position = new Vector3(5, 0, 0) };
        person.Add<UtilTransformSourceCode>().TurnToLookAtTarget(target);

        // The target lies along X, a turn of 90 degrees. After 20 frames about 40 are done, and
        // the second check proves that the turn ends at 90 without overshooting.
        Frames(20);
        Assert.InRange(person.Euler.Y, 35, 45);
        Frames(40);
        Assert.InRange(person.Euler.Y, 89, 91);
    }

    sealed class Listener : Component
    {
        public List<string> Heard { get; } = [];

        protected override void OnTriggerEnter(Collider other) => Heard.Add($"{other.Object.Name} came");
        protected override void OnTriggerExit(Collider other) => Heard.Add($"{other.Object.Name} left");
    }

    sealed class Bed : Component
    {
        /// <summary>
        /// Counts hits on the ground alone, so a drop that struck something else would be missing
        /// from the sum.
        /// </summary>
        public int Drops;
        protected override void OnParticleHit(SceneObject hit) => Drops += hit.Name == "ground" ? 1 : 0;
    }

    [Fact]
    public void A_bed_hears_of_the_drops_that_a_can_lets_fall()
    {
        new SceneObject("ground").Add<BoxCollider>(box => box.Size = new(10, 1, 10));
        var bed = new SceneObject("bed").Add<Bed>();
        SceneObject.Build("can", null, can =>
        {
            can.Position = new(0, 2, 0);
            // One burst of five drops, which must outlive their fall from height 2 to be counted.
            can.Add<ParticleSystem>(drops => drops.Settings = new() { Hits = true, Bursts = [(0, 5)], Life = (3, 3) });
            can.Add<UtilParticleCollisionDetector>(it => it._receiver = bed.Object);
        });
        Frames(120);

        Assert.Equal(5, bed.Drops);
    }

    [Fact]
    public void A_door_hears_what_its_mat_feels()
    {
        var door = new SceneObject("door").Add<Listener>();
        var mat = new SceneObject("mat");
        mat.Add<BoxCollider>(box => box.IsTrigger = true);
        mat.Add<UtilCollisionDetector>(it => it._receiver = door.Object);
        var guest = new SceneObject("guest") { Position = new Vector3(5, 0, 0) };
        guest.Add<BoxCollider>();
        // The guest needs a few frames outside first, so that moving onto the mat counts as
        // entering. The later waits let the physics notice each move.
        Frames(3);
        guest.Position = Vector3.Zero;
        Frames(3);
        guest.Position = new Vector3(5, 0, 0);
        Frames(3);

        Assert.Equal(["guest came", "guest left"], door.Heard);
    }
}
