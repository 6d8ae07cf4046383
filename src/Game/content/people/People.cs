/*
 * Holds the looks of customers and staff as plain tables, filled once when the class is first
 * used. A look states only what sets it apart; what it leaves out keeps the value that PersonLook
 * starts with. Customers leave TopColour open, since their shirts come from the list of colours,
 * while each row of the staff fixes its own. A staff row joins a pool key, a look and the tools of
 * the work, and the list of tools is empty for those who carry none. The tools' models are made
 * while the table is filled, except the fishing rod, whose model is null.
 */
using static Game.Palette;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>All people of the game by what they look like. Each of the six customers has some faces and many shirts.</summary>
static class People
{
    /// <summary>As many as share no divisor with the faces of a customer, so that it takes long until a pair comes again.</summary>
    public static readonly uint[] Shirts = [Coral, Azure, Honey, Leaf, Lilac, Blossom, Teal];

    /// <summary>
    /// The outer place is the customer and the inner one the face. Nothing inside a group says
    /// whose it is, so moving a group gives its faces to another customer. Each group has three
    /// faces: with seven shirts, stepping through both lists together gives 3 * 7 = 21 different
    /// pairs before the first returns. A group of seven would repeat after only seven, so check the
    /// number of shirts when adding faces.
    /// </summary>
    public static readonly PersonLook[][] Customers =
    [
        [
            new("Tom")
            {
                // Stripes appear here only on looks that leave Top out, as with Tom, Ida, Omar and
                // Zoe. The shirt colour changes from visit to visit while BottomColour stays, so
                // trousers have to go with each of the seven shirts and not just with one.
                Skin = SkinFair, HairColour = HairBrown,
                Stripes = 3, BottomColour = Denim,
            },
            new("Ravi")
            {
                Skin = SkinTan, Hair = PersonHair.Swept, HairColour = HairBlack, HasGlasses = true,
                BottomColour = Slate, Shoes = Walnut,
            },
            new("Leo")
            {
                Skin = SkinFair, Hair = PersonHair.Curly, HairColour = HairRed,
                Top = PersonTop.Hoodie, BottomColour = Navy,
            },
        ],
        [
            new("Mia")
            {
                // Dresses follow a pattern that Ana and Ngozi share: Top is Dress, Bottom is
                // Skirt, and BottomColour is left out. Keep the three together when adding
                // another. The looks in this group are told apart by hair and by what they wear
                // below, as all three have lashes.
                Skin = SkinWarm, Hair = PersonHair.Bob, HairColour = HairBlack, HasLashes = true,
                Badge = White, Bottom = PersonBottom.Skirt, BottomColour = DeepTeal, Shoes = Coral,
            },
            new("Ana")
            {
                Skin = SkinTan, Hair = PersonHair.Long, HairColour = HairBrown, HasLashes = true,
                Top = PersonTop.Dress, Bottom = PersonBottom.Skirt, Shoes = White,
            },
            new("Ida")
            {
                Skin = SkinFair, Hair = PersonHair.Ponytail, HairColour = HairBlond, HasLashes = true,
                Stripes = 4, Bottom = PersonBottom.Shorts, BottomColour = Denim, Accent = Candy,
            },
        ],
        [
            new("Walter")
            {
                // Belly is a factor on the usual girth, and 1.3 to 1.4 here makes this the stout
                // group. The bald still name a HairColour, because a look has no other colour for
                // a moustache or beard: Walter's would lose its grey and Omar's its black without
                // it.
                Skin = SkinFair, Hair = PersonHair.Bald, HairColour = HairGrey,
                HasMoustache = true, HasGlasses = true, Belly = 1.35f,
                Top = PersonTop.LongSleeves, BottomColour = Walnut, Shoes = Cocoa,
            },
            new("Omar")
            {
                Skin = SkinBrown, Hair = PersonHair.Bald, HairColour = HairBlack, HasBeard = true, Belly = 1.3f,
                Stripes = 1, BottomColour = Slate,
            },
            new("Gus")
            {
                Skin = SkinWarm, HairColour = HairChestnut, HasBeard = true, Belly = 1.4f,
                Hat = PersonHat.Cap, Accent = Azure, Bottom = PersonBottom.Shorts, BottomColour = Oak,
            },
        ],
        [
            new("Rosa")
            {
                // Rosa is the only customer who changes both Belly and Size. Whoever has a bag, a
                // hat or a tie in these tables also names an Accent, as Greta does with her bag;
                // follow that for new looks, or the piece is left with whatever colour PersonLook
                // starts with.
                Skin = SkinFair, Hair = PersonHair.Bun, HairColour = HairSilver,
                HasGlasses = true, Belly = 1.2f, Size = 0.96f,
                Top = PersonTop.Coat, BottomColour = Plum, Shoes = Cocoa, Accent = Candy,
            },
            new("Ngozi")
            {
                Skin = SkinDeep, Hair = PersonHair.Bun, HairColour = HairBlack, HasLashes = true,
                Top = PersonTop.Dress, Bottom = PersonBottom.Skirt, Shoes = Honey, Accent = Honey,
            },
            new("Greta")
            {
                Skin = SkinFair, Hair = PersonHair.Bob, HairColour = HairChestnut, HasGlasses = true,
                Top = PersonTop.LongSleeves,
                Bottom = PersonBottom.Skirt, BottomColour = Grape, Shoes = Coffee, HasBag = true, Accent = Apricot,
            },
        ],
        [
            new("Kai")
            {
                // Size is a factor on the whole figure. Kai's 0.93 is the smallest in the tables
                // and the Hauler's 1.06 the largest, so a new value should stay near 1 to fit in
                // with the rest. The customers with a hat, Finn here and Gus above, leave Hair out
                // and give only its colour, which is still needed for what the hat leaves bare and
                // for Gus's beard.
                Skin = SkinWarm, Hair = PersonHair.Swept, HairColour = HairBlack, Size = 0.93f,
                Badge = Honey, Top = PersonTop.Hoodie, Bottom = PersonBottom.Shorts, BottomColour = Navy, Shoes = Coral,
            },
            new("Sam")
            {
                Skin = SkinDeep, Hair = PersonHair.Curly, HairColour = HairBlack,
                BottomColour = Birch, HasBag = true, Accent = Teal,
            },
            new("Finn")
            {
                Skin = SkinFair, HairColour = HairBlond,
                Hat = PersonHat.Beanie, Accent = Cherry, Top = PersonTop.Coat, BottomColour = Navy, Shoes = Bark,
            },
        ],
        [
            new("Lily")
            {
                // All three have lashes, so hair has to tell them apart, and each has a cut and a
                // colour that the other two lack. Keep it so when changing one, because they
                // belong to the same customer and take turns in the same shirts.
                Skin = SkinFair, Hair = PersonHair.Long, HairColour = HairRed, HasLashes = true,
                BottomColour = Denim, HasBag = true, Accent = Copper,
            },
            new("Zoe")
            {
                Skin = SkinBrown, Hair = PersonHair.Curly, HairColour = HairBrown, HasLashes = true,
                Stripes = 2, Bottom = PersonBottom.Skirt, BottomColour = Honey,
            },
            new("Yuna")
            {
                Skin = SkinWarm, Hair = PersonHair.Ponytail, HairColour = HairBlack, HasLashes = true, HasGlasses = true,
                Top = PersonTop.Hoodie, BottomColour = Slate, Accent = Teal,
            },
        ],
    ];

    /// <summary>Everybody of the staff can be told by hat and clothes from across the street.</summary>
    public static readonly (Key Key, PersonLook Look, PersonTool[] Tools)[] Staff =
    [
        (Key.QVPfStaff_Farmer,
            new("Farmer")
            {
                Skin = SkinWarm, HairColour = HairChestnut,
                Hat = PersonHat.Straw, Accent = Coral, TopColour = Honey,
                BottomColour = Denim, HasDungarees = true, HasBoots = true, Shoes = Moss,
            },
            [
                new("WateringCan", PersonTools.WateringCan(), PersonClips.Water, Tilt: 32),
                new("Shovel", PersonTools.Shovel(), PersonClips.Dig, At: 0.2f, Tilt: -30),
            ]),
        (Key.QVPfStaff_RanchKeeper,
            new("RanchKeeper")
            {
                Skin = SkinTan, Hair = PersonHair.Ponytail, HairColour = HairBrown, HasLashes = true,
                Hat = PersonHat.Brimmed, Accent = Bark, Top = PersonTop.LongSleeves, TopColour = Coral,
                BottomColour = Navy, HasBoots = true, Shoes = Walnut,
            },
            [new("FeedingSack", PersonTools.FeedingSack(), PersonClips.Feed, 0.14f)]),
        (Key.QVPfStaff_Fisher,
            new("Fisher")
            {
                Skin = SkinFair, HairColour = HairSilver, HasBeard = true,
                Hat = PersonHat.Bucket, Accent = Sun, Top = PersonTop.Coat, TopColour = Sun,
                BottomColour = Navy, HasBoots = true, Shoes = DeepTeal,
            },
            [new("FishingRod", null, PersonClips.ReelIdle, 0, -42)]),
        (Key.QVPfStaff_Hauler,
            new("Hauler")
            {
                Skin = SkinBrown, HairColour = HairBlack, HasMoustache = true, Belly = 1.15f, Size = 1.06f,
                Hat = PersonHat.Cap, Accent = Orange, TopColour = White,
                BottomColour = Slate, HasDungarees = true, Gloves = Orange, Shoes = Walnut,
            },
            []),
        (Key.QVPfStaff_FoodProcessingWorker,
            new("FoodProcessingWorker")
            {
                Skin = SkinFair, HairColour = HairBrown, HasLashes = true,
                Hat = PersonHat.Net, Accent = Sky, Top = PersonTop.LongSleeves, TopColour = White,
                BottomColour = Slate, Apron = Azure, Gloves = Sky,
            },
            []),
        (Key.QVPfStaff_Chef,
            new("Chef")
            {
                Skin = SkinWarm, HairColour = HairBlack, HasMoustache = true, Belly = 1.3f,
                Hat = PersonHat.Toque, Accent = Cherry, Top = PersonTop.LongSleeves, TopColour = White,
                BottomColour = Slate, HasTie = true, Apron = Cream, Shoes = Coffee,
            },
            []),
        (Key.QVPfStaff_Cashier,
            new("Cashier")
            {
                Skin = SkinDeep, Hair = PersonHair.Bun, HairColour = HairBlack, HasLashes = true,
                Hat = PersonHat.Visor, Accent = Coral, TopColour = Coral, BottomColour = Navy, Apron = Teal,
            },
            []),
        (Key.QVPfStaff_Server,
            new("Server")
            {
                Skin = SkinFair, Hair = PersonHair.Swept, HairColour = HairBlond,
                Accent = Cherry, HasTie = true, Top = PersonTop.LongSleeves, TopColour = White,
                BottomColour = Ink, Apron = Cherry, Shoes = Ink,
            },
            []),
        (Key.QVPfStaff_Cleaner,
            new("Cleaner")
            {
                Skin = SkinTan, Hair = PersonHair.Short, HairColour = HairBrown, HasLashes = true,
                Hat = PersonHat.Scarf, Accent = Candy, TopColour = Mint,
                BottomColour = DeepTeal, HasDungarees = true, Gloves = Honey,
            },
            []),
    ];
}
