using Engine;

namespace Game;

/// <summary>Tells its owner what was dropped here: the dragged object, this one, and the finger.</summary>
public sealed class QVDropRelay : Component, IPointerDrop
{
    public Action<SceneObject, SceneObject, Finger>? OnItemDropped { get; set; }

    void IPointerDrop.OnDrop(Finger finger, SceneObject dragged) => OnItemDropped?.Invoke(dragged, Object, finger);
}
