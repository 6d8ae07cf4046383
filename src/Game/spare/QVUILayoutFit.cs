/*
 * Sizes and places the listed children in a row or a column inside its own rectangle. This happens
 * on the first frame; after a change of size or options ForceLayout has to be called again.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shares its length among its children by their weights.</summary>
public sealed class QVUILayoutFit : Component
{
    public enum _QVLayoutDirection { Horizontal = 0, Vertical = 1 }

    /// <summary>A child, its weight, and its share of the breadth.</summary>
    public readonly record struct _QVLayoutOption(float OccupyValue, float RatioOfTheOtherDirection, SceneObject? ChildRectTransform);

    public float _spaceLeft, _spaceRight, _spaceTop, _spaceBottom, _gap;
    public _QVLayoutOption[] _layoutOptions = [];
    public _QVLayoutDirection _direction;

    protected override void OnFirstFrame() => ForceLayout();

    public void ForceLayout()
    {
        float weights = _layoutOptions.Sum(static option => option.ChildRectTransform is null ? 0 : option.OccupyValue);
        if (weights <= 0 || Object.Rectangle is not { } own) return;
        own.Pivot = Look.Middle;
        bool isRow = _direction == _QVLayoutDirection.Horizontal;
        var along = isRow ? Vector2.UnitX : Vector2.UnitY;
        var room = own.Size - new Vector2(_spaceLeft + _spaceRight, _spaceTop + _spaceBottom);
        // A room of 320 with three entries and a gap of 10 leaves 300, which weights of 1, 1 and 2
        // split into 75, 75 and 150.
        float length = Vector2.Dot(room, along) - _gap * (_layoutOptions.Length - 1);
        // The upper left corner of the free room, seen from the middle: 400 wide with 20 spared at
        // the left gives (20 - 380) / 2 = -180.
        var corner = new Vector2(_spaceLeft - _spaceRight - room.X, _spaceBottom - _spaceTop + room.Y) / 2;
        foreach (var (weight, breadth, child) in _layoutOptions)
        {
            // An entry without a child ends the row.
            if (child is null) return;
            // Across the direction a child takes its ratio of the room; below 1 it keeps to the
            // top of a row or the left of a column.
            var size = along * length * weight / weights + (Vector2.One - along) * room * breadth;
            child.Rectangle!.At(Look.Middle, corner + size * new Vector2(0.5f, -0.5f), size);
            corner += isRow ? new Vector2(size.X + _gap, 0) : new Vector2(0, -size.Y - _gap);
        }
    }
}
