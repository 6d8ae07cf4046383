using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// A visible part of a piece of furniture. Those that move or appear by themselves carry the name by which the game
/// finds them; the rest has the name of its mesh.
/// </summary>
readonly record struct Piece(Mesh Mesh, string? Name = null, Vector3 At = default, Vector3 Turn = default, MaterialKind Material = MaterialKind.Solid)
{
    static readonly Material glass = new("Glass", MaterialKind.Glass) { Colours = { [Engine.Material.BaseColour] = new(1, 1, 1, 0.28f) } };

    public SceneObject Stand(SceneObject parent)
    {
        var thing = new SceneObject(Name ?? Mesh.Name, parent) { LocalPosition = At, LocalEuler = Turn };
        var (mesh, kind) = (Mesh, Material);
        thing.Add<MeshRenderer>(renderer =>
        {
            renderer.Mesh = mesh;
            if (kind == MaterialKind.Glass) renderer.Materials.Add(glass);
        });
        return thing;
    }

    /// <summary>The whole thing as one, without its panes.</summary>
    public static Mesh Join(Piece[] pieces)
    {
        var whole = new MeshBuilder(pieces[0].Mesh.Name);
        foreach (var piece in pieces)
            if (piece.Material != MaterialKind.Glass) whole.Pose(piece.At.X, piece.At.Y, piece.At.Z, yaw: piece.Turn.Y, pitch: piece.Turn.X).Add(piece.Mesh);
        return whole.Build(0);
    }

    public PortraitPart Portrait =>
        new(Mesh, Matrix4x4.CreateFromQuaternion(Maths.Euler(Turn.X, Turn.Y, Turn.Z)) * Matrix4x4.CreateTranslation(At), Colour.White);
}
