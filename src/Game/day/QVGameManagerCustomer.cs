namespace Game;

/// <summary>Lets customers come to the store while it is open.</summary>
public sealed class QVGameManagerCustomer : QVGameManagerBase
{
}
