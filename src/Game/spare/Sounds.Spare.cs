/*
 * Builds a set of sound clips, each described by a chain of calls inside a function that is handed
 * to Sound. The clips live in a nested class of their own, so using the other sounds need not make
 * these. Asking for one clip makes the whole set, because static fields of a class are filled
 * together.
 */
using Engine;
using static Game.Note;

namespace Game;

public static partial class Sounds
{
    /// <summary>Nothing plays them. They are made only for who asks.</summary>
    public static class Unheard
    {
        /// <summary>
        /// Pitches come as notes or as plain numbers, so Drop takes E5 as well as 1250. Strew in
        /// FryerCookStart gives each bubble a chance that sets both numbers of its Drop: 0.5 gives
        /// 350 + 1100 * 0.5 = 900 and 0.3 * 0.5 = 0.15, so higher bubbles get the larger second
        /// number.
        /// </summary>
        public static readonly SoundClip
            Wrong = Sound(s => s.Marimba(E4, hold: 0.5f).After(0.11f).Marimba(C4, hold: 0.5f)),
            TapOpenSign = Sound(s => s.Rush(500, 1300, 0.09f, 0.4f, rise: 0.6f).After(0.08f).Wood(E5, 0.8f)
                .After(0.06f).Wood(G5, 0.5f).Bell(C6, 0.4f, hold: 0.6f)),
            RepackFurniture = Sound(s => s.Paper(20, 0.12f).Crackle(500, 2500, 14, 0.12f, ring: 0.015f)
                .After(0.16f).Rush(900, 3800, 0.15f, 0.45f, rise: 0.7f).Paper(16, 0.12f, 0.6f)
                .After(0.17f).Thud(105).Marimba(C5, 0.3f, hold: 0.4f)),
            GrillCookStart = Sound(s => s.Thud(150, 0.5f).Rush(4200, 6500, 0.85f, 0.3f, width: 1.6f, rise: 0.05f)
                .Crackle(2500, 11000, 150, 0.6f, 0.9f, ring: 0.005f).After(0.3f).Crackle(1200, 5000, 9, 0.4f, ring: 0.008f)),
            FryerCookStart = Sound(s => s.Drop(220, 0.3f).Rush(3000, 6000, 0.95f, 0.28f, width: 1.6f, rise: 0.1f)
                .Crackle(1800, 9000, 120, 0.75f, 0.8f, ring: 0.006f)
                .Strew(26, 0.75f, (bubble, chance) => bubble.Drop(350 + 1100 * chance, 0.3f * chance))),
            LiquedDrip = Sound(s => s.Drop(E5).After(0.14f).Drop(A5, 0.5f).After(0.13f).Drop(1250, 0.3f).After(0.03f).Drop(G5, 0.7f)),
            SyrupDripping = Sound(s => s.Drop(290).After(0.05f).Drop(460, 0.4f).After(0.19f).Drop(330, 0.8f)
                .After(0.22f).Drop(270, 0.6f).After(0.04f).Drop(420, 0.3f)),
            LevelFinish = Sound(s => s.String(C4).Marimba(G4).After(0.14f).Marimba(C5)
                .After(0.14f).Bell(E5).Bell(G5, 0.5f).String(C4), Rare),
            JewelRewarded = Sound(s => s.Bell(G6, 0.8f).After(0.06f).Bell(A6, 0.7f).After(0.06f).Bell(C7, 0.7f)
                .After(0.06f).Bell(E7, 0.5f), Rare),
            ArriveAtFinishLine = Sound(s => s.Rush(500, 2000, 0.3f, 0.5f, rise: 0.7f)
                .After(0.22f).Marimba(C5).Marimba(G5).Bell(C6, 0.8f).After(0.1f).Bell(E6, 0.5f), Rare);
    }
}
