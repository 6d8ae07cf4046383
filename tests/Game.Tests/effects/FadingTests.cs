/*
 * Places a camera about three units in front of a roof piece on the occluder layer and checks that
 * the roof's renderer is off only while the roof lies in view and within the fading distance.
 */
using Engine;

namespace Game.Tests;

public sealed class FadingTests : GameTest
{
    [Fact]
    public void A_roof_lets_the_player_see_through_it_only_while_it_is_in_the_way()
    {
        int layer = TagName.LayerOf("LayerOccluder");
        var eye = new SceneObject("Eye") { Position = new(0, 1, -3) };
        eye.Add<Camera>();
        var mesh = new MeshBuilder("Roof").Box(0, 0, 0, 1, 1, 0.1f, 0).Build(0);
        var roof = SceneObject.Build("Roof", null, root =>
        {
            (root.Position, root.Layer) = (new(0, 0.5f, 0), layer);
            root.Add<BoxCollider>().IsTrigger = true;
            root.Add<MeshRenderer>().Mesh = mesh;
            // Is off from the start, so the last assertion can tell giving back each renderer's
            // earlier state from switching them all on.
            new SceneObject("Hidden before", root).Add<MeshRenderer>().Enabled = false;
            root.Add<QVOcculusionFadeTarget>()._rootRenderers = [root];
        });
        var fading = new SceneObject("Player").Add<QVOcclusionFadeManager>(it => it._layerForOcclusionFade = 1 << layer);
        var (seen, before) = (roof.Get<MeshRenderer>()!, roof.Find("Hidden before")!.Get<MeshRenderer>()!);

        // The roof is about 3 away: a distance of 2 ends before it, 5 reaches past it.
        fading.StartOcclusionFade(2);
        Frames(2);
        Assert.True(seen.Enabled, "it begins behind what the player looks at");
        fading.StartOcclusionFade(5);
        Frames(2);
        Assert.False(seen.Enabled);
        eye.LocalEuler = new(0, 90, 0);
        Frames(2);
        Assert.True(seen.Enabled);
        eye.LocalEuler = default;
        Frames(2);
        // The eye faces the roof again and no frame follows, so the stop itself must bring the
        // renderer back.
        fading.StopOcclusionFade();
        Assert.Equal((true, false), (seen.Enabled, before.Enabled));
    }
}
