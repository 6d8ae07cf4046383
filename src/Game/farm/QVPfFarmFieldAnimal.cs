namespace Game;

/// <summary>A cage: takes the feed of its trough.</summary>
public class QVPfFarmFieldAnimal : QVPfFarmFieldBase;
