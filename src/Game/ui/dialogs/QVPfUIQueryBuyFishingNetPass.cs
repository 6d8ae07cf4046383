namespace Game;

/// <summary>Sells three casts of the net, or gives one for a video, as often as the player wants.</summary>
public sealed class QVPfUIQueryBuyFishingNetPass : Dialog
{
    /// <summary>Answers whether the money was short, and how many of each were bought.</summary>
    public void ShowDialogBox(bool withEffect, Action<bool, Dictionary<QVEntityTypeContainer, int>>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
