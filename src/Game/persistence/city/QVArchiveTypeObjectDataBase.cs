/*
 * Carries the identity, rotation type, parent zone and transform of a placed object, and their
 * place in the saved data. Derived records override OnLoad and OnSave and call these first, so the
 * common values lead each record.
 */
using System.Numerics;

namespace Game;

/// <summary>What every saved thing that stands in the city has.</summary>
public abstract class QVArchiveTypeObjectDataBase
{
    /// <summary>
    /// Position, Rotation and LocalScale read and write parts of this one value, so setting
    /// TransformValue replaces all three at once.
    /// </summary>
    QVTransformValue _transformValue;

    public QVEntityIdentifier EntityIdentifier { get; set; }
    public QVDirectionType.QVRotation RotationType { get; set; }
    public QVEntityTypeContainer ParentZoneType { get; set; }

    public QVTransformValue TransformValue { get => _transformValue; set => _transformValue = value; }
    public Vector3 Position { get => _transformValue.OriginalPosition; set => _transformValue.OriginalPosition = value; }
    public Quaternion Rotation { get => _transformValue.OriginalRotation; set => _transformValue.OriginalRotation = value; }
    public Vector3 LocalScale { get => _transformValue.OriginalScale; set => _transformValue.OriginalScale = value; }

    internal virtual void OnLoad(BinaryReader reader)
    {
        EntityIdentifier = QVEntityIdentifier._OnLoad(reader);
        RotationType = reader.ReadPlain<QVDirectionType.QVRotation>();
        ParentZoneType = reader.ReadPlain<QVEntityTypeContainer>();
        TransformValue = QVTransformValue._OnLoad(reader);
        reader.ReadReserved(3);
    }

    /// <summary>
    /// Must write the same values in the same order as OnLoad reads them, the reserved count
    /// included; otherwise everything a derived record reads afterwards is shifted.
    /// </summary>
    internal virtual void OnSave(BinaryWriter writer)
    {
        QVEntityIdentifier._OnSave(writer, EntityIdentifier);
        writer.WritePlain(RotationType);
        writer.WritePlain(ParentZoneType);
        _transformValue._OnSave(writer);
        writer.WriteReserved(3);
    }
}
