using System.Numerics;
using Engine;

namespace Game;

/// <summary>Puts the shared outline materials on a thing. What hangs on it and is a thing by itself has its own line.</summary>
public sealed class QVOutlineQuickOutline : QVOutlineBase
{
    /// <summary>Everything below the first gets a line, of the others only the object itself.</summary>
    public SceneObject[] _rootRenderers = [], _selfRenderers = [];
    public bool _enableAtStart;

    readonly List<MeshRenderer> _outlined = [];
    bool _isOutlineEnabled;

    protected override void OnCreate()
    {
        _FindRenderers();
        foreach (var renderer in _outlined) _LoadSmoothNormals(renderer.Mesh!);
        _outlined.Clear();
    }

    protected override void OnFirstFrame()
    {
        if (_enableAtStart) EnableOutline(true);
    }

    public override bool IsEnabled() => _isOutlineEnabled;

    public override void EnableOutline(bool enable)
    {
        if (_isOutlineEnabled == enable) return;
        _isOutlineEnabled = enable;
        var (mask, fill) = (Design.ColorOption.QuickOutlineMaskMaterial, Design.ColorOption.QuickOutlineFillMaterial);
        foreach (var renderer in _outlined)
        {
            renderer.Materials.Remove(mask);
            renderer.Materials.Remove(fill);
        }
        _outlined.Clear();
        if (!enable) return;
        // Looked for each time: lids, goods and levels of furnishing come and go.
        _FindRenderers();
        foreach (var renderer in _outlined)
        {
            renderer.Materials.Add(mask);
            renderer.Materials.Add(fill);
        }
    }

    /// <summary>Corners at one place go the same way, or the line would tear open at every edge. Once for each mesh.</summary>
    static void _LoadSmoothNormals(Mesh mesh)
    {
        var ways = mesh.Coordinates[3];
        if (ways.Count == mesh.Corners.Count || mesh.Normals.Count != mesh.Corners.Count) return;
        var sums = new Dictionary<Vector3, Vector3>(mesh.Corners.Count);
        for (int i = 0; i < mesh.Corners.Count; i++) sums[mesh.Corners[i]] = sums.GetValueOrDefault(mesh.Corners[i]) + mesh.Normals[i];
        ways.Clear();
        foreach (var corner in mesh.Corners) ways.Add(sums[corner].Length() > 0.00001f ? Vector3.Normalize(sums[corner]) : default);
        mesh.Changed();
    }

    void _FindRenderers()
    {
        foreach (var root in _rootRenderers) _Collect(root);
        foreach (var self in _selfRenderers) _Add(self);
    }

    void _Collect(SceneObject thing)
    {
        _Add(thing);
        foreach (var child in thing.Children)
            if (child.Get<QVObjectPoolItemBase>() is null) _Collect(child);
    }

    void _Add(SceneObject thing)
    {
        if (thing.Get<MeshRenderer>() is { Mesh: not null } renderer && !_outlined.Contains(renderer)) _outlined.Add(renderer);
    }
}
