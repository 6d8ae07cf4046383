/*
 * Pairs an action with its target, where the category tells which of the other fields counts.
 * Equality, order and hash all go over the same three fields, so values that are equal also sort
 * and hash alike.
 */
namespace Game;

/// <summary>What an action applies to: a kind of thing, one placed thing, or nothing.</summary>
public partial struct QVActionMenuTypeParam : IEquatable<QVActionMenuTypeParam>, IComparable<QVActionMenuTypeParam>
{
    public enum QVActionMenuTypeParamCategory { None = 0, EntityType = 1001, EntityID = 1011 }

    QVActionMenuTypeParamCategory _category;
    QVEntityTypeContainer _entityType;
    ulong _entityID;

    /// <summary>
    /// Never assigned, so it is the all-zero default, the same value that an omitted parameter has.
    /// </summary>
    public static readonly QVActionMenuTypeParam None;

    /// <summary>
    /// An entity type without a value gives the category None, so the result equals the None field.
    /// </summary>
    public QVActionMenuTypeParam(QVEntityTypeContainer entityType) =>
        (_category, _entityType) = (entityType.HasValue() ? QVActionMenuTypeParamCategory.EntityType : QVActionMenuTypeParamCategory.None, entityType);

    /// <summary>
    /// Setting replaces the whole value: the category is worked out anew and any entity ID goes
    /// back to 0.
    /// </summary>
    public QVEntityTypeContainer EntityType { readonly get => _entityType; set => this = new(value); }

    public readonly bool HasValue() => _category switch
    {
        QVActionMenuTypeParamCategory.EntityID => _entityID != 0,
        QVActionMenuTypeParamCategory.EntityType => _entityType.HasValue(),
        _ => false,
    };

    public readonly int CompareTo(QVActionMenuTypeParam other) => (_category, _entityType, _entityID).CompareTo((other._category, other._entityType, other._entityID));
    public readonly bool Equals(QVActionMenuTypeParam other) => CompareTo(other) == 0;
    public override readonly bool Equals(object? other) => other is QVActionMenuTypeParam param && Equals(param);
    public override readonly int GetHashCode() => HashCode.Combine(_category, _entityType, _entityID);
    public override readonly string ToString() => $"{_category},{_entityType}";
}
