/*
 * Keeps one tip box for each type of counter, not for each counter, so counters of one type share
 * theirs. The first tip creates the box, and until then GetTip answers 0. Collecting takes two
 * steps: the caller reads GetTip, then calls ResetTipAsCollected, which returns nothing and so
 * can't tell the amount afterwards.
 */
namespace Game;

/// <summary>The tips that wait in the box of each counter. Who empties a box pays them out.</summary>
public sealed partial class ArchiveCityTipBox : FileArchiveBase
{
    const int Signature = 0x200A1;

    sealed class _QVCashierDeskTipInfoData
    {
        public int TipBoxLevel = 1;
        public float TipAmount;
        public QVGameTimeData LastFreeCollectGameTime = QVGameTimeData.None;
    }

    readonly Dictionary<QVEntityTypeContainer, _QVCashierDeskTipInfoData> _tipBoxData = [];

    public float GetTip(QVEntityTypeContainer cashierDeskType) => _tipBoxData.GetValueOrDefault(cashierDeskType)?.TipAmount ?? 0;

    public void AddTip(QVEntityTypeContainer cashierDeskType, float tip, bool updateArchive)
    {
        if (!_tipBoxData.TryGetValue(cashierDeskType, out var box)) _tipBoxData[cashierDeskType] = box = new();
        box.TipAmount += tip;
        SaveIf(updateArchive);
    }

    public void ResetTipAsCollected(QVEntityTypeContainer cashierDeskType, bool updateCollectedDayAndTime, QVGameTimeData collectedGameTime, bool updateArchive)
    {
        // Without a box there is nothing to empty, so none is created and nothing is saved.
        if (!_tipBoxData.TryGetValue(cashierDeskType, out var box)) return;
        box.TipAmount = 0;
        // The box stays after collecting, with its level. Without the flag it also keeps the
        // earlier time, while the amount goes to 0 either way.
        if (updateCollectedDayAndTime) box.LastFreeCollectGameTime = collectedGameTime;
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _tipBoxData.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // Each box is read as level, amount, time and reserved part, in the order in which _OnSave
        // writes them.
        reader.ReadMap(_tipBoxData, static reader =>
        {
            var box = new _QVCashierDeskTipInfoData { TipBoxLevel = reader.ReadInt32(), TipAmount = reader.ReadSingle() };
            box.LastFreeCollectGameTime._OnLoad(reader);
            reader.ReadReserved(5);
            return box;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_tipBoxData, static (writer, box) =>
        {
            writer.Write(box.TipBoxLevel);
            writer.Write(box.TipAmount);
            box.LastFreeCollectGameTime._OnSave(writer);
            writer.WriteReserved(5);
        });
        writer.WriteReserved(5);
    }
}
