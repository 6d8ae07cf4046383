namespace Game;

/// <summary>How a film of the game is played.</summary>
public sealed class QVCreativeStaticConfig : QVStaticDataBase
{
    public int QualityRenderPipelineIndex = 2;
    public bool PlayBackgroundMusic;
}
