namespace Game;

using Tool = QVFishingToolType.QVType;

/// <summary>A fishing zone with its tools and the basket beside the water.</summary>
sealed class QVArchiveTypeFishingZone : QVArchiveTypeObjectDataBase
{
    internal readonly Dictionary<ulong, QVArchiveTypeFarmProduce> _fishingProduceBaskets = [];
    Tool _fishingRodType = Tool.FishingRod_Normal, _fishingNetType = Tool.FishingNet_Normal;

    internal override void OnLoad(BinaryReader reader)
    {
        base.OnLoad(reader);
        (_fishingRodType, _fishingNetType) = (reader.ReadPlain<Tool>(), reader.ReadPlain<Tool>());
        reader.ReadMap(_fishingProduceBaskets, QVArchiveTypeFarmProduce._OnLoad);
        reader.ReadReserved(5);
    }

    internal override void OnSave(BinaryWriter writer)
    {
        base.OnSave(writer);
        writer.WritePlain(_fishingRodType);
        writer.WritePlain(_fishingNetType);
        writer.WriteMap(_fishingProduceBaskets, QVArchiveTypeFarmProduce._OnSave);
        writer.WriteReserved(5);
    }
}
