namespace Game;

/// <summary>Everything about the people who work in the store.</summary>
public sealed class QVPfUIOrderAppPageStaff : QVPfUIOrderAppPageBase;
