/*
 * Draws an outline round flat meshes with a second mesh laid under each target as its child.
 * OnCreate builds these copies switched off, and EnableOutline later switches them and their two
 * materials together. The copies are made once, so a mesh that a target gets afterwards is not
 * followed.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The line round cards and other things without thickness, whose corners all look the same way: it grows from their middle.</summary>
public sealed class QVOutlineQuickOutline2DMesh : QVOutlineBase
{
    public MeshRenderer[] _targetMeshFilters = [];
    public bool _enableAtStart;
    /// <summary>Metres.</summary>
    public float _flatAxisThreshold = 0.001f;

    readonly List<MeshRenderer> _outlineObjects = [];
    bool _isOutlineEnabled;

    protected override void OnCreate()
    {
        foreach (var target in _targetMeshFilters)
        {
            // Passes over targets without a mesh, without corners or with thickness in all three
            // axes.
            if (target.Mesh is not { Corners.Count: > 0 } mesh || _InPlaneOf(mesh) is not { } plane) continue;
            _outlineObjects.Add(new SceneObject("__OutlineMesh_" + target.Object.Name, target.Object) { Layer = target.Object.Layer }
                .Add<MeshRenderer>(it => (it.Mesh, it.CastsShadow, it.Enabled) = (_Grown(mesh, plane), false, false)));
        }
    }

    protected override void OnFirstFrame()
    {
        if (_enableAtStart) EnableOutline(true);
    }

    protected override void OnDestroy()
    {
        // The lines hang below the targets, not below this object, so they must be removed here;
        // some may already have gone with their target.
        foreach (var line in _outlineObjects)
            if (line.IsAlive()) line.Object.Destroy();
    }

    /// <summary>1 along the axes in which it has a size; none when it is no flat thing.</summary>
    Vector3? _InPlaneOf(Mesh mesh)
    {
        var size = mesh.High - mesh.Low;
        // The first thin axis decides, in the order X, Y, Z. A card of 0.06 by 0.09 by 0 gives (1,
        // 1, 0).
        return size.X < _flatAxisThreshold ? new(0, 1, 1) : size.Y < _flatAxisThreshold ? new(1, 0, 1) : size.Z < _flatAxisThreshold ? new(1, 1, 0) : null;
    }

    static Mesh _Grown(Mesh mesh, Vector3 plane)
    {
        var copy = new Mesh(mesh.Name + "_OutlineInstance");
        copy.Corners.AddRange(mesh.Corners);
        copy.Normals.AddRange(mesh.Normals);
        copy.Colours.AddRange(mesh.Colours);
        copy.Surfaces.AddRange(mesh.Surfaces);
        copy.Parts[0].AddRange(mesh.Parts.SelectMany(static part => part));
        // The fourth coordinate set holds each corner's direction from the middle within the
        // plane: an offset of (3, 4, 0) becomes (0.6, 0.8, 0).
        copy.Coordinates[3].AddRange(mesh.Corners.Select(corner => Maths.Normalised((corner - mesh.Centre) * plane)));
        return copy.Changed();
    }

    public override bool IsEnabled() => _isOutlineEnabled;

    public override void EnableOutline(bool enable)
    {
        if (_isOutlineEnabled == enable) return;
        _isOutlineEnabled = enable;
        foreach (var line in _outlineObjects)
        {
            line.Enabled = enable;
            line.Materials.Set(enable ? [Design.ColorOption.QuickOutlineMaskMaterial, Design.ColorOption.QuickOutlineFillMaterial] : []);
        }
    }
}
