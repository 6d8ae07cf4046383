/*
 * Hides the cow's own visual root, then passes the same flag to its feed bin and produce basket,
 * where present.
 */
namespace Game;

public sealed partial class QVPfFarmFieldAnimalCow
{
    public override void Visual_SetTransparent(bool transparent)
    {
        Object.FindOwn("_rootVisualRenderer_0")?.SetActive(!transparent);
        Feed_GetFeedBinRef()?.Visual_SetTransparent(transparent);
        FarmProduceBasket_Get()?.Visual_SetTransparent(transparent);
    }
}
