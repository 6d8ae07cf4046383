namespace Game;

/// <summary>Becomes see-through while the player milks.</summary>
public sealed class QVPfFarmFieldAnimalCow : QVPfFarmFieldAnimal
{
    public override void Visual_SetTransparent(bool transparent)
    {
        Object.FindOwn("_rootVisualRenderer_0")?.SetActive(!transparent);
        Feed_GetFeedBinRef()?.Visual_SetTransparent(transparent);
        FarmProduceBasket_Get()?.Visual_SetTransparent(transparent);
    }
}
