namespace Game;

/// <summary>All people of the game by what they look like. Each of the six customers has some faces and many shirts.</summary>
static class People
{
    public static readonly PersonLook[][] Customers =
    [
        [
            new("Tom") { Hair = PersonHair.Short, HairColour = 0x5a3a28, BottomColour = 0x4a6ba8, Shoes = 0xf4f1ea },
            new("Ravi") { Skin = 0xc68a5c, Hair = PersonHair.Swept, HairColour = 0x2b2430, BottomColour = 0x6b6f86, Shoes = 0x8a5a3c, HasGlasses = true },
            new("Leo") { Skin = 0xffd9bd, Hair = PersonHair.Curly, HairColour = 0xe08b3c, Top = PersonTop.Hoodie, BottomColour = 0x3d4a63 },
        ],
        [
            new("Mia") { Hair = PersonHair.Bob, HairColour = 0x3a2a2e, HasLashes = true, Bottom = PersonBottom.Skirt, BottomColour = 0x4fa3a5, Shoes = 0xf2604c },
            new("Ana") { Skin = 0xe0a878, Hair = PersonHair.Long, HairColour = 0x4a2c22, HasLashes = true, Top = PersonTop.Dress, BottomColour = 0xffffff, Shoes = 0xffffff },
            new("Ida") { Skin = 0xffdfc8, Hair = PersonHair.Ponytail, HairColour = 0xf2c75c, HasLashes = true, Bottom = PersonBottom.Shorts, BottomColour = 0x5a86c8, Accent = 0xff7aa2 },
        ],
        [
            new("Walter") { Hair = PersonHair.Bald, HairColour = 0xe6e2dc, HasMoustache = true, HasGlasses = true, Belly = 1.35f, Top = PersonTop.LongSleeves, BottomColour = 0x8a6f54, Shoes = 0x5c4033 },
            new("Omar") { Skin = 0x9a6240, Hair = PersonHair.Bald, HairColour = 0x2a2226, HasBeard = true, Belly = 1.3f, BottomColour = 0x54607a, Shoes = 0xf4f1ea },
            new("Gus") { Skin = 0xf5bf97, Hair = PersonHair.Short, HairColour = 0xb8683a, Hat = PersonHat.Cap, Accent = 0x3fa7d6, HasBeard = true, Belly = 1.4f, Bottom = PersonBottom.Shorts, BottomColour = 0xc9a36b },
        ],
        [
            new("Rosa") { Skin = 0xf7cbaa, Hair = PersonHair.Bun, HairColour = 0xd9d5d2, HasGlasses = true, Belly = 1.2f, Top = PersonTop.Coat, BottomColour = 0x6d5a7e, Shoes = 0x6a4536, Accent = 0xe2799b },
            new("Ngozi") { Skin = 0x8a5636, Hair = PersonHair.Bun, HairColour = 0x231c22, HasLashes = true, Top = PersonTop.Dress, Shoes = 0xffc845, Accent = 0xffc845 },
            new("Greta") { Skin = 0xffd8bd, Hair = PersonHair.Bob, HairColour = 0xc0563a, HasGlasses = true, Top = PersonTop.LongSleeves, Bottom = PersonBottom.Skirt, BottomColour = 0x6b4a6e, Shoes = 0x4a3a3a, HasBag = true, Accent = 0xf0a63c },
        ],
        [
            new("Kai") { Skin = 0xf2bd8f, Hair = PersonHair.Swept, HairColour = 0x262330, Top = PersonTop.Hoodie, Bottom = PersonBottom.Shorts, BottomColour = 0x3d4a63, Shoes = 0xff7a5c },
            new("Sam") { Skin = 0x7a4a32, Hair = PersonHair.Curly, HairColour = 0x211b20, BottomColour = 0xe0c08c, Shoes = 0xffffff, HasBag = true, Accent = 0x4fb7a0 },
            new("Finn") { Skin = 0xffdcc2, Hair = PersonHair.Short, HairColour = 0xf0c25a, Hat = PersonHat.Beanie, Accent = 0xe8574a, Top = PersonTop.Coat, BottomColour = 0x4a5578, Shoes = 0x9a6238 },
        ],
        [
            new("Lily") { Skin = 0xffd9bd, Hair = PersonHair.Long, HairColour = 0xb5532f, HasLashes = true, BottomColour = 0x567ec2, HasBag = true, Accent = 0xd98545 },
            new("Zoe") { Skin = 0xa56c45, Hair = PersonHair.Curly, HairColour = 0x33232a, HasLashes = true, Bottom = PersonBottom.Skirt, BottomColour = 0xf2b84b, Shoes = 0xffffff },
            new("Yuna") { Skin = 0xfbd3b0, Hair = PersonHair.Ponytail, HairColour = 0x2b2430, HasLashes = true, HasGlasses = true, Top = PersonTop.Hoodie, BottomColour = 0x6b6f86, Accent = 0x7fd0c0 },
        ],
    ];
}
