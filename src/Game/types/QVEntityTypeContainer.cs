/*
 * Wraps the members of eight enums in one comparable value, so that code can handle any kind of
 * thing without knowing its enum. The public constructors and implicit conversions pass through
 * one private constructor, which makes each zero member the same none. The typed properties read
 * the number back only for the matching category. Equality is exact, so two species of fish
 * differ; code that counts or stores goods goes through ConvertedTypeOf first. ToString and
 * TryParse form the text side, and a new category needs an enum member, constructor, conversion,
 * property and a case in both.
 */
namespace Game;

/// <summary>Names any kind of thing in the game: a category and a number within it. (0, 0) is none.</summary>
[System.Text.Json.Serialization.JsonConverter(typeof(DesignText.PairText))]
public partial struct QVEntityTypeContainer : IEquatable<QVEntityTypeContainer>, IComparable<QVEntityTypeContainer>
{
    /// <summary>
    /// ToString writes these names and TryParse reads them, so renaming a member makes text written
    /// under the old name unreadable.
    /// </summary>
    public enum QVEntityTypeContainerCategory
    {
        None = 0, FarmSourceType = 1001, FarmProduceType = 2001, FarmProcessedType = 2101, InteractableType = 3001,
        FeedType = 3901, FertilizerType = 4001, FishingToolType = 5001, MenuType = 10001,
    }

    /// <summary>
    /// Plain integers, so that one field can hold a member of whichever enum the category selects.
    /// </summary>
    int _category, _entityType;

    /// <summary>
    /// Never assigned, so it stays (0, 0), the same as default.
    /// </summary>
    public static readonly QVEntityTypeContainer None;

    /// <summary>
    /// A zero type drops its category too. Without this, a zero feed would be (3901, 0) and a zero
    /// menu (10001, 0): two values for nothing that are equal neither to each other nor to None.
    /// </summary>
    QVEntityTypeContainer(QVEntityTypeContainerCategory category, int type) => (_category, _entityType) = type == 0 ? (0, 0) : ((int)category, type);

    public QVEntityTypeContainer(QVFarmSourceType.QVType type) : this(QVEntityTypeContainerCategory.FarmSourceType, (int)type) { }
    public QVEntityTypeContainer(QVFarmProduceType.QVType type) : this(QVEntityTypeContainerCategory.FarmProduceType, (int)type) { }
    public QVEntityTypeContainer(QVFarmProcessedType.QVType type) : this(QVEntityTypeContainerCategory.FarmProcessedType, (int)type) { }
    public QVEntityTypeContainer(QVInteractableType.QVType type) : this(QVEntityTypeContainerCategory.InteractableType, (int)type) { }
    public QVEntityTypeContainer(QVFeedType.QVType type) : this(QVEntityTypeContainerCategory.FeedType, (int)type) { }
    public QVEntityTypeContainer(QVFertilizerType.QVType type) : this(QVEntityTypeContainerCategory.FertilizerType, (int)type) { }
    public QVEntityTypeContainer(QVFishingToolType.QVType type) : this(QVEntityTypeContainerCategory.FishingToolType, (int)type) { }
    public QVEntityTypeContainer(QVMenuType.QVType type) : this(QVEntityTypeContainerCategory.MenuType, (int)type) { }

    /// <summary>
    /// These conversions let an enum member stand wherever a pair is expected; the property setters
    /// and the switch in TryParse depend on them.
    /// </summary>
    public static implicit operator QVEntityTypeContainer(QVFarmSourceType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVFarmProduceType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVFarmProcessedType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVInteractableType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVFeedType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVFertilizerType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVFishingToolType.QVType type) => new(type);
    public static implicit operator QVEntityTypeContainer(QVMenuType.QVType type) => new(type);

    public readonly QVEntityTypeContainerCategory Category => (QVEntityTypeContainerCategory)_category;

    // Each is none (0) unless the pair is of its category.
    public QVFarmSourceType.QVType FarmSourceType { readonly get => (QVFarmSourceType.QVType)TypeIn(QVEntityTypeContainerCategory.FarmSourceType); set => this = value; }
    /// <summary>
    /// A setter replaces the whole pair, category included. Setting FarmProduceType on a pair that
    /// holds a menu turns it into farm produce, and setting it to 0 leaves none.
    /// </summary>
    public QVFarmProduceType.QVType FarmProduceType { readonly get => (QVFarmProduceType.QVType)TypeIn(QVEntityTypeContainerCategory.FarmProduceType); set => this = value; }
    public QVFarmProcessedType.QVType FarmProcessedType { readonly get => (QVFarmProcessedType.QVType)TypeIn(QVEntityTypeContainerCategory.FarmProcessedType); set => this = value; }
    public QVInteractableType.QVType InteractableType { readonly get => (QVInteractableType.QVType)TypeIn(QVEntityTypeContainerCategory.InteractableType); set => this = value; }
    public QVFeedType.QVType FeedType { readonly get => (QVFeedType.QVType)TypeIn(QVEntityTypeContainerCategory.FeedType); set => this = value; }
    public QVFertilizerType.QVType FertilizerType { readonly get => (QVFertilizerType.QVType)TypeIn(QVEntityTypeContainerCategory.FertilizerType); set => this = value; }
    public QVFishingToolType.QVType FishingToolType { readonly get => (QVFishingToolType.QVType)TypeIn(QVEntityTypeContainerCategory.FishingToolType); set => this = value; }
    public QVMenuType.QVType MenuType { readonly get => (QVMenuType.QVType)TypeIn(QVEntityTypeContainerCategory.MenuType); set => this = value; }

    /// <summary>
    /// A number has meaning only within its own enum, so reading it under another category must
    /// give 0 and not some unrelated member.
    /// </summary>
    readonly int TypeIn(QVEntityTypeContainerCategory category) => Category == category ? _entityType : 0;

    public readonly bool HasValue() => _category != 0 && _entityType != 0;

    /// <summary>All fish count as one kind wherever goods are counted; everything else stays what it is.</summary>
    public static QVEntityTypeContainer ConvertedTypeOf(QVEntityTypeContainer pair) =>
        QVFarmProduceType.IsTypeFish(pair.FarmProduceType) ? QVFarmProduceType.QVType.Fish_Random : pair;

    /// <summary>A box holds one kind of thing, or any mixture of fish.</summary>
    public static bool CanStoreTogetherInContainerBox(QVEntityTypeContainer a, QVEntityTypeContainer b) =>
        a.HasValue() && b.HasValue() && ConvertedTypeOf(a) == ConvertedTypeOf(b);

    /// <summary>
    /// Compares the stored pair as it is, without ConvertedTypeOf.
    /// </summary>
    public readonly bool Equals(QVEntityTypeContainer other) => _category == other._category && _entityType == other._entityType;
    public override readonly bool Equals(object? other) => other is QVEntityTypeContainer pair && Equals(pair);
    /// <summary>
    /// The product is taken before the ^, and the same two fields decide equality, so equal pairs
    /// share a hash as dictionaries require. The largest category, 10001, gives 3,970,397, far
    /// within an int.
    /// </summary>
    public override readonly int GetHashCode() => _category * 397 ^ _entityType;
    /// <summary>
    /// Orders by category first and by number only within it: a farm source (1001) comes before a
    /// menu (10001) whatever their numbers, and none comes before both.
    /// </summary>
    public readonly int CompareTo(QVEntityTypeContainer other) => (_category, _entityType).CompareTo((other._category, other._entityType));

    public static bool operator ==(QVEntityTypeContainer a, QVEntityTypeContainer b) => a.Equals(b);
    public static bool operator !=(QVEntityTypeContainer a, QVEntityTypeContainer b) => !a.Equals(b);
    public static bool operator <(QVEntityTypeContainer a, QVEntityTypeContainer b) => a.CompareTo(b) < 0;
    public static bool operator >(QVEntityTypeContainer a, QVEntityTypeContainer b) => a.CompareTo(b) > 0;

    /// <summary>Such as "FarmSourceType,Crops_Wheat", which the design data is written in too.</summary>
    public override readonly string ToString() => $"{Category},{TypeName()}";

    /// <summary>
    /// A number without a member in its enum is written as digits. None has no category of its own
    /// here and takes the last case, so its full text is "None,0", for which TryParse returns
    /// false.
    /// </summary>
    readonly string TypeName() => Category switch
    {
        QVEntityTypeContainerCategory.FarmSourceType => FarmSourceType.ToString(),
        QVEntityTypeContainerCategory.FarmProduceType => FarmProduceType.ToString(),
        QVEntityTypeContainerCategory.FarmProcessedType => FarmProcessedType.ToString(),
        QVEntityTypeContainerCategory.InteractableType => InteractableType.ToString(),
        QVEntityTypeContainerCategory.FeedType => FeedType.ToString(),
        QVEntityTypeContainerCategory.FertilizerType => FertilizerType.ToString(),
        QVEntityTypeContainerCategory.FishingToolType => FishingToolType.ToString(),
        QVEntityTypeContainerCategory.MenuType => MenuType.ToString(),
        _ => _entityType.ToString(System.Globalization.CultureInfo.InvariantCulture),
    };

    /// <summary>Reads the text form; false for anything that names no thing.</summary>
    public static bool TryParse(string text, out QVEntityTypeContainer pair)
    {
        // Set before anything can fail, so a caller that gets false finds none in the pair.
        pair = None;
        // Spaces around either part are dropped, so "FarmSourceType, Crops_Wheat" reads the same
        // as without the space. The text must not be null.
        var parts = text.Split(',', StringSplitOptions.TrimEntries);
        // Exactly two parts are accepted, and names must match in upper and lower case.
        // Enum.TryParse takes digits as well, so "1001" is read as FarmSourceType.
        if (parts.Length != 2 || !Enum.TryParse(parts[0], out QVEntityTypeContainerCategory category)) return false;
        // The category picks the enum in which the second part is looked up. For
        // "FarmSourceType,Crops_Wheat" the first case parses Crops_Wheat and the implicit
        // conversion makes the pair. If the name is unknown in that enum, the guard fails, no
        // other case fits the category, and the last one gives None.
        pair = category switch
        {
            QVEntityTypeContainerCategory.FarmSourceType when Enum.TryParse(parts[1], out QVFarmSourceType.QVType type) => type,
            QVEntityTypeContainerCategory.FarmProduceType when Enum.TryParse(parts[1], out QVFarmProduceType.QVType type) => type,
            QVEntityTypeContainerCategory.FarmProcessedType when Enum.TryParse(parts[1], out QVFarmProcessedType.QVType type) => type,
            QVEntityTypeContainerCategory.InteractableType when Enum.TryParse(parts[1], out QVInteractableType.QVType type) => type,
            QVEntityTypeContainerCategory.FeedType when Enum.TryParse(parts[1], out QVFeedType.QVType type) => type,
            QVEntityTypeContainerCategory.FertilizerType when Enum.TryParse(parts[1], out QVFertilizerType.QVType type) => type,
            QVEntityTypeContainerCategory.FishingToolType when Enum.TryParse(parts[1], out QVFishingToolType.QVType type) => type,
            QVEntityTypeContainerCategory.MenuType when Enum.TryParse(parts[1], out QVMenuType.QVType type) => type,
            _ => None,
        };
        // Also catches a second part that parses to zero: "FeedType,0" passes its guard, but the
        // constructor reduces it to (0, 0), so the answer is false.
        return pair.HasValue();
    }
}
