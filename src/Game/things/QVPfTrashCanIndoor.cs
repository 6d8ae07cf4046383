namespace Game;

/// <summary>Has no lid.</summary>
public sealed class QVPfTrashCanIndoor : QVPfTrashCanBase;
