/*
 * Pairs an entity's id with its type, for use as a comparable value and in saves. Equality, the
 * operators and the hash look at the id alone, while IsEntityValid also asks for a type.
 */
namespace Game;

/// <summary>One thing of the city: its id and what it is. Two with the same id are the same thing.</summary>
public readonly struct QVEntityIdentifier(ulong id, QVEntityTypeContainer type) : IEquatable<QVEntityIdentifier>
{
    public static readonly QVEntityIdentifier None = default;

    public ulong EntityID { get; } = id;
    public QVEntityTypeContainer EntityType { get; } = type;

    public bool IsEntityValid() => EntityID != 0 && EntityType.HasValue();

    public bool Equals(QVEntityIdentifier other) => EntityID == other.EntityID;
    public override bool Equals(object? other) => other is QVEntityIdentifier identifier && Equals(identifier);
    /// <summary>
    /// Must rest on the id alone, as Equals does: id 7 with two different types is equal, and equal
    /// values need equal hashes to be found in a dictionary.
    /// </summary>
    public override int GetHashCode() => EntityID.GetHashCode();
    public static bool operator ==(QVEntityIdentifier left, QVEntityIdentifier right) => left.Equals(right);
    public static bool operator !=(QVEntityIdentifier left, QVEntityIdentifier right) => !left.Equals(right);

    internal static QVEntityIdentifier _OnLoad(BinaryReader reader) => new(reader.ReadUInt64(), reader.ReadPlain<QVEntityTypeContainer>());

    internal static void _OnSave(BinaryWriter writer, QVEntityIdentifier identifier)
    {
        writer.Write(identifier.EntityID);
        writer.WritePlain(identifier.EntityType);
    }
}
