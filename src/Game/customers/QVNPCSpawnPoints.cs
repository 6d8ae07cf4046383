using Engine;

namespace Game;

/// <summary>Where people come into the city and leave it.</summary>
public sealed class QVNPCSpawnPoints : Component
{
    public sealed record QVNPCSpawnPointInfo(SceneObject SpawnPoint, SceneObject ExitPoint);

    public int GetSpawnCount() => 0;
    public QVNPCSpawnPointInfo? GetSpawnPointAt(int index) => null;
    public QVNPCSpawnPointInfo? GetRandomSpawnPoint() => null;
}
