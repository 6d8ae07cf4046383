namespace Game;

/// <summary>What an action applies to: a kind of thing, one placed thing, or nothing.</summary>
public struct QVActionMenuTypeParam : IEquatable<QVActionMenuTypeParam>, IComparable<QVActionMenuTypeParam>
{
    public enum QVActionMenuTypeParamCategory { None = 0, EntityType = 1001, EntityID = 1011 }

    QVActionMenuTypeParamCategory _category;
    QVEntityTypeContainer _entityType;
    ulong _entityID;

    public static readonly QVActionMenuTypeParam None;

    public QVActionMenuTypeParam(QVEntityTypeContainer entityType) =>
        (_category, _entityType) = (entityType.HasValue() ? QVActionMenuTypeParamCategory.EntityType : QVActionMenuTypeParamCategory.None, entityType);

    public QVActionMenuTypeParam(ulong entityID) =>
        (_category, _entityID) = (entityID != 0 ? QVActionMenuTypeParamCategory.EntityID : QVActionMenuTypeParamCategory.None, entityID);

    public readonly QVActionMenuTypeParamCategory Category => _category;
    public QVEntityTypeContainer EntityType { readonly get => _entityType; set => this = new(value); }
    public ulong EntityID { readonly get => _category == QVActionMenuTypeParamCategory.EntityID ? _entityID : 0; set => this = new(value); }

    public void Clear() => this = None;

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

    public static bool operator ==(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.Equals(b);
    public static bool operator !=(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => !a.Equals(b);
    public static bool operator <(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) < 0;
    public static bool operator <=(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) <= 0;
    public static bool operator >(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) > 0;
    public static bool operator >=(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) >= 0;
}
