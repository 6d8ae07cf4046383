namespace Game;

/// <summary>Knows every thing that stands or lies in the running city.</summary>
public sealed class QVGameManagerStock : QVGameManagerBase
{
}
