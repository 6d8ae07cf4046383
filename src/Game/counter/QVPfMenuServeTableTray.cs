/*
 * Holds one order, either as dishes laid out on its points or as a single bag. The owner sets
 * OrderID and OrderTypeOnTray first, since the filling methods refuse an order of the wrong type.
 * Each of them clears the tray before it fills it. Popping hands dishes or bag to a new parent and
 * forgets them, so that a later Cleanup destroys only what still belongs here.
 */
using System.Numerics;
using Engine;
using static Game.AnimationCurveManager;
using static Game.DescriptorElement;
using Menu = Game.QVMenuType.QVType;

namespace Game;

/// <summary>A tray, on the hand-off table or with a customer. What lies on it belongs to it.</summary>
public sealed partial class QVPfMenuServeTableTray : QVPfMenuServeCustomerTrayOrBag
{
    // Seconds; the dishes come one after another.
    const float PopupDuration = 0.5f, MoveDuration = 0.5f, PopupInterval = 0.08f;

    /// <summary>
    /// Portions per menu, counted up in _Take and cleared wherever _forHereAllMenus is cleared, so
    /// the two agree.
    /// </summary>
    readonly Dictionary<Menu, int> _retainedMenuInfo = [];
    readonly List<QVPfMenuObjectBase> _forHereAllMenus = [];
    SceneObject _pointCenter = null!;
    SceneObject[] _pointsForMenu = [];
    QVPfDeliveryBag? _toGoDeliveryBag;

    protected override void _SetUp()
    {
        base._SetUp();
        _pointCenter = Object.FindOwn("_pointCenter") ?? Object;
        // Sorted once here; later an index into this row is enough to spread the dishes.
        _pointsForMenu = _FarthestFirst(Object.FindOwnRow("_pointsForMenu"));
    }

    /// <summary>Lays out new dishes in place of what lies there.</summary>
    public bool AddForHereMenus(Dictionary<Menu, int>? menus, bool withEffect)
    {
        if (menus is null || OrderTypeOnTray != QVCustomerOrderType.ForHere) return false;
        _VerifyAwake();
        _ClearAllMenus();
        List<Menu> portions = [];
        // One entry for each portion: counts of 2 and 1 give three. Enumerable.Repeat throws on a
        // negative count, hence the Max.
        foreach (var (menu, count) in menus) portions.AddRange(Enumerable.Repeat(menu, Math.Max(count, 0)));
        portions.Sort(_MainsFirst);
        for (int i = 0; i < portions.Count; i++)
        {
            if (Pool.PopupMenu<QVPfMenuObjectBase>(portions[i], _PlaceOf(i, portions.Count)) is not { } dish) continue;
            dish.ResetLocalTransform(false);
            // The third dish has index 2 and so a delay of 2 * 0.08 = 0.16 seconds.
            dish.DO_LocalPopup(i * PopupInterval, withEffect ? PopupDuration : 0, Vector3.One, localScaleFromZero: true);
            _Take(dish);
        }
        return portions.Count > 0;
    }

    /// <summary>Moves dishes here from where they are, in place of what lies there.</summary>
    public bool PutForHereMenus(List<QVPfMenuObjectBase>? menus, bool withEffect)
    {
        if (menus is not { Count: > 0 } || OrderTypeOnTray != QVCustomerOrderType.ForHere) return false;
        _VerifyAwake();
        // Destroys what this tray still holds, so dishes handed in must have been popped from it
        // before.
        _ClearAllMenus();
        List<QVPfMenuObjectBase> dishes = [.. menus.Where(static dish => dish.IsAlive())];
        dishes.Sort(static (a, b) => _MainsFirst(a.EntityType.MenuType, b.EntityType.MenuType));
        foreach (var dish in dishes) _Take(dish);
        _LayOut(withEffect);
        return true;
    }

    public bool PutToGoBag()
    {
        if (OrderTypeOnTray != QVCustomerOrderType.ToGo) return false;
        _VerifyAwake();
        _ClearAllMenus();
        _toGoDeliveryBag = Pool.PopupObject<QVPfDeliveryBag>(QVObjectPoolItemType.QVPfDeliveryBag, _pointCenter);
        if (_toGoDeliveryBag is not { } bag) return false;
        bag.ResetLocalTransform(false);
        bag.DO_LocalPopup(0, PopupDuration, Vector3.One, localScaleFromZero: true);
        (bag.OrderID, bag.OrderTypeOnTray) = (OrderID, QVCustomerOrderType.ToGo);
        return true;
    }

    public List<QVPfMenuObjectBase>? PopupAllForHereMenus(SceneObject? newParent)
    {
        if (_forHereAllMenus.Count == 0) return null;
        // A copy, because the tray's own list is emptied below while the caller keeps this one.
        List<QVPfMenuObjectBase> dishes = [.. _forHereAllMenus];
        foreach (var dish in dishes) dish.SetObjectParent(newParent);
        _forHereAllMenus.Clear();
        _retainedMenuInfo.Clear();
        return dishes;
    }

    public QVPfDeliveryBag? PopUpToGoBag(SceneObject? newParent)
    {
        var bag = _toGoDeliveryBag;
        bag?.SetObjectParent(newParent);
        // Forgotten without being destroyed: the bag now belongs to the caller, and _ClearAllMenus
        // can't reach it.
        _toGoDeliveryBag = null;
        return bag;
    }

    /// <summary>Moves everything to a new tray at the same place.</summary>
    public QVPfMenuServeTableTray? PopUpForHereTray(SceneObject? newParent, bool withEffect)
    {
        if (Pool.PopupObject<QVPfMenuServeTableTray>(QVObjectPoolItemType.QVPfMenuServeTableTray, newParent) is not { } tray) return null;
        (tray.OrderID, tray.OrderTypeOnTray) = (OrderID, OrderTypeOnTray);
        tray.Object.SetPose(Position, Rotation);
        tray.LocalScale = Vector3.One;
        // Needs the order type set above, or the new tray would refuse the dishes. Popping them
        // also empties this tray, so the Cleanup that follows doesn't destroy them.
        tray.PutForHereMenus(PopupAllForHereMenus(tray.Object), withEffect);
        Cleanup();
        return tray;
    }

    /// <summary>
    /// The live dictionary, not a copy: it changes when the tray is filled or cleared.
    /// </summary>
    public Dictionary<Menu, int> GetAllMenusOnTray() => _retainedMenuInfo;

    /// <summary>So much of the dishes is left; the last bite still lies there. One of them may be in his hand.</summary>
    public void ShowEaten(float left, Menu inHand)
    {
        const float Bite = 0.25f, Smallest = 0.35f;
        foreach (var dish in _forHereAllMenus)
        {
            if (!dish.IsAlive()) continue;
            bool isHeld = dish.EntityType.MenuType == inHand;
            // Only the first dish of that menu vanishes into the hand; a second portion of it
            // shrinks like the rest.
            if (isHeld) inHand = Menu.None;
            // With half left a dish on the tray goes to 0.35 + 0.65 * 0.5 = 0.675 of its size.
            dish.Object.ScaleTo(isHeld ? 0 : float.Lerp(Smallest, 1, left), Bite);
        }
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _ClearAllMenus();
    }

    void _ClearAllMenus()
    {
        foreach (var dish in _forHereAllMenus)
            if (dish.IsAlive()) dish.DestroySelf();
        if (_toGoDeliveryBag.IsAlive()) _toGoDeliveryBag.DestroySelf();
        _toGoDeliveryBag = null;
        _forHereAllMenus.Clear();
        _retainedMenuInfo.Clear();
    }

    void _Take(QVPfMenuObjectBase dish)
    {
        _forHereAllMenus.Add(dish);
        var menu = dish.EntityType.MenuType;
        _retainedMenuInfo[menu] = _retainedMenuInfo.GetValueOrDefault(menu) + 1;
    }

    void _LayOut(bool withEffect)
    {
        var hop = Managers.Instance!.AnimCurves.GetAnimationCurveFor(QVAnimationCurveType.PlaceMenuOrBagOnTray);
        // Places are used in turn and start again when they run out: with four points the fifth
        // dish shares the first.
        for (int i = 0; i < _forHereAllMenus.Count; i++)
        {
            var dish = _forHereAllMenus[i];
            dish.SetObjectParent(_PlaceOf(i, _forHereAllMenus.Count));
            dish.DO_LocalReset(null, 0, withEffect ? MoveDuration : 0, move: true, rotate: true, scale: false, yParabola: hop);
        }
    }

    /// <summary>One dish stands in the middle.</summary>
    SceneObject _PlaceOf(int index, int count) => count > 1 && _pointsForMenu.Length > 0
        ? _pointsForMenu[index % _pointsForMenu.Length] : _pointCenter;

    /// <summary>
    /// Tuples compare by rank first, then by the menu's own value, so the same order always lies
    /// the same way.
    /// </summary>
    static int _MainsFirst(Menu a, Menu b) => (_Rank(a), a).CompareTo((_Rank(b), b));

    static int _Rank(Menu menu) => QVMenuType.KindOf(menu) switch
    {
        QVMenuType.QVKind.MainFood => 0,
        QVMenuType.QVKind.Beverages => 1,
        _ => 2,
    };

    /// <summary>Few dishes spread over the whole tray: each next place is the one that is farthest from all before it.</summary>
    static SceneObject[] _FarthestFirst(SceneObject[] points)
    {
        if (points.Length < 2) return points;
        var middle = points.Aggregate(Vector3.Zero, static (sum, point) => sum + point.LocalPosition) / points.Length;
        List<SceneObject> left = [.. points], ordered = [];
        while (left.Count > 0)
        {
            // The first pick is the point farthest from the middle; after that, the one whose
            // nearest placed neighbour is farthest away. Points at x = -2, 0 and 3 have their
            // middle at 0.33, so 3 comes first, then -2 (25 against 9), then 0. Squared distances
            // rank the same as plain ones.
            var next = left.MaxBy(point => ordered.Count == 0 ? Vector3.DistanceSquared(point.LocalPosition, middle)
                : ordered.Min(placed => Vector3.DistanceSquared(point.LocalPosition, placed.LocalPosition)))!;
            left.Remove(next);
            ordered.Add(next);
        }
        return [.. ordered];
    }
}
