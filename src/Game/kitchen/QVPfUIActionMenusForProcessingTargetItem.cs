/*
 * Turns what a finger does on one item into a recipe popup, a click or a drag, and reports click
 * and drag through callbacks. Pressing opens the recipe; a drag closes it, hides the icon and
 * belongs to one finger until it ends. Each way to end a drag, be it the end of the drag event,
 * lifting the finger or switching the item off, leads to Cleanup, which reports the end once.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Something that the machine can make; the player drags it into the queue or clicks it. While he only holds it, it shows its recipe.</summary>
public sealed class QVPfUIActionMenusForProcessingTargetItem : Component, IPointerDown, IPointerUp, IPointerClick, IPointerDrag
{
    // Seconds: whoever holds it longer reads.
    const double _longestClick = 0.3;

    public Image? _imgIcon, _imgLock;
    public QVLocalizeWithParam? _textName;
    public SceneObject? _posIngredientListDialog;

    QVPfUIIngredientList? _uiIngredientList;
    // The finger that drags it.
    int? _activePointerId;
    bool _isLicenseLocked;
    /// <summary>
    /// In unscaled time, so the speed of the game doesn't change what counts as a click.
    /// </summary>
    double _pressedAt;

    public int ItemIndex { get; set; } = -1;
    public QVEntityTypeContainer EntityType { get; private set; }

    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDragBegin { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDrag { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem>? OnItemDragEnd { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem>? OnItemClicked { get; set; }

    public Label Name => _textName!.Object.Get<Label>()!;
    public Image? GetIconImage() => _imgIcon;

    public void SetEntityType(QVEntityTypeContainer entityType)
    {
        EntityType = entityType;
        // Only menus can be locked, so the store of acquired menus is asked for no other category.
        _isLicenseLocked = entityType.Category == QVEntityTypeContainer.QVEntityTypeContainerCategory.MenuType && !Saves.MenuPrice.IsMenuAcquired(entityType.MenuType);
        (_imgIcon!.Sprite, _imgIcon.IsGrey) = (Design.Util_IconOf(entityType), _isLicenseLocked);
        _textName!.Term = QVLocaleHandler.KeyOfEntityType(entityType);
        _ShowIcon(true);
    }

    // The recipe may be bought meanwhile.
    protected override void OnFrame()
    {
        // SetEntityType works out the lock again, so once the menu is acquired this question is no
        // longer asked.
        if (_isLicenseLocked && Saves.MenuPrice.IsMenuAcquired(EntityType.MenuType)) SetEntityType(EntityType);
    }

    void _ShowIcon(bool bShow) => (_imgIcon!.Enabled, _imgLock!.Enabled) = (bShow, bShow && _isLicenseLocked);

    void IPointerDown.OnPointerDown(Finger finger)
    {
        _pressedAt = Time.UnscaledSeconds;
        // No recipe during a drag, none while one is open, as with a second finger, and none for
        // an item without ingredients. The time above is taken in each case, because a click needs
        // it.
        if (_activePointerId is not null || _uiIngredientList is not null || Design.Util_AllIngredientFor(EntityType) is not { Count: > 0 } ingredients) return;
        _uiIngredientList = Pool.PopupObject<QVPfUIIngredientList>(QVObjectPoolItemType.QVPfUIIngredientList, null);
        _uiIngredientList?.SetListItems(EntityType, ingredients);
        _uiIngredientList?.SetPositionInCanvas(_posIngredientListDialog!.Rectangle!.Centre);
    }

    void IPointerClick.OnPointerClick(Finger finger)
    {
        // Released after 0.25 seconds it is a click, after 0.4 it was reading.
        if (Time.UnscaledSeconds - _pressedAt <= _longestClick) OnItemClicked?.Invoke(this);
    }

    void IPointerDrag.OnBeginDrag(Finger finger)
    {
        // A second finger can't take over a drag that is under way.
        if (_activePointerId is not null) return;
        _activePointerId = finger.Index;
        _RemoveIngredientList();
        _ShowIcon(false);
        OnItemDragBegin?.Invoke(this, finger.Position);
    }

    void IPointerDrag.OnDrag(Finger finger, Vector2 moved)
    {
        // Without a drag the id is null, which equals no finger.
        if (finger.Index == _activePointerId) OnItemDrag?.Invoke(this, finger.Position);
    }

    void IPointerDrag.OnEndDrag(Finger finger) => _EndDrag(finger);

    // It comes before the drop, which still names this item.
    void IPointerUp.OnPointerUp(Finger finger)
    {
        // Lifting any finger closes the recipe, but only the dragging one ends the drag. If the
        // end of the drag is announced as well, _EndDrag finds no finger any more and does
        // nothing.
        _RemoveIngredientList();
        _EndDrag(finger);
    }

    protected override void OnDisable() => Cleanup();

    void _EndDrag(Finger finger)
    {
        if (finger.Index == _activePointerId) Cleanup();
    }

    /// <summary>Ends what the player does with it.</summary>
    public void Cleanup()
    {
        _RemoveIngredientList();
        if (_activePointerId is null) return;
        // Forgotten before the callback, so a handler that leads back here, for example by
        // switching the item off, doesn't report the end twice.
        _activePointerId = null;
        _ShowIcon(true);
        OnItemDragEnd?.Invoke(this);
    }

    void _RemoveIngredientList()
    {
        // The popup may already be gone, so it is asked first. The field is emptied in either
        // case, since OnPointerDown opens no new recipe while it is set.
        if (_uiIngredientList.IsAlive()) _uiIngredientList.DestroySelf();
        _uiIngredientList = null;
    }
}
