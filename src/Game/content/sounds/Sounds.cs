/*
 * Declares the game's sounds as static fields, each a recipe of SoundSketch calls kept in a
 * lambda. Sound wraps a recipe with room and levelling, and Add enters the clip in one shared
 * list, which All shows and Prepare walks. PitchNow looks a clip up in two sets: touches play up
 * to 4 percent faster, voices up to 12, and a clip in neither at exactly 1. Field initializers run
 * from top to bottom, so the list must stand above the clips and the sets below them. A new clip
 * that shall vary must also be named in a set.
 */
using System.Runtime.CompilerServices;
using Engine;
using static Game.Note;
using static Game.Vowel;

namespace Game;

/// <summary>
/// Every sound of the game. Most are heard many times a day, so they are short, soft and from one scale:
/// rising means yes, falling means no, wood is for things, bells are for luck.
/// </summary>
public static partial class Sounds
{
    // In decibels below full scale: what the hand does a thousand times lies just over the music, luck may sing out.
    const float Daily = -24, Usual = -21, Rare = -18;

    /// <summary>
    /// Must stay above the first clip. Each clip's initializer calls Add, which writes here, and
    /// initializers run in the order of the text; further down, this would still be null at the
    /// first Add and the whole class would fail to load.
    /// </summary>
    static readonly List<SoundClip> all = new();

    /// <summary>
    /// The live list under a read-only type, not a copy. Clips stand in the order in which their
    /// initializers ran, so here BGMMain comes first and LoopWheelSpin after the stars.
    /// </summary>
    public static IReadOnlyList<SoundClip> All => all;

    /// <summary>How fast a clip is played this time: no two real touches sound the same, and no two customers or cows.</summary>
    public static float PitchNow(SoundClip clip) =>
        1 + (touches.Contains(clip) ? 0.04f : voices.Contains(clip) ? 0.12f : 0) * Random.Shared.NextSingle();

    /// <summary>Has the short sounds made on workers, so that the first click is heard at once.</summary>
    public static void Prepare()
    {
        // Reading the list makes the field initializers run first, so it is already filled when
        // the loop begins. BGMMain is passed over because it comes from Music.Play and is no short
        // sketch; another long track would need the same exception. Nothing may call Add while
        // this loop runs, since changing a list under a foreach throws.
        foreach (var clip in all)
            if (clip != BGMMain) clip.Prepare();
    }

    /// <summary>
    /// Goes straight to Add, not through Sound, so it gets no Room and no Finish from here. Its
    /// name is written out because only Sound has the compiler fill that in. Band is not the noise
    /// filter of the same name: that one is private to SoundSketch and can't be seen from this
    /// class.
    /// </summary>
    public static readonly SoundClip BGMMain = Add(new("BGMMain", Music.Play, channels: 2, step: Band.Step));

    // The interface
    public static readonly SoundClip
        ButtonClick = Sound(s => s.Slide(520, 780, 0.03f, 0.6f).Wood(G5, 0.5f, hold: 0.7f).Wood(E7, 0.25f, hold: 0.5f), Daily),
        Upgraded = Sound(s => s.Marimba(C5).String(C4, 0.5f).After(0.07f).Marimba(E5).After(0.07f).Marimba(G5)
            .After(0.07f).Bell(C6, 0.8f).Bell(G6, 0.25f), Rare),
        StartCardCheckout = Sound(s => s.Rush(500, 1500, 0.16f, 0.3f).After(0.1f).Marimba(G5, hold: 0.5f)
            .After(0.07f).Marimba(C6, hold: 0.5f)),
        StartCashCheckout = Sound(s => s.Crackle(900, 3500, 5, 0.02f, 0.8f).Rush(300, 700, 0.17f, 0.35f, rise: 0.7f)
            .After(0.14f).Thud(110, 0.9f).Jingle(7, 0.15f, 0.35f).After(0.02f).Bell(E6, 0.3f, hold: 0.6f));

    // Paper and offers
    public static readonly SoundClip
        DialogOpened = Sound(s => s.Rush(900, 2600, 0.13f, 0.5f, rise: 0.6f).Paper(14, 0.1f, 0.7f).After(0.09f).Box(430, 0.25f), Daily),
        DialogClosed = Sound(s => s.Rush(1700, 600, 0.13f, 0.7f, rise: 0.2f).Paper(10, 0.08f, 0.4f), Daily),
        OfferShown = Sound(s => s.Rush(450, 1500, 0.22f, 0.5f, rise: 0.7f).After(0.17f).Wood(G4, 0.4f).Marimba(D5, 0.5f, hold: 0.5f), Daily),
        DropRefused = Sound(s => s.Thud(125, 0.8f).After(0.08f).Thud(110, 0.35f), Daily);

    // The phone
    public static readonly SoundClip
        PhoneUp = Sound(s => s.Rush(400, 1500, 0.17f, 0.4f, rise: 0.6f).After(0.1f).Box(520, 0.4f, hold: 0.6f).Marimba(C5, 0.5f, hold: 0.4f)
            .After(0.06f).Marimba(G5, 0.5f, hold: 0.4f), Daily),
        PhoneDown = Sound(s => s.Marimba(G5, 0.5f, hold: 0.35f).After(0.06f).Marimba(C5, 0.5f, hold: 0.35f).Rush(1400, 400, 0.15f, 0.4f, rise: 0.2f)
            .After(0.12f).Box(360, 0.35f), Daily),
        PageTurned = Sound(s => s.Rush(1100, 2600, 0.09f, 0.6f, rise: 0.5f).After(0.06f).Wood(E6, 0.25f, hold: 0.6f), Daily),
        AddedToCart = Sound(s => s.Slide(D5, A5, 0.07f, 0.6f).After(0.09f).Box(480, 0.5f).Coin(1500, 0.1f, hold: 0.3f).Marimba(A5, 0.4f, hold: 0.4f), Daily),
        CartEmptied = Sound(s => s.Crackle(600, 2600, 12, 0.14f, 0.8f, ring: 0.02f).Slide(A5, D5, 0.12f, 0.5f).After(0.13f).Box(260, 0.5f), Daily),
        Stamped = Sound(s => s.Thud(135).Box(300, 0.6f).After(0.05f).Paper(8, 0.05f, 0.5f).After(0.06f).Bell(G5, 0.35f, hold: 0.5f));

    // Money
    public static readonly SoundClip
        MoneyObstained = Sound(s => s.Jingle(9, 0.26f, 0.5f).After(0.08f).Bell(E6, 0.6f, hold: 0.6f).After(0.08f).Bell(A6, 0.5f, hold: 0.6f)),
        CashCollected = Sound(s => s.Paper(14, 0.07f).After(0.09f).Paper(14, 0.07f)
            .After(0.08f).Coin(C7, 0.4f).After(0.05f).Coin(E7, 0.35f).Marimba(C6, 0.5f, hold: 0.6f)),
        CashCentButtonClick = Sound(s => s.Coin(C7, 0.6f, hold: 0.7f).Wood(C5, 0.3f, hold: 0.5f)
            .After(0.05f).Coin(D7, 0.3f, hold: 0.5f).After(0.03f).Coin(D7, 0.12f, hold: 0.4f), Daily),
        CashBillButtonClick = Sound(s => s.Paper(26, 0.09f).Rush(1600, 4200, 0.08f, 0.35f, rise: 0.6f)
            .After(0.085f).Box(320, 0.3f).Paper(5, 0.03f), Daily),
        CashCheckoutSuccess = Sound(s => s.Crackle(1500, 4500, 4, 0.012f).Thud(130, 0.7f).After(0.06f).Jingle(6, 0.16f, 0.25f)
            .Bell(C6, 0.7f, hold: 0.8f).Bell(E6, 0.5f, hold: 0.8f).After(0.09f).Bell(G6, 0.6f, hold: 0.9f)),
        CashCheckoutFail = Sound(s => s.Thud(130, 0.5f).Marimba(A4, hold: 0.5f).After(0.13f).Marimba(E4, hold: 0.6f)),
        CardButtonClick = Sound(s => s.Box(700, 0.6f, hold: 0.6f).After(0.008f).Marimba(A5, 0.4f, hold: 0.3f), Daily),
        CardCheckoutSuccess = Sound(s => s.Marimba(C6, hold: 0.6f).After(0.08f).Marimba(E6, hold: 0.6f)
            .After(0.08f).Marimba(G6, hold: 0.8f).Bell(C6, 0.4f, hold: 0.5f)),
        CardCheckoutFail = Sound(s => s.Keys(E5, 0.7f, hold: 0.14f).Marimba(E4, 0.7f, hold: 0.5f)
            .After(0.15f).Keys(C5, 0.7f, hold: 0.2f).Marimba(C4, 0.7f, hold: 0.6f)),
        PaymentCorrect = Sound(s => s.Bell(G5, 0.8f, hold: 0.5f).After(0.09f).Bell(C6, hold: 0.6f)),
        TapCardToBeginCheckout = Sound(s => s.Rush(1500, 2600, 0.05f, 0.4f).Wood(E5, 0.4f)
            .After(0.04f).Marimba(E6, 0.8f, hold: 0.5f), Daily),
        TapCashToBeginCheckout = Sound(s => s.Rush(1400, 3000, 0.1f, 0.7f, rise: 0.5f)
            .After(0.07f).Coin(C7, 0.35f).Marimba(C6, 0.6f, hold: 0.5f), Daily);

    // Orders and deliveries
    public static readonly SoundClip
        CounterRung = Sound(s => s.Wood(E6, 0.2f, hold: 0.4f).Bell(E6, 0.8f).After(0.24f).Wood(E6, 0.15f, hold: 0.4f).Bell(E6, 0.6f, hold: 1.3f)),
        OrderReady = Sound(s => s.Bell(E6, hold: 0.8f).Wood(E5, 0.2f)
            .After(0.13f).Bell(E6, 0.7f, hold: 0.9f).Bell(G6, 0.3f, hold: 0.7f)),
        OrderDelivered = Sound(s => s.Thud(95, 0.9f).Rush(700, 400, 0.12f, 0.3f, rise: 0.1f)
            .After(0.14f).Bell(G5, 0.8f, hold: 0.7f).After(0.17f).Bell(E5, 0.9f, hold: 0.7f)),
        TicketHung = Sound(s => s.Paper(12, 0.07f, 0.8f).After(0.05f).Repeat(3, 0.03f, ball => ball.Wood(1850, 0.35f, hold: 0.5f))
            .After(0.08f).Coin(1700, 0.2f, hold: 0.35f), Daily),
        TicketTicked = Sound(s => s.Rush(2600, 3600, 0.05f, 0.5f, rise: 0.6f).After(0.05f).Rush(3000, 4800, 0.08f, 0.8f, rise: 0.3f).Wood(G5, 0.15f), Daily),
        GiftArrived = Sound(s => s.Bell(C6).After(0.1f).Bell(G5, 0.7f).After(0.1f).Bell(E6).After(0.1f).Bell(D6, 0.7f)
            .After(0.1f).Bell(G6), Rare),
        DoorOpen = Sound(s => s.Wood(G4, 0.3f).Rush(350, 700, 0.2f, 0.25f).After(0.05f).Bell(G6, 0.35f, hold: 0.8f)
            .After(0.08f).Bell(E6, 0.3f, hold: 0.8f).After(0.07f).Bell(C7, 0.15f, hold: 0.8f), Daily);

    // What the hands carry and put down
    public static readonly SoundClip
        PickupBox = Sound(s => s.Crackle(700, 4000, 22, 0.07f, 0.9f, ring: 0.012f).Rush(700, 1500, 0.09f, 0.35f)
            .After(0.05f).Box(240, 0.6f).Slide(C4, G4, 0.07f, 0.35f, rise: 0.3f), Daily),
        DropBox = Sound(s => s.Thud(100).After(0.015f).Crackle(500, 3000, 16, 0.06f, 0.8f, ring: 0.012f)
            .After(0.05f).Box(300, 0.3f), Daily),
        BoxOpened = Sound(s => s.Paper(10, 0.05f, 0.7f).After(0.04f).Rush(600, 2200, 0.11f, 0.4f, rise: 0.6f)
            .After(0.07f).Box(340, 0.5f).After(0.06f).Box(430, 0.35f).Crackle(700, 3200, 8, 0.05f, 0.5f, ring: 0.012f), Daily),
        PlaceStock = Sound(s => s.Box(260, 0.8f).Marimba(E5, 0.35f, hold: 0.35f).After(0.025f).Box(420, 0.25f), Daily),
        HoldFurniture = Sound(s => s.Box(330, 0.5f).Crackle(300, 1400, 9, 0.1f, 0.7f, ring: 0.03f).Rush(400, 1000, 0.17f, 0.25f, rise: 0.6f)
            .After(0.11f).Slide(G3, E4, 0.09f, 0.4f, rise: 0.5f).After(0.03f).Marimba(C5, 0.5f, hold: 0.5f)),
        FailedToPlaceFurniture = Sound(s => s.Thud(150, 0.8f).Wood(E4, 0.5f).After(0.1f).Thud(130, 0.7f).Wood(D4, 0.5f)),
        TapTrayTrash = Sound(s => s.Paper(30, 0.14f).Crackle(900, 2500, 6, 0.1f, 0.7f, ring: 0.02f).Wood(C5, 0.3f)
            .After(0.11f).Box(380, 0.4f), Daily),
        TrashBox = Sound(s => s.Crackle(500, 3500, 40, 0.19f, ring: 0.014f).Paper(16, 0.17f, 0.6f)
            .After(0.19f).Thud(100).After(0.05f).Box(220, 0.35f));

    // The kitchen
    public static readonly SoundClip
        ProcessingObjectAdded = Sound(s => s.Box(420, 0.5f).After(0.03f).Drop(C5, 0.8f).After(0.06f).Drop(G5, 0.5f), Daily),
        ProcessingObjectCollected = Sound(s => s.Slide(G4, G5, 0.06f, 0.7f)
            .After(0.04f).Marimba(C6, 0.8f, hold: 0.5f).Bell(E6, 0.25f, hold: 0.4f), Daily),
        ProcessingItemRemoved = Sound(s => s.Slide(G5, C5, 0.09f, 0.8f)
            .After(0.05f).Rush(1500, 700, 0.08f, 0.4f, rise: 0.1f).Wood(C4, 0.4f), Daily),
        ProcessingComplete = Sound(s => s.Bell(C6, 0.9f).Marimba(C5, 0.5f).After(0.12f).Bell(G6, 0.5f));

    // The farm
    public static readonly SoundClip
        FarmingPlant = Sound(s => Soil(s, 30, 0.12f).After(0.06f).Thud(105, 0.5f).After(0.11f).Thud(125, 0.6f).Marimba(G4, 0.3f, hold: 0.5f)),
        FarmingHarvestCrops = Sound(s => Leaves(s, 5, 0.17f).After(0.1f).Slide(C5, A5, 0.06f, 0.7f)
            .After(0.05f).Marimba(E5, 0.7f, hold: 0.5f)),
        FarmingHarvestFruits = Sound(s => Leaves(s, 4, 0.13f).Wood(A5, 0.4f, hold: 0.5f).After(0.09f).Drop(G4, 0.9f)
            .After(0.08f).Drop(C5, 0.7f).Marimba(G5, 0.5f, hold: 0.5f)),
        ProduceGathered = Sound(s => Leaves(s, 4, 0.12f).Slide(G4, D5, 0.07f, 0.4f, rise: 0.4f)
            .After(0.09f).Box(280, 0.6f).After(0.05f).Box(330, 0.4f).After(0.04f).Box(300, 0.25f), Daily),
        FarmingWatering = Sound(s => s.Rush(3500, 5200, 0.95f, 0.3f, width: 1.5f, rise: 0.25f)
            .Crackle(2500, 9000, 110, 0.8f, 0.5f, ring: 0.004f)
            .Strew(40, 0.8f, (drop, chance) => drop.Drop(700 + 2600 * chance * chance, 0.25f * (1 - chance)))),
        FarmingFeed = Sound(s => s.Rush(2500, 4500, 0.5f, 0.12f).Crackle(1800, 7000, 170, 0.5f, ring: 0.006f)
            .Crackle(350, 900, 14, 0.45f, 0.5f, ring: 0.03f)),
        FarmMilkingStroke = Sound(s => s.Rush(1500, 3300, 0.19f, 0.8f, width: 0.6f, rise: 0.4f)
            .After(0.13f).Drop(A4, 0.35f).Coin(1250, 0.08f, hold: 0.4f)),
        DigUpWitheredCrop = Sound(s => s.Rush(2200, 900, 0.1f, 0.7f, rise: 0.3f).Thud(110, 0.6f).After(0.13f).Thud(90, 0.5f)
            .After(0.02f).Crackle(500, 3500, 30, 0.22f, ring: 0.01f)),
        FenceRaised = Sound(s => s.Crackle(400, 2200, 12, 0.1f, 0.5f, ring: 0.02f).After(0.06f).Thud(110, 0.6f).Box(300, 0.6f)
            .After(0.11f).Box(360, 0.7f).After(0.1f).Thud(125, 0.7f).Wood(G4, 0.5f, hold: 0.5f)),
        AnimalPlaceChicken = Sound(s => s.Sing(Oh, Ah, 420, 520, 0.08f, mouth: 0.5f)
            .After(0.13f).Sing(Oh, Ah, 420, 500, 0.08f, mouth: 0.5f)
            .After(0.13f).Sing(Oh, Eh, 460, 780, 0.2f, mouth: 0.48f, rise: 0.5f)),
        AnimalPlaceCow = Sound(s => s.Sing(Mm, Oo, 118, 150, 0.35f, mouth: 1.3f, rise: 0.8f, volume: 0.6f, rough: 0.1f)
            .After(0.2f).Sing(Oo, Oh, 152, 108, 0.85f, mouth: 1.25f, rise: 0.25f, breath: 0.12f, rough: 0.15f)),
        AnimalPlacePig = Sound(s => s.Sing(Uh, Ee, 130, 190, 0.13f, mouth: 0.9f, breath: 0.3f, rough: 0.7f)
            .After(0.17f).Sing(Oh, Eh, 120, 230, 0.17f, mouth: 0.85f, breath: 0.3f, rough: 0.7f));

    // The water
    public static readonly SoundClip
        WaterSplash = Sound(s => Splash(s, 8, 0.25f).Drop(E4, 0.9f)),
        FishingNetWaterSplash = Sound(s => Splash(s, 16, 0.45f).Drop(C4, 0.7f).After(0.05f).Drop(E4, 0.6f)
            .After(0.05f).Drop(G4, 0.5f)),
        FishingHitByRod = Sound(s => s.Drop(A4, 0.8f).Rush(1800, 1100, 0.09f, 0.4f, rise: 0.1f)
            .After(0.07f).Marimba(E6, 0.8f, hold: 0.6f).After(0.08f).Marimba(A6, 0.8f, hold: 0.7f)),
        FishingCasting = Sound(s => s.Rush(500, 1900, 0.26f, 0.8f, width: 0.6f, rise: 0.65f)
            .After(0.2f).Repeat(12, 0.026f, click => click.Wood(1900, 0.13f, hold: 0.5f))),
        FishingDrag = Sound(s => s.Rush(700, 1300, 0.5f, 0.35f, rise: 0.6f).Repeat(14, 0.034f, click => click.Wood(1650, 0.28f, hold: 0.5f))
            .After(0.4f).Drop(C5, 0.6f).After(0.07f).Drop(G5, 0.4f)),
        FishingNetCasting = Sound(s => s.Rush(350, 1200, 0.4f, 0.8f, rise: 0.6f)
            .After(0.12f).Rush(900, 2200, 0.28f, 0.4f, rise: 0.6f)),
        FishingNetDrag = Sound(s => s.Rush(600, 1400, 0.6f, 0.6f, rise: 0.5f)
            .After(0.2f).Strew(14, 0.5f, (drop, chance) => drop.Drop(500 + 800 * chance, 0.4f)));

    // The customers' voices
    public static readonly SoundClip
        PaymentSuccessFemale = Sound(s => s.Sing(Mm, Mm, 265, 250, 0.12f, Woman, 0.8f)
            .After(0.15f).Sing(Mm, Ah, 300, 350, 0.22f, Woman), Daily),
        PaymentSuccessMale = Sound(s => s.Sing(Mm, Mm, 135, 128, 0.13f, Man, 0.8f)
            .After(0.16f).Sing(Mm, Ah, 155, 180, 0.23f, Man), Daily),
        PaymentFailFemale = Sound(s => s.Sing(Uh, Uh, 300, 285, 0.15f, Woman).After(0.21f).Sing(Oh, Oo, 245, 215, 0.28f, Woman)),
        PaymentFailMale = Sound(s => s.Sing(Uh, Uh, 158, 150, 0.16f, Man).After(0.22f).Sing(Oh, Oo, 128, 110, 0.3f, Man)),
        PaymentSuccessWithJoyFemale = Sound(s => s.Sing(Oo, Oh, 290, 400, 0.2f, Woman, rise: 0.6f)
            .After(0.19f).Sing(Oo, Oo, 520, 400, 0.34f, Woman, 0.9f)),
        PaymentSuccessWithJoyMale = Sound(s => s.Sing(Oo, Oh, 150, 215, 0.21f, Man, rise: 0.6f)
            .After(0.2f).Sing(Oo, Oo, 285, 205, 0.36f, Man, 0.9f));

    // The great moments
    public static readonly SoundClip
        LevelCleared = Sound(s => s.String(C4).Marimba(C5).After(0.12f).Marimba(E5).After(0.12f).Marimba(G5).String(G4)
            .After(0.12f).Bell(C6).Marimba(C6).String(C4).String(E4).String(G4).After(0.16f).Bell(E6, 0.5f)
            .After(0.08f).Bell(G6, 0.4f), Rare),
        LevelFail = Sound(s => s.Marimba(E5).String(A3, 0.7f).After(0.2f).Marimba(D5).After(0.2f).Marimba(C5)
            .After(0.26f).Marimba(A4, hold: 1.5f).String(A3), Rare);

    /// <summary>One more step up for each star of a row.</summary>
    public static readonly SoundClip[] StarRating =
    [
        Star("StarRating1", C5), Star("StarRating2", D5), Star("StarRating3", E5), Star("StarRating4", G5), Star("StarRating5", C6),
    ];

    /// <summary>
    /// Ten clicks 0.1 s apart fill exactly the one second given to FinishLoop: the last falls at
    /// 0.9 s, and the next round's first follows after the same gap. Change count, distance and
    /// length together, or the wheel stumbles at the seam. Room makes the strip longer than the
    /// loop, and FinishLoop folds that tail back, so what rings at 1.2 s is added at 0.2 s. Sound
    /// would not do here, because Finish cuts and fades the ends, which would be heard at each
    /// turn.
    /// </summary>
    public static readonly SoundClip LoopWheelSpin = Add(new("LoopWheelSpin", () => new SoundSketch()
        .Repeat(10, 0.1f, click => click.Wood(C6, hold: 0.6f).Marimba(G5, 0.3f, hold: 0.3f)).Room().FinishLoop(1, Daily)));

    // Everything else stays in tune with the music.
    static readonly HashSet<SoundClip>
        touches =
        [
            ButtonClick, CardButtonClick, CashBillButtonClick, CashCentButtonClick, PickupBox, DropBox, BoxOpened, PlaceStock, TapTrayTrash, TrashBox,
            DialogOpened, DialogClosed, DropRefused, PageTurned, AddedToCart, CartEmptied, TicketHung, TicketTicked,
            ProcessingObjectAdded, ProcessingItemRemoved, FarmingPlant, FarmingWatering, FarmingFeed, FarmMilkingStroke, DigUpWitheredCrop,
            FarmingHarvestCrops, ProduceGathered, StartCardCheckout, StartCashCheckout, DoorOpen,
        ],
        voices =
        [
            PaymentSuccessFemale, PaymentSuccessMale, PaymentFailFemale, PaymentFailMale, PaymentSuccessWithJoyFemale, PaymentSuccessWithJoyMale,
            AnimalPlaceChicken, AnimalPlaceCow, AnimalPlacePig,
        ];

    /// <summary>
    /// Handed to Sing as the size of the mouth, which divides the resonances of the vowel: the
    /// first one of Ah, 730 Hz, becomes about 859 Hz for Woman and stays 730 for Man. The pitch of
    /// the voice isn't touched by this, so each clip gives its own.
    /// </summary>
    const float Woman = 0.85f, Man = 1;

    /// <summary>
    /// The bells ring one and two octaves above the given note. The name has to be passed on,
    /// because the compiler would otherwise fill in "Star" for all five. Each star is levelled to
    /// the same Usual loudness, so the row climbs by pitch and not by volume. Strike leaves out
    /// partials from 15000 Hz up, so the upper bell loses its highest one, 5.4 times its pitch,
    /// once the note reaches about 694 Hz.
    /// </summary>
    static SoundClip Star(string name, float pitch) => Sound(s => s.Marimba(pitch).String(pitch, 0.4f).Bell(pitch * 2, 0.5f)
            .After(0.05f).Bell(pitch * 4, 0.3f, hold: 1.4f), name: name);

    /// <summary>
    /// Falling noise with crumbs strewn over the same time. Neither layer moves the clock on, so an
    /// After that follows counts from the start of the soil: in FarmingPlant the first thud lands
    /// at 0.06 s, in the middle of its 0.12 s.
    /// </summary>
    static SoundSketch Soil(SoundSketch sound, int crumbs, float over) => sound
        .Rush(1500, 800, over, 0.4f).Crackle(500, 3500, crumbs, over, ring: 0.01f);

    /// <summary>
    /// Eight grains make a leaf, so 5 leaves over 0.17 s are 40 grains, one in each 4.25 ms. They
    /// ring for 6 ms and so run into one another as a rustle. Raise the leaves along with the time,
    /// or a longer rustle falls apart into single ticks.
    /// </summary>
    static SoundSketch Leaves(SoundSketch sound, int leaves, float over) => sound
        .Rush(2600, 5000, over, 0.3f).Crackle(2200, 9000, leaves * 8, over, ring: 0.006f);

    /// <summary>
    /// Each fold is one grain. Pitches are spread by equal steps for the ear, so a chance of 0.5
    /// gives about 3225 Hz, not the 4650 halfway between the two ends. As an extension it can stand
    /// anywhere in a chain, and starts where the last After left the clock.
    /// </summary>
    static SoundSketch Paper(this SoundSketch sound, int folds, float over, float volume = 1) => sound
        .Crackle(1300, 8000, folds, over, volume, ring: 0.009f);

    /// <summary>
    /// One chance sets both pitch and volume, so higher coins are softer: 0 gives 1900 Hz at full
    /// volume, 0.5 gives 2650 Hz at 0.7, and near 1 it is almost 3400 Hz at 0.4. Even there the
    /// highest partial of the rim, 4.11 times the pitch, stays under the 15000 Hz where Strike
    /// leaves partials out.
    /// </summary>
    static SoundSketch Jingle(this SoundSketch sound, int coins, float over, float volume) => sound
        .Strew(coins, over, (coin, chance) => coin.Coin(1900 + 1500 * chance, volume * (1 - 0.6f * chance), hold: 0.5f));

    /// <summary>
    /// With 8 drops over 0.25 s this lays 0.35 s of noise, 40 grains of spray and 16 bubbles. The
    /// noise peaks after 7 percent of its time, about 0.025 s, which makes the blow. Squaring the
    /// chance draws the bubbles towards the low end: 0.5 gives 925 Hz at volume 0.3, and those near
    /// 1 are almost silent. The clock is put back afterwards, so a Drop that follows sounds with
    /// the blow.
    /// </summary>
    static SoundSketch Splash(SoundSketch sound, int drops, float over) => sound
        .Rush(2400, 1100, over + 0.1f, 0.7f, width: 1.6f, rise: 0.07f).Crackle(2500, 8000, drops * 5, over, 0.5f, ring: 0.004f)
        .Strew(drops * 2, over, (drop, chance) => drop.Drop(450 + 1900 * chance * chance, 0.6f * (1 - chance)));

    /// <summary>
    /// The recipe is handed over as a function, and each run starts a new SoundSketch with its own
    /// seeded luck, so clips share no strip and come out the same each time. Room comes before
    /// Finish so that its tail is trimmed, faded and levelled with the rest. Volumes in a recipe
    /// therefore only balance its layers; how loud the clip is comes from loudness, in decibels. In
    /// a field initializer the compiler fills in the field's name, so renaming a field renames its
    /// clip.
    /// </summary>
    static SoundClip Sound(Func<SoundSketch, SoundSketch> sketch, float loudness = Usual, [CallerMemberName] string name = "") =>
        Add(new(name, () => sketch(new SoundSketch()).Room().Finish(loudness)));

    /// <summary>
    /// Returns the clip it was given, so that a field can be registered and set in one expression.
    /// A clip made without it would be missing from All and passed over by Prepare. Names are not
    /// compared, so two clips may carry the same one.
    /// </summary>
    static SoundClip Add(SoundClip clip)
    {
        all.Add(clip);
        return clip;
    }
}
