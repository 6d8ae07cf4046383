using System.Numerics;
using Engine;

namespace Game;

/// <summary>A copy of a mesh whose channels of texture coordinates are dealt out anew.</summary>
public sealed class UVGenerator
{
    public enum Coord { First, Second, Third, Fourth, None }

    Mesh? _mesh;

    public Mesh? Source { get; set; }
    public Coord First { get; set; } = Coord.Second;
    public Coord Second { get; set; } = Coord.None;
    public Coord Third { get; set; } = Coord.None;
    public Coord Fourth { get; set; } = Coord.None;

    /// <summary>The same mesh each time, filled anew; the last one without a source.</summary>
    public Mesh? Generate()
    {
        if (Source is null) return _mesh;
        _mesh ??= new Mesh(Source.Name + " (Copied Coords)");
        UtilMesh.Copy(Source, _mesh);
        Coord[] from = [First, Second, Third, Fourth];
        for (int channel = 0; channel < from.Length; channel++)
        {
            _mesh.Coordinates[channel].Clear();
            _mesh.Coordinates[channel].AddRange(GetCoords(from[channel]));
        }
        return _mesh.Changed();
    }

    public IReadOnlyList<Vector3> GetCoords(Coord coord) => Source is null || coord == Coord.None ? [] : Source.Coordinates[(int)coord];
}
