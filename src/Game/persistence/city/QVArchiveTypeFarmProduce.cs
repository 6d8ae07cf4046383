namespace Game;

/// <summary>A harvested thing or a fish that lies on a field or in a basket.</summary>
public sealed record QVArchiveTypeFarmProduce(QVFarmProduceType.QVType FarmProduceType, QVTransformValue TransformValue)
{
    internal static QVArchiveTypeFarmProduce _OnLoad(BinaryReader reader)
    {
        var produce = new QVArchiveTypeFarmProduce(reader.ReadPlain<QVFarmProduceType.QVType>(), QVTransformValue._OnLoad(reader));
        reader.ReadReserved(3);
        return produce;
    }

    internal static void _OnSave(BinaryWriter writer, QVArchiveTypeFarmProduce produce)
    {
        writer.WritePlain(produce.FarmProduceType);
        produce.TransformValue._OnSave(writer);
        writer.WriteReserved(3);
    }
}
