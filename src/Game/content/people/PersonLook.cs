namespace Game;

enum PersonHair { None, Short, Swept, Curly, Bob, Long, Bun, Ponytail, Bald }
enum PersonHat { None, Cap, Beanie, Straw, Brimmed, Bucket, Toque, Net, Visor, Scarf }
enum PersonTop { Shirt, LongSleeves, Hoodie, Dress, Coat }
enum PersonBottom { Trousers, Shorts, Skirt }

/// <summary>What one person looks like. The top is white and takes the tint of whoever wears it, so that one mesh clothes many.</summary>
sealed record PersonLook(string Name)
{
    public uint Skin { get; init; } = 0xf7c9a3;
    public PersonHair Hair { get; init; } = PersonHair.Short;
    public uint HairColour { get; init; } = 0x5a3a28;
    public PersonTop Top { get; init; }
    public uint TopColour { get; init; } = 0xffffff;
    public PersonBottom Bottom { get; init; }
    public uint BottomColour { get; init; } = 0x4a6ba8;
    public uint Shoes { get; init; } = 0xf4f1ea;
    public PersonHat Hat { get; init; }
    /// <summary>Hat, scarf, tie, bag and other small things.</summary>
    public uint Accent { get; init; } = 0xf2604c;
    /// <summary>How round the middle is; 1 is slim.</summary>
    public float Belly { get; init; } = 1;
    /// <summary>Everything in one scale; ages and builds differ by it.</summary>
    public float Size { get; init; } = 1;
    /// <summary>White stripes round the top.</summary>
    public int Stripes { get; init; }
    /// <summary>A patch on the chest in this colour; 0 is none.</summary>
    public uint Badge { get; init; }
    public bool HasLashes { get; init; }
    public bool HasGlasses { get; init; }
    public bool HasBeard { get; init; }
    public bool HasMoustache { get; init; }
    public bool HasBag { get; init; }
    public bool HasTie { get; init; }
    public bool HasDungarees { get; init; }
    public bool HasBoots { get; init; }
    /// <summary>Colour of the apron; 0 is none.</summary>
    public uint Apron { get; init; }
    /// <summary>Colour of the gloves; 0 is none.</summary>
    public uint Gloves { get; init; }
}
