namespace Game;

/// <summary>A crop, fruit tree or animal on a field.</summary>
public sealed class QVArchiveTypeFarmSource
{
    public QVFarmSourceType.QVType FarmSourceType;
    /// <summary>Kept by those who place and harvest; growth itself never changes it.</summary>
    public QVFarmSourceStatus.QVType FarmSourceStatus;
    public QVGameTimeData PlantedTime;
    /// <summary>Game seconds of growth so far.</summary>
    public float CurrentGrowthSeconds;
    public int CurrentHarvestedCount;
    /// <summary>0 or less: without limit.</summary>
    public int MaximumHarvestCount;

    /// <summary>Its last harvest is taken: it neither grows nor eats any more.</summary>
    public bool IsExhausted => MaximumHarvestCount > 0 && CurrentHarvestedCount >= MaximumHarvestCount;

    internal QVEntityTypeContainer EntityType => new(FarmSourceType);

    internal static QVArchiveTypeFarmSource _OnLoad(BinaryReader reader)
    {
        var source = new QVArchiveTypeFarmSource
        {
            FarmSourceType = reader.ReadPlain<QVFarmSourceType.QVType>(),
            FarmSourceStatus = reader.ReadPlain<QVFarmSourceStatus.QVType>(),
        };
        source.PlantedTime._OnLoad(reader);
        source.CurrentGrowthSeconds = reader.ReadSingle();
        source.CurrentHarvestedCount = reader.ReadInt32();
        source.MaximumHarvestCount = reader.ReadInt32();
        reader.ReadReserved(3);
        return source;
    }

    internal static void _OnSave(BinaryWriter writer, QVArchiveTypeFarmSource source)
    {
        writer.WritePlain(source.FarmSourceType);
        writer.WritePlain(source.FarmSourceStatus);
        source.PlantedTime._OnSave(writer);
        writer.Write(source.CurrentGrowthSeconds);
        writer.Write(source.CurrentHarvestedCount);
        writer.Write(source.MaximumHarvestCount);
        writer.WriteReserved(3);
    }
}
