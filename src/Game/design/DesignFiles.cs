/*
 * Fills a QVStaticData from JSON texts, one asset to each of its fields. Load starts the reading
 * of all assets in parallel and returns when they are done; each goes through the local Read,
 * which fetches the text, and then Parse, which turns it into an object. Parse relies on the
 * shared serializer context, whose options refuse unknown fields and enum values written as
 * numbers, and whose converters handle ranges, colours and single numbers. Whatever is missing or
 * malformed ends as an InvalidDataException that names the file. A new asset needs a line in Load
 * and, if its type is new, an entry at the context as well.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine;

namespace Game;

/// <summary>
/// Reads the design data, one file for each asset. Things are written as "FarmSourceType,Crops_Wheat", ingredients with
/// their number behind ("FarmProduceType,Dairy_Egg x2"), prices as "ByMoney 120", levels as a number. A wrong name, a
/// missing bracket or an impossible number stops the load with the file, the line and the field; nothing is half loaded.
/// </summary>
public static partial class DesignFiles
{
    /// <summary>
    /// The usual way in: takes the texts from the design folder of the game's content.
    /// </summary>
    public static void Load(QVStaticData store) => Load(store, static name => ContentFiles.ReadText($"design/{name}.json"));

    /// <summary>
    /// Takes the source of the texts as a function from asset name, without folder or ending, to
    /// text, or null if there is none. It is called from several threads at once, so it must not
    /// change shared state without a lock.
    /// </summary>
    public static void Load(QVStaticData store, Func<string, string?> read)
    {
        // Each action writes a different field of the store, so they need no lock and no order
        // among themselves. At most half the processors are used: 8 give 4, while a single one
        // would give 0, which ParallelOptions doesn't allow, hence the Math.Max. Parallel.Invoke
        // wraps failures in an AggregateException; the catch passes on the first one inside, so
        // the caller gets the plain message about one file, even if several are wrong.
        try
        {
            // Side by side: at the first time the runtime has much to compile for each file, and the window waits for it. But it waits for others too.
            Parallel.Invoke(new ParallelOptions { MaxDegreeOfParallelism = Math.Max(Environment.ProcessorCount / 2, 1) },
                () => store.StoreOption = Read<QVStaticDataStoreOption>("TPX_StoreOption"),
                () => store.ColorOption = Read<QVStaticDataColorOption>("TPX_ColorOption"),
                () => store.UnlockZone = Read<QVStaticDataUnlockZone>("TPX_UnlockZone"),
                () => store.MenuInfo = Read<QVStaticDataMenuInfo>("TPX_MenuInfo"),
                () => store.MenuPriceOption = Read<QVStaticDataMenuPriceOption>("TPX_MenuPriceOption"),
                () => store.EnergyPriceInfo = Read<QVStaticDataPriceInfo>("TPX_PriceInfo"),
                () => store.TaskInfo = Read<QVStaticDataTaskInfo>("TPX_TaskInfo"),
                () => store.RaycastPriority = Read<QVStaticDataRaycastPriority>("TPX_Raycast_Priority"),
                () => store.ContainerBox = Read<QVStaticDataContainerBox>("TPX_ContainerBoxType"),
                () => store._entityFarmSource = Read<QVStaticDataEntityType>("TPX_EntityType_FarmSource"),
                () => store._entityFarmProduce = Read<QVStaticDataEntityType>("TPX_EntityType_FarmProduce"),
                () => store._entityFarmProcessed = Read<QVStaticDataEntityType>("TPX_EntityType_FarmProcessed"),
                () => store._entityFishingTool = Read<QVStaticDataEntityType>("TPX_EntityType_FishingTool"),
                () => store._entityFarmField = Read<QVStaticDataEntityType>("TPX_EntityType_FarmField"),
                () => store._entityFurnitures = Read<QVStaticDataEntityType>("TPX_EntityType_Furniture"),
                () => store._entityDecorators = Read<QVStaticDataEntityType>("TPX_EntityType_Decorator"),
                () => store._entityETC = Read<QVStaticDataEntityType>("TPX_EntityType_Etc"),
                () => store.IngredientStorage = Read<QVStaticDataIngredientStorage>("TPX_IngredientStorage"),
                () => store.StaffInfo = Read<QVStaticDataStaffInfo>("TPX_StaffInfo"),
                () => store.WorkingSpeed = Read<QVStaticDataWorkSpeed>("TPX_WorkSpeed"),
                () => store.StoreSection = Read<QVStaticDataStoreSection>("TPX_StoreSection"),
                () => store.StoreRating = Read<QVStaticDataStoreRating>("TPX_StoreRating"),
                () => store.TipBox = Read<QVStaticDataTipBoxInfo>("TPX_TipBoxInfo"),
                () => store.CustomerTalk = Read<QVStaticDataCustomerTalk>("TPX_CustomerTalk"),
                () => store.Achievements = Read<QVStaticDataAchievements>("TPX_Achievements"),
                () => store.FarmFertilizer = Read<QVStaticDataFarmFertilizer>("TPX_FertilizerType"),
                () => store.FeedType = Read<QVStaticDataFarmFeed>("TPX_FeedType"));
        }
        catch (AggregateException errors) { throw errors.InnerExceptions[0]; }

        // A missing text is an error and not an empty asset, because later code counts on each
        // table being there.
        T Read<T>(string name) where T : QVStaticDataBase => Parse<T>(name, read(name) ?? throw new InvalidDataException($"{name}.json is missing"));
    }

    /// <summary>
    /// Reads one asset from its text; the name serves only for the error message. T must be among
    /// the types listed at the Files context, because the serializer finds its reading code there.
    /// </summary>
    public static T Parse<T>(string name, string text)
    {
        // Only JsonException is translated. The converters here and in DesignText throw that type
        // for their own complaints too, so a wrong price or range is reported with its place just
        // like a missing bracket.
        try { return (T)JsonSerializer.Deserialize(text, typeof(T), files)!; }
        catch (JsonException error)
        {
            // The library's own message repeats the place; ours says it in the words of an editor.
            string reason = error.Message.Split(" Path:")[0];
            throw new InvalidDataException($"{name}.json, line {error.LineNumber + 1}, {error.Path}: {reason}", error);
        }
    }

    // Generated reading code: looking the types up at run time would cost a fifth of a second at every start.
    static readonly Files files = new(new()
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        PropertyNamingPolicy = new PlainNames(),
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false), new PointNumbers(), new ColourText(), new FiniteNumber() },
    });

    /// <summary>
    /// Each type that Load hands to Parse must be listed here, or the context has no code for it
    /// and the read fails at run time. The entity type stands here once although eight assets use
    /// it. Metadata mode is enough because the data is only read; the other mode makes faster code
    /// for writing. The enums further down are listed to give them distinct names, since several
    /// are called QVType or QVKind.
    /// </summary>
    [JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
    [JsonSerializable(typeof(QVStaticDataStoreOption))]
    [JsonSerializable(typeof(QVStaticDataColorOption))]
    [JsonSerializable(typeof(QVStaticDataUnlockZone))]
    [JsonSerializable(typeof(QVStaticDataMenuInfo))]
    [JsonSerializable(typeof(QVStaticDataMenuPriceOption))]
    [JsonSerializable(typeof(QVStaticDataPriceInfo))]
    [JsonSerializable(typeof(QVStaticDataTaskInfo))]
    [JsonSerializable(typeof(QVStaticDataRaycastPriority))]
    [JsonSerializable(typeof(QVStaticDataContainerBox))]
    [JsonSerializable(typeof(QVStaticDataEntityType))]
    [JsonSerializable(typeof(QVStaticDataIngredientStorage))]
    [JsonSerializable(typeof(QVStaticDataStaffInfo))]
    [JsonSerializable(typeof(QVStaticDataWorkSpeed))]
    [JsonSerializable(typeof(QVStaticDataStoreSection))]
    [JsonSerializable(typeof(QVStaticDataStoreRating))]
    [JsonSerializable(typeof(QVStaticDataTipBoxInfo))]
    [JsonSerializable(typeof(QVStaticDataCustomerTalk))]
    [JsonSerializable(typeof(QVStaticDataAchievements))]
    [JsonSerializable(typeof(QVStaticDataFarmFertilizer))]
    [JsonSerializable(typeof(QVStaticDataFarmFeed))]
    // The generator names its code after the last part of a type's name.
    [JsonSerializable(typeof(QVMenuType.QVType), TypeInfoPropertyName = "MenuType")]
    [JsonSerializable(typeof(QVInteractableType.QVType), TypeInfoPropertyName = "InteractableType")]
    [JsonSerializable(typeof(QVFarmProduceType.QVType), TypeInfoPropertyName = "FarmProduceType")]
    [JsonSerializable(typeof(QVFertilizerType.QVType), TypeInfoPropertyName = "FertilizerType")]
    [JsonSerializable(typeof(QVTaskType.QVType), TypeInfoPropertyName = "TaskType")]
    [JsonSerializable(typeof(QVAchievementType.QVType), TypeInfoPropertyName = "AchievementType")]
    [JsonSerializable(typeof(QVInteractableType.QVKind), TypeInfoPropertyName = "InteractableKind")]
    [JsonSerializable(typeof(QVStaffType.QVKind), TypeInfoPropertyName = "StaffKind")]
    sealed partial class Files : JsonSerializerContext;

    /// <summary>In the files the fields of an asset have no underscore before them.</summary>
    sealed class PlainNames : JsonNamingPolicy
    {
        /// <summary>
        /// "_tasks" becomes "Tasks", while a name without underscore stays as it is. A field name
        /// that begins with an underscore needs at least one more character, and no type may have
        /// both "_tasks" and "Tasks", as they would collide.
        /// </summary>
        public override string ConvertName(string name) => name[0] == '_' ? char.ToUpperInvariant(name[1]) + name[2..] : name;
    }

    /// <summary>
    /// Replaces the built-in reading of float, so it holds for the plain float fields of all
    /// assets.
    /// </summary>
    sealed class FiniteNumber : DesignText.Reader<float>
    {
        /// <summary>
        /// A number such as 1e39 lies beyond float and can come back as infinity without an error.
        /// Stopping it here keeps infinity out of later sums and comparisons.
        /// </summary>
        public override float Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TryGetSingle(out float number) && float.IsFinite(number) ? number : throw new JsonException("a number is too large");
    }

    /// <summary>
    /// Reads a range written as an array, such as [2, 5], into X = 2 and Y = 5.
    /// </summary>
    sealed class PointNumbers : DesignText.Reader<Vector2>
    {
        public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            // The reader stands on the opening bracket when this begins, and each call moves it on
            // by one token. The order of the two calls therefore decides which number is the low
            // one.
            float low = Next(ref reader), high = Next(ref reader);
            // The closing bracket must follow at once, so [2] and [2, 5, 8] are both refused. The
            // serializer also expects a converter to stop on the last token of its value, which is
            // this bracket.
            return reader.Read() && reader.TokenType == JsonTokenType.EndArray ? new(low, high) : throw Wrong;
        }

        static float Next(ref Utf8JsonReader reader) => reader.Read() && reader.TokenType == JsonTokenType.Number ? reader.GetSingle() : throw Wrong;

        /// <summary>
        /// A property and not a field, so that each failure gets an exception of its own.
        /// </summary>
        static JsonException Wrong => new("a range has two numbers");
    }

    sealed class ColourText : DesignText.Reader<Colour>
    {
        /// <summary>
        /// A text that can't be parsed stops the load instead of giving some default colour.
        /// </summary>
        public override Colour Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            Colour.TryParse(reader.GetString(), out var colour) ? colour : throw new JsonException("a colour is written as \"#rrggbb\"");
    }
}
