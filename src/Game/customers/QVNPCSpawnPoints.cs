/*
 * Pairs the parts named SpawnPoint and ExitPoint by their order on creation, and hands out a pair
 * by index or at random; with 3 spawn points and 2 exits only 2 pairs come about.
 */
using Engine;

namespace Game;

/// <summary>Where people come into the city and leave it.</summary>
public sealed partial class QVNPCSpawnPoints : Component
{
    public sealed record QVNPCSpawnPointInfo(SceneObject SpawnPoint, SceneObject ExitPoint);

    readonly List<QVNPCSpawnPointInfo> _spawnPoints = [];

    protected override void OnCreate()
    {
        var exits = Object.Parts("ExitPoint");
        foreach (var (index, spawn) in Object.Parts("SpawnPoint").Index())
            if (index < exits.Count) _spawnPoints.Add(new(spawn, exits[index]));
    }

    /// <summary>
    /// An index outside the list gives null, which callers must expect.
    /// </summary>
    public QVNPCSpawnPointInfo? GetSpawnPointAt(int index) => index >= 0 && index < _spawnPoints.Count ? _spawnPoints[index] : null;
    public QVNPCSpawnPointInfo? GetRandomSpawnPoint() => GetSpawnPointAt(RandomGenerator.Instance.GetRange(0, _spawnPoints.Count));
}
