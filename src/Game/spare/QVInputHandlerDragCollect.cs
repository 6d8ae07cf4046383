/*
 * Passes the begin, the moves and the end of a drag on to its listeners, and during a touch looks
 * for a collider under the finger. Its object is reported when the tag matches
 * _tagCollectingObject. Nothing is remembered between moves, so a listener of OnObjectCollecting
 * must cope with the same object coming repeatedly.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Collects the tagged things that a finger is dragged over, anew in each frame that it stays on them.</summary>
public sealed class QVInputHandlerDragCollect : QVInputHandlerBase
{
    string _tagCollectingObject = "none";

    public Action<Vector2>? OnMouseBegin, OnMouseMoving, OnMouseEnd;
    public Action<SceneObject>? OnObjectCollecting;

    public void SetCollectingObjectTag(string t) => _tagCollectingObject = t;

    protected override void _OnMoveStart(Vector2 mousePosition) => OnMouseBegin?.Invoke(mousePosition);
    protected override void _OnMoveEnd(Vector2 mousePosition) => OnMouseEnd?.Invoke(mousePosition);

    protected override void _OnMoving(float deltaTime, bool touched, Vector2 mousePosition, float xDeltaScreen, float yDeltaScreen)
    {
        if (!touched) return;
        OnMouseMoving?.Invoke(mousePosition);
        if (MyHelper.ColliderUnder(mousePosition)?.Object is { } thing && thing.Tag == _tagCollectingObject) OnObjectCollecting?.Invoke(thing);
    }
}
