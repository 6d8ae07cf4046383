namespace Game;

/// <summary>Turns golden when it is ripe.</summary>
public sealed class QVPfFarmSourceCropWheat : QVPfFarmSourceCropBase;
