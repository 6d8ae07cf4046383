/*
 * Tells how many spawn points there are.
 */
namespace Game;

public sealed partial class QVNPCSpawnPoints
{
    public int GetSpawnCount() => _spawnPoints.Count;
}
