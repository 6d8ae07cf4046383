namespace Game;

/// <summary>A kind of field.</summary>
public sealed class QVPfUIQueryFarmFieldToInstallItem : ChoiceRow;
