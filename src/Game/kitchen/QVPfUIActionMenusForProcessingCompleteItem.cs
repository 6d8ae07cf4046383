using Engine;

namespace Game;

/// <summary>Something finished that waits to be collected.</summary>
public sealed class QVPfUIActionMenusForProcessingCompleteItem : Component
{
    public int ItemIndex { get; set; } = -1;
    public QVEntityTypeContainer EntityType { get; private set; }
    /// <summary>With an id but no type it is kept free for what is still flying here.</summary>
    public ulong EntityID { get; private set; }

    public bool HasItem() => EntityID != 0 && EntityType.HasValue();
}
