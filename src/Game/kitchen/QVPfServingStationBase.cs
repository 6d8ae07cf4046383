using Engine;

namespace Game;

/// <summary>Shows the first dishes of its pantry.</summary>
public class QVPfServingStationBase : QVPfInstallableObjectBase
{
    const float HandSeconds = 6;

    QVPfServingStationPoint[] _servingStationPoints = [];
    QVPfUITutorialTap? _hand;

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
        for (int i = 0; i < _servingStationPoints.Length; i++)
            _servingStationPoints[i].SetMenuInfo(i < menus?.Count ? menus[i] : QVEntityIdentifier.None);
    }

    public void ClearVisual() => SetVisibleMenus(null);

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        FindDishInTheWay()?.GetActionMenusForAimingTarget(VRToolBox, holdingBox);

    /// <summary>A hand shows the dish to throw away.</summary>
    public override void TryToShowTutorialHandForClick()
    {
        if (_hand.IsAlive() || FindDishInTheWay() is not { } dish) return;
        _hand = Pool.PopupObject<QVPfUITutorialTap>(QVObjectPoolItemType.QVPfUITutorialTap, null);
        _hand?.SetTapTarget(dish.Object);
        _hand?._autoDestroyTime = HandSeconds;
        _hand?.StartTutorial(0);
        QVPfUIWhatToDo.Instance?.ShowWhatToDo(QVLocaleHandler.Instance.GetLocalizedString("WhatToDoThrowAway"));
    }

    /// <summary>When nothing more fits and no order can be handed out: the one that the waiting orders need least.</summary>
    public QVPfMenuObjectBase? FindDishInTheWay()
    {
        if (!Stock.ServingStation_IsFull) return null;
        var orders = CityRecord.CustomerWaitingMenu;
        if (!orders.TryGetMissingMenu(out var missing) || missing == QVMenuType.QVType.None) return null;
        var wanted = orders.ShareOut().SelectMany(static order => order.OrderedMenu).ToList();
        return _servingStationPoints.Select(static point => point.Dish).OfType<QVPfMenuObjectBase>().MaxBy(dish =>
            CityRecord.Pantry_GetMenuQuantityTotal(dish.EntityType.MenuType) - wanted.Count(menu => menu == dish.EntityType.MenuType));
    }
}
