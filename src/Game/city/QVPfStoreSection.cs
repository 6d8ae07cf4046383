using System.Numerics;
using Engine;

namespace Game;

/// <summary>The store at one of its sizes.</summary>
public sealed class QVPfStoreSection : Component
{
    const float GrowSeconds = 0.9f, LightSeconds = 0.7f;

    /// <summary>Width and depth of the building in metres.</summary>
    public Vector2 _size;

    readonly List<MeshRenderer> _growing = [];

    SceneObject _RootShow => field ??= Object.Part("_rootShow")!;
    // Walls, roof and front; it stands in the corner that never moves.
    SceneObject _Building => field ??= Object.Part("_building")!;

    List<QVPfInstallableArea> _Areas => field ??= Object.GetAllBelow<QVPfInstallableArea>(inactive: true);

    /// <summary>Where the staff stand by in this section, if it has places of its own.</summary>
    public QVStaffReadyPoints? ReadyPoint => Object.GetBelow<QVStaffReadyPoints>(inactive: true);
    public QVPfTrashCanIndoor? IndoorTrashCan => field ??= Object.GetBelow<QVPfTrashCanIndoor>(inactive: true);

    public void ShowSection(bool show) => _RootShow.SetActive(show);

    public List<QVPfInstallableArea> GetAllInstallableAreas() => _Areas;

    /// <summary>Whether the place lies within its walls.</summary>
    public bool Holds(Vector3 place) =>
        place - _Building.Position is { X: < 0, Z: > 0 } way && way.X > -_size.X && way.Z < _size.Y;

    /// <summary>It will grow within one frame: what its first picture takes is worked out beside the game's thread.</summary>
    public void Prepare()
    {
        var building = _Building.GetAllBelow<MeshRenderer>(inactive: true);
        Task.Run(() => building.ForEach(static part => part.Mesh!.Prepare()));
    }

    /// <summary>The walls move out from where the smaller store had them; dust flies, and the light follows.</summary>
    public void GrowFrom(QVPfStoreSection smaller)
    {
        if (!Object.IsActive) return;
        _growing.Clear();
        _Building.GetAllBelow(_growing);
        _LetMove(true);
        Tweens.StopOf(_Building);
        _Building.ScaleTo(1, GrowSeconds).From(new Vector3(smaller._size.X / _size.X, 0.92f, smaller._size.Y / _size.Y)).With(Ease.OutBack)
            .Then(() => _LetMove(false));
        foreach (var lamp in _RootShow.GetAllBelow<Lamp>())
            Tweens.Value(lamp.Object, 0, lamp.Strength, LightSeconds, strength => lamp.Strength = strength).From(0).After(GrowSeconds / 2);
        foreach (var dust in _RootShow.GetAllBelow<ParticleSystem>()) dust.Play();
    }

    /// <summary>What never moves lies in one mesh with its neighbours, and could not.</summary>
    void _LetMove(bool moves)
    {
        foreach (var renderer in _growing) renderer.IsStill = !moves;
    }
}
