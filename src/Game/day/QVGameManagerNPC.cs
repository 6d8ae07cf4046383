namespace Game;

/// <summary>Lets passers-by walk through the streets.</summary>
public sealed class QVGameManagerNPC : QVGameManagerBase
{
}
