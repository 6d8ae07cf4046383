using System.Numerics;
using Engine;
using static Game.QVStaffType;

namespace Game;

static partial class Emblems
{
    enum Hat { Straw, Cap, Chef, Helmet, Band, Beanie, Net }

    /// <summary>Head and shoulders in the clothes of the work.</summary>
    public static Mesh? Worker(QVKind kind) => kind switch
    {
        QVKind.Farmer => Bust("Farmer", Palette.SkinWarm, Palette.HairChestnut, Palette.Denim, Hat.Straw, Palette.Wheat),
        QVKind.RanchKeeper => Bust("Ranch keeper", Palette.SkinBrown, Palette.HairBlack, Palette.Cherry, Hat.Straw, Palette.Walnut),
        QVKind.Fisher => Bust("Fisher", Palette.SkinFair, Palette.HairRed, Palette.Sun, Hat.Beanie, Palette.Azure),
        QVKind.Hauler => Bust("Hauler", Palette.SkinTan, Palette.HairBrown, Palette.Orange, Hat.Helmet, Palette.Sun),
        QVKind.FoodProcessingWorker => Bust("Food worker", Palette.SkinFair, Palette.HairBrown, Palette.Mint, Hat.Net, Palette.Mint),
        QVKind.Chef => Bust("Chef", Palette.SkinWarm, Palette.HairBlack, Palette.White, Hat.Chef, Palette.White),
        QVKind.Cashier => Bust("Cashier", Palette.SkinFair, Palette.HairBlond, Palette.Coral, Hat.Cap, Palette.Coral),
        QVKind.Server => Bust("Server", Palette.SkinDeep, Palette.HairBlack, Palette.Ink, Hat.Band, Palette.Coral),
        QVKind.Cleaner => Bust("Cleaner", Palette.SkinTan, Palette.HairChestnut, Palette.Teal, Hat.Band, Palette.Teal),
        _ => null,
    };

    public static Mesh Customers() => New("Visitors").Pose(0.86f, 0, 0.7f, scale: 0.8f).Add(Bust("", Palette.SkinBrown, Palette.HairBlack, Palette.Sun, null, 0)).Pose(-0.86f, 0, 0.7f, scale: 0.8f).Add(Bust("", Palette.SkinWarm, Palette.HairRed, Palette.Teal, null, 0)).Pose().Add(Bust("", Palette.SkinFair, Palette.HairChestnut, Palette.Coral, null, 0)).Build(0);

    static Mesh Bust(string name, uint skin, uint hair, uint clothes, Hat? hat, uint paint)
    {
        var model = New(name).Paint(clothes).Lathe(0, 0, 0, 16, (0, 0), (0.92f, 0), (0.9f, 0.26f), (0.66f, 0.5f), (0.3f, 0.6f), (0, 0.62f)).Paint(skin).Cylinder(0, 0.5f, 0, 0.24f, 0.3f, 10)
            .Ball(0, 1.42f, 0, 0.78f, 0.8f, 0.72f, 18, 12).Ball(-0.78f, 1.36f, 0.02f, 0.14f, 0.2f, 0.13f, 8, 6).Ball(0.78f, 1.36f, 0.02f, 0.14f, 0.2f, 0.13f, 8, 6).Ball(0, 1.26f, -0.72f, 0.1f, 0.08f, 0.09f, 8, 5)
            .Paint(Palette.Ink, gloss: 0.8f).Ball(-0.28f, 1.42f, -0.66f, 0.09f, 0.14f, 0.07f, 9, 6).Ball(0.28f, 1.42f, -0.66f, 0.09f, 0.14f, 0.07f, 9, 6).Paint(Palette.Coral).Ball(-0.48f, 1.18f, -0.55f, 0.12f, 0.07f, 0.06f, 8, 5).Ball(0.48f, 1.18f, -0.55f, 0.12f, 0.07f, 0.06f, 8, 5).Paint(0x9c4038);
        Curve(model, 0, 1.04f, -0.66f, 0.2f, -0.12f, 0.045f);
        model.Paint(hair).Ball(0, 1.74f, 0.12f, 0.84f, 0.62f, 0.78f, 16, 9).Ball(0, 1.34f, 0.28f, 0.82f, 0.7f, 0.58f, 14, 9);
        if (hat is null) return model.Ball(0.2f, 2.1f, -0.36f, 0.5f, 0.22f, 0.34f, 10, 6).Build(0);
        model.Paint(paint, gloss: 0.2f);
        return (hat switch
        {
            Hat.Straw => model.Lathe(0, 1.86f, 0.04f, 22, (1.3f, 0), (1.32f, 0.05f), (0.8f, 0.12f), (0.74f, 0.5f), (0.5f, 0.66f), (0, 0.7f)).Paint(Palette.Cherry).Lathe(0, 1.96f, 0.04f, 20, (0.81f, 0), (0.79f, 0.2f)),
            Hat.Cap => model.Lathe(0, 1.76f, 0.02f, 18, (0.88f, 0), (0.87f, 0.24f), (0.64f, 0.6f), (0, 0.76f)).Box(0, 1.76f, -0.9f, 1.1f, 0.1f, 0.74f, 0.05f).Paint(Palette.White).Ball(0, 2.08f, -0.74f, 0.22f, 0.18f, 0.1f, 10, 6),
            Hat.Chef => model.Lathe(0, 1.84f, 0.04f, 18, (0.8f, 0), (0.78f, 0.5f)).Ball(-0.46f, 2.52f, 0, 0.46f, 0.38f, 0.46f, 12, 8).Ball(0.46f, 2.52f, 0, 0.46f, 0.38f, 0.46f, 12, 8).Ball(0, 2.6f, -0.3f, 0.5f, 0.42f, 0.46f, 12, 8).Ball(0, 2.6f, 0.36f, 0.5f, 0.42f, 0.46f, 12, 8),
            Hat.Helmet => model.Lathe(0, 1.78f, 0.04f, 18, (1, 0), (1, 0.08f), (0.88f, 0.12f), (0.84f, 0.4f), (0.5f, 0.72f), (0, 0.82f)).Box(0, 1.9f, 0.02f, 0.26f, 0.76f, 1.3f, 0.1f),
            Hat.Beanie => model.Lathe(0, 1.8f, 0.04f, 18, (0.88f, 0.2f), (0.8f, 0.5f), (0.5f, 0.74f), (0, 0.82f)).Paint(Palette.White).Ring(0, 1.72f, 0.04f, 0.8f, 0.13f, 20, 6).Ball(0, 2.7f, 0.04f, 0.2f, 0.2f, 0.2f, 10, 7),
            Hat.Net => model.Lathe(0, 1.8f, 0.06f, 18, (0.86f, 0), (0.9f, 0.3f), (0.62f, 0.66f), (0, 0.76f)).Paint(Palette.White).Ring(0, 1.74f, 0.05f, 0.82f, 0.08f, 20, 5),
            _ => model.Ring(0, 1.86f, 0, 0.76f, 0.13f, 20, 6).Ball(0.72f, 2.02f, -0.3f, 0.2f, 0.17f, 0.12f, 8, 5).Ball(0.86f, 1.8f, -0.24f, 0.17f, 0.2f, 0.12f, 8, 5),
        }).Build(0);
    }
}
