/*
 * Adds the rod type, the net type and the produce in the basket to the common record of a placed
 * object, and saves them after it.
 */
namespace Game;

using Tool = QVFishingToolType.QVType;

/// <summary>A fishing zone with its tools and the basket beside the water.</summary>
sealed class QVArchiveTypeFishingZone : QVArchiveTypeObjectDataBase
{
    internal readonly Dictionary<ulong, QVArchiveTypeFarmProduce> _fishingProduceBaskets = [];

    /// <summary>
    /// A new zone starts with the normal tools; loading replaces both.
    /// </summary>
    public Tool FishingRodType { get; set; } = Tool.FishingRod_Normal;
    public Tool FishingNetType { get; set; } = Tool.FishingNet_Normal;

    internal override void OnLoad(BinaryReader reader)
    {
        base.OnLoad(reader);
        (FishingRodType, FishingNetType) = (reader.ReadPlain<Tool>(), reader.ReadPlain<Tool>());
        reader.ReadMap(_fishingProduceBaskets, QVArchiveTypeFarmProduce._OnLoad);
        reader.ReadReserved(5);
    }

    /// <summary>
    /// The rod goes before the net, because the tuple in OnLoad reads its parts from left to right.
    /// </summary>
    internal override void OnSave(BinaryWriter writer)
    {
        base.OnSave(writer);
        writer.WritePlain(FishingRodType);
        writer.WritePlain(FishingNetType);
        writer.WriteMap(_fishingProduceBaskets, QVArchiveTypeFarmProduce._OnSave);
        writer.WriteReserved(5);
    }
}
