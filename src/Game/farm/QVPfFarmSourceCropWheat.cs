/*
 * Switches the wheat's visuals with each growth refresh, on once it is fully grown and off before.
 */
namespace Game;

/// <summary>Turns golden when it is ripe.</summary>
public sealed class QVPfFarmSourceCropWheat : QVPfFarmSourceCropBase
{
    QVUtilObjectOnOff[] _wheatVisual = [];

    protected override void _SetUp()
    {
        _wheatVisual = [.. Object.FindOwnRow("_wheatVisual").Select(static pair => pair.Get<QVUtilObjectOnOff>()!)];
        base._SetUp();
    }

    protected override void _OnGrowingVisualFactor(float factor)
    {
        base._OnGrowingVisualFactor(factor);
        // The factor is a size, not progress, so ripeness is asked of the growth seconds.
        bool isRipe = IsFullyGrown();
        foreach (var pair in _wheatVisual) pair.IsOn = isRipe;
    }
}
