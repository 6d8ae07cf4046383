using Engine;

namespace Game;

public sealed partial class QVCustomerWaitLine
{
    readonly List<int> _remainedPointIndexForRandomPeek = [];

    /// <summary>Goes through all places in a mixed order, taken or not; where the line itself is when it has none.</summary>
    public SceneObject PeekRandomPoint() =>
        GetWaitPointAt(QVEntityTypePointsByPoint.Draw(_remainedPointIndexForRandomPeek, GetWaitPointCount())) ?? Object;

    // Waiting for service, wherever they stand.
    public void WaitingObject_Register(SceneObject? obj)
    {
        if (obj is not null) _waitingObject.Add(obj);
    }

    public void WaitingObject_Unregister(SceneObject? obj)
    {
        if (obj is not null) _waitingObject.Remove(obj);
    }

    public int WaitingObject_GetCount() => _waitingObject.Count;
}
