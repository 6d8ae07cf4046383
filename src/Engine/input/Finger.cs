using System.Numerics;

namespace Engine;

/// <summary>A hovering mouse touches nothing. A finger that is cancelled goes up without having meant it.</summary>
public enum FingerPhase { Hover, Down, Move, Up, Cancel }

/// <summary>The mouse's left button is finger 0, touches count from 1.</summary>
public readonly record struct Finger(int Index, FingerPhase Phase, Vector2 Position);
