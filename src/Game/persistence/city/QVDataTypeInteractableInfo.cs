/*
 * Saves and restores one installed object together with the objects stored in it. Loading starts
 * at depth 0, and each entry of _storageData is read by the same private _OnLoad one level deeper;
 * _OnSave walks the same tree by passing itself as the entry writer. The fields are stored by
 * position alone, so both methods must handle them in the same order. The pose lives in a single
 * QVTransformValue, which Position, Rotation and LocalScale change piece by piece.
 */
using System.Numerics;

namespace Game;

using InteractableType = QVInteractableType.QVType;

/// <summary>An installed object of the city: furniture, a machine, a shelf, a serving station.</summary>
public sealed partial class QVDataTypeInteractableInfo
{
    /// <summary>The number of slots of a machine whose queue has no end.</summary>
    public const int EndlessQueue = int.MaxValue;

    // An installed object holds others one or two levels deep. A damaged file may claim thousands, which no stack survives.
    const int DeepestStorage = 8;

    readonly List<ulong> _childIDs = [];
    readonly Dictionary<int, QVDataTypeInteractableInfo> _storageData = [];
    QVTransformValue _transformValue;

    public ulong ItemID { get; set; }
    public QVEntityTypeContainer SelfType { get; set; }
    /// <summary>What a storage entry holds.</summary>
    public InteractableType StockInStorage { get; set; }
    public InteractableType ChildType { get; set; }
    public bool IsOpened { get; set; } = true;
    /// <summary>The slots of a machine that the player has.</summary>
    public int ProcessingQueueCount { get; set; } = EndlessQueue;
    public QVInteractableType.QVContainerSpaceType ContainerBoxSpaceType { get; set; }
    public QVDirectionType.QVRotation RotationType { get; set; }
    public QVEntityTypeContainer ParentZoneType { get; set; }
    public bool IsPlacedOnExtensionWall { get; set; }

    /// <summary>
    /// Backed by a written-out field because QVTransformValue is a struct. The three properties
    /// below must change the stored value itself, and assigning to a member of the copy that an
    /// auto-property returns does not compile.
    /// </summary>
    public QVTransformValue TransformValue { get => _transformValue; set => _transformValue = value; }
    public Vector3 Position { get => _transformValue.OriginalPosition; set => _transformValue.OriginalPosition = value; }
    public Quaternion Rotation { get => _transformValue.OriginalRotation; set => _transformValue.OriginalRotation = value; }
    public Vector3 LocalScale { get => _transformValue.OriginalScale; set => _transformValue.OriginalScale = value; }

    internal static QVDataTypeInteractableInfo _OnLoad(BinaryReader reader) => _OnLoad(reader, 0);

    static QVDataTypeInteractableInfo _OnLoad(BinaryReader reader, int depth)
    {
        // Checked before anything is read, so the recursion ends here. The outermost object has
        // depth 0 and what it stores has depth 1; depth 8 still loads, depth 9 throws.
        if (depth > DeepestStorage) throw new InvalidDataException("storages lie too deep in each other");
        // An object initializer runs its assignments in written order, so reordering these lines
        // would change which bytes go to which property.
        var info = new QVDataTypeInteractableInfo
        {
            ItemID = reader.ReadUInt64(),
            SelfType = reader.ReadPlain<QVEntityTypeContainer>(),
            StockInStorage = reader.ReadPlain<InteractableType>(),
            ChildType = reader.ReadPlain<InteractableType>(),
        };
        reader.ReadAll(info._childIDs);
        info.IsOpened = reader.ReadBoolean();
        info.ProcessingQueueCount = reader.ReadInt32();
        info.ContainerBoxSpaceType = reader.ReadPlain<QVInteractableType.QVContainerSpaceType>();
        info.RotationType = reader.ReadPlain<QVDirectionType.QVRotation>();
        info.ParentZoneType = reader.ReadPlain<QVEntityTypeContainer>();
        info.TransformValue = QVTransformValue._OnLoad(reader);
        info.IsPlacedOnExtensionWall = reader.ReadBoolean();
        // The lambda is there to hand depth + 1 to the entries; without the increase the depth
        // check would never trigger.
        reader.ReadMap(info._storageData, reader => _OnLoad(reader, depth + 1));
        reader.ReadReserved(3);
        return info;
    }

    internal static void _OnSave(BinaryWriter writer, QVDataTypeInteractableInfo info)
    {
        writer.Write(info.ItemID);
        writer.WritePlain(info.SelfType);
        writer.WritePlain(info.StockInStorage);
        writer.WritePlain(info.ChildType);
        writer.WriteAll(info._childIDs);
        writer.Write(info.IsOpened);
        writer.Write(info.ProcessingQueueCount);
        writer.WritePlain(info.ContainerBoxSpaceType);
        writer.WritePlain(info.RotationType);
        writer.WritePlain(info.ParentZoneType);
        info._transformValue._OnSave(writer);
        writer.Write(info.IsPlacedOnExtensionWall);
        writer.WriteMap(info._storageData, _OnSave);
        writer.WriteReserved(3);
    }
}
