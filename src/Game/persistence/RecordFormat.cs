using System.Runtime.CompilerServices;

namespace Game;

/// <summary>
/// How all records lie in their files: little-endian, a kind and a version first, collections as a count and their
/// entries. No memory is set aside for a count that a file claims: a wrong one meets the end of the file.
/// </summary>
static class RecordFormat
{
    public const int Version = 1;

    public static bool HasHeader(this BinaryReader reader, int signature) => reader.ReadInt32() == signature && reader.ReadInt32() == Version;

    public static void WriteHeader(this BinaryWriter writer, int signature)
    {
        writer.Write(signature);
        writer.Write(Version);
    }

    /// <summary>A number, an enumeration or a pair of numbers.</summary>
    public static T ReadPlain<T>(this BinaryReader reader) where T : unmanaged
    {
        if (typeof(T) == typeof(bool)) return Unsafe.BitCast<bool, T>(reader.ReadBoolean());
        if (typeof(T) == typeof(float)) return Unsafe.BitCast<float, T>(reader.ReadSingle());
        if (typeof(T) == typeof(ulong)) return Unsafe.BitCast<ulong, T>(reader.ReadUInt64());
        return Unsafe.SizeOf<T>() == 4 ? Unsafe.BitCast<int, T>(reader.ReadInt32()) : Unsafe.BitCast<long, T>(reader.ReadInt64());
    }

    public static void WritePlain<T>(this BinaryWriter writer, T value) where T : unmanaged
    {
        if (typeof(T) == typeof(bool)) writer.Write(Unsafe.BitCast<T, bool>(value));
        else if (typeof(T) == typeof(float)) writer.Write(Unsafe.BitCast<T, float>(value));
        else if (Unsafe.SizeOf<T>() == 4) writer.Write(Unsafe.BitCast<T, int>(value));
        else writer.Write(Unsafe.BitCast<T, long>(value));
    }

    public static DateTime ReadDate(this BinaryReader reader) => DateTime.FromBinary(reader.ReadInt64());

    public static void WriteDate(this BinaryWriter writer, DateTime utc) => writer.Write(utc.ToBinary());

    /// <summary>Places that records keep free for later versions.</summary>
    public static void WriteReserved(this BinaryWriter writer, int count)
    {
        for (int i = 0; i < count; i++) writer.Write(0);
    }

    public static void ReadReserved(this BinaryReader reader, int count)
    {
        for (int i = 0; i < count; i++) reader.ReadInt32();
    }

    /// <summary>A repeated key keeps the value that was read last.</summary>
    public static void ReadMap<TKey, TValue>(this BinaryReader reader, Dictionary<TKey, TValue> map, Func<BinaryReader, TValue> read) where TKey : unmanaged
    {
        map.Clear();
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            var key = reader.ReadPlain<TKey>();
            map[key] = read(reader);
        }
    }

    public static void ReadMap<TKey, TValue>(this BinaryReader reader, Dictionary<TKey, TValue> map) where TKey : unmanaged where TValue : unmanaged =>
        reader.ReadMap(map, ReadPlain<TValue>);

    public static void WriteMap<TKey, TValue>(this BinaryWriter writer, Dictionary<TKey, TValue> map, Action<BinaryWriter, TValue> write) where TKey : unmanaged
    {
        writer.Write(map.Count);
        foreach (var (key, value) in map)
        {
            writer.WritePlain(key);
            write(writer, value);
        }
    }

    public static void WriteMap<TKey, TValue>(this BinaryWriter writer, Dictionary<TKey, TValue> map) where TKey : unmanaged where TValue : unmanaged =>
        writer.WriteMap(map, WritePlain);

    public static void ReadAll<T>(this BinaryReader reader, ICollection<T> things, Func<BinaryReader, T> read)
    {
        things.Clear();
        for (int left = reader.ReadInt32(); left > 0; left--) things.Add(read(reader));
    }

    public static void ReadAll<T>(this BinaryReader reader, ICollection<T> things) where T : unmanaged => reader.ReadAll(things, ReadPlain<T>);

    public static void WriteAll<T>(this BinaryWriter writer, ICollection<T> things, Action<BinaryWriter, T> write)
    {
        writer.Write(things.Count);
        // Only a list that is known as one goes through its things without allocating.
        if (things is List<T> list)
            foreach (var thing in list) write(writer, thing);
        else
            foreach (var thing in things) write(writer, thing);
    }

    public static void WriteAll<T>(this BinaryWriter writer, ICollection<T> things) where T : unmanaged => writer.WriteAll(things, WritePlain);
}
