/*
 * Holds the score of the background music and has Band render it. Each SongPart is a few bars of
 * text, one line for each instrument, and variations copy an earlier part using "with" and replace
 * some lines. Static fields are set from top to bottom, so a part must stand below the one it
 * copies, or it would copy null. Play strings 17 parts together: 116 bars of eight eighths at 84
 * beats, about 331 seconds.
 */
namespace Game;

/// <summary>
/// The song of the game: a calm walk through the market that comes back to its start without a seam.
/// It stays friendly for hours because much of it is air: the tune rests as often as it sings.
/// </summary>
public static class Music
{
    // A column is an eighth of a bar: a note begins, "-" holds it, "." rests. Chords change at most every half bar.
    static readonly SongPart Morning = new()
    {
        Chords = "C  -  | F  -  | C  -  | G  -  ",
        Picking = "0 . 2 1 3 . 2 1",
        Bells = ".  .  .  .  .  .  .  .  | .  .  .  .  C6 -  -  -  | .  .  .  .  .  .  .  .  | .  .  .  .  D6 -  G5 -  ",
    };

    /// <summary>
    /// Eight bars: 16 chord columns and 64 tune columns. The seventh bar has two chords, so G
    /// enters at column 52. Drums stay at 0, which leaves the shaker alone to keep time.
    /// </summary>
    static readonly SongPart Stroll = new()
    {
        Chords = "C  -  | Am -  | Dm -  | G  -  | Em -  | Am -  | Dm G  | C  -  ",
        Picking = "0 . 2 1 3 . 2 1",
        Shaker = 1,
        Marimba = """
            .  .  E5 G5 A5 -  G5 -  | E5 -  -  -  .  .  D5 C5 | D5 -  A4 -  D5 E5 -  -  | D5 -  -  -  .  .  .  .  |
            .  .  E5 G5 B5 -  A5 -  | G5 -  E5 -  -  -  .  .  | .  D5 E5 G5 -  E5 D5 -  | C5 -  -  -  -  .  .  .
            """,
    };

    /// <summary>
    /// Keeps the chords and the shaker of Stroll. The guitar now plays on all eight eighths, and
    /// the bells enter in bars four and eight, while the marimba holds a long note.
    /// </summary>
    static readonly SongPart StrollOn = Stroll with
    {
        Picking = "0 2 1 3 2 1 3 2",
        Drums = 1,
        Marimba = """
            .  .  E5 G5 A5 -  G5 E5 | G5 -  E5 -  -  .  C5 D5 | E5 -  D5 -  A4 -  D5 -  | D5 -  -  -  .  .  G4 A4 |
            B4 -  E5 -  G5 -  B5 -  | A5 -  -  G5 E5 -  -  .  | F5 -  E5 D5 -  .  E5 D5 | C5 -  -  -  -  .  .  .
            """,
        Bells = """
            .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  | .  .  G5 -  D6 -  -  -  |
            .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  | .  .  .  .  E6 -  G6 -
            """,
    };

    /// <summary>
    /// The flute has the tune here. Bars seven and eight change chord halfway, so the keys strike
    /// twice in each of them instead of once.
    /// </summary>
    static readonly SongPart OverTheRiver = new()
    {
        Chords = "F  -  | Em -  | Dm -  | C  -  | F  -  | G6 -  | Em Am | Dm G  ",
        Picking = "0 . 1 2 . 3 . 2",
        Shaker = 1,
        Drums = 1,
        Keys = true,
        Flute = """
            A5 -  -  -  G5 -  E5 -  | G5 -  -  -  -  -  E5 D5 | F5 -  -  -  E5 -  C5 -  | E5 -  -  -  -  -  .  .  |
            A5 -  -  -  C6 -  A5 -  | B5 -  -  A5 G5 -  -  .  | G5 -  B5 -  C6 -  B5 A5 | A5 -  F5 -  G5 -  -  .
            """,
    };

    // Only guitar and bass: the ear rests before the next tune.
    static readonly SongPart Breath = new() { Chords = "Am -  | F  -  | C/E - | G  -  ", Picking = "0 . 2 1 3 . 2 ." };

    /// <summary>
    /// Without picking, shaker and drums, the bells have just the keys and the bass beneath them.
    /// Each chord lasts a whole bar, so the keys strike once a bar.
    /// </summary>
    static readonly SongPart InTheShade = new()
    {
        Chords = "Am -  | F  -  | C  -  | G  -  | Am -  | F  -  | Dm -  | G  -  ",
        Keys = true,
        Bells = """
            .  .  .  .  E6 -  -  -  | C6 -  -  -  -  -  .  .  | .  .  .  .  G5 -  E6 -  | D6 -  -  -  -  -  .  .  |
            .  .  .  .  E6 -  G6 -  | E6 -  -  -  C6 -  -  -  | .  .  A5 -  C6 -  E6 -  | D6 -  -  -  -  -  .  .
            """,
    };

    /// <summary>
    /// The flute keeps its tune from OverTheRiver. Up to bar six the marimba answers in the even
    /// bars, while the flute holds a note or rests; then it marks the chord changes, with E5 struck
    /// again as Em turns to Am.
    /// </summary>
    static readonly SongPart HomeAgain = OverTheRiver with
    {
        Picking = "0 2 1 3 2 1 3 2",
        Marimba = """
            .  .  .  .  .  .  .  .  | .  .  B4 D5 E5 -  -  -  | .  .  .  .  .  .  .  .  | .  .  G4 A4 C5 -  D5 -  |
            .  .  .  .  .  .  .  .  | .  .  .  .  .  D5 E5 G5 | E5 -  -  -  E5 -  -  -  | F5 -  -  -  D5 -  -  .
            """,
    };

    // Quick feet between shelf and counter, and time for a look out of the window at the end of each line.
    static readonly SongPart Errands = new()
    {
        Chords = "C  -  | C/E - | F  -  | G  -  | Am -  | Em -  | F  G  | C  -  ",
        Picking = "0 . 2 . 1 . 3 .",
        Shaker = 1,
        Drums = 0.7f,
        Marimba = """
            C5 .  E5 .  G5 E5 .  .  | G5 .  E5 .  C5 -  .  .  | A4 .  C5 .  F5 C5 .  .  | D5 -  -  .  .  .  A4 B4 |
            C5 .  E5 .  A5 E5 .  .  | G5 .  E5 .  B4 -  .  .  | A4 C5 E5 -  D5 -  A4 -  | C5 -  -  -  .  .  .  .
            """,
    };

    /// <summary>
    /// Chords, shaker, drums and marimba stay as in Errands. The flute adds long notes from D4 to
    /// C5 that never rise above the marimba's.
    /// </summary>
    static readonly SongPart ErrandsForTwo = Errands with
    {
        Picking = "0 . 2 1 3 . 2 1",
        Flute = """
            E4 -  -  -  G4 -  -  -  | C5 -  -  -  -  -  .  .  | A4 -  -  -  -  -  G4 -  | F4 -  -  -  D4 -  -  .  |
            E4 -  -  -  A4 -  -  -  | B4 -  -  -  G4 -  -  .  | A4 -  -  -  F4 -  -  -  | E4 -  -  -  -  -  .  .
            """,
    };

    /// <summary>
    /// The guitar plays at columns 0, 3 and 6 of a bar, in steps of three, three and two eighths.
    /// With neither shaker nor drums nothing marks the beats between.
    /// </summary>
    static readonly SongPart Clouds = new()
    {
        Chords = "F  -  | C/E - | Dm -  | Am -  | F  -  | C/E - | Dm -  | G  -  ",
        Picking = "0 . . 1 . . 2 .",
        Keys = true,
        Flute = """
            C5 -  -  -  -  -  A4 -  | G4 -  -  -  -  -  .  .  | A4 -  -  -  C5 -  D5 -  | E5 -  -  -  -  -  .  .  |
            G5 -  -  -  E5 -  C5 -  | D5 -  -  -  -  -  .  .  | F5 -  -  -  E5 -  C5 -  | D5 -  -  -  -  -  .  .
            """,
        Bells = """
            .  .  .  .  .  .  .  .  | .  .  .  .  G5 -  D6 -  | .  .  .  .  .  .  .  .  | .  .  .  .  C6 -  E6 -  |
            .  .  .  .  .  .  .  .  | .  .  .  .  .  .  G5 -  | .  .  .  .  .  .  .  .  | .  .  .  .  .  .  D6 -
            """,
    };

    /// <summary>
    /// The flute leads, and the marimba enters in the second half of the even bars, where the flute
    /// holds its last note or rests.
    /// </summary>
    static readonly SongPart Orchard = new()
    {
        Chords = "Dm -  | G  -  | C  -  | Am -  | Dm -  | Em -  | F  G  | Am -  ",
        Picking = "0 1 2 . 3 . 2 1",
        Shaker = 1,
        Flute = """
            F5 -  -  E5 D5 -  A4 -  | D5 -  -  -  -  -  .  .  | E5 -  -  D5 C5 -  G4 -  | C5 -  -  -  -  -  .  .  |
            F5 -  -  E5 F5 -  A5 -  | G5 -  -  -  E5 -  .  .  | A5 -  G5 -  F5 -  D5 -  | E5 -  -  -  -  -  .  .
            """,
        Marimba = """
            .  .  .  .  .  .  .  .  | .  .  .  .  .  A4 C5 D5 | .  .  .  .  .  .  .  .  | .  .  .  .  .  E4 G4 A4 |
            .  .  .  .  .  .  .  .  | .  .  .  .  .  .  B4 D5 | .  .  .  .  .  .  .  .  | .  .  .  .  C5 -  A4 -
            """,
    };

    /// <summary>
    /// The tune moves to the marimba, whose notes ring for a fixed time however many "-" follow.
    /// The flute line is emptied, or both would play the same tune; the marimba's own answers from
    /// Orchard are dropped.
    /// </summary>
    static readonly SongPart OrchardInBloom = Orchard with { Marimba = Orchard.Flute, Flute = "", Drums = 0.7f, Keys = true };

    /// <summary>
    /// The first four chords let the bass walk down: A2, G2, F2, E2. That is what Am/G and C/E are
    /// for, as their names choose the bass note in Band's table.
    /// </summary>
    static readonly SongPart RainOnTheRoof = new()
    {
        Chords = "Am -  | Am/G - | F -  | C/E - | Dm -  | Am -  | F  -  | G  -  ",
        Picking = "0 2 1 3 2 3 1 2",
        Marimba = """
            .  .  .  .  .  .  .  .  | .  .  .  .  E4 -  G4 -  | A4 -  -  -  -  -  .  .  | .  .  .  .  G4 -  E4 -  |
            F4 -  -  -  A4 -  D5 -  | C5 -  -  -  -  -  .  .  | .  .  A4 -  C5 -  E5 -  | D5 -  -  -  -  -  .  .
            """,
        Bells = """
            .  .  E6 -  .  .  C6 -  | .  .  .  .  .  .  .  .  | .  .  .  .  C6 -  A5 -  | .  .  .  .  .  .  .  .  |
            .  .  .  .  .  .  .  .  | .  .  E6 -  .  .  C6 -  | .  .  .  .  .  .  .  .  | .  .  .  .  G5 -  D6 -
            """,
    };

    /// <summary>
    /// Here the flute sings what the marimba played in Stroll, so the "-" now decide how long a
    /// note sounds. Its new marimba line fills the ends of bars four, six and eight.
    /// </summary>
    static readonly SongPart StrollAtDusk = Stroll with
    {
        Keys = true,
        Flute = Stroll.Marimba,
        Marimba = """
            .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  | .  .  .  .  .  .  .  .  | .  .  .  .  .  G4 A4 C5 |
            .  .  .  .  .  .  .  .  | .  .  .  .  .  .  E5 G5 | .  .  .  .  .  .  .  .  | .  .  .  .  E5 -  G4 -
            """,
    };

    /// <summary>
    /// Ends on G with no tune in the last bar. The loop then goes on with the C of Morning, over
    /// which the last notes ring out.
    /// </summary>
    static readonly SongPart Evening = new()
    {
        Chords = "C  -  | Am -  | Dm -  | G  -  ",
        Picking = "0 . 2 1 3 . 2 .",
        Shaker = 1,
        Marimba = ".  .  E5 G5 A5 -  G5 -  | E5 -  -  -  -  -  .  .  | .  .  D5 E5 A4 -  -  -  | .  .  .  .  .  .  .  .  ",
    };

    /// <summary>Five and a half minutes, left and right in turn. Busy parts and airy ones take turns.</summary>
    public static float[] Play() =>
        new Band(beatsAMinute: 84).Play(
        [
            Morning, Stroll, StrollOn, Breath, OverTheRiver, InTheShade, Errands, ErrandsForTwo, Breath,
            Clouds, Orchard, HomeAgain, RainOnTheRoof, OrchardInBloom, Breath, StrollAtDusk, Evening,
        ]);
}

/// <summary>Some bars of a song: what each instrument plays. An empty line is silence.</summary>
public sealed record SongPart
{
    /// <summary>
    /// Two columns a bar; "-" keeps the chord. This line alone sets the length of the part, so the
    /// tunes need four columns for each of its columns: a longer one would sound into the next
    /// part. A name missing from Band's table throws.
    /// </summary>
    public required string Chords { get; init; }
    /// <summary>In which order the guitar picks the four upper notes of the chord.</summary>
    public string Picking { get; init; } = "";
    /// <summary>
    /// Here "-" only takes up time, as it does for the bells: the note rings equally long without
    /// it.
    /// </summary>
    public string Marimba { get; init; } = "";
    /// <summary>
    /// Each "-" makes the note an eighth longer.
    /// </summary>
    public string Flute { get; init; } = "";
    public string Bells { get; init; } = "";
    /// <summary>
    /// Strikes all four upper notes at the start of a bar and at a chord change.
    /// </summary>
    public bool Keys { get; init; }
    /// <summary>How loud they play.</summary>
    public float Shaker { get; init; }
    /// <summary>
    /// A factor on the volume of drum and rim. Above 0 it also brings a soft bass note on the last
    /// eighth of every second bar.
    /// </summary>
    public float Drums { get; init; }
}
