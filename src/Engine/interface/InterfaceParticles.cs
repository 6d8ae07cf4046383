/*
 * Runs a particle simulation inside an interface element and draws each living particle as a
 * turned sprite. The late frame steps the simulation and Draw only reads it, so drawing moves
 * nothing.
 */
using System.Numerics;

namespace Engine;

/// <summary>Particles on the screen: sizes, speeds and gravity are in units of the virtual screen.</summary>
public sealed class InterfaceParticles : Graphic
{
    const float Tumbling = 1.7f, ThinnestEdge = 0.15f;

    Particles particles = new(new());
    Sprite sprite = new("Dot", Dots.Soft);

    public ParticleSettings Settings
    {
        get => particles.Settings;
        // Swaps in a new simulation together with its sprite, so particles of the former one
        // vanish at once.
        set => (particles, sprite) = (new(value), new(value.Picture.Name, value.Picture));
    }

    /// <summary>
    /// Read only in OnEnable; a change takes effect the next time it is enabled.
    /// </summary>
    public bool PlaysByItself { get; set; } = true;
    public bool IsPlaying => particles.IsPlaying;

    public void Play() => particles.Play();
    public void Stop(bool clear = false) => particles.Stop(clear);

    protected internal override void OnEnable()
    {
        if (PlaysByItself) particles.Play();
    }

    protected internal override void OnDisable() => particles.Stop(clear: true);
    // They live in the space of their element and move with it.
    protected internal override void OnLateFrame() => particles.Step(Time.Delta, Matrix4x4.Identity);

    internal override void Draw(InterfaceDrawing drawing, Rectangle area)
    {
        foreach (ref readonly var one in particles.Living)
        {
            var (colour, size) = particles.LookOf(one);
            // Squeezes the height as if the piece turned over: full at angle 0, never below 0.15
            // of the size.
            float seen = Settings.Tumbles ? MathF.Max(MathF.Abs(MathF.Cos(one.Angle * Tumbling)), ThinnestEdge) : 1;
            drawing.AddTurned(sprite, new(one.Place.X, one.Place.Y), new(size, size * seen), one.Angle, Colour.From(colour.Vector * Colour.Vector));
        }
    }
}
