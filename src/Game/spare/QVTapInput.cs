using System.Numerics;

namespace Game;

/// <summary>A short touch and how far it slid.</summary>
public readonly record struct QVTapInput(Vector2 PressPosition, Vector2 ReleasePosition, double TapDuration, float TapDrift, double TimeStamp);
