namespace Game;

/// <summary>
/// The wallet. Everything that is earned or paid goes through the Change operations: they save and tell everybody the new
/// total, then the change. A balance is set by hand only where nobody may hear of it yet.
/// </summary>
public sealed partial class ArchiveItems : FileArchiveBase
{
    const int Signature = 0x423F34DB;
    const int FreeBytes = 13;

    readonly Dictionary<QVFertilizerType.QVType, int> _fertilizers = [];
    int _gem, _energy, _videoTicket, _itemCountSpeedUp, _notUsedAnymore;

    /// <summary>Dollars; refunds may bring it below 0.</summary>
    public float Money { get; set; }
    public int Gem { get => _gem; set => _gem = Math.Max(value, 0); }
    public int Energy { get => _energy; set => _energy = Math.Max(value, 0); }
    public int VideoTicket { get => _videoTicket; set => _videoTicket = Math.Max(value, 0); }

    /// <param name="withEffect">False where something else shows the change, such as money that flies to its counter.</param>
    public void ChangeMoney(float change, bool withEffect = true)
    {
        Money += change;
        Save();
        Messages.MoneyChanged.Send(Money);
        if (withEffect) Messages.MoneyEarningEffect.Send(change);
    }

    public void ChangeEnergy(int change, bool withEffect = true)
    {
        Energy += change;
        Save();
        Messages.EnergyChanged.Send(Energy);
        if (withEffect) Messages.EnergyEarningEffect.Send(change);
    }

    public void ChangeGem(int change)
    {
        Gem += change;
        Save();
        Messages.GemChanged.Send(Gem);
        Messages.GemEarningEffect.Send(change);
    }

    public void ChangeVideoTicket(int change)
    {
        VideoTicket += change;
        Save();
        Messages.VideoTicketChanged.Send();
    }

    public void SetItemSpeedUpCount(int count) => _itemCountSpeedUp = count;

    public int GetFertilizerCount(QVFertilizerType.QVType type) => _fertilizers.GetValueOrDefault(type);

    public void AddFertilizer(QVFertilizerType.QVType type, int amount, bool updateArchive)
    {
        _fertilizers[type] = GetFertilizerCount(type) + amount;
        SaveIf(updateArchive);
    }

    /// <summary>Takes as many as there are, up to the amount, and says how many.</summary>
    public int ConsumeFertilizer(QVFertilizerType.QVType type, int amount, bool updateArchive)
    {
        if (!_fertilizers.TryGetValue(type, out int owned)) return 0;
        int taken = Math.Min(owned, amount);
        _fertilizers[type] = owned - taken;
        SaveIf(updateArchive);
        return taken;
    }

    protected override void _OnClear()
    {
        base._OnClear();
        (Money, _gem, _energy, _videoTicket, _itemCountSpeedUp, _notUsedAnymore) = (0, 0, 0, 0, 0, 0);
        _fertilizers.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        for (int i = 0; i < FreeBytes; i++) reader.ReadByte();
        Money = (float)reader.ReadDouble();
        (Gem, Energy, VideoTicket) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        _itemCountSpeedUp = reader.ReadInt32();
        reader.ReadMap(_fertilizers);
        _notUsedAnymore = reader.ReadInt32();
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        for (int i = 0; i < FreeBytes; i++) writer.Write((byte)0);
        writer.Write((double)Money);
        writer.Write(_gem);
        writer.Write(_energy);
        writer.Write(_videoTicket);
        writer.Write(_itemCountSpeedUp);
        writer.WriteMap(_fertilizers);
        writer.Write(_notUsedAnymore);
        writer.WriteReserved(4);
    }
}
