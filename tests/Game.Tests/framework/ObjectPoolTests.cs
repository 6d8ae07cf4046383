/*
 * Checks how the pool hands objects out and takes them back, and how keys lead to templates. The
 * constructor registers a Loaf template under one key, so the tests can pop loaves, return them
 * with DestroySelf and compare identities. The later tests need no instances: they check the path
 * for a key and the key for an entity type or dish.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class ObjectPoolTests : GameTest
{
    const QVObjectPoolItemType Bread = QVObjectPoolItemType.QVPfMenuBread;

    sealed class Loaf : QVObjectPoolItemBase
    {
        /// <summary>
        /// Counts how often the pool has prepared this loaf, which tells a reused one from a fresh
        /// one.
        /// </summary>
        public int Shown;
        public override void InitializeObjectPool() => Shown++;
        public override void CleanupObjectPool() { }
    }

    readonly ObjectPoolManager pool;
    readonly SceneObject table;

    public ObjectPoolTests()
    {
        (pool, table) = (Pool, new SceneObject("table") { Position = new(3, 1, 0) });
        ObjectPoolManager.RegisterTemplate(Bread, static root => root.Add<Loaf>());
    }

    [Fact]
    public void What_came_back_first_goes_out_first_and_nothing_comes_back_twice()
    {
        var (a, b) = (pool.PopupObject<Loaf>(Bread, table)!, pool.PopupObject<Loaf>(Bread, table)!);
        a.DestroySelf();
        b.DestroySelf();
        // A second return of the same loaf must not queue it twice, or the third pop below would
        // yield a again.
        a.DestroySelf();
        Assert.True(a.IsObjectPooled());
        Assert.Same(a, pool.PopupObject<Loaf>(Bread, table));
        Assert.Same(b, pool.PopupObject<Loaf>(Bread, table));
        Assert.NotSame(a, pool.PopupObject<Loaf>(Bread, table));
        // Shown is 2 because a went out twice. Its Position is zero although the table stands at
        // (3, 1, 0).
        Assert.Equal((Vector3.Zero, table, 2), (a.Position, a.Object.Parent, a.Shown));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_something_shrinking_and_tilted_gives_back_or_takes_hangs_in_it_as_a_new_one(bool isOnScreen)
    {
        // Registering again under the same key replaces the template, here with or without a
        // Rectangle.
        ObjectPoolManager.RegisterTemplate(Bread, root =>
        {
            if (isOnScreen) root.Add<Rectangle>();
            root.Add<Loaf>();
        });
        var loaf = pool.PopupObject<Loaf>(Bread, table)!;
        (table.LocalScale, table.LocalEuler) = (new(0.3f), new(0, 0, 15));
        // The parent has a scale of 0.3 and a tilt of 15 degrees during both return and reuse.
        // Neither may leak into the loaf's local values.
        loaf.DestroySelf();
        Assert.Same(loaf, pool.PopupObject<Loaf>(Bread, table));
        Assert.Equal((Vector3.One, Quaternion.Identity), (loaf.LocalScale, loaf.LocalRotation));
    }

    [Fact]
    public void Objects_that_went_with_their_scene_are_forgotten()
    {
        var loaf = pool.PopupObject<Loaf>(Bread, table)!;
        loaf.DestroySelf();
        // Destroys the object while it waits in the pool. The frame after it lets the destruction
        // take effect before the next pop.
        loaf.Object.Destroy();
        Frames(1);
        Assert.NotSame(loaf, pool.PopupObject<Loaf>(Bread, table));
        // No template is registered for this key, so the pool answers null.
        Assert.Null(pool.PopupObject<Loaf>(QVObjectPoolItemType.QVPfMenuPizza, table));
    }

    [Theory]
    [InlineData(76002, "Prefabs/Effect/QVPfUIEffectInformMessage")]
    [InlineData(10101, "Prefabs/Element/QVPfCity1")]
    [InlineData(98104, "Prefabs/Tutorial/QVPfUITutorialDirectionToTarget")]
    [InlineData(0, "Prefabs/None")]
    public void A_key_names_its_template(int key, string path) => Assert.Equal(path, ObjectPoolManager._PathOf((QVObjectPoolItemType)key));

    [Theory]
    [InlineData("FarmSourceType,Crops_Mushroom", 30007)]
    [InlineData("FarmSourceType,Fruits_Coffee", 30105)]
    [InlineData("FarmProduceType,Meat_Beef", 31302)]
    [InlineData("FarmProduceType,Fish_Random", 0)]
    [InlineData("FarmProcessedType,CoffeeBean", 32004)]
    [InlineData("FeedType,FeedPig", 41502)]
    [InlineData("FeedType,Water", 0)]
    [InlineData("InteractableType,ContainerBox_Entity_Coffee", 11305)]
    [InlineData("InteractableType,TipBox", 0)]
    public void Things_know_their_templates(string thing, int key)
    {
        // The text must parse even where no template exists; such things get key 0.
        Assert.True(QVEntityTypeContainer.TryParse(thing, out var type));
        Assert.Equal((QVObjectPoolItemType)key, ObjectPoolManager.KeyOf(type));
    }

    [Fact]
    public void Every_dish_has_a_template_of_its_own() =>
        Assert.Equal(QVMenuType.GetAllMenuTypes().Count,
            QVMenuType.GetAllMenuTypes().Select(ObjectPoolManager.KeyOf).Where(static key => key != QVObjectPoolItemType.None).Distinct().Count());
}
