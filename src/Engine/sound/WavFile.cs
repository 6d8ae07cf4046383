/*
 * Turns the bytes of a RIFF/WAVE recording into a clip at the rate of SoundClip. Read walks the
 * chunks in file order: the format chunk fills the local values that the data chunk is judged and
 * decoded by, so it has to come first. The first data chunk ends the walk, by way of Samples and
 * then AtOurRate; every refusal is logged and gives null.
 */
using System.Buffers.Binary;

namespace Engine;

/// <summary>Reads recorded sounds: whole numbers of 8 to 32 bits or 32-bit floats, one or two channels, any rate.</summary>
public static class WavFile
{
    /// <summary>None when the bytes are no such recording; the log says so.</summary>
    public static SoundClip? Read(string name, ReadOnlySpan<byte> file)
    {
        // Zeros match no known kind, so data that comes before any format is refused.
        int kind = 0, channels = 0, rate = 0, bits = 0;
        if (file.Length < 12 || !file[..4].SequenceEqual("RIFF"u8) || !file[8..12].SequenceEqual("WAVE"u8)) return Refuse(name);

        for (var rest = file[12..]; rest.Length >= 8;)
        {
            uint told = BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]);
            // A chunk that claims more than is left is cut to what is there, so a recording that
            // breaks off still gives its beginning.
            var chunk = rest.Slice(8, (int)Math.Min(told, rest.Length - 8));
            if (rest[..4].SequenceEqual("fmt "u8) && chunk.Length >= 16)
            {
                kind = BinaryPrimitives.ReadUInt16LittleEndian(chunk);
                channels = BinaryPrimitives.ReadUInt16LittleEndian(chunk[2..]);
                rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
                bits = BinaryPrimitives.ReadUInt16LittleEndian(chunk[14..]);
                // The extended form names the true kind further on.
                if (kind == 0xFFFE && chunk.Length >= 26) kind = BinaryPrimitives.ReadUInt16LittleEndian(chunk[24..]);
            }
            else if (rest[..4].SequenceEqual("data"u8))
            {
                bool isKnown = (kind, bits) is (1, 8 or 16 or 24 or 32) or (3, 32);
                if (!isKnown || channels is not (1 or 2) || rate is < 1000 or > 400_000) return Refuse(name);
                return new SoundClip(name, AtOurRate(Samples(chunk, kind, bits / 8), channels, rate), channels);
            }
            // A chunk of odd length is followed by one byte of padding.
            rest = rest[Math.Min(rest.Length, 8 + chunk.Length + chunk.Length % 2)..];
        }
        return Refuse(name);
    }

    static SoundClip? Refuse(string name)
    {
        Log.Write($"{name} is no sound that can be read");
        return null;
    }

    static float[] Samples(ReadOnlySpan<byte> data, int kind, int size)
    {
        var samples = new float[data.Length / size];
        for (int i = 0; i < samples.Length; i++)
        {
            var bytes = data.Slice(i * size, size);
            // Each form ends up between -1 and 1. Bytes are unsigned with silence at 128, so 0
            // gives -1. Three bytes fill the top of an int, so that their sign bit becomes its
            // own: 00 00 80 gives -1.
            samples[i] = (kind, size) switch
            {
                (3, _) => BinaryPrimitives.ReadSingleLittleEndian(bytes),
                (_, 1) => (bytes[0] - 128) / 128f,
                (_, 2) => BinaryPrimitives.ReadInt16LittleEndian(bytes) / 32768f,
                (_, 3) => (bytes[0] << 8 | bytes[1] << 16 | bytes[2] << 24) / 2147483648f,
                _ => BinaryPrimitives.ReadInt32LittleEndian(bytes) / 2147483648f,
            };
        }
        return samples;
    }

    static float[] AtOurRate(float[] samples, int channels, int rate)
    {
        int frames = samples.Length / channels;
        if (rate == SoundClip.Rate) return samples[..(frames * channels)];
        // Counted in long, as the product can outgrow an int before the division.
        var result = new float[(int)((long)frames * SoundClip.Rate / rate) * channels];
        for (int i = 0; i < result.Length; i++)
        {
            // Where the new frame falls among the old ones: at half our rate, frame 5 falls on
            // 2.5, halfway between 2 and 3. Past the last frame, that one is held.
            double at = (double)(i / channels) * rate / SoundClip.Rate;
            int here = (int)at, next = Math.Min(here + 1, frames - 1);
            result[i] = float.Lerp(samples[here * channels + i % channels], samples[next * channels + i % channels], (float)(at - here));
        }
        return result;
    }
}
