using System.Numerics;

namespace Game;

/// <summary>One event of a pointer: -1 is the mouse, touches have their own ids. Devices fill in what they can measure.</summary>
public readonly record struct QVPointerInput(bool Contact, int InputId, Vector2 Position,
    Vector2? Tilt = null, float? Pressure = null, Vector2? Radius = null, float? Twist = null);
