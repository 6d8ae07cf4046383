namespace Game;

/// <summary>Only here can one milk. All that could stand before a cow can be hidden.</summary>
public sealed partial class QVPfFarmFieldAnimalCow : QVPfFarmFieldAnimal
{
}
