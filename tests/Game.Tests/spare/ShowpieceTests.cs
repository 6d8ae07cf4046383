/*
 * Checks two effects that run by the clock: an object that removes itself and a row of pictures
 * played a fixed number of times. Both tests step time in frames of 0.05 seconds and look once
 * before the end and once after it.
 */
using Engine;

namespace Game.Tests;

public sealed class ShowpieceTests : GameTest
{
    /// <summary>
    /// The delay is 1 second. With shrinking, the thing is still there after 1.3 seconds; without
    /// it, it is gone by about 1.15.
    /// </summary>
    [Theory]
    [InlineData(true, 1.3f, 0.3f)]
    [InlineData(false, 0.9f, 0.2f)]
    public void What_removes_itself_shrinks_first_when_asked(bool shrinks, float there, float gone)
    {
        var thing = new SceneObject("Thing");
        thing.Add<QVAutoDestroy>(it => (it.DestroyAfterSecond, it.UseScaleDownWhenDestroy) = (1, shrinks));
        for (float passed = 0; passed < there; passed += 0.05f) Frames(1, 0.05f);
        Assert.True(thing.IsAlive());
        for (float passed = 0; passed < gone + 0.05f; passed += 0.05f) Frames(1, 0.05f);
        Assert.False(thing.IsAlive());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_counted_flip_book_rests_on_its_last_picture(int count)
    {
        var pages = Icons.All().Take(count).ToArray();
        var image = new SceneObject("Image").Add<Image>();
        var book = image.Object.Add<QVUISpriteAnimation>(it => (it._imageSprite, it._sprites, it._iteration) = (image, pages, 2));
        book.StartAnimation();
        Assert.Same(pages[0], image.Sprite);
        // After 0.45 seconds the two rounds are still running, even with one picture. After 1.45
        // seconds they are over.
        Frames(9, 0.05f);
        Assert.True(book.IsPlaying());
        Frames(20, 0.05f);
        Assert.False(book.IsPlaying());
        Assert.Same(pages[^1], image.Sprite);
    }
}
