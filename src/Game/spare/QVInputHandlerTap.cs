/*
 * Passes each tap's position on to whoever has set OnTap.
 */
using System.Numerics;

namespace Game;

public sealed class QVInputHandlerTap : QVInputHandlerBase
{
    public Action<Vector2>? OnTap;

    protected override void _OnTap(Vector2 mousePosition) => OnTap?.Invoke(mousePosition);
}
