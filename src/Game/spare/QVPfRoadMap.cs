using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lays a straight road out of copies of one piece.</summary>
public sealed class QVPfRoadMap : Component
{
    /// <summary>The path of the template.</summary>
    public string _prefabRoad = "";
    public SceneObject? _rootRoad;
    /// <summary>Metres from piece to piece.</summary>
    public float _roadPieceLength = 8;
    public int _roadPieceCount = 1;

    /// <summary>In place of the old road. False when there is nothing to build.</summary>
    public bool BuildRoad()
    {
        if (_rootRoad is null) return false;
        foreach (var piece in _rootRoad.Children.ToArray())
        {
            piece.SetParent(null);
            piece.Destroy();
        }
        for (int i = 0; i < _roadPieceCount; i++)
        {
            if (Templates.Copy(_prefabRoad, _rootRoad) is not { } piece) return false;
            piece.LocalPosition = new Vector3(0, 0, _roadPieceLength * i);
            piece.Name += string.Create(CultureInfo.InvariantCulture, $"[{i + 1}]");
        }
        return _roadPieceCount > 0;
    }
}
