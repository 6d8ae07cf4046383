/*
 * Holds paints as compile-time constants, 24 bits each, packed as 0xRRGGBB with red highest and
 * blue lowest; the top byte stays zero, so there is no alpha. Nothing here runs or keeps state.
 * Being const, a value is copied into the code that uses it, so another assembly must be rebuilt
 * before it shows a changed colour.
 */
namespace Game;

/// <summary>The colours of the whole game. Everything that is drawn takes its paint from here, so that all looks made by one hand.</summary>
public static class Palette
{
    // Whites and neutrals, never quite grey
    public const uint White = 0xfffdf6;
    public const uint Cream = 0xfff3dc;
    public const uint Sand = 0xf3dfba;
    public const uint Linen = 0xe9d3ae;
    public const uint Stone = 0xcfc4bd;
    /// <summary>
    /// From here to Ink blue is the strongest channel, where from White to Stone it is red: this
    /// one is 169, 162, 173.
    /// </summary>
    public const uint Pebble = 0xa9a2ad;
    public const uint Slate = 0x6c7389;
    public const uint Ink = 0x3b3f58;

    // Reds and oranges
    public const uint Coral = 0xff6b57;
    public const uint Cherry = 0xe8463f;
    public const uint Berry = 0xc2385c;
    public const uint Brick = 0xc9604a;
    public const uint Peach = 0xffc09a;
    public const uint Apricot = 0xffa45c;
    public const uint Orange = 0xff8a2e;
    public const uint Pumpkin = 0xf07a1c;

    // Yellows
    public const uint Butter = 0xffe9a3, Honey = 0xffcb4f, Sun = 0xffd93b, Wheat = 0xebc25e, Bread = 0xe0a052, Crust = 0xb86f32;

    // Greens
    public const uint Mint = 0xbfe8d0;
    public const uint Teal = 0x29b3a0;
    public const uint DeepTeal = 0x1b8a80;
    public const uint Leaf = 0x5cbb4b;
    public const uint Moss = 0x3f9448;
    public const uint Pine = 0x2f7d56;
    public const uint Lime = 0xb7e04a;

    // Blues and purples
    public const uint Sky = 0x8fd3f5;
    public const uint Glass = 0x9edcf0;
    public const uint Water = 0x4fbfe0;
    public const uint Azure = 0x4a9df0;
    public const uint Denim = 0x4e6fb0;
    public const uint Navy = 0x35467c;
    public const uint Lilac = 0xcdb8f0;
    public const uint Plum = 0x8a5a9e;
    public const uint Grape = 0x6b4a94;

    // Pinks
    public const uint Blossom = 0xffb3cb, Candy = 0xff7fa5, Rose = 0xf9c1bb;

    // Woods, soils and drinks
    public const uint Birch = 0xecc894;
    public const uint Oak = 0xc98d55;
    public const uint Walnut = 0x8f5d3b;
    public const uint Bark = 0x9a6640;
    public const uint Soil = 0x9b6142;
    /// <summary>
    /// Soil at about three quarters of its strength in each channel, 155, 97, 66 against 116, 69,
    /// 47, so it darkens without changing its hue much.
    /// </summary>
    public const uint WetSoil = 0x74452f;
    public const uint Cocoa = 0x6a4232;
    public const uint Coffee = 0x4a2f28;

    public const uint Steel = 0xdbe2ea, Iron = 0x8b95a8, Gold = 0xffc93c, Copper = 0xd98452;

    // Ground lies full in the sun, so its paints are deeper than they look
    public const uint Grass = 0x74b454;
    /// <summary>
    /// One small step darker than Grass in each channel, as Clover is one step lighter, so patches
    /// of the three blend.
    /// </summary>
    public const uint Meadow = 0x67a84d;
    public const uint Clover = 0x7fbd5c;
    public const uint Paving = 0xcbae88;
    /// <summary>
    /// Joint, PavingDark, Paving and PavingLight rise in this order in all three channels; keep it,
    /// or the joints stop reading as gaps between the slabs.
    /// </summary>
    public const uint PavingDark = 0xbd9d76;
    public const uint PavingLight = 0xd5bb97;
    public const uint Joint = 0xb3956e;
    public const uint Kerb = 0xe2d5c0;
    public const uint Asphalt = 0x6c7287;

    // People
    public const uint SkinFair = 0xffd6b8, SkinWarm = 0xf4b98f, SkinTan = 0xcf9162, SkinBrown = 0x955f40, SkinDeep = 0x6b4230;
    /// <summary>
    /// Not pure black: 47, 42, 53, with blue strongest.
    /// </summary>
    public const uint HairBlack = 0x2f2a35;
    public const uint HairBrown = 0x5a3a2a;
    public const uint HairChestnut = 0x9b552f;
    public const uint HairBlond = 0xf0c35c;
    public const uint HairRed = 0xd9672f;
    public const uint HairGrey = 0x9a959c;
    public const uint HairSilver = 0xd8d5dc;

    // Food
    public const uint Tomato = 0xf5503f;
    public const uint Lettuce = 0xa5dc52;
    public const uint Cheese = 0xffc73d;
    public const uint Patty = 0x8a4a30;
    public const uint Ham = 0xff9d9a;
    public const uint Beef = 0xd9474f;
    public const uint Salmon = 0xff9470;
    public const uint Dough = 0xf7cf8a;

    // Lights: painted with glow
    public const uint LampLight = 0xfff0b4, WindowLight = 0xffdd9a, Ember = 0xff8a3c;
}
