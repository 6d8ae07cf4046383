using System.Numerics;
using Engine;

namespace Game;

/// <summary>All that the machine can make.</summary>
public sealed class QVPfUIActionMenusForProcessingTargetManager : Component
{
    /// <summary>The item, and where the finger is.</summary>
    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDragBegin { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDrag { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDragEnd { get; set; }

    public void SetTargetItems(List<QVEntityTypeContainer> allTargetForProcessing) { }
    public int GetItemCount() => 0;
    public QVPfUIActionMenusForProcessingTargetItem? GetItemAt(int index) => null;
    public void Cleanup() { }
}
