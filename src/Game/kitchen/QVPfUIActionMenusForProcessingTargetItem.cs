using Engine;

namespace Game;

/// <summary>Something that the machine can make; the player drags it into the queue.</summary>
public sealed class QVPfUIActionMenusForProcessingTargetItem : Component
{
    public int ItemIndex { get; set; } = -1;
    public QVEntityTypeContainer EntityType { get; private set; }

    public void SetEntityType(QVEntityTypeContainer entityType) => EntityType = entityType;
    public Image? GetIconImage() => null;
    public void Cleanup() { }
}
