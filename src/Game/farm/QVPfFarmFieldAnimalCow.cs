namespace Game;

/// <summary>Becomes see-through while the player milks.</summary>
public sealed class QVPfFarmFieldAnimalCow : QVPfFarmFieldAnimal;
