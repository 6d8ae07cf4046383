namespace Game;

/// <summary>What a field may grow.</summary>
public sealed class QVPfUIQueryEntityToChangeItem : ChoiceRow;
