using System.Numerics;
using Engine;

namespace Game;

/// <summary>The picture under the finger while something is dragged.</summary>
public sealed class QVPfUIActionMenusForProcessingDragItem : BehaviourProperty
{
    public Image? _imgIcon;

    public void SetEntity(QVEntityTypeContainer entityType, Vector2 iconSize) { }
    public void SetAnchoredPosition(Vector2 localPos) { }
}
