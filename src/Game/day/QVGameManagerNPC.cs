namespace Game;

/// <summary>Has its place in the order of starting: so far everybody in the city is a customer or works there.</summary>
public sealed class QVGameManagerNPC : QVGameManagerBase
{
}
