namespace Game;

/// <summary>How a walk stands.</summary>
public enum QVStaffLocomotionState { Idle = 0, Moving = 1, Arrived = 2, Stuck = 3, Yielding = 4 }
