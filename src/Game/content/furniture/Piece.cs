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

    public PortraitPart Portrait =>
        new(Mesh, Matrix4x4.CreateFromQuaternion(Maths.Euler(Turn.X, Turn.Y, Turn.Z)) * Matrix4x4.CreateTranslation(At), Colour.White);
}
