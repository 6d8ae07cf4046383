using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>The white fence round plots that are not bought yet. Rails run along x with their outside to -z; posts fill the corners.</summary>
static class Fences
{
    /// <summary>Between the middles of the corner posts; a post is 0.2 m thick.</summary>
    const float Post = 0.2f;

    public static void Register()
    {
        Straight(Key.QVPfFarmZoneFenceStraightTwoCorner, 5.8f);
        Straight(Key.QVPfFarmZoneFenceStraightOneCorner, 6);
        Straight(Key.QVPfFarmZoneFenceStraightNoCorner, 6.2f);
        var post = new Lazy<Mesh>(static () => PostOf(new MeshBuilder("Corner post"), 0, Post, 0.95f).Build(0.2f, 0.4f));
        ObjectPoolManager.RegisterTemplate(Key.QVPfFarmZoneFenceCorner, root => Build(root, post.Value, Post));
    }

    static void Straight(Key key, float length)
    {
        var rails = new Lazy<Mesh>(() =>
        {
            var model = new MeshBuilder("Fence");
            float inner = length - Post;
            foreach (float y in (ReadOnlySpan<float>)[0.3f, 0.62f])
                model.Paint(Palette.White).Box(0, y, -0.02f, inner + 0.04f, 0.13f, 0.06f, 0.02f);
            for (int i = 1; i < 5; i++) PostOf(model, (i / 5f - 0.5f) * inner, 0.13f, 0.82f);
            return model.Build(0.2f, 0.4f);
        });
        ObjectPoolManager.RegisterTemplate(key, root => Build(root, rails.Value, length - Post));
    }

    static MeshBuilder PostOf(MeshBuilder model, float x, float thick, float height) => model
        .Paint(Palette.White).Box(x, 0, 0, thick, height - 0.06f, thick, 0.03f)
        .Paint(Palette.Cream)
        .Pose(x, height - 0.08f, 0, yaw: 45).Lathe(0, 0, 0, 4, (thick * 0.72f, 0), (0, 0.1f)).Pose();

    /// <summary>It stops the player and whoever finds a way, but not the aim: the plot behind it is bought over it.</summary>
    static void Build(SceneObject root, Mesh mesh, float length)
    {
        var pivot = new SceneObject("_pivot", root);
        var solid = new SceneObject("_solid", pivot) { Layer = TagName.LayerOf("LayerFence") };
        solid.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(length, 1.6f, Post), new(0, 0.8f, 0)));
        solid.Blocks(length, Post, GroundKind.Fence);
        var rails = pivot.Show("_rails", mesh);
        root.Add<QVPfFarmZoneFence>(fence => (fence._pivot, fence._solid, fence._rails) = (pivot, solid, rails));
    }
}
