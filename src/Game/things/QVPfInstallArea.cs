using System.Numerics;
using Engine;

namespace Game;

/// <summary>The footprint of a thing, shown while it is being placed.</summary>
public sealed partial class QVPfInstallArea : BehaviourProperty
{
    SceneObject? _canvas, _pointCenter, _free, _taken;
    List<SceneObject>? _areaEdges;

    protected override void OnCreate()
    {
        if (GetAreaEdges().Count > 0 && _canvas is not null) ShowObject(false);
    }

    /// <summary>The corners that must lie on free ground.</summary>
    public List<SceneObject> GetAreaEdges()
    {
        if (_areaEdges is not null) return _areaEdges;
        (_canvas, _pointCenter) = (Object.Find("_canvas"), Object.Find("_pointCenter"));
        (_free, _taken) = (Object.Find("Free"), Object.Find("Taken"));
        return _areaEdges = Object.Parts("_areaEdges");
    }

    /// <summary>A full line where it can stand and a broken one where it can't.</summary>
    public void ShowWhetherFree(bool free)
    {
        GetAreaEdges();
        _free?.SetActive(free);
        _taken?.SetActive(!free);
    }

    public Vector3 GetCenterInWorld()
    {
        GetAreaEdges();
        return (_pointCenter ?? _canvas ?? Object).Position;
    }

    public Vector3 GetCenterOffsetInLocal() => Object.ToLocal(GetCenterInWorld());

    /// <summary>In its own space; only a point for a footprint without corners.</summary>
    public Bounds GetBoundsInLocal()
    {
        var edges = GetAreaEdges();
        if (edges.Count == 0) return Bounds.Around(GetCenterOffsetInLocal(), default);
        var bounds = At(edges[0]);
        foreach (var edge in edges) bounds = bounds.With(At(edge));
        return bounds;

        Bounds At(SceneObject edge) => Bounds.Around(Object.ToLocal(edge.Position), default);
    }

    public Bounds GetBoundsInWorld() => GetBoundsInLocal().Under(Object);
}
