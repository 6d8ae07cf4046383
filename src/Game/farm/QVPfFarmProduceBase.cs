namespace Game;

/// <summary>A piece of the harvest.</summary>
public class QVPfFarmProduceBase : QVPfEntityBase
{
    /// <summary>The field where it lies, or whose basket holds it.</summary>
    public QVPfFarmFieldBase? ParentFarmFieldRef;

    public override void Cleanup()
    {
        base.Cleanup();
        ParentFarmFieldRef = null;
    }
}
