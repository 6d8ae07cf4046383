/*
 * Holds the contents of one box as a stack in a list whose end is the top: pushing appends,
 * popping takes from the end, and a thing can also be taken out by its identifier. The type shown
 * for the box follows from the stack while there is something in it, and from a remembered value
 * once it is empty. Loading and saving extend the base record and must go through the same values
 * in the same order.
 */
namespace Game;

/// <summary>A delivery box with the things in it, the last one on top.</summary>
public sealed class QVArchiveTypeContainerBox : QVArchiveTypeObjectDataBase
{
    readonly List<QVEntityIdentifier> _allStocks = [];
    QVEntityTypeContainer _stockType;

    /// <summary>What lies on top; an empty box still knows what it came with.</summary>
    public QVEntityTypeContainer StockType
    {
        // With A pushed first and B after it this gives B's type, and A's once B is popped. Only
        // an empty list falls back to the field, which pushing and popping leave alone.
        get => _allStocks is [.., var top] ? top.EntityType : _stockType;
        set => _stockType = value;
    }

    public QVInteractableType.QVContainerSpaceType ContainerBoxSpaceType { get; set; }
    public bool IsOpened { get; set; }

    public int GetStockCount() => _allStocks.Count;

    public QVEntityIdentifier StockOf(int index) => index >= 0 && index < _allStocks.Count ? _allStocks[index] : QVEntityIdentifier.None;

    /// <summary>Takes the top one out.</summary>
    public QVEntityIdentifier PopupStock()
    {
        if (_allStocks.Count == 0) return QVEntityIdentifier.None;
        var top = _allStocks[^1];
        _allStocks.RemoveAt(_allStocks.Count - 1);
        return top;
    }

    /// <summary>Takes this one out, wherever it lies.</summary>
    public bool PopupStockID(QVEntityIdentifier stock)
    {
        // Searched from the top down, so of equal entries the uppermost goes; the things above it
        // keep their order.
        int index = _allStocks.LastIndexOf(stock);
        if (index >= 0) _allStocks.RemoveAt(index);
        return index >= 0;
    }

    public bool PushStock(QVEntityIdentifier stock)
    {
        if (!stock.IsEntityValid()) return false;
        _allStocks.Add(stock);
        return true;
    }

    internal override void OnLoad(BinaryReader reader)
    {
        base.OnLoad(reader);
        StockType = reader.ReadPlain<QVEntityTypeContainer>();
        reader.ReadAll(_allStocks, QVEntityIdentifier._OnLoad);
        ContainerBoxSpaceType = reader.ReadPlain<QVInteractableType.QVContainerSpaceType>();
        IsOpened = reader.ReadBoolean();
        reader.ReadReserved(3);
    }

    internal override void OnSave(BinaryWriter writer)
    {
        base.OnSave(writer);
        // The getter's value is written: the top one's type, or the remembered one when the box is
        // empty. OnLoad puts it into the remembered field, so it shows again when the loaded box
        // is emptied.
        writer.WritePlain(StockType);
        writer.WriteAll(_allStocks, QVEntityIdentifier._OnSave);
        writer.WritePlain(ContainerBoxSpaceType);
        writer.Write(IsOpened);
        writer.WriteReserved(3);
    }
}
