/*
 * Finds entrance and menu waiting points for customers, and shows or hides the store through its
 * pivot, or through the store object if it has none. The pivot's own switch serves as the visible
 * state.
 */
using Engine;

namespace Game;

public sealed partial class QVPfStore
{
    QVRandomPoints? _EntrancePoints => field ??= Object.Part<QVRandomPoints>("_customerInitialEntrancePoints");
    SceneObject _Pivot => field ??= Object.Part("_pivot") ?? Object;

    public SceneObject? GetStoreRandomInitialEntrancePointForCustomer() => _EntrancePoints?.GetNextRandomPoint();

    /// <summary>
    /// With no point at that index, a random menu waiting point is used.
    /// </summary>
    public SceneObject? GetStoreMenuWaitPointForCustomer(int pointIndex) =>
        _MenuWaitingPoints?.GetPointAt(pointIndex) ?? GetStoreRandomMenuWaitPointForCustomer();

    /// <summary>With a duration it pops up from the ground.</summary>
    public void ShowStore(bool bShow, float durationShowUp)
    {
        if (IsStoreVisible() == bShow) return;
        // A pop-up still running would go on changing the scale after it is set to one below.
        Tweens.StopOf(_Pivot);
        _Pivot.SetActive(bShow);
        _Pivot.LocalScale = System.Numerics.Vector3.One;
        if (bShow && durationShowUp > 0) _Pivot.ScaleTo(1, durationShowUp).From(new System.Numerics.Vector3(1, 0, 1)).With(Ease.OutBack);
    }

    public bool IsStoreVisible() => _Pivot.IsSwitchedOn;
}
