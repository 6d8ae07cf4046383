namespace Game;

/// <summary>The colours of the whole game. Everything that is drawn takes its paint from here, so that all looks made by one hand.</summary>
public static class Palette
{
    // Whites and neutrals, never quite grey
    public const uint White = 0xfffdf6, Cream = 0xfff3dc, Sand = 0xf3dfba, Linen = 0xe9d3ae, Stone = 0xcfc4bd, Pebble = 0xa9a2ad, Slate = 0x6c7389, Ink = 0x3b3f58;

    // Reds and oranges
    public const uint Coral = 0xff6b57, Cherry = 0xe8463f, Berry = 0xc2385c, Brick = 0xc9604a, Peach = 0xffc09a, Apricot = 0xffa45c, Orange = 0xff8a2e, Pumpkin = 0xf07a1c;

    // Yellows
    public const uint Butter = 0xffe9a3, Honey = 0xffcb4f, Sun = 0xffd93b, Wheat = 0xebc25e, Bread = 0xe0a052, Crust = 0xb86f32;

    // Greens
    public const uint Mint = 0xbfe8d0, Teal = 0x29b3a0, DeepTeal = 0x1b8a80, Leaf = 0x5cbb4b, Moss = 0x3f9448, Pine = 0x2f7d56, Lime = 0xb7e04a;

    // Blues and purples
    public const uint Sky = 0x8fd3f5, Glass = 0x9edcf0, Water = 0x4fbfe0, Azure = 0x4a9df0, Denim = 0x4e6fb0, Navy = 0x35467c, Lilac = 0xcdb8f0, Plum = 0x8a5a9e, Grape = 0x6b4a94;

    // Pinks
    public const uint Blossom = 0xffb3cb, Candy = 0xff7fa5, Rose = 0xf9c1bb;

    // Woods, soils and drinks
    public const uint Birch = 0xecc894, Oak = 0xc98d55, Walnut = 0x8f5d3b, Bark = 0x9a6640, Soil = 0x9b6142, WetSoil = 0x74452f, Cocoa = 0x6a4232, Coffee = 0x4a2f28;

    public const uint Steel = 0xdbe2ea, Iron = 0x8b95a8, Gold = 0xffc93c, Copper = 0xd98452;

    // Ground lies full in the sun, so its paints are deeper than they look
    public const uint Grass = 0x74b454, Meadow = 0x67a84d, Clover = 0x7fbd5c, Paving = 0xcbae88, PavingDark = 0xbd9d76, PavingLight = 0xd5bb97, Joint = 0xb3956e, Kerb = 0xe2d5c0, Asphalt = 0x6c7287;

    // People
    public const uint SkinFair = 0xffd6b8, SkinWarm = 0xf4b98f, SkinTan = 0xcf9162, SkinBrown = 0x955f40, SkinDeep = 0x6b4230;
    public const uint HairBlack = 0x2f2a35, HairBrown = 0x5a3a2a, HairChestnut = 0x9b552f, HairBlond = 0xf0c35c, HairRed = 0xd9672f, HairSilver = 0xd8d5dc;

    // Food
    public const uint Tomato = 0xf5503f, Lettuce = 0xa5dc52, Cheese = 0xffc73d, Patty = 0x8a4a30, Ham = 0xff9d9a, Beef = 0xd9474f, Salmon = 0xff9470, Dough = 0xf7cf8a;

    // Lights: painted with glow
    public const uint LampLight = 0xfff0b4, WindowLight = 0xffdd9a, Ember = 0xff8a3c;
}
