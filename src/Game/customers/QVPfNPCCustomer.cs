using Engine;

namespace Game;

/// <summary>Somebody who walks through the city and may come to eat.</summary>
public sealed class QVPfNPCCustomer : Component;
