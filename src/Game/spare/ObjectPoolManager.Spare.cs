/*
 * Empties the pool: destroys the free objects that are still alive, then clears both collections,
 * so neither keeps entries for destroyed objects.
 */
using Engine;

namespace Game;

public sealed partial class ObjectPoolManager
{
    /// <summary>Removes every free object.</summary>
    public void CleanupAllObject()
    {
        foreach (var free in _objects.Values)
            foreach (var item in free)
                if (item.IsAlive()) item.Object.Destroy();
        _objects.Clear();
        _objectsValidator.Clear();
    }
}
