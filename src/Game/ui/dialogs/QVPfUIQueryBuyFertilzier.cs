namespace Game;

/// <summary>Sells three fertilisers, or gives one for a video.</summary>
public sealed class QVPfUIQueryBuyFertilzier : Dialog
{
    /// <summary>Answers whether it was bought, whether the money was short, and what it is about.</summary>
    public void ShowDialogBox(
        QVFertilizerType.QVType fertilizerToBuy, bool withEffect, Action<bool, bool, QVFertilizerType.QVType>? onExit)
    {
    }

    protected override void _OnButtonExit() => DestroySelf();
}
