/*
 * Makes a menu parameter from an entity id and compares parameters. The operators defer to Equals
 * and CompareTo, so a change of order or equality belongs there.
 */
namespace Game;

public partial struct QVActionMenuTypeParam
{
    public QVActionMenuTypeParam(ulong entityID) =>
        (_category, _entityID) = (entityID != 0 ? QVActionMenuTypeParamCategory.EntityID : QVActionMenuTypeParamCategory.None, entityID);

    public readonly QVActionMenuTypeParamCategory Category => _category;
    /// <summary>
    /// Reads 0 unless the category is EntityID. Setting replaces the whole value, so setting 0 also
    /// turns the category to None.
    /// </summary>
    public ulong EntityID { readonly get => _category == QVActionMenuTypeParamCategory.EntityID ? _entityID : 0; set => this = new(value); }

    public void Clear() => this = None;

    public static bool operator ==(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.Equals(b);
    public static bool operator !=(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => !a.Equals(b);
    public static bool operator <(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) < 0;
    public static bool operator <=(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) <= 0;
    public static bool operator >(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) > 0;
    public static bool operator >=(QVActionMenuTypeParam a, QVActionMenuTypeParam b) => a.CompareTo(b) >= 0;
}
