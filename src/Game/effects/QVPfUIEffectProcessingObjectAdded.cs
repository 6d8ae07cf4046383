/*
 * Drops one image for each sprite, starting one every 0.1 seconds, and ends when the last has
 * landed. _Fall prepares all images before the first one falls, and _Drop animates one and tells
 * how long it takes. An image is either in _allImages, while it is in use, or in _pools, where
 * Reset puts it for the next show.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Pictures of the ingredients that fall into a slot, one after another.</summary>
public sealed partial class QVPfUIEffectProcessingObjectAdded : ScreenEffect
{
    const float _periodToShow = 0.1f, _spawnHalfRange = 64, _mostTurn = 90;

    public SceneObject? _pivotMove, _parentImage;
    public float _fallDistance = 256;
    public Vector2 _imageMovingDurationRange = new(0.5f, 0.75f);
    public float _iconSize = 72;

    // Those of earlier shows are used again.
    readonly Queue<Image> _pools = [];
    readonly List<Image> _allImages = [];

    public void SetPositionInCanvas(Vector3 position) => _pivotMove?.Position = position;

    public void ShowEffect(List<Sprite> sprites, bool randomOrder, Action? onComplete) => Show(_Fall(sprites, randomOrder), onComplete);

    IEnumerator<Wait> _Fall(List<Sprite> sprites, bool randomOrder)
    {
        foreach (var sprite in sprites)
        {
            var image = _pools.TryDequeue(out var free) ? free : _parentImage!.Icon("Ingredient", Look.Middle, default, _iconSize);
            // Hidden until its turn comes, as all are made ready at once.
            image.Object.SetActive(false);
            image.Sprite = sprite;
            _allImages.Add(image);
        }
        if (randomOrder) UtilShuffler.ShuffleList(_allImages, 5);
        float longest = 0;
        for (int i = 0; i < _allImages.Count; i++)
        {
            // The durations are random, so an earlier image may land after a later one. Waiting
            // for the longest after the last start covers them all.
            longest = MathF.Max(longest, _Drop(_allImages[i]));
            yield return Wait.Seconds(_periodToShow);
        }
        yield return Wait.Seconds(longest);
    }

    /// <summary>Seconds until it has landed.</summary>
    float _Drop(Image image)
    {
        var chance = RandomGenerator.Instance;
        // Several are scattered up to 64 to either side; a single one falls straight down.
        float x = _allImages.Count > 1 ? chance.GetRange(-_spawnHalfRange, _spawnHalfRange) : 0;
        float seconds = chance.GetRange(_imageMovingDurationRange.X, _imageMovingDurationRange.Y);
        var icon = image.Object;
        icon.SetActive(true);
        (icon.Rectangle!.Offset, icon.LocalEuler, image.Colour) = (new(x, 0), Vector3.Zero, Colour.White);
        // Reads the position after the offset was set, so the fall begins at the new place and not
        // where the last one ended.
        icon.MoveLocallyTo(icon.LocalPosition - new Vector3(0, _fallDistance, 0), seconds).With(Ease.OutCubic);
        // Turns by the side on which it falls: 90 to the right of the middle, -90 to the left. A
        // single one, with x at 0, gets 90.
        icon.SpinTo(new(0, 0, MathF.CopySign(_mostTurn, x)), seconds);
        image.CoverTo(0, seconds).With(Ease.InCubic);
        return seconds;
    }

    protected override void Reset()
    {
        base.Reset();
        // The list has to be empty for the next show, which drops all that is in it and takes its
        // count to decide on scattering.
        foreach (var image in _allImages)
        {
            Tweens.StopOf(image.Object);
            image.Object.SetActive(false);
            _pools.Enqueue(image);
        }
        _allImages.Clear();
    }
}
