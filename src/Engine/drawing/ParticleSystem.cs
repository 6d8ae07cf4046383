/*
 * Runs a set of particles for a scene object and hands each living one to the painter as a square.
 * Assigning the settings makes a fresh set and picks the material; enabling may start it,
 * disabling empties it. Each late frame first ends particles about to hit something, then steps
 * the rest, and painting only reads the outcome.
 */
using System.Numerics;

namespace Engine;

/// <summary>Particles in the world. Play and stop count for the systems below its object as well.</summary>
public sealed class ParticleSystem : FaceRenderer
{
    /// <summary>
    /// One material for each picture, shared by the systems that use it.
    /// </summary>
    static readonly Dictionary<Picture, Material> materials = [];

    Particles particles = new(new());

    public ParticleSettings Settings
    {
        get => particles.Settings;
        set
        {
            // The old particles go with their set, and the new one emits nothing until it is
            // played.
            particles = new(value);
            if (!materials.TryGetValue(value.Picture, out var material))
                materials[value.Picture] = material = new("Particles", MaterialKind.Flat) { Numbers = { ["_Lit"] = 1 }, Textures = { [Material.BaseMap] = new(value.Picture) } };
            Material = material;
        }
    }

    /// <summary>Begins whenever its object is switched on.</summary>
    public bool PlaysByItself { get; set; } = true;
    public bool IsPlaying => particles.IsPlaying;
    public int Count => particles.Count;

    public void Play()
    {
        // Reaches into each system's particles directly, since calling its Play would walk the
        // same objects again.
        foreach (var system in Object.GetAllBelow<ParticleSystem>(inactive: true)) system.particles.Play();
    }

    /// <summary>No new ones appear; with clear those that fly vanish too.</summary>
    public void Stop(bool clear = false)
    {
        foreach (var system in Object.GetAllBelow<ParticleSystem>(inactive: true)) system.particles.Stop(clear);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (PlaysByItself) particles.Play();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        particles.Stop(clear: true);
    }

    protected internal override void OnLateFrame()
    {
        if (Settings.Hits) EndAtWalls();
        particles.Step(Time.Delta, Object.World);
    }

    void EndAtWalls()
    {
        // Backwards, because removal puts the last particle into the free place, and that one has
        // been tested already.
        for (int i = particles.Count - 1; i >= 0; i--)
        {
            var (place, way) = (particles.Living[i].Place, particles.Living[i].Way);
            // Only the way of this frame counts: at speed 6 and 0.02 seconds, 0.12.
            float reach = way.Length() * Time.Delta;
            if (reach <= 0 || !Physics.Ray(place, way, reach, out var hit, triggers: false)) continue;
            particles.Remove(i);
            Tell(Object, hit.Collider.Object);
        }
    }

    /// <summary>Calls the hooks of an object as if one of its own particles had hit something.</summary>
    public static void Tell(SceneObject thing, SceneObject hit)
    {
        foreach (var component in thing.Components)
        {
            if (!component.Overrides(Hooks.ParticleHit)) continue;
            // Caught one by one, so that a failing component does not keep the others from
            // hearing.
            try { component.OnParticleHit(hit); }
            catch (Exception error) { component.Report(error, Hooks.ParticleHit); }
        }
    }

    internal override void Paint(Faces faces, in ViewPoint view)
    {
        // Particles that stay with their object are kept in its space; the others already stand in
        // the world.
        var world = Settings.StaysWithObject ? Object.World : Matrix4x4.Identity;
        // Half, as both edge vectors start from the middle: size 0.2 on an object scaled by 3
        // gives vectors of 0.3.
        float scale = Maths.LongestAxis(Object.World) / 2;
        var (across, upward) = Settings.LiesFlat ? (Vector3.UnitX, Vector3.UnitZ) : (view.Right, view.Up);
        foreach (ref readonly var one in particles.Living)
        {
            var (colour, size) = particles.LookOf(one);
            var (sin, cos) = MathF.SinCos(one.Angle);
            size *= scale;
            faces.AddSquare(Vector3.Transform(one.Place, world), (across * cos + upward * sin) * size, (upward * cos - across * sin) * size, colour.Packed, new(0, 0, 1, 1));
        }
    }
}
