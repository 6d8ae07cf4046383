/*
 * Holds the JSON converters that turn short texts of the design data into things, ingredients,
 * prices and levels. They share the base Reader, from which the converters in DesignFiles derive
 * as well. Each refuses bad input with a JsonException, to which DesignFiles.Parse adds file and
 * line.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>How things, prices and levels are written in the design data.</summary>
static class DesignText
{
    public abstract class Reader<T> : JsonConverter<T>
    {
        /// <summary>
        /// The design data is only ever read by the game.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => throw new NotSupportedException();

        /// <summary>
        /// The invariant culture makes "1.5" mean the same on every computer. Negative, infinite
        /// and unreadable numbers are refused, 0 is allowed; the second argument only completes the
        /// message.
        /// </summary>
        protected static float Number(string word, string what) =>
            float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number) && number >= 0
                ? number : throw new JsonException($"\"{word}\" is no {what}");
    }

    public sealed class PairText : Reader<QVEntityTypeContainer>
    {
        public override QVEntityTypeContainer Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Of(reader.GetString() ?? "");

        public static QVEntityTypeContainer Of(string text) =>
            QVEntityTypeContainer.TryParse(text, out var pair) ? pair : throw new JsonException($"there is no thing \"{text}\"");
    }

    public sealed class IngredientText : Reader<QVDataTypeIngredientType>
    {
        public override QVDataTypeIngredientType Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            // "FarmProduceType,Dairy_Egg x2" splits into the thing and "2". Without " x" there is
            // one word, and the count is 1.
            var words = (reader.GetString() ?? "").Split(" x");
            return new(PairText.Of(words[0]), words.Length == 1 ? 1 : (int)Number(words[1], "count"));
        }
    }

    public sealed class PriceText : Reader<QVPriceCondition>
    {
        public override QVPriceCondition Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            string text = reader.GetString() ?? "";
            var words = text.Split(' ');
            // One or two words are allowed: "ByMoney 120" gives 120, and a method alone gives an
            // amount of 0.
            if (!Enum.TryParse(words[0], out QVPurchaseMethodType.QVType method) || words.Length > 2) throw new JsonException($"\"{text}\" is no price");
            return new(method, words.Length == 1 ? 0 : Number(words[1], "price"));
        }
    }

    public sealed class LevelNumber : Reader<QVUnlockCondition>
    {
        /// <summary>
        /// Fractions, negative numbers and those beyond int are refused.
        /// </summary>
        public override QVUnlockCondition Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TryGetInt32(out int level) && level >= 0 ? new(level) : throw new JsonException("a level is a whole number from 0 on");
    }
}
