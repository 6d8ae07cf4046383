namespace Game;

/// <summary>One file of the design data. It is read once and never changes during play.</summary>
public abstract class QVStaticDataBase
{
    /// <summary>Builds what the asset looks things up in.</summary>
    public virtual void InitializeData() { }
}
