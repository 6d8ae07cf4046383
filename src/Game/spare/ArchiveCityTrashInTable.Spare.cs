/*
 * Tells whether a table holds trash; missing or empty data gives false.
 */
namespace Game;

public sealed partial class ArchiveCityTrashInTable
{
    public bool HasTrashInTable(ulong tableID) => TrashesDataOfTable(tableID) is { Count: > 0 };
}
