namespace Game;

/// <summary>Shows how full it is.</summary>
public sealed class QVPfFarmProduceBasketMilk : QVPfFarmProduceBasketBase;
