using System.Numerics;
using Engine;

namespace Game;

/// <summary>A surface of the interface: colour above and below, and the darker edge that gives it weight.</summary>
readonly record struct Shade(uint High, uint Low, uint Edge);

/// <summary>The colours and measures that all screens share.</summary>
static class Look
{
    // Paper and ink.
    public static readonly Shade Paper = new(0xffffff, 0xfff6e4, 0xecd9b8), Card = new(0xfffdf8, 0xfff3dc, 0xf0dfc0), Well = new(0xe9dcc5, 0xf1e6d2, 0xd9c7a8);
    public static readonly Colour Ink = Colour.Of(0x5a4436), SoftInk = Colour.Of(0x8f7a66), PaleInk = Colour.Of(0xb9a68f), White = Colour.White;

    // What a button does: go on, buy, tell more, go back, warn, not now.
    public static readonly Shade Go = new(0x97e06e, 0x5fc04b, 0x3f9634), Buy = new(0xffc95a, 0xff9f2f, 0xd97a16), Tell = new(0x7cccff, 0x439bf2, 0x2c74c4),
        Back = new(0xf7efe2, 0xe7d9c2, 0xc9b594), Warn = new(0xff9482, 0xf2604c, 0xc8432f), Off = new(0xc9c0b4, 0xada394, 0x7d7366), Royal = new(0xc9a2ff, 0x9a6cf0, 0x7549c4);

    /// <summary>Paper, for what comes with a postcard.</summary>
    public static readonly Shade Post = new(0xffffff, 0xf3e4c8, 0xc9a877);

    public static readonly Colour Good = Colour.Of(0x4ba83a), Bad = Colour.Of(0xe0503c), Gold = Colour.Of(0xf39a1f), Energy = Colour.Of(0x2f8fe8);

    /// <summary>Behind dialogs.</summary>
    public static readonly Colour Dim = Colour.Of(0x3a2a20, 0.55f);

    // Places on the parent; an element hangs there with its own point of the same name.
    public static readonly Vector2 Middle = new(0.5f), Top = new(0.5f, 1), Bottom = new(0.5f, 0), Left = new(0, 0.5f), Right = new(1, 0.5f),
        TopLeft = new(0, 1), TopRight = new(1, 1), BottomLeft = new(0, 0), BottomRight = new(1, 0);

    // Which canvas lies on which.
    public const int Markers = 50, Hud = 100, Actions = 110, Hints = 120, Phone = 150, Dialogs = 200, LevelUp = 220, Toasts = 350, Spot = 400, Curtain = 900, Pointer = 1000;
}
