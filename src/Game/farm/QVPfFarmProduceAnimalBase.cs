namespace Game;

/// <summary>Eggs, milk and meat.</summary>
public sealed class QVPfFarmProduceAnimalBase : QVPfFarmProduceBase;
