namespace Game;

/// <summary>Scenery of a kind. It does not go back to the pool.</summary>
public sealed class QVPfEnvironmentBase : QVObjectPoolItemBase
{
    public DescriptorElement.QVEnvironmentType _environmentType;
    public DescriptorElement.QVEnvironmentType EnvironmentType => _environmentType;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();
}
