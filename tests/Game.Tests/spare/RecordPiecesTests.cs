/*
 * Checks three pieces that the saved records rest on: a record that lives on a scene object, a
 * storage that pays for recipes, and the placing of new XML elements. Diary is a record as small
 * as possible, with rules that let both loading and saving fail on purpose. The other two are
 * tables of cases worked out by hand.
 */
using System.Xml.Linq;
using Engine;
using static Game.VTXmlHandler;
using Produce = Game.QVFarmProduceType.QVType;

namespace Game.Tests;

public sealed class RecordPiecesTests : GameTest
{
    /// <summary>
    /// A page of 100 or more makes loading fail, and page 0 makes saving fail.
    /// </summary>
    sealed class Diary : FileArchiveObjectBase
    {
        public int Page;

        protected override void _OnClear() => Page = 0;

        protected override bool _OnLoad(BinaryReader reader)
        {
            Page = reader.ReadInt32();
            return Page < 100;
        }

        protected override bool _OnSave(BinaryWriter writer)
        {
            writer.Write(Page);
            return Page > 0;
        }
    }

    [Fact]
    public void A_record_on_an_object_lies_where_its_owner_says()
    {
        var diary = new SceneObject("Diary").Add<Diary>();
        Assert.False(diary.Load("diary"));
        diary.Page = 7;
        Assert.True(diary.Save("diary"));
        var read = new SceneObject("Copy").Add<Diary>();
        Assert.Equal((true, 7), (read.Load("diary"), read.Page));
        // The four bytes are the number 200, low byte first. It is read and then refused, and the
        // page must be cleared to 0, not left at 7 or 200.
        Assert.False(read.Load(new BinaryReader(new MemoryStream([200, 0, 0, 0]))));
        Assert.Equal(0, read.Page);
        Assert.False(read.Save("diary"));
        // A failed save also removes the good record that was stored under this name before.
        Assert.False(Storage.Exists("diary"));
    }

    [Theory]
    [InlineData(2, 0, 3)]
    [InlineData(3, 2, 0)]
    [InlineData(3, 3, 5)]     // enough for each alone, but not for both
    [InlineData(6, 0, 5)]
    public void A_storage_gives_a_whole_recipe_or_nothing(int first, int again, int left)
    {
        var storage = new ArchiveCityStorage();
        storage.AddSiloIngredient(Produce.Crops_Wheat, 5, false);
        // Five are in stock, and a recipe may name the same crop twice. 3 + 2 uses them up, while
        // 3 + 3 is refused and leaves all five. An expected rest below 5 therefore means success.
        Assert.Equal(left < 5, storage.Util_ConsumeIngredients([new(Produce.Crops_Wheat, first), new(Produce.Crops_Wheat, again)], false));
        Assert.Equal((left, false), (storage.GetSiloIngredientQuantity(Produce.Crops_Wheat), storage.GetDirty()));
    }

    [Theory]
    [InlineData("", "b", "1", false, "<m><a n=\"1\" /><c><a n=\"2\" /></c><b n=\"1\" /></m>")]
    [InlineData("", "a", "1", false, "<m><a n=\"1\" /><c><a n=\"2\" /></c></m>")]         // there already
    [InlineData("/m/c", "a", "3", true, "<m><a n=\"1\" /><c><a n=\"3\" /><a n=\"2\" /></c></m>")]
    [InlineData("/m/c", "a", "3", false, "<m><a n=\"1\" /><c><a n=\"2\" /><a n=\"3\" /></c></m>")]
    [InlineData("/m/d", "a", "3", false, "<m><a n=\"1\" /><c><a n=\"2\" /></c></m>")]
    [InlineData("m/c", "a", "3", false, "<m><a n=\"1\" /><c><a n=\"2\" /></c></m>")]
    public void An_element_comes_beside_its_kin_once(string path, string name, string value, bool insertBefore, string expected)
    {
        // Keeps the log from throwing, so that cases whose path finds nothing can go on to compare
        // the unchanged tree.
        Log.Throws = false;
        var root = XDocument.Parse("<m><a n=\"1\" /><c><a n=\"2\" /></c></m>").Root!;
        var element = new VTXmlElement(path, name, new VTXmlAttribute("n", VTAttributeType.None, value));
        // The second round has to find the element from the first and add nothing.
        for (int i = 0; i < 2; i++) CreateElement(root, element, insertBefore);
        Assert.Equal(expected, root.ToString(SaveOptions.DisableFormatting));
    }
}
