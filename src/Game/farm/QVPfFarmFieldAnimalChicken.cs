namespace Game;

/// <summary>Its grown chickens lay eggs into the basket.</summary>
public sealed class QVPfFarmFieldAnimalChicken : QVPfFarmFieldAnimal;
