namespace Game;

/// <summary>The one stage of the level.</summary>
public sealed class QVStageMyGame : QVStageBase
{
}
