using System.Numerics;

namespace Game;

/// <summary>A stroke over the screen. The velocity is in units of the screen a second.</summary>
public readonly record struct QVSwipeInput(int InputId, Vector2 StartPosition, Vector2 PreviousPosition, Vector2 EndPosition, Vector2 SwipeDirection,
    float SwipeVelocity, float TravelDistance, double SwipeDuration, float SwipeSameness);
