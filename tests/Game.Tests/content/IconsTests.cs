/*
 * Checks that the goods and menus have icons, that no two icons look alike when small, and that
 * the action button picks the icon that fits its target. It needs neither scene nor frames: the
 * first test loads the design data itself, and the others ask a new SpriteManager. The likeness
 * test shrinks each icon to 24 by 24 and compares the results pair by pair.
 */
using Engine;
using static Game.QVActionMenuType;

namespace Game.Tests;

public sealed class IconsTests
{
    [Fact]
    public void Everything_that_can_be_bought_or_cooked_has_an_icon_and_all_are_told_apart_when_small()
    {
        var data = new QVStaticData();
        DesignFiles.Load(data);
        QVStaticDataEntityType?[] families = [data._entityFarmSource, data._entityFarmProduce, data._entityFarmProcessed, data._entityFishingTool, data._entityFarmField, data._entityFurnitures, data._entityETC];
        foreach (var record in families.SelectMany(family => family!._allEntityInfo)) Assert.True(Icons.Of(record!.EntityType) is not null, $"{record.EntityType} has no icon");
        foreach (var menu in QVMenuType.GetAllMenuTypes()) Assert.True(Icons.Of(menu) is not null, $"{menu} has no icon");

        var small = Icons.All().Select(icon => (icon.Name, Pixels: Shrunk(icon.Picture, 24))).ToList();
        // Comparing the names by order takes each pair once and leaves out an icon paired with
        // itself.
        var alike = from a in small from b in small where string.CompareOrdinal(a.Name, b.Name) < 0 && Difference(a.Pixels, b.Pixels) < 3 select $"{a.Name} and {b.Name}";
        Assert.Empty(alike);
    }

    /// <summary>
    /// Averages blocks of pixels: a picture 96 wide has a step of 4, and each of the 16 pixels of a
    /// block adds a sixteenth. The step is a whole number, so at a width of 100 the last 4 columns
    /// are left out. The picture has to be at least as wide as size and as high as size times step.
    /// </summary>
    static float[] Shrunk(Picture picture, int size)
    {
        var small = new float[size * size * 4];
        int step = picture.Width / size;
        for (int y = 0; y < size * step; y++)
            for (int x = 0; x < size * step; x++)
                for (int channel = 0; channel < 4; channel++)
                    small[(y / step * size + x / step) * 4 + channel] += picture.Pixels[(y * picture.Width + x) * 4 + channel] / (float)(step * step);
        return small;
    }

    /// <summary>
    /// The mean over all 2304 values of a small icon, the fourth channel included.
    /// </summary>
    static float Difference(float[] a, float[] b) => a.Zip(b, (x, y) => MathF.Abs(x - y)).Average();

    /// <summary>
    /// Same demands the same picture object, not just an equal one, so Icons.Of and the
    /// SpriteManager must share their pictures.
    /// </summary>
    [Theory]
    [InlineData(QVType.Farm_Buy_Zone, QVInteractableType.QVType.None, Icons.Sign.FarmZone)]
    [InlineData(QVType.Farm_Buy_Zone, QVInteractableType.QVType.TableZone_3, Icons.Sign.TableZone)]
    [InlineData(QVType.Farm_Buy_Zone, QVInteractableType.QVType.FishingZone_1, Icons.Sign.FishingZone)]
    [InlineData(QVType.Farm_Place_FarmSource, QVInteractableType.QVType.None, Icons.Sign.Hand)]
    [InlineData(QVType.Farm_Place_FarmSource, QVInteractableType.QVType.FarmField_Fruits, Icons.Sign.Sapling)]
    [InlineData(QVType.Farm_Collect_FarmProduce, QVInteractableType.QVType.FarmField_Fruits, Icons.Sign.CollectFruit)]
    [InlineData(QVType.Farm_Collect_FarmProduce, QVInteractableType.QVType.FarmProduceBasket_Milk, Icons.Sign.CollectMilk)]
    [InlineData(QVType.CommonPickUp, QVInteractableType.QVType.None, Icons.Sign.Hand)]
    public void The_action_button_shows_the_tool_for_its_target(QVType action, QVInteractableType.QVType target, Icons.Sign expected) =>
        Assert.Same(Icons.Of(expected), new SpriteManager().IconOfToolForActionMenuType(action, new(target)));

    [Fact]
    public void The_pen_takes_its_own_animal() => Assert.Same(Icons.Of(QVFarmSourceType.QVType.Animal_Cow),
        new SpriteManager().IconOfToolForActionMenuType(QVType.Farm_Place_FarmSource, new(QVInteractableType.QVType.FarmField_CageCow)));
}
