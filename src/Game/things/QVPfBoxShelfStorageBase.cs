/*
 * Holds at most one box and keeps a label in step with it. AddBox takes a box in and PopupBox lets
 * it go, both without touching the saved record; Store wraps AddBox for a box put here in play and
 * writes the record too. The link runs both ways, _box here and BoxShelfStorageRef on the box, and
 * both ends must be cleared when they part.
 */
using Engine;

namespace Game;

/// <summary>A place on a shelf, with a label that tells what is in its box.</summary>
public class QVPfBoxShelfStorageBase : QVPfInteractableObjectBase
{
    const float _glide = 0.5f;

    // Set by the shelf.
    public QVPfBoxShelf? BoxShelfRef;
    public int BoxShelfStorageIndex = -1;

    SceneObject? _parentBox, _rootCanvas;
    Image? _iconContents;
    Label? _textContents;
    QVPfContainerBoxBase? _box;

    public override QVCustomerWaitLine? WaitLine => BoxShelfRef?.WaitLine;

    protected override void _SetUp()
    {
        base._SetUp();
        (_parentBox, _rootCanvas) = (Object.FindOwn("_parentBox"), Object.FindOwn("_rootCanvas"));
        (_iconContents, _textContents) = (Object.FindOwn("_iconContents")?.Get<Image>(), Object.FindOwn("_textContents")?.Get<Label>());
    }

    protected override void OnEnable()
    {
        QVLocaleHandler.Instance.OnLocaleChanged += _UpdateUIContents;
        // While the place was disabled it heard of no change of language, so the label is written
        // anew.
        _UpdateUIContents();
    }

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= _UpdateUIContents;
    }

    /// <summary>The boxes leave the world with their shelf.</summary>
    public override void Cleanup()
    {
        base.Cleanup();
        if (_box.IsAlive()) _box.DestroySelf();
        _box = null;
        _UpdateUIContents();
    }

    public bool IsFull() => _box.IsAlive();

    public bool AddBox(bool isByPlayer, QVPfContainerBoxBase box, bool withEffect)
    {
        _VerifyAwake();
        if (IsFull()) return false;
        _box = box;
        // The parent comes first, because the reset that follows moves the box to the origin of
        // its parent.
        box.SetObjectParent(_parentBox ?? Object);
        box.DO_LocalReset(null, 0, withEffect ? _glide : 0, move: true, rotate: true, scale: false);
        box.EnableGravity(false);
        box.StopTrackingTransform();
        box.TryToSetInteractable(true);
        // Lift and the city's stock follow this reference to free the place when the box is taken
        // or removed.
        box.BoxShelfStorageRef = this;
        box.OnDrop(isByPlayer);
        _UpdateUIContents();
        return true;
    }

    /// <summary>Closes the box, lets it glide here and saves it.</summary>
    public bool Store(QVPfContainerBoxBase box, bool isByPlayer)
    {
        if (BoxShelfRef is not { } shelf || !AddBox(isByPlayer, box, true)) return false;
        // A harvest crate reports itself open but has no cover, so it is not recorded as closed.
        if (box.IsBoxOpened() && box.HasCover())
        {
            CityRecord.StockContainerBox.SetIsOpened(box.EntityID, false, true);
            box.CloseBox(true);
        }
        CityRecord.BoxShelf.AddBoxInShelf(shelf.EntityID, BoxShelfStorageIndex, box.EntityID, true);
        return true;
    }

    public QVPfContainerBoxBase? PeekBox() => _box.IsAlive() ? _box : null;

    /// <summary>The caller clears the box's own reference to this place.</summary>
    public QVPfContainerBoxBase? PopupBox(SceneObject? parent)
    {
        if (PeekBox() is not { } box) return null;
        // Emptied before the label is updated, so that IsFull is false by then and the canvas is
        // hidden.
        _box = null;
        box.SetObjectParent(parent);
        _UpdateUIContents();
        return box;
    }

    void _UpdateUIContents()
    {
        _rootCanvas?.SetActive(IsFull());
        if (!IsFull()) return;
        var type = _box!.PeekItemTypeInBox();
        var texts = QVLocaleHandler.Instance;
        _iconContents?.Sprite = (type.HasValue() ? Design.EntityWrapper.IconOf(type) : null) ?? Managers.Instance!.Sprites.IconEmptyContainerBox;
        // A box with 7 units of a kind that comes 12 to a box reads "7/12" below the name. The
        // second number goes by the kind, not by the box's own limit.
        _textContents?.Text = type.HasValue()
            ? $"{texts.NameOfEntityType(type)}\n{_box.GetItemCountInBox()}/{QVEntityTypeContainerUtility.GetUnitCountInBoxFor(type)}"
            : texts.GetLocalizedString("TextEmpty").ToUpperInvariant();
    }
}
