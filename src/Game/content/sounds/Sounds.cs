using System.Runtime.CompilerServices;
using Engine;
using static Game.Note;
using static Game.Vowel;

namespace Game;

/// <summary>
/// Every sound of the game. Most are heard many times a day, so they are short, soft and from one scale:
/// rising means yes, falling means no, wood is for things, bells are for luck.
/// </summary>
public static class Sounds
{
    static readonly List<SoundClip> all = new();

    public static IReadOnlyList<SoundClip> All => all;

    /// <summary>Has the short sounds made on workers, so that the first click is heard at once.</summary>
    public static void Prepare()
    {
        foreach (var clip in all)
            if (clip != BGMMain) clip.Prepare();
    }

    public static readonly SoundClip BGMMain = Add(new("BGMMain", Music.Play, channels: 2));

    // The interface
    public static readonly SoundClip
        ButtonClick = Sound(s => s.Slide(420, 700, 0.045f, 0.8f).Marimba(G5, 0.35f, hold: 0.35f)),
        Wrong = Sound(s => s.Marimba(E4, hold: 0.5f).After(0.11f).Marimba(C4, hold: 0.5f)),
        Upgraded = Sound(s => s.Marimba(C5).String(C4, 0.5f).After(0.07f).Marimba(E5).After(0.07f).Marimba(G5)
            .After(0.07f).Bell(C6, 0.8f).Bell(G6, 0.25f)),
        StartCardCheckout = Sound(s => s.Rush(500, 1500, 0.16f, 0.3f).After(0.1f).Marimba(G5, hold: 0.5f)
            .After(0.07f).Marimba(C6, hold: 0.5f)),
        StartCashCheckout = Sound(s => s.Rush(300, 900, 0.16f, 0.4f).After(0.12f).Thud(120, 0.7f).Bell(E6, 0.5f, hold: 0.6f)
            .Strew(4, 0.12f, (coin, chance) => coin.Coin(2100 + 700 * chance, 0.15f, hold: 0.6f)));

    // Money
    public static readonly SoundClip
        MoneyObstained = Sound(s => s.Strew(5, 0.22f, (coin, chance) => coin.Coin(1900 + 900 * chance, 0.25f, hold: 0.8f))
            .After(0.06f).Bell(E6, 0.7f, hold: 0.6f).After(0.08f).Bell(A6, 0.6f, hold: 0.6f)),
        CoinCollected = Sound(s => s.Coin(D7, 0.5f, hold: 0.5f).Marimba(E6, 0.5f, hold: 0.35f)),
        CashCollected = Sound(s => s.Rush(1800, 3200, 0.09f, 0.5f).After(0.07f).Rush(2000, 3600, 0.09f, 0.5f)
            .After(0.06f).Coin(C7, 0.5f).After(0.06f).Coin(E7, 0.4f).Marimba(C6, 0.7f, hold: 0.6f)),
        CashCentButtonClick = Sound(s => s.Marimba(C6, 0.4f, hold: 0.4f).Coin(C7, 0.5f, hold: 0.8f)
            .After(0.035f).Coin(D7, 0.2f, hold: 0.6f)),
        CashBillButtonClick = Sound(s => s.Rush(1200, 3400, 0.07f, 0.8f, rise: 0.5f)
            .After(0.055f).Rush(2600, 1500, 0.06f, 0.6f, rise: 0.15f).Wood(G4, 0.35f)),
        CashCheckoutSuccess = Sound(s => s.Thud(140, 0.6f).Coin(C7, 0.2f)
            .After(0.07f).Bell(C6, 0.8f, hold: 0.7f).Bell(E6, 0.5f, hold: 0.7f)
            .After(0.09f).Bell(G6, 0.6f, hold: 0.7f)),
        CashCheckoutFail = Sound(s => s.Thud(130, 0.5f).Marimba(A4, hold: 0.5f).After(0.13f).Marimba(E4, hold: 0.6f)),
        CardButtonClick = Sound(s => s.Wood(C6, 0.3f, hold: 0.6f).Slide(A5, A5, 0.05f, 0.6f, rise: 0.2f)),
        CardCheckoutSuccess = Sound(s => s.Marimba(C6, hold: 0.6f).After(0.08f).Marimba(E6, hold: 0.6f)
            .After(0.08f).Marimba(G6, hold: 0.8f).Bell(C6, 0.4f, hold: 0.5f)),
        CardCheckoutFail = Sound(s => s.Slide(E5, E5, 0.1f, 0.8f, rise: 0.2f).Marimba(E4, 0.6f, hold: 0.5f)
            .After(0.14f).Slide(C5, C5, 0.14f, 0.8f, rise: 0.15f).Marimba(C4, 0.6f, hold: 0.5f)),
        PaymentCorrect = Sound(s => s.Bell(G5, 0.8f, hold: 0.5f).After(0.09f).Bell(C6, hold: 0.6f)),
        TapCardToBeginCheckout = Sound(s => s.Rush(1500, 2600, 0.05f, 0.4f).Wood(E5, 0.4f)
            .After(0.04f).Marimba(E6, 0.8f, hold: 0.5f)),
        TapCashToBeginCheckout = Sound(s => s.Rush(1400, 3000, 0.1f, 0.7f, rise: 0.5f)
            .After(0.07f).Coin(C7, 0.35f).Marimba(C6, 0.6f, hold: 0.5f));

    // Orders and deliveries
    public static readonly SoundClip
        OrderReady = Sound(s => s.Bell(E6, hold: 0.8f).Wood(E5, 0.2f)
            .After(0.13f).Bell(E6, 0.7f, hold: 0.9f).Bell(G6, 0.3f, hold: 0.7f)),
        OrderDelivered = Sound(s => s.Thud(95, 0.9f).Rush(700, 400, 0.12f, 0.3f, rise: 0.1f)
            .After(0.14f).Bell(G5, 0.8f, hold: 0.7f).After(0.17f).Bell(E5, 0.9f, hold: 0.7f)),
        GiftArrived = Sound(s => s.Bell(C6).After(0.1f).Bell(G5, 0.7f).After(0.1f).Bell(E6).After(0.1f).Bell(D6, 0.7f)
            .After(0.1f).Bell(G6)),
        TapOpenSign = Sound(s => s.Rush(500, 1300, 0.09f, 0.4f, rise: 0.6f).After(0.08f).Wood(E5, 0.8f)
            .After(0.06f).Wood(G5, 0.5f).Bell(C6, 0.4f, hold: 0.6f)),
        DoorOpen = Sound(s => s.Wood(G4, 0.3f).Rush(350, 700, 0.2f, 0.25f).After(0.05f).Bell(G6, 0.35f, hold: 0.8f)
            .After(0.08f).Bell(E6, 0.3f, hold: 0.8f).After(0.07f).Bell(C7, 0.15f, hold: 0.8f));

    // What the hands carry and put down
    public static readonly SoundClip
        PickupBox = Sound(s => s.Rush(500, 1100, 0.09f, 0.6f).Slide(C4, G4, 0.1f, 0.8f, rise: 0.3f)
            .After(0.05f).Marimba(G4, 0.5f, hold: 0.4f)),
        DropBox = Sound(s => s.Thud(85).Rush(900, 400, 0.09f, 0.45f, rise: 0.08f).Marimba(C4, 0.4f, hold: 0.4f)),
        PlaceStock = Sound(s => s.Thud(190, 0.5f).Marimba(E5, 0.8f, hold: 0.4f)),
        HoldFurniture = Sound(s => s.Wood(G4, 0.3f).Slide(G3, E4, 0.17f, 0.9f, rise: 0.6f).Rush(300, 900, 0.17f, 0.3f, rise: 0.6f)
            .After(0.12f).Marimba(C5, 0.5f, hold: 0.5f)),
        FailedToPlaceFurniture = Sound(s => s.Thud(150, 0.8f).Wood(E4, 0.5f).After(0.1f).Thud(130, 0.7f).Wood(D4, 0.5f)),
        RepackFurniture = Sound(s => s.Strew(5, 0.3f, (paper, chance) => paper.Rush(900 + 900 * chance, 1700, 0.09f, 0.8f))
            .After(0.32f).Thud(110).Marimba(C5, 0.4f, hold: 0.4f)),
        TapTrayTrash = Sound(s => s.Strew(5, 0.16f, (paper, chance) => paper.Rush(1700 + 1500 * chance, 1300, 0.06f, 0.5f, rise: 0.15f)).Wood(C5, 0.5f)
            .After(0.07f).Wood(E5, 0.35f)),
        TrashBox = Sound(s => s.Strew(6, 0.2f, (paper, chance) => paper.Rush(1100 + 1100 * chance, 900, 0.08f, 0.75f, rise: 0.15f))
            .After(0.17f).Thud(105).Marimba(G3, 0.4f, hold: 0.4f));

    // The kitchen
    public static readonly SoundClip
        ProcessingObjectAdded = Sound(s => s.Drop(C5, 0.9f).After(0.06f).Drop(G5, 0.6f).Marimba(C5, 0.3f, hold: 0.4f)),
        ProcessingObjectCollected = Sound(s => s.Slide(G4, G5, 0.06f, 0.7f)
            .After(0.04f).Marimba(C6, 0.8f, hold: 0.5f).Bell(E6, 0.25f, hold: 0.4f)),
        ProcessingItemRemoved = Sound(s => s.Slide(G5, C5, 0.09f, 0.8f)
            .After(0.05f).Rush(1500, 700, 0.08f, 0.4f, rise: 0.1f).Wood(C4, 0.4f)),
        ProcessingComplete = Sound(s => s.Bell(C6, 0.9f).Marimba(C5, 0.5f).After(0.12f).Bell(G6, 0.5f)),
        GrillCookStart = Sound(s => s.Thud(150, 0.4f).Rush(3200, 4200, 0.7f, 0.35f, rise: 0.08f)
            .Strew(22, 0.6f, (fat, chance) => fat.Rush(2500 + 3000 * chance, 2500, 0.012f, 0.3f + 0.5f * chance, rise: 0.1f))),
        FryerCookStart = Sound(s => s.Rush(1800, 3300, 0.8f, 0.3f, rise: 0.12f)
            .Strew(20, 0.65f, (bubble, chance) => bubble.Drop(450 + 700 * chance, 0.25f))),
        LiquedDrip = Sound(s => s.Drop(E5).After(0.15f).Drop(A5, 0.6f).After(0.11f).Drop(G5, 0.7f)),
        SyrupDripping = Sound(s => s.Drop(C4).After(0.2f).Drop(E4, 0.8f).After(0.18f).Drop(D4, 0.6f));

    // The farm
    public static readonly SoundClip
        FarmingPlant = Sound(s => Soil(s, 5, 0.1f).Thud(120, 0.7f).After(0.12f).Thud(140, 0.5f).Marimba(G4, 0.5f, hold: 0.5f)),
        FarmingHarvestCrops = Sound(s => Leaves(s, 5, 0.17f).After(0.1f).Slide(C5, A5, 0.06f, 0.7f)
            .After(0.05f).Marimba(E5, 0.7f, hold: 0.5f)),
        FarmingHarvestFruits = Sound(s => Leaves(s, 4, 0.13f).Wood(A5, 0.4f, hold: 0.5f).After(0.09f).Drop(G4, 0.9f)
            .After(0.08f).Drop(C5, 0.7f).Marimba(G5, 0.5f, hold: 0.5f)),
        FarmingWatering = Sound(s => s.Rush(2600, 3400, 0.8f, 0.3f, rise: 0.25f).Strew(24, 0.7f, (drop, chance) => drop.Drop(700 + 1100 * chance, 0.22f))),
        FarmingFeed = Sound(s => s.Rush(1400, 2200, 0.5f, 0.2f).Strew(30, 0.45f, (grain, chance) => grain.Wood(700 + 900 * chance, 0.25f, hold: 0.4f))),
        FarmMilkingStroke = Sound(s => s.Rush(1500, 3300, 0.19f, 0.8f, width: 0.6f, rise: 0.4f)
            .After(0.13f).Drop(A4, 0.35f).Coin(1250, 0.08f, hold: 0.4f)),
        DigUpWitheredCrop = Sound(s => s.Rush(2200, 900, 0.1f, 0.7f, rise: 0.3f).Thud(110, 0.6f).After(0.13f).Thud(90, 0.5f)
            .After(0.02f).Strew(8, 0.2f, Crumb)),
        AnimalPlaceChicken = Sound(s => s.Sing(Oh, Ah, 420, 520, 0.08f, mouth: 0.5f)
            .After(0.13f).Sing(Oh, Ah, 420, 500, 0.08f, mouth: 0.5f)
            .After(0.13f).Sing(Oh, Eh, 460, 780, 0.2f, mouth: 0.48f, rise: 0.5f)),
        AnimalPlaceCow = Sound(s => s.Sing(Mm, Oo, 125, 165, 0.3f, mouth: 1.35f, rise: 0.8f, volume: 0.6f)
            .After(0.17f).Sing(Oo, Oh, 168, 128, 0.75f, mouth: 1.3f, rise: 0.25f)),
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
            .After(0.15f).Sing(Mm, Ah, 300, 350, 0.22f, Woman)),
        PaymentSuccessMale = Sound(s => s.Sing(Mm, Mm, 135, 128, 0.13f, Man, 0.8f)
            .After(0.16f).Sing(Mm, Ah, 155, 180, 0.23f, Man)),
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
            .After(0.08f).Bell(G6, 0.4f)),
        LevelFinish = Sound(s => s.String(C4).Marimba(G4).After(0.14f).Marimba(C5)
            .After(0.14f).Bell(E5).Bell(G5, 0.5f).String(C4)),
        LevelFail = Sound(s => s.Marimba(E5).String(A3, 0.7f).After(0.2f).Marimba(D5).After(0.2f).Marimba(C5)
            .After(0.26f).Marimba(A4, hold: 1.5f).String(A3)),
        JewelRewarded = Sound(s => s.Bell(G6, 0.8f).After(0.06f).Bell(A6, 0.7f).After(0.06f).Bell(C7, 0.7f)
            .After(0.06f).Bell(E7, 0.5f)),
        ArriveAtFinishLine = Sound(s => s.Rush(500, 2000, 0.3f, 0.5f, rise: 0.7f)
            .After(0.22f).Marimba(C5).Marimba(G5).Bell(C6, 0.8f).After(0.1f).Bell(E6, 0.5f));

    /// <summary>One more step up for each star of a row.</summary>
    public static readonly SoundClip[] StarRating =
    [
        Star("StarRating1", C5), Star("StarRating2", D5), Star("StarRating3", E5), Star("StarRating4", G5), Star("StarRating5", C6),
    ];

    public static readonly SoundClip LoopWheelSpin = Add(new("LoopWheelSpin", () => new SoundSketch()
        .Repeat(10, 0.1f, click => click.Wood(C6, hold: 0.6f).Marimba(G5, 0.3f, hold: 0.3f)).Room().FinishLoop(1)));

    const float Woman = 0.85f, Man = 1;

    static SoundClip Star(string name, float pitch) => Sound(s => s.Bell(pitch).Marimba(pitch, 0.7f)
            .After(0.05f).Bell(pitch * 2, 0.4f), name);

    static SoundSketch Soil(SoundSketch sound, int crumbs, float over) => sound.Strew(crumbs, over, Crumb);

    static void Crumb(SoundSketch sound, float chance) => sound.Rush(500 + 900 * chance, 500, 0.04f, 0.4f, rise: 0.1f);

    static SoundSketch Leaves(SoundSketch sound, int leaves, float over) =>
        sound.Strew(leaves, over, (leaf, chance) => leaf.Rush(2200 + 2200 * chance, 2600, 0.06f, 0.45f, rise: 0.3f));

    static SoundSketch Splash(SoundSketch sound, int drops, float over) => sound
        .Rush(1500, 900, over + 0.1f, 0.7f, width: 1.4f, rise: 0.07f)
        .Strew(drops, over, (drop, chance) => drop.Drop(600 + 900 * chance, 0.35f));

    static SoundClip Sound(Func<SoundSketch, SoundSketch> sketch, [CallerMemberName] string name = "") =>
        Add(new(name, () => sketch(new SoundSketch()).Room().Finish()));

    static SoundClip Add(SoundClip clip)
    {
        all.Add(clip);
        return clip;
    }
}
