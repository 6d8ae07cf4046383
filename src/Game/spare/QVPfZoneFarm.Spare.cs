namespace Game;

public sealed partial class QVPfZoneFarm
{
    public Dictionary<ulong, QVPfFarmFieldBase> GetAllFarmFields() => _farmFields;
    public QVPfFarmFieldBase? GetFarmField(ulong id) => _farmFields.GetValueOrDefault(id);
}
