using Engine;

namespace Game;

/// <summary>Things of the game on show: made from their templates, without a pool and without anybody who runs them.</summary>
static class Exhibit
{
    public static SceneObject Of(QVObjectPoolItemType thing, SceneObject? parent = null)
    {
        var exhibit = Templates.Copy(ObjectPoolManager._PathOf(thing), parent)!;
        exhibit.Get<QVPfEntityBase>()?.TryToSetInteractable(true);
        return exhibit;
    }
}
