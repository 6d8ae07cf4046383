namespace Game;

/// <summary>A bed or an orchard: takes water, and its soil shows it.</summary>
public class QVPfFarmFieldCropAndFruitsBase : QVPfFarmFieldBase;
