/*
 * Turns a written score into stereo samples that can be played as a loop. Play lays the parts end
 * to end, and PlayPart reads their lines column by column: an eighth for a tune, half a bar for a
 * chord. Once renders a note the first time it is needed, and Put mixes it into the shared buffers
 * left and right. Play must therefore create both buffers before the first note; room, overlap and
 * loudness follow after the last.
 */
using Engine;

namespace Game;

/// <summary>Plays a song from its score, each instrument at its place between left and right.</summary>
public sealed class Band(float beatsAMinute)
{
    /// <summary>The song is long and has no very high tones: every second sample is enough.</summary>
    public const int Step = 2;
    /// <summary>
    /// Samples a second on each side. Played at SoundClip.Rate instead, the result of Play would
    /// run twice as fast and an octave higher.
    /// </summary>
    public const int Rate = SoundClip.Rate / Step;

    const float RoomSeconds = 1.4f;

    // The bass note, then four notes for the guitar and the keys.
    static readonly Dictionary<string, string[]> chords = new()
    {
        ["C"] = ["C3", "G3", "A3", "D4", "E4"],
        ["C/E"] = ["E2", "G3", "C4", "D4", "G4"],
        ["Am"] = ["A2", "E3", "G3", "C4", "E4"],
        ["Am/G"] = ["G2", "E3", "A3", "C4", "E4"],
        ["Dm"] = ["D3", "F3", "A3", "C4", "D4"],
        ["Em"] = ["E2", "G3", "B3", "D4", "G4"],
        ["F"] = ["F2", "A3", "C4", "E4", "G4"],
        ["G"] = ["G2", "F3", "A3", "C4", "D4"],
        ["G6"] = ["G2", "G3", "B3", "D4", "E4"],
    };

    /// <summary>
    /// In seconds: a beat has two eighths, so 60 / 2 / beats. At 84 beats that is about 0.357.
    /// </summary>
    readonly float eighth = 30 / beatsAMinute;
    readonly Random hand = new(5);                       // nobody plays like a clock
    readonly Dictionary<(string, float), float[]> played = new();
    float[] left = [], right = [];

    /// <summary>The whole song as a loop, left and right in turn.</summary>
    public float[] Play(SongPart[] song)
    {
        int bars = 0;
        foreach (var part in song) bars += Columns(part.Chords).Length / 2;
        int length = (int)(bars * 8 * eighth * Rate);
        // Five seconds beyond the loop leave space for notes and echoes that ring on. A note
        // reaching even further makes AsSpan in Put throw.
        left = new float[length + 5 * Rate];
        right = new float[left.Length];

        float start = 0;
        foreach (var part in song)
        {
            PlayPart(part, start);
            start += Columns(part.Chords).Length * 4 * eighth;
        }
        SoundFinish.AddRoom(left, 0.16f, RoomSeconds, size: 2.1f, Rate);
        SoundFinish.AddRoom(right, 0.16f, RoomSeconds, size: 2.3f, Rate);

        // What rings on after the last bar belongs over the first.
        var samples = new float[length * 2];
        for (int i = 0; i < left.Length; i++)
        {
            // The remainder folds the tail back: frame length + 10 is added to frame 10. It needs
            // a song of at least one bar, or length is zero.
            samples[i % length * 2] += left[i];
            samples[i % length * 2 + 1] += right[i];
        }
        // Comes after the folding, because the overlap changes the loudness that is measured.
        SoundFinish.Level(samples, SoundFinish.MusicLoudness, channels: 2, Rate);
        return samples;
    }

    void PlayPart(SongPart part, float start)
    {
        PlayChords(part, start);
        Sing(part.Marimba, start, (pitch, _) => Once("marimba", pitch, s => s.Marimba(pitch, hold: 1.4f)), 0.55f, side: 0.15f);
        // The flute sounds as long as it is held, so the length is part of its key; marimba and
        // bell ignore it.
        Sing(part.Flute, start, (pitch, seconds) => Once($"flute {seconds}", pitch, s => s.Blow(pitch, seconds)), 0.2f, side: -0.2f);
        Sing(part.Bells, start, (pitch, _) => Once("bell", pitch, s => s.Bell(pitch, hold: 1.6f)), 0.16f, side: 0.45f);
    }

    void PlayChords(SongPart part, float start)
    {
        var halves = Columns(part.Chords);
        var picking = Columns(part.Picking);
        var chord = chords["C"];
        for (int column = 0; column < halves.Length * 4; column++)
        {
            float at = start + column * eighth;
            // A chord column covers four eighths. In "Dm G" the G starts at column 4 and gets the
            // strong bass note there, not the weak one.
            bool changes = column % 4 == 0 && halves[column / 4] != "-";
            if (changes) chord = chords[halves[column / 4]];

            if (column % 8 == 0 || changes) Bass(chord[0], at, 0.36f);
            else if (column % 8 == 4) Bass(chord[0], at, 0.22f);
            else if (column % 16 == 15 && part.Drums > 0) Bass(chord[0], at, 0.14f);

            if (picking.Length > 0 && picking[column % 8] != ".")
            {
                // Digits 0 to 3 choose chord[1] to chord[4], as chord[0] is the bass: in C, "2" is
                // D4.
                float pitch = PitchOf(chord[1 + picking[column % 8][0] - '0']);
                Put(Once("guitar", pitch, s => s.String(pitch, hold: 1.2f)), at, column % 4 == 0 ? 0.28f : 0.21f, side: -0.35f);
            }
            if (part.Keys && (changes || column % 8 == 0))
                for (int note = 1; note <= 4; note++)
                {
                    float pitch = PitchOf(chord[note]);
                    Put(Once("keys", pitch, s => s.Keys(pitch)), at + note * 0.018f, 0.13f, side: 0.3f);
                }

            bool isFirstOfPair = column % 2 == 0, isBackbeat = column % 4 == 2, isOne = column % 8 == 0;
            // The second value of the key is no pitch here: 0 and 1 keep the short and the long
            // stroke apart.
            if (part.Shaker > 0)
                Put(Once("shaker", column % 2, s => s.Rush(6500, 7500, isFirstOfPair ? 0.05f : 0.08f, width: 0.8f, rise: 0.4f)),
                    at, part.Shaker * (isBackbeat ? 0.55f : 0.32f), side: 0.4f);
            // Leaves the rest of the column out, so anything that should sound without drums
            // belongs above.
            if (part.Drums == 0) continue;
            if (isOne || column % 8 == 5) Put(Once("drum", 0, s => s.Slide(95, 55, 0.16f, rise: 0.05f)), at, part.Drums * (isOne ? 0.4f : 0.2f), side: 0);
            if (isBackbeat) Put(Once("rim", 0, s => s.Wood(Note.G5, hold: 0.6f)), at, part.Drums * 0.13f, side: -0.1f);
        }
    }

    void Bass(string note, float at, float volume)
    {
        float pitch = PitchOf(note);
        Put(Once("bass", pitch, s => s.Bass(pitch)), at, volume, side: 0);
    }

    // One voice of the score. The instrument is told the pitch and how long the note is held.
    void Sing(string line, float start, Func<float, float, float[]> instrument, float volume, float side)
    {
        var columns = Columns(line);
        for (int column = 0; column < columns.Length; column++)
        {
            if (columns[column] is "." or "-") continue;
            // Counts the note and the "-" after it, across bar lines too: "E5 - - - ." is held for
            // four eighths.
            int held = 1;
            while (column + held < columns.Length && columns[column + held] == "-") held++;
            Put(instrument(PitchOf(columns[column]), held * eighth), start + column * eighth, volume * (column % 4 == 0 ? 1 : 0.85f), side);
        }
    }

    void Put(float[] note, float at, float volume, float side)
    {
        // Every second eighth comes a little late: that makes it stroll instead of march.
        bool late = (int)MathF.Round(at / eighth) % 2 == 1;
        // At 84 beats the odd eighths come 0.05 seconds late. Chance adds at most 0.008 seconds
        // and never makes a note early.
        float human = at + (late ? 0.14f * eighth : 0) + 0.008f * hand.NextSingle();
        int from = (int)(human * Rate);
        volume *= 0.9f + 0.2f * hand.NextSingle();
        // The squares of both sides add up to volume squared, so a note keeps its power wherever
        // it stands. Side runs from -1, left, to 1, right; beyond that the root is NaN.
        float toLeft = volume * MathF.Sqrt((1 - side) / 2), toRight = volume * MathF.Sqrt((1 + side) / 2);
        var ontoLeft = left.AsSpan(from, note.Length);
        var ontoRight = right.AsSpan(from, note.Length);
        for (int i = 0; i < note.Length; i++)
        {
            ontoLeft[i] += note[i] * toLeft;
            ontoRight[i] += note[i] * toRight;
        }
    }

    float[] Once(string instrument, float pitch, Func<SoundSketch, SoundSketch> play)
    {
        // On a hit play is not called, so whatever changes the sound must be in the key. The array
        // is shared by all repeats and must not be written to.
        if (played.TryGetValue((instrument, pitch), out var samples)) return samples;
        return played[(instrument, pitch)] = Thin(play(new SoundSketch()));
    }

    static float[] Thin(SoundSketch sketch)
    {
        float[] full = sketch.Raw();
        var note = new float[full.Length / Step];
        // The mean of two samples softens tones too high for the halved rate. An odd last sample
        // is dropped.
        for (int i = 0; i < note.Length; i++) note[i] = (full[i * Step] + full[i * Step + 1]) / 2;
        return note;
    }

    static string[] Columns(string line) =>
        line.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>A4 is 440 hertz; the scores only use the white keys.</summary>
    static float PitchOf(string note)
    {
        // Counts half tones above C. A4 gives 9 - 9 + 0 = 0 and so 440; C4 gives -9 and about
        // 261.6.
        int key = note[0] switch { 'C' => 0, 'D' => 2, 'E' => 4, 'F' => 5, 'G' => 7, 'A' => 9, _ => 11 };
        return 440 * MathF.Pow(2, (key - 9 + 12 * (note[1] - '4')) / 12f);
    }
}
