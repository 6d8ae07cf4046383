/*
 * Finds the unit count of a box type in a dictionary that the first question builds from the
 * design list.
 */
namespace Game;

/// <summary>How many units each delivery box holds; a box that is not named holds none.</summary>
public sealed class QVStaticDataContainerBox : QVStaticDataBase
{
    public sealed class QVContainerBoxDataInfo
    {
        public QVInteractableType.QVType ContainerBoxType { get; set; }
        public int UnitCountInBox { get; set; } = 8;
    }

    Dictionary<QVInteractableType.QVType, QVContainerBoxDataInfo>? _allBoxInfoCache;

    public List<QVContainerBoxDataInfo?> _allBoxInfo { get; set; } = [];

    /// <summary>
    /// Records whose type is no container box are dropped, and the first of two for one type
    /// counts. A record that sets no count gives 8, a type without record 0.
    /// </summary>
    public int UnitCountInBox(QVInteractableType.QVType boxType) =>
        (_allBoxInfoCache ??= _allBoxInfo.Where(box => box is not null && QVInteractableType.IsTypeContainerBox(box.ContainerBoxType)).By(KeyedBy.First, box => box.ContainerBoxType))
            .GetValueOrDefault(boxType)?.UnitCountInBox ?? 0;
}
