using Engine;

namespace Game;

/// <summary>Places where people wait. Place 0 is the front; with an order, who comes new stands behind the last one.</summary>
public sealed class QVCustomerWaitLine : Component
{
    public bool _waitPointHasOrder = true;

    /// <summary>None when the line is full.</summary>
    public SceneObject? OccupyPoint(SceneObject? occupyingObject) => null;
    public SceneObject? OccupyTail(SceneObject? occupyingObject) => OccupyPoint(occupyingObject);
    /// <summary>The place that a newcomer would get.</summary>
    public SceneObject? PeekPoint() => null;
    public void UnoccupyPoint(SceneObject? occupyingObject) { }
    public void ChangeOccupyingPoint(SceneObject obj, int newWaitPointIndex) { }

    public int GetOccupyedPointIndex(SceneObject? occupyingObject) => -1;
    public int GetWaitPointCount() => 0;
    public SceneObject? GetWaitPointAt(int index) => null;
    public int GetCurrentOccuypingPointCount() => 0;
    /// <summary>-1 while somebody stands there.</summary>
    public int GetEmptyPointInFrontOf(int index) => -1;
    public bool IsFull() => true;
    public SceneObject PeekRandomPoint() => Object;

    public void WaitingObject_Register(SceneObject? obj) { }
    public void WaitingObject_Unregister(SceneObject? obj) { }
    public int WaitingObject_GetCount() => 0;
    public void Cleanup() { }
}
