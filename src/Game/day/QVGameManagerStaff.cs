namespace Game;

/// <summary>Knows the hired staff of the running city.</summary>
public sealed class QVGameManagerStaff : QVGameManagerBase
{
}
