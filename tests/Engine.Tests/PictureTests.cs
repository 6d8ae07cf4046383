/*
 * Draws small scenes without a visible window and checks the colours at chosen points of the
 * world. Take writes a timed script, plays a scene named "test" through Stage.Play and decodes the
 * picture that the script saved. The build action of each test fills that scene, mostly through
 * Show, after the camera has been placed. At and Light find the pixel for a world point by
 * repeating the camera's projection, so Tilt, eye, Width and Height must serve both sides alike.
 * The two attributes skip these tests where no window can be opened.
 */
using System.Globalization;
using System.Numerics;
using Engine.Desktop;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>Runs only where a picture can be drawn, with or without a screen.</summary>
public sealed class PictureFactAttribute : FactAttribute
{
    /// <summary>
    /// Being static, the probe window is opened once and its answer serves every test. Null leaves
    /// Skip unset, so the test runs.
    /// </summary>
    static readonly string? missing = Try();

    public PictureFactAttribute() => Skip = missing;

    /// <summary>
    /// Opens a tiny hidden window and closes it at once. Just the two listed exceptions count as a
    /// reason to skip; another one escapes and makes the tests fail instead of vanish.
    /// </summary>
    static string? Try()
    {
        try
        {
            using var window = new Window("Picture tests", 16, 16, hidden: true);
            return null;
        }
        catch (Exception error) when (error is NoWindowException or DllNotFoundException)
        {
            return $"no OpenGL 3.3 on this machine: {error.Message}";
        }
    }
}

/// <summary>
/// Takes its reason from the fact attribute, so theories share that one probe and open no second
/// window.
/// </summary>
public sealed class PictureTheoryAttribute : TheoryAttribute
{
    public PictureTheoryAttribute() => Skip = new PictureFactAttribute().Skip;
}

/// <summary>Small scenes, drawn without a window and looked at in a few places.</summary>
public class PictureTests
{
    const int Width = 320, Height = 180;

    static readonly Mesh Crate = new MeshBuilder("Crate").Paint(0xc98a55).Box(0, 0, 0, 1, 1, 1, 0.05f, 2).Build();
    /// <summary>
    /// From -0.5 with a thickness of 0.5 the top lies at height 0, where the tests read the ground.
    /// </summary>
    static readonly Mesh Floor = new MeshBuilder("Floor").Paint(0xe8dcc8).Box(0, -0.5f, 0, 40, 0.5f, 40, 0).Build(0);

    [PictureFact]
    public void Things_throw_shadows_away_from_the_sun()
    {
        var picture = Take(static () =>
        {
            // The light travels towards +x and falls at 45 degrees, so the crate, one metre high,
            // shades the ground from x = 0.5 to about 1.5. The point 0.9 lies in that shadow, -0.9
            // before it and 2.5 beyond it.
            Daylight.SetSun(new(45, 90, 0));
            Show(Floor, default);
            Show(Crate, default);
        });
        // The sun stands on the left.
        Assert.True(Light(picture, new(0.9f, 0, 0)) < Light(picture, new(-0.9f, 0, 0)) * 0.8f);
        // Lit ground must be equally bright on both sides, or the darker spot could come from
        // uneven light and not from a shadow.
        Assert.Equal(Light(picture, new(-0.9f, 0, 0)), Light(picture, new(2.5f, 0, 0)), 0.04f);
    }

    [PictureFact]
    public void What_is_melted_together_looks_as_before()
    {
        var (moving, still) = (Take(() => Build(false)), Take(() => Build(true)));
        int different = 0;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                if (Difference(moving.GetPixel(x, y), still.GetPixel(x, y)) > 24) different++;
        // One percent of 320 x 180 is 576 pixels. That leaves room for edges that are rounded
        // differently, but not for a lost crate, turn or tint.
        Assert.True(different < Width * Height / 100, $"{different} pixels differ");

        static void Build(bool isStill)
        {
            Show(Floor, default).IsStill = isStill;
            for (int i = 0; i < 5; i++)
            {
                // The crates stand from x = -2.6 to 2.6 in two rows, each turned 20 degrees
                // further than the last, so a place or turn lost in the still version moves many
                // pixels.
                var crate = Show(Crate, new(i * 1.3f - 2.6f, 0, i % 2));
                (crate.IsStill, crate.Tint) = (isStill, new(1, 0.5f, 0.5f));
                crate.Object.LocalEuler = new(0, i * 20, 0);
            }
        }

        static int Difference(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
    }

    [PictureFact]
    public void A_lamp_warms_the_ground_in_the_evening()
    {
        var picture = Take(static () =>
        {
            Daylight.Evening = 1;
            Show(Floor, default);
            new SceneObject("Lamp") { Position = new(-1.5f, 2.5f, 0) }.Add<Lamp>(lamp => (lamp.Reach, lamp.HaloSize) = (2, 0));
        });
        // The second point lies four metres to the side of the lamp and gives the colour of the
        // night to compare with.
        var (under, beside) = (At(picture, new(-1.5f, 0, 0)), At(picture, new(2.5f, 0, 0)));
        Assert.True(under.Red > beside.Red + 40, $"{under} under the lamp, {beside} beside it");
        Assert.True(under.Red > under.Blue && beside.Blue > beside.Red, "lamps are warm, the night is cool");
    }

    [PictureFact]
    public void An_outline_shows_through_what_stands_before_it_only_when_asked()
    {
        // The two rounds differ in the fill's _ZTest alone: with 8 the outline must show through
        // the wall, with 4 it must not.
        foreach (var (test, shows) in ((float, bool)[])[(8, true), (4, false)])
        {
            var picture = Take(() =>
            {
                var aimed = Show(Crate, new(0, 0, 2));
                aimed.Materials.Add(new("Mask", MaterialKind.OutlineMask) { Numbers = { ["_ZTest"] = 8 } });
                aimed.Materials.Add(new("Fill", MaterialKind.OutlineFill) { Numbers = { ["_ZTest"] = test, ["_OutlineWidth"] = 24 }, Colours = { ["_OutlineColor"] = new(0, 1, 0) } });
                Show(new MeshBuilder("Wall").Paint(0xffffff).Box(0, 0, 0, 6, 3, 0.2f).Build(0), default);
            });
            int green = 0;
            // Wall and crate have no such green, so the pixels counted can come from the outline
            // alone. Counting spares the test from knowing where the thin line runs.
            for (int y = 0; y < Height; y++)
                for (int x = 0; x < Width; x++)
                    if (picture.GetPixel(x, y) is { Green: > 150, Red: < 90, Blue: < 90 }) green++;
            Assert.Equal(shows, green > 100);
        }
    }

    [PictureFact]
    public void What_the_hand_holds_is_cut_by_no_wall_and_still_hides_its_own_back()
    {
        var picture = Take(static () =>
        {
            // The wall stands between the camera at z = -6 and everything else, so whatever is
            // seen behind it was drawn in spite of it.
            Show(new MeshBuilder("Wall").Paint(0xffffff).Box(0, 0, 0, 8, 4, 0.2f).Build(0), new(0, 0, -3));
            var red = Show(new MeshBuilder("Red").Paint(0xff0000).Box(0, 0, 0, 1, 1, 1).Build(0), default);
            var green = Show(new MeshBuilder("Green").Paint(0x00ff00).Box(0, 0, 0, 3, 1, 0.1f).Build(0), new(0, 0, 1));
            // Both parts ignore the wall, yet the red box at z = 0 must still cover the green
            // plate at z = 1.
            red.IsInFront = green.IsInFront = true;
            // Its line shows through everything but the hand.
            var aimed = Show(Crate, new(0, 0, 3));
            aimed.Materials.Add(new("Mask", MaterialKind.OutlineMask) { Numbers = { ["_ZTest"] = 8 } });
            aimed.Materials.Add(new("Fill", MaterialKind.OutlineFill) { Numbers = { ["_ZTest"] = 8, ["_OutlineWidth"] = 400 }, Colours = { ["_OutlineColor"] = new(0, 0, 1) } });
        });
        Assert.True(At(picture, new(0, 0.5f, -0.5f)) is { Red: > 150, Green: < 90, Blue: < 90 });
        // The plate reaches 1.5 to each side and the box 0.5, so at -1.3 the plate is seen beside
        // the box.
        Assert.True(At(picture, new(-1.3f, 0.5f, 0.95f)) is { Red: < 90, Green: > 150, Blue: < 90 });
        // The sight line to this point crosses the wall at a height of about 2.3 and passes above
        // the plate, so the outline is seen through the wall and not over the hand.
        Assert.True(At(picture, new(0, 1.6f, 3)) is { Red: < 90, Blue: > 150 });
    }

    [PictureTheory]
    [InlineData(25, 0, true)]
    [InlineData(5, 0, false)]              // farther away than it can be seen
    [InlineData(25, -5, true)]             // its middle lies beside the picture, not all of it
    public void A_sign_in_the_world_shows_up_to_its_reach(float reach, float aside, bool shows)
    {
        var picture = Take(() =>
        {
            // 1200 x 100 units at a scale of 0.01 make 12 x 1 metres. Moved 5 to the left, the
            // sign still covers x = 0. The camera is about 6.4 metres from the point looked at:
            // beyond a reach of 5, within 25.
            var sign = new SceneObject("Sign") { Position = new(aside, 0.5f, 0), LocalScale = new(0.01f) };
            sign.Add<Rectangle>(area => area.SizeDelta = new(1200, 100));
            sign.Add<Canvas>(canvas => (canvas.IsInWorld, canvas.Reach) = (true, reach));
            sign.Add<Image>(image => image.Colour = new(1, 0, 0));
        });
        Assert.Equal(shows, At(picture, new(0, 0.5f, 0)) is { Red: > 200, Green: < 60 });
    }

    [PictureFact]
    public void What_is_kept_shows_in_the_next_scene_too()
    {
        var picture = Take(static () =>
        {
            var crate = Show(new MeshBuilder("Red").Paint(0xff0000).Box(0, 0, 0, 1, 1, 1).Build(0), default);
            crate.IsStill = true;
            crate.Object.Keep();
            // The next scene makes no camera, so without this one there would be nothing to see it
            // with.
            Scenes.Find<Camera>(inactive: true)!.Object.Keep();
            // The new crate is still as well, but at x = 100 it is out of the picture; the red one
            // seen later must be the kept one.
            Scenes.Register("next", static () => Show(Crate, new(100, 0, 0)).IsStill = true);
            new SceneObject("Leaver").Add<Leaver>();
        }, at: 0.3f);
        Assert.True(At(picture, new(0, 0.5f, -0.5f)) is { Red: > 150, Green: < 90 });
    }

    sealed class Leaver : Component
    {
        protected internal override void OnFrame()
        {
            // The change comes after 0.1 seconds and the picture at 0.3, so the picture shows the
            // second scene.
            if (Time.Seconds > 0.1f) Scenes.Load("next");
        }
    }

    [PictureFact]
    public void A_body_is_drawn_where_its_joints_are()
    {
        var picture = Take(static () =>
        {
            var body = new SceneObject("Body") { Position = new(-2, 0, 0) };
            var (left, right) = (new SceneObject("Left", body), new SceneObject("Right", body) { LocalPosition = new(1, 0, 0) });
            var mesh = new MeshBuilder("Body").Paint(0xff0000).Joint(0).Box(0, 0, 0, 0.6f, 0.6f, 0.6f).Joint(1).Box(1, 0, 0, 0.6f, 0.6f, 0.6f).Build(0);
            // Joint(0) and Joint(1) of the mesh are places in this list: the first box follows
            // left, the second follows right.
            body.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.Joints) = (mesh, [left, right]));
            // Not before the body exists: it is made to fit its joints as they stand then.
            right.MoveLocallyTo(new(4, 0, 0), 0.05f);
        });
        // The body stands at -2, so the right joint goes from -1 to -2 + 4 = 2 before the picture
        // is taken. Red at -1 would mean that the box stayed where it was built.
        Assert.Equal((true, true, false), (IsRed(-2), IsRed(2), IsRed(-1)));

        bool IsRed(float x) => At(picture, new(x, 0.3f, -0.3f)) is var colour && colour.Red > colour.Blue + 60;
    }

    /// <summary>A picture of a scene from 6 metres before it.</summary>
    static SKBitmap Take(Action build, float at = 0.1f)
    {
        string folder = Directory.CreateTempSubdirectory("picture").FullName, file = Path.Combine(folder, "picture.png"), script = Path.Combine(folder, "script.txt");
        try
        {
            // The time is written with a point whatever the machine's language. It must come
            // before 0.5, when the script quits. The first picture is not looked at.
            File.WriteAllLines(script, ["0.05 picture " + Path.Combine(folder, "first.png"), string.Create(CultureInfo.InvariantCulture, $"{at} picture {file}"), "0.5 quit"]);
            int code = Stage.Play("Picture tests", ["--scene", "test", "--headless", "--fast", "--size", $"{Width}x{Height}", "--script", script], static () => new Picture("Icon", 1, 1), _ => Scenes.Register("test", () =>
            {
                Log.Throws = true;
                // The camera is made before build runs, so a build action can find it.
                new SceneObject("Camera") { Position = eye, LocalEuler = new(Tilt, 0, 0) }.Add<Camera>();
                build();
            }));
            Assert.Equal(0, code);
            // Decoded before the finally block deletes the folder.
            return SKBitmap.Decode(file);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    const float Tilt = 22;
    static readonly Vector3 eye = new(0, 2.6f, -6);

    static MeshRenderer Show(Mesh mesh, Vector3 at) => new SceneObject(mesh.Name) { Position = at }.Add<MeshRenderer>(renderer => renderer.Mesh = mesh);

    /// <summary>The colour of the pixel that shows a point of the world.</summary>
    static SKColor At(SKBitmap picture, Vector3 world)
    {
        // Moves the point into the camera's own space: the eye becomes the origin, the tilt is
        // undone, and Z is the depth along the view.
        var seen = Vector3.Transform(world - eye, Quaternion.Inverse(Maths.Euler(Tilt, 0, 0)));
        // Pixels per metre at that depth, for a view 60 degrees high, of which 30 is half. The
        // point must lie before the camera, with Z above zero.
        float unit = Height / 2f / MathF.Tan(Maths.ToRadians(30)) / seen.Z;
        // Y is subtracted because pixel rows count downwards. For (0, 0.5, 0) the depth is about
        // 6.35 and the unit 24.5, which gives pixel (160, 82).
        return picture.GetPixel((int)(Width / 2f + seen.X * unit), (int)(Height / 2f - seen.Y * unit));
    }

    /// <summary>
    /// The mean of the three channels from 0 to 1, as 765 is 3 x 255.
    /// </summary>
    static float Light(SKBitmap picture, Vector3 world) => At(picture, world) is var colour ? (colour.Red + colour.Green + colour.Blue) / 765f : 0;
}
