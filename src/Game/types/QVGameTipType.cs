namespace Game;

/// <summary>Hints of the play screen; of each kind at most one waits.</summary>
public static class QVGameTipType
{
    public enum QVTipType { None = 0, OpenTheStore = 101, CloseStoreAndReview = 102, NoStock = 201 }
    public enum QVTipKind { None = 0, StoreOpenClose = 101, StockInStore = 201 }

    public static QVTipKind TipKindOf(QVTipType type) => type switch
    {
        QVTipType.OpenTheStore or QVTipType.CloseStoreAndReview => QVTipKind.StoreOpenClose,
        QVTipType.NoStock => QVTipKind.StockInStore,
        _ => QVTipKind.None,
    };
}
