using Engine;

namespace Game;

/// <summary>What somebody carries: one thing in each hand and one at the waist.</summary>
public sealed class QVPfNPCBodyPointManager : Component
{
    public enum QVBodyPointType { None = 0, LeftHand = 1, RightHand = 2, Waist = 3 }

    public SceneObject? GetBodyPoint(QVBodyPointType bodyType) => null;
    public bool IsBodyFull(QVBodyPointType bodyType) => false;
    public bool PushObject(QVBodyPointType bodyType, QVPfTweenObjectBase obj, bool withEffect) => false;
    public QVPfTweenObjectBase? PopupObject(QVBodyPointType bodyType, SceneObject? parent) => null;
    public QVPfTweenObjectBase? PeekObject(QVBodyPointType bodyType) => null;
    /// <summary>What is carried goes back to the pool.</summary>
    public void Cleanup() { }
}
