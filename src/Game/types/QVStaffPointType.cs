namespace Game;

/// <summary>Where somebody of the staff stands at a thing: at work, waiting beside it, or only come to see it.</summary>
public enum QVStaffPointType { None = -1, Working = 0, Ready = 1, Visiting = 2 }
