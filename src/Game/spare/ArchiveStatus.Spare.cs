/*
 * Replaces the current business level experience, then saves if asked.
 */
namespace Game;

public sealed partial class ArchiveStatus
{
    public void BusinessLevel_SetCurrentExp(float exp, bool upgradeArchive)
    {
        _currentExpForBusinessLevel = exp;
        SaveIf(upgradeArchive);
    }
}
