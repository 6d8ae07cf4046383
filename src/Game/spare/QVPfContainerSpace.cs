/*
 * Holds things as a stack spread over places: the first lies in the first place, and only the last
 * can be taken. LayOutFor fixes the kind and makes the places with PlaceOf, TryToPushInventoryItem
 * fills them in order, and taking the last thing out with TryToPopupInventoryItem clears kind and
 * places again. Places set by hand are kept throughout.
 */
using System.Numerics;
using Engine;
using Space = Game.QVInteractableType.QVContainerSpaceType;
using Thing = Game.QVInteractableType.QVType;

namespace Game;

/// <summary>Places in a fixed pattern for as many things of one kind as a delivery box holds.</summary>
public sealed class QVPfContainerSpace : BehaviourProperty
{
    // Columns, rows and the metres between them.
    static readonly Dictionary<Space, (int Across, int Deep, float Step)> grids = new()
    {
        [Space.Space1x1] = (1, 1, 0),
        [Space.Space2x2Narrow] = (2, 2, 0.19f), [Space.Space2x2Medium] = (2, 2, 0.26f), [Space.Space2x2Wide] = (2, 2, 0.33f),
        [Space.Space3x3Narrow] = (3, 3, 0.15f), [Space.Space3x3Medium] = (3, 3, 0.175f), [Space.Space3x3Wide] = (3, 3, 0.2f),
        [Space.Space4x2Narrow] = (4, 2, 0.1f), [Space.Space4x2Medium] = (4, 2, 0.15f), [Space.Space4x2Wide] = (4, 2, 0.2f),
        [Space.Space4x3Narrow] = (4, 3, 0.1f), [Space.Space4x3Medium] = (4, 3, 0.15f), [Space.Space4x3Wide] = (4, 3, 0.2f),
    };

    /// <summary>
    /// Eight pairs, the second of each pair PairHeight above the first.
    /// </summary>
    const int PairedPlaces = 16;
    const float PairHeight = 0.05f;

    /// <summary>Places set by hand, in place of the pattern.</summary>
    public SceneObject[] _spacePoints = [];
    public Vector3 _localOffset;

    /// <summary>
    /// Runs alongside _items: the thing at index i lies in the place at index i.
    /// </summary>
    readonly List<SceneObject> _spaces = [];
    readonly List<QVPfInteractableObjectBase> _items = [];

    public Space SpaceType { get; private set; }
    public Thing CurrentInventoryItemType { get; private set; }
    public IReadOnlyList<SceneObject> Spaces => _spaces;

    protected override void OnCreate()
    {
        Object.LocalPosition = _localOffset;
        _spaces.AddRange(_spacePoints);
    }

    /// <summary>
    /// Call it while nothing is inside, since it destroys the old places but leaves _items alone.
    /// With places set by hand it returns before recording kind or pattern.
    /// </summary>
    public void LayOutFor(Thing itemType, Space spaceType)
    {
        if (_spacePoints.Length > 0) return;
        (CurrentInventoryItemType, SpaceType) = (itemType, spaceType);
        int count = spaceType == Space.None ? 0 : QVEntityTypeContainerUtility.GetUnitCountInBoxFor(itemType);
        foreach (var place in _spaces) place.Destroy();
        _spaces.Clear();
        for (int i = 0; i < count; i++)
        {
            var (at, heading) = PlaceOf(spaceType, i, count);
            _spaces.Add(new($"Space_{i + 1}(Clone)", Object) { LocalPosition = at, LocalEuler = new(0, heading, 0) });
        }
    }

    /// <summary>Where the place lies and how it is turned. A pattern that is larger than the count lays out nothing.</summary>
    public static (Vector3 At, float Heading) PlaceOf(Space type, int index, int count)
    {
        // A 2x2 pattern with a count of 3 puts everything at the origin; with a count of 6 the
        // first four get the pattern and the last two the origin.
        if (grids.TryGetValue(type, out var grid)) return count < grid.Across * grid.Deep || index >= grid.Across * grid.Deep ? default : (OnGrid(grid, index), 0);
        if (type == Space.SpaceIngredient8Set)
            return count < PairedPlaces || index >= PairedPlaces ? default : (OnGrid((3, 4, 0.15f), index / 2) with { Y = index % 2 * PairHeight }, 0);
        if (type is < Space.SpaceCircle12Narrow or > Space.SpaceCircle12Wide) return default;
        // Round the middle, looking at it.
        var (sin, cos) = MathF.SinCos(Maths.ToRadians(90 + 30 * index));
        // The circle types must have successive enum values, as their distance sets the radius:
        // 0.12 for the narrow one, 0.22 for the next. Index 0 lies at +Z, index 3 at -X, and 12
        // would meet 0 again.
        var at = new Vector3(cos, 0, sin) * (0.12f + 0.1f * (type - Space.SpaceCircle12Narrow));
        return (at, Maths.Heading(-at));
    }

    /// <summary>
    /// Centres the grid on the origin, row by row from +Z. In 4x2 with step 0.2, index 5 is column
    /// 1, row 1: X = (1 - 1.5) * 0.2 = -0.1 and Z = (0.5 - 1) * 0.2 = -0.1.
    /// </summary>
    static Vector3 OnGrid((int Across, int Deep, float Step) grid, int index) =>
        new((index % grid.Across - (grid.Across - 1) / 2f) * grid.Step, 0, ((grid.Deep - 1) / 2f - index / grid.Across) * grid.Step);

    public bool CanPushItem(Thing pushItemType) => pushItemType != Thing.None
        && (CurrentInventoryItemType == Thing.None || _spaces.Count == 0 || pushItemType == CurrentInventoryItemType && !IsFull());

    public bool IsEmpty() => _items.Count == 0;
    /// <summary>
    /// Without places it is never full, and things go straight onto the object.
    /// </summary>
    public bool IsFull() => _spaces.Count > 0 && _items.Count >= _spaces.Count;
    public int GetRemainedSpaceCount() => Math.Max(_spaces.Count - _items.Count, 0);
    public int GetCurrentOccupyCount() => _items.Count;
    public QVPfInteractableObjectBase? PeekInventoryItem() => _items is [.., var top] ? top : null;

    public bool TryToPushInventoryItem(QVPfInteractableObjectBase item)
    {
        // IsFull is asked again because CanPushItem skips it while no kind is fixed.
        if (!CanPushItem(item.EntityType.InteractableType) || IsFull()) return false;
        // The count before adding is the index of the next free place.
        item.SetObjectParent(_spaces.Count > 0 ? _spaces[_items.Count] : Object);
        _items.Add(item);
        return true;
    }

    public QVPfInteractableObjectBase? PopupInventoryItem(SceneObject? parent)
    {
        if (PeekInventoryItem() is not { } top) return null;
        _items.RemoveAt(_items.Count - 1);
        if (parent is not null) top.SetObjectParent(parent);
        return top;
    }

    /// <summary>Glides to the origin of its new parent. An empty space takes any kind again.</summary>
    public QVPfInteractableObjectBase? TryToPopupInventoryItem(SceneObject? parent, bool withEffect)
    {
        if (PopupInventoryItem(parent) is not { } top) return null;
        if (parent is not null && withEffect) top.DO_LocalReset(null, 0, 0.5f, move: true, rotate: true, scale: false);
        // Comes after the thing has moved to its new parent, because this destroys the places.
        if (IsEmpty()) LayOutFor(Thing.None, Space.None);
        return top;
    }

    public void Cleanup()
    {
        // Things go before the places they hang on; some may have been destroyed elsewhere
        // already.
        foreach (var item in _items)
            if (item.IsAlive()) item.DestroySelf();
        _items.Clear();
        LayOutFor(Thing.None, Space.None);
    }
}
