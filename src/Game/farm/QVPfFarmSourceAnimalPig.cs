namespace Game;

public sealed class QVPfFarmSourceAnimalPig : QVPfFarmSourceAnimalBase;
