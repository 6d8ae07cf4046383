/*
 * Reads a desk's tip box level, which is 1 without data.
 */
namespace Game;

public sealed partial class ArchiveCityTipBox
{
    public int GetTipBoxLevel(QVEntityTypeContainer cashierDeskType) => _tipBoxData.GetValueOrDefault(cashierDeskType)?.TipBoxLevel ?? 1;
}
