namespace Game;

/// <summary>The pail that fills while a cow is milked.</summary>
public sealed class QVPfFarmMilkBasket : QVPfFarmProduceBase
{
    /// <summary>From 0 to 1, over so many seconds.</summary>
    public void SetProgress(float factor, float duration) { }
}
