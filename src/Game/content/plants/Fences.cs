using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>
/// The white fence round plots that are not bought yet. Rails run along x with their outside to -z and leave a way through in their middle; posts fill
/// the corners.
/// </summary>
static class Fences
{
    // Metres: how thick a corner post is, and how wide the way between the two gateposts.
    const float Post = 0.2f, Gate = 1.5f;

    public static void Register()
    {
        Straight(Key.QVPfFarmZoneFenceStraightTwoCorner, 5.8f);
        Straight(Key.QVPfFarmZoneFenceStraightOneCorner, 6);
        Straight(Key.QVPfFarmZoneFenceStraightNoCorner, 6.2f);
        var post = new Lazy<Mesh>(static () => PostOf(new MeshBuilder("Corner post"), 0, Post, 0.95f).Build(0.2f, 0.4f));
        ObjectPoolManager.RegisterTemplate(Key.QVPfFarmZoneFenceCorner, root => Build(root, post.Value, (0, Post)));
    }

    /// <param name="length">Between the middles of its corner posts.</param>
    static void Straight(Key key, float length)
    {
        const int Posts = 3;
        const float PostThick = 0.13f;
        float half = (length - Post - Gate) / 2, middle = (Gate + half) / 2;
        var rails = new Lazy<Mesh>(() =>
        {
            var model = new MeshBuilder("Fence");
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                foreach (float y in (ReadOnlySpan<float>)[0.3f, 0.62f])
                    model.Paint(Palette.White).Box(side * middle, y, -0.02f, half + 0.04f, 0.13f, 0.06f, 0.02f);
                for (int i = 0; i < Posts; i++)
                    PostOf(model, side * ((Gate + PostThick) / 2 + half * i / Posts), PostThick, i == 0 ? 0.95f : 0.82f);
            }
            return model.Build(0.2f, 0.4f);
        });
        ObjectPoolManager.RegisterTemplate(key, root => Build(root, rails.Value, (-middle, half), (middle, half)));
    }

    static MeshBuilder PostOf(MeshBuilder model, float x, float thick, float height) => model
        .Paint(Palette.White).Box(x, 0, 0, thick, height - 0.06f, thick, 0.03f)
        .Paint(Palette.Cream)
        .Pose(x, height - 0.08f, 0, yaw: 45).Lathe(0, 0, 0, 4, (thick * 0.72f, 0), (0, 0.1f)).Pose();

    /// <summary>It stops the player and whoever finds a way, but not the aim: the plot behind it is bought over it.</summary>
    static void Build(SceneObject root, Mesh mesh, params ReadOnlySpan<(float Middle, float Length)> parts)
    {
        var pivot = new SceneObject("_pivot", root);
        var solid = new SceneObject("_solid", pivot);
        foreach (var (middle, length) in parts)
        {
            var part = solid.Point("Part", middle, 0);
            part.Layer = TagName.LayerOf("LayerFence");
            part.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(length, 1.6f, Post), new(0, 0.8f, 0)));
            part.Blocks(length, Post, GroundKind.Fence);
        }
        var rails = pivot.Show("_rails", mesh);
        root.Add<QVPfFarmZoneFence>(fence => (fence._pivot, fence._solid, fence._rails) = (pivot, solid, rails));
    }
}
