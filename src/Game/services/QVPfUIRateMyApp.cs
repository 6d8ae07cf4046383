using Engine;

namespace Game;

/// <summary>Asks once how the player likes the game.</summary>
public sealed class QVPfUIRateMyApp : Component
{
    /// <summary>Answers whether the player gave stars, and how many.</summary>
    public void ShowDialogBox(bool withEffect, Action<bool, int>? onExit) { }
}
