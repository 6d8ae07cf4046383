/*
 * Keeps one place in line with the identifier it was last given: SetMenuInfo removes the old dish,
 * takes a new one from the pool and shows the plate when there is none. The station sets its index
 * and itself first, as both are copied into the dish.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A place of a serving station: a dish, or an empty plate.</summary>
public sealed partial class QVPfServingStationPoint : Component
{
    const float PopupSeconds = 0.25f;

    // Set by the station.
    public int PointIndex = -1;
    public QVPfServingStationBase? ParentServingStationRef;

    QVPfMenuObjectBase? _curMenuObject;
    QVEntityIdentifier _curMenuInfo;

    SceneObject _Pivot => field ??= Object.Part("_pivot") ?? Object;
    SceneObject? _EmptyPlate => field ??= Object.Part("_emptyPlate");

    public void SetMenuInfo(QVEntityIdentifier menu)
    {
        // The same dish stays, so repeated calls do not play its popup again.
        if (_curMenuInfo == menu) return;
        _curMenuInfo = menu;
        _curMenuObject?.DestroySelf();
        _curMenuObject = menu.IsEntityValid() ? Pool.PopupMenu<QVPfMenuObjectBase>(menu.EntityType.MenuType, _Pivot) : null;
        // The plate also appears if the pool gave no dish for a valid menu.
        _EmptyPlate?.SetActive(_curMenuObject is null);
        if (_curMenuObject is not { } dish) return;
        dish.ResetLocalTransform(includeScale: true);
        (dish.EntityID, dish.ParentServingStationRef, dish.IndexInServingStation) = (menu.EntityID, ParentServingStationRef, PointIndex);
        dish.TryToSetInteractable(true);
        dish.DO_LocalPopup(0, PopupSeconds, Vector3.One, localScaleFromZero: true);
    }
}
