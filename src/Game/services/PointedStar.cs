using Engine;

namespace Game;

/// <summary>Tells when the pointer comes over its star, and when it leaves.</summary>
public sealed class PointedStar : Component, IPointerEnter
{
    public Action<bool>? OnPointed { get; set; }

    public void OnPointerEnter(Finger finger) => OnPointed?.Invoke(true);
    public void OnPointerExit(Finger finger) => OnPointed?.Invoke(false);
}
