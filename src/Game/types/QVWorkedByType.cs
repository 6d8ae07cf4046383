namespace Game;

/// <summary>Who did a piece of work.</summary>
public enum QVWorkedByType { None = 0, ByPlayer = 101, ByStaff = 201, ByTool = 301 }
