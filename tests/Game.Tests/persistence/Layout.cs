using System.Text;

namespace Game.Tests;

/// <summary>The bytes of a file, written out value by value: numbers little-endian, texts with their length, moments in ticks.</summary>
static class Layout
{
    public static byte[] Of(params object[] values)
    {
        List<byte> bytes = [];
        foreach (object value in values)
            bytes.AddRange(value switch
            {
                bool flag => [flag ? (byte)1 : (byte)0],
                int number => BitConverter.GetBytes(number),
                ulong id => BitConverter.GetBytes(id),
                float number => BitConverter.GetBytes(number),
                double number => BitConverter.GetBytes(number),
                DateTime moment => BitConverter.GetBytes(moment == DateTime.MinValue ? 0 : moment.Ticks | 1L << 62),
                string text => [(byte)text.Length, .. Encoding.ASCII.GetBytes(text)],
                byte[] part => part,
                _ => throw new ArgumentException($"{value}"),
            });
        return [.. bytes];
    }

    /// <summary>Places that nobody uses yet.</summary>
    public static byte[] Free(int count) => new byte[4 * count];
}
