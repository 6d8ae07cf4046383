/*
 * Finds the places of a shelf among its scene parts, numbers them, and hands on to them what
 * happens to the whole shelf: cleanup, relocation, hiding and interaction. The boxes are held by
 * the places, so questions about room are put to them. _storages is empty until _SetUp has run,
 * hence _VerifyAwake before the lookups.
 */
using Engine;

namespace Game;

/// <summary>Furniture for delivery boxes, one on each of its places. The saved record of what stands where is the callers'.</summary>
public sealed partial class QVPfBoxShelf : QVPfInstallableObjectBase
{
    QVPfBoxShelfStorageBase[] _storages = [];
    SceneObject? _rootRaycastBlocker, _staffPoint;
    bool _isStorageShowing = true;

    protected override void _SetUp()
    {
        _storages = [.. Object.FindOwnRow("_storages").Select(static place => place.Get<QVPfBoxShelfStorageBase>()!)];
        // The index is the position in the row. Store writes it into the city's record, so
        // reordering the row would make saved numbers mean other places.
        for (int i = 0; i < _storages.Length; i++) (_storages[i].BoxShelfRef, _storages[i].BoxShelfStorageIndex) = (this, i);
        (_rootRaycastBlocker, _staffPoint) = (Object.FindOwn("_rootRaycastBlocker"), Object.FindOwn("_staffPoint"));
        base._SetUp();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        foreach (var place in _storages) place.Cleanup();
    }

    public int GetStorageCount()
    {
        _VerifyAwake();
        return _storages.Length;
    }

    /// <summary>
    /// With four places, 0 to 3 give a place while -1 and 4 give null, so a -1 from
    /// FindEmptyStorageIndex may be passed in.
    /// </summary>
    public QVPfBoxShelfStorageBase? GetStorageOf(int plateIndex) => plateIndex >= 0 && plateIndex < GetStorageCount() ? _storages[plateIndex] : null;
    /// <summary>-1 when every place has its box.</summary>
    public int FindEmptyStorageIndex()
    {
        _VerifyAwake();
        return Array.FindIndex(_storages, static place => !place.IsFull());
    }

    /// <summary>Whoever of the staff comes for one of its boxes gives up.</summary>
    public override void OnRelocatingStart()
    {
        base.OnRelocatingStart();
        // A box that is not reserved is left as it is, and an empty place is skipped.
        foreach (var place in _storages) place.PeekBox()?.ReleaseReserveForStaff();
    }

    public override SceneObject? Occupier_GetStaffPoint(QVStaffPointType pointType)
    {
        _VerifyAwake();
        return _staffPoint ?? base.Occupier_GetStaffPoint(pointType);
    }

    public override void ShowAllStorages(bool bShow)
    {
        if (_isStorageShowing == bShow) return;
        _isStorageShowing = bShow;
        foreach (var place in _storages) place.ShowObject(bShow);
    }

    public override void TryToSetInteractable(bool interactable)
    {
        base.TryToSetInteractable(interactable);
        _rootRaycastBlocker?.SetActive(interactable);
        foreach (var place in _storages) place.TryToSetInteractable(interactable);
    }
}
