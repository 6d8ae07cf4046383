namespace Game;

/// <summary>Only here can one milk. All that could stand before a cow can be hidden.</summary>
public sealed class QVPfFarmFieldAnimalCow : QVPfFarmFieldAnimal
{
    public override void Visual_SetTransparent(bool transparent)
    {
        Object.FindOwn("_rootVisualRenderer_0")?.SetActive(!transparent);
        Feed_GetFeedBinRef()?.Visual_SetTransparent(transparent);
        FarmProduceBasket_Get()?.Visual_SetTransparent(transparent);
    }
}
