namespace Game;

/// <summary>Shows the first dishes of its pantry.</summary>
public class QVPfServingStationBase : QVPfInstallableObjectBase
{
    const int MaxSpaceCount = 8;

    public int GetMaxSpaceCount() => MaxSpaceCount;
    public void SetVisibleMenus(List<QVEntityIdentifier>? menus) { }
    public void ClearVisual() { }
}
