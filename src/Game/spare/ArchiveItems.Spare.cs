/*
 * Spends one speed-up item per call; at zero nothing changes.
 */
namespace Game;

public sealed partial class ArchiveItems
{
    public bool CanUseItemSpeedUp() => _itemCountSpeedUp != 0;

    public void ConsumeItemSpeedUp()
    {
        if (_itemCountSpeedUp > 0) _itemCountSpeedUp--;
    }
}
