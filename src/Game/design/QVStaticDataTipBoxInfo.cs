/*
 * Holds how much a tip box takes for each type of counter. InitializeData indexes the list by
 * counter type and MaxTipBoxAmountOf reads that index, so until it has run every counter gets the
 * global limit.
 */
namespace Game;

/// <summary>When the counters get their tip boxes and how much one holds.</summary>
public sealed class QVStaticDataTipBoxInfo : QVStaticDataBase
{
    public sealed class QVStaticDataTipBoxInfoData
    {
        public QVInteractableType.QVType CashierDeskType { get; set; } = QVInteractableType.QVType.Counter_FrontDesk1;
        public float MaxAmount { get; set; } = 100;
    }

    Dictionary<QVInteractableType.QVType, QVStaticDataTipBoxInfoData> _tipBoxDataCache = [];

    public int TipBoxUnlockStoreLevel { get; set; } = 3;
    public float _globalMaxTipBoxAmount { get; set; } = 100;
    public List<QVStaticDataTipBoxInfoData?> _tipBoxData { get; set; } = [];

    public static Engine.Sprite? TipBoxIcon => Icons.Of(Icons.Sign.TipBox);

    public override void InitializeData() => _tipBoxDataCache = _tipBoxData.By(KeyedBy.FirstUntilEmpty, box => box.CashierDeskType);

    /// <summary>
    /// Only a counter without an entry falls back to the global limit; an entry with MaxAmount 0
    /// keeps its 0.
    /// </summary>
    public float MaxTipBoxAmountOf(QVInteractableType.QVType cashierDeskType) => _tipBoxDataCache.GetValueOrDefault(cashierDeskType)?.MaxAmount ?? _globalMaxTipBoxAmount;
}
