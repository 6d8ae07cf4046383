using Engine;

namespace Game;

/// <summary>Dims what lies behind the dialogs while this is shown. All share one veil, which comes and goes softly.</summary>
sealed class Veil : Component
{
    const float Seconds = 0.12f;

    static int count;
    static Image? shared;

    static Veil() => Run.OnEnd(static () => (count, shared) = (0, null));

    protected override void OnEnable()
    {
        if (count++ > 0) return;
        if (!shared.IsAlive()) shared = new SceneObject("Veil").Screen(Look.Dialogs - 1).Over("Dim").Fill(Look.Dim.WithCover(0));
        FadeTo(Look.Dim.A);
    }

    protected override void OnDisable()
    {
        if (--count == 0 && shared.IsAlive()) FadeTo(0);
    }

    static void FadeTo(float cover)
    {
        Tweens.StopOf(shared!.Object);
        Tweens.Value(shared.Object, shared.Colour.A, cover, Seconds, now => (shared.Colour, shared.Enabled) = (shared.Colour.WithCover(now), now > 0)).Unscaled();
    }
}
