namespace Game;

/// <summary>Brings what the player has ordered.</summary>
public sealed class QVGameManagerOrder : QVGameManagerBase
{
}
