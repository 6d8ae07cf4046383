namespace Game;

/// <summary>A delivery box.</summary>
public class QVPfContainerBoxBase : QVPfInteractableObjectBase
{
    /// <summary>What lies on top; none for an empty box.</summary>
    public QVEntityTypeContainer PeekItemTypeInBox() =>
        Managers.Instance?.Archive.CurrentCityData()?.StockContainerBox.BoxOf(_entityID) is { } box ? box.StockOf(box.GetStockCount() - 1).EntityType : QVEntityTypeContainer.None;
}
