namespace Game;

/// <summary>Lids that clap, for boxes whose template has them.</summary>
public partial class QVPfContainerBoxBase
{
    public void StartBoxEffect() => Object.Get<QVPfContainerBoxEffect>()?.StartEffect();
    public void StopBoxEffect() => Object.Get<QVPfContainerBoxEffect>()?.StopEffect();
}
