using Engine;

namespace Game;

/// <summary>Shares its length among its children by their weights.</summary>
public sealed class QVUILayoutFit : Component
{
    public enum _QVLayoutDirection { Horizontal = 0, Vertical = 1 }

    /// <summary>A child, its weight, and its share of the breadth.</summary>
    public readonly record struct _QVLayoutOption(float OccupyValue, float RatioOfTheOtherDirection, SceneObject ChildRectTransform);

    public float _spaceLeft, _spaceRight, _spaceTop, _spaceBottom, _gap;
    public _QVLayoutOption[] _layoutOptions = [];
    public _QVLayoutDirection _direction;

    public void ForceLayout() { }
}
