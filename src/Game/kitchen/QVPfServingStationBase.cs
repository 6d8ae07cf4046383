/*
 * Lays a list of menus onto the station's places in order. _SetUp numbers the places and ties them
 * to the station; SetVisibleMenus then hands each its entry.
 */
namespace Game;

/// <summary>Shows the first dishes of its pantry.</summary>
public class QVPfServingStationBase : QVPfInstallableObjectBase
{
    QVPfServingStationPoint[] _servingStationPoints = [];

    protected override void _SetUp()
    {
        base._SetUp();
        _servingStationPoints = [.. Object.FindOwnRow("_servingStationPoints").Select(static place => place.Get<QVPfServingStationPoint>()!)];
        for (int i = 0; i < _servingStationPoints.Length; i++)
            (_servingStationPoints[i].PointIndex, _servingStationPoints[i].ParentServingStationRef) = (i, this);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        ClearVisual();
    }

    public int GetMaxSpaceCount() => Define.ServingStationSlotCount;

    /// <summary>Only places where something else stands now are laid anew.</summary>
    public void SetVisibleMenus(List<QVEntityIdentifier>? menus)
    {
        _VerifyAwake();
        // With 3 menus and 5 places, the last two get None; menus beyond the last place are not
        // shown. A null list makes the comparison false and so empties all.
        for (int i = 0; i < _servingStationPoints.Length; i++)
            _servingStationPoints[i].SetMenuInfo(i < menus?.Count ? menus[i] : QVEntityIdentifier.None);
    }

    public void ClearVisual() => SetVisibleMenus(null);
}
