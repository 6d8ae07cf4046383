namespace Game;

public class QVPfFarmSourceFruitsBase : QVPfFarmSourceBase;
