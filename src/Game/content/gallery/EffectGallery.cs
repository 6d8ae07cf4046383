/*
 * Shows the world's effects in a grid on a lawn and plays each again every two seconds, with the
 * guide line and target arrow in front. Build finds the effects in the enum and gives each an
 * Again component holding its key and place. From the first frame on, that component makes a fresh
 * copy, starts it, waits and removes it.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>All effects of the world at once, again every two seconds, and the guide's arrows on the ground.</summary>
static class EffectGallery
{
    public const string Scene = "gallery_effects";

    public static void Build()
    {
        new SceneObject("Camera") { Position = new(0, 3.4f, -7), LocalEuler = new(20, 0, 0) }.Add<Camera>();
        var root = new SceneObject("Ground");
        root.Still(new MeshBuilder("Lawn").Paint(Palette.Grass).Box(0, -0.4f, 0, 60, 0.4f, 60, 0).Build(0));
        root.Ground(-10, 10, -8, 8);
        Navigation.Add(root);
        // Effects are found by their position in the enum, strictly between the two limits, and
        // those without a template are passed over. A new effect must be placed within that range
        // to appear.
        var keys = Enum.GetValues<Key>()
            .Where(static key => key is > Key.EffectBegin and < Key.QVPfUIEffectToastMessage && Templates.Has(ObjectPoolManager._PathOf(key)))
            .ToList();
        for (int i = 0; i < keys.Count; i++)
        {
            // Six to a row: effect 7 stands at X -2.85 and Z -0.2.
            var (key, place) = (keys[i], new Vector3((i % 6 - 2.5f) * 1.9f, 0.4f, i / 6 * 2.2f - 2.4f));
            root.Add<Again>(again => (again.Key, again.Place) = (key, place));
        }
        var (from, to) = (root.Point("From", -4.5f, -3.6f), root.Point("To", 4.5f, -3.6f, y: 1));
        Exhibit.Of(Key.QVPfGuideLineToTarget).Get<QVPfGuideLineToTarget>()!.SetLine(from, to, 0.3f);
        Exhibit.Of(Key.QVPfTargetIndicator).Get<QVPfTargetIndicator>()!.SetTarget(to);
    }

    sealed class Again : Component
    {
        public Key Key;
        public Vector3 Place;

        protected override void OnFirstFrame() => StartRoutine(Play());

        IEnumerator<Wait> Play()
        {
            while (true)
            {
                var effect = Exhibit.Of(Key, Object);
                effect.Position = Place;
                // An effect may carry either component, so both are tried and a missing one is
                // skipped.
                effect.Get<QVPfEffectParticleAutoDestroy>()?.StartEffect();
                effect.Get<QVPfVisualEffectByAnimator>()?.StartVisualEffect();
                yield return Wait.Seconds(2);
                // The effect may have removed itself during the wait.
                if (effect.IsAlive()) effect.Destroy();
            }
        }
    }
}
