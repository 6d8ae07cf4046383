using Engine;

namespace Game;

public partial class QVPfFarmProduceBasketBase
{
    // The one on a pier has none.
    SceneObject? _RootMesh => field ??= Object.FindOwn("_rootMesh");
    public virtual void Visual_SetTransparent(bool transparent) => _RootMesh?.SetActive(!transparent);
}
