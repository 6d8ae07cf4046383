/*
 * Keeps the id and type of one finished thing and draws them with a picture and a remove button;
 * id 0 is an empty slot. Show changes the content, and Arrive lets the picture of the present
 * content fly in. Pointer events only go out through callbacks: the manager of the finished things
 * sets them and decides what is collected.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Something finished that waits to be collected.</summary>
public sealed class QVPfUIActionMenusForProcessingCompleteItem : Component, IPointerDown, IPointerEnter, IPointerUp
{
    public QVPfUIActionMenusForProcessingGhostForAnimation? _picture;
    public QVPfUISimpleButton? _btnRemove;

    bool _canShowTrashButton, _isArriving;

    public int ItemIndex { get; set; } = -1;
    public QVEntityTypeContainer EntityType { get; private set; }
    public ulong EntityID { get; private set; }

    public Action<QVPfUIActionMenusForProcessingCompleteItem>? OnButtonRemoveCompletedItem { get; set; }
    public Action<QVPfUIActionMenusForProcessingCompleteItem, Finger>? OnPointDownEvent { get; set; }
    public Action<QVPfUIActionMenusForProcessingCompleteItem, Finger>? OnPointEnterEvent { get; set; }
    public Action<Finger>? OnPointUpEvent { get; set; }

    /// <summary>Something that can be collected: what is still on its way from the working slot can't.</summary>
    public bool HasItem() => EntityID != 0 && !_isArriving;

    protected override void OnCreate()
    {
        _btnRemove?.OnButtonClicked = _ => OnButtonRemoveCompletedItem?.Invoke(this);
        _Refresh();
    }

    void IPointerDown.OnPointerDown(Finger finger) => OnPointDownEvent?.Invoke(this, finger);
    void IPointerEnter.OnPointerEnter(Finger finger) => OnPointEnterEvent?.Invoke(this, finger);
    /// <summary>
    /// Leaving a slot ends nothing: a sweep goes on over the next slots.
    /// </summary>
    void IPointerEnter.OnPointerExit(Finger finger) { }
    void IPointerUp.OnPointerUp(Finger finger) => OnPointUpEvent?.Invoke(finger);

    public void Show(ulong id, QVEntityTypeContainer type)
    {
        // The same id leaves all as it is, so a repeated snapshot can't cut off a picture on its
        // way. The type is taken only together with a new id.
        if (EntityID == id) return;
        (EntityID, EntityType, _isArriving) = (id, type, false);
        // A picture still gliding for the former thing must stop and go back to its place before
        // the new one is drawn in it.
        _picture?.Cleanup();
        _Refresh();
    }

    /// <summary>The picture comes from where it was made.</summary>
    public void Arrive(Vector3 from, Vector2 size, float duration, Action<ulong>? onArrived)
    {
        _isArriving = true;
        _picture?.DO_MoveAndResize(from, size, duration, () =>
        {
            // Cleared before the callback, so that HasItem already counts the thing when onArrived
            // runs.
            _isArriving = false;
            Object.Jump(1.08f);
            onArrived?.Invoke(EntityID);
        });
    }

    public void SetCanShowTrashButton(bool canShow)
    {
        if (_canShowTrashButton == canShow) return;
        _canShowTrashButton = canShow;
        _Refresh();
    }

    void _Refresh()
    {
        _picture?.SetEntity(EntityType);
        _btnRemove?.ShowObject(_canShowTrashButton && EntityID != 0);
    }
}
