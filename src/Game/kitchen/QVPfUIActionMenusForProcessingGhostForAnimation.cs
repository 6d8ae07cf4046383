using System.Numerics;
using Engine;

namespace Game;

/// <summary>The picture in a slot. When its thing comes from another slot it glides there, over everything else.</summary>
public sealed class QVPfUIActionMenusForProcessingGhostForAnimation : Component
{
    public Image? _itemImage;

    Vector2 _rest;
    Tween? _glide;

    Rectangle Area => Object.Rectangle!;

    /// <summary>Where it is drawn now, on the virtual screen.</summary>
    public Vector3 Position => Area.Centre;
    public Vector2 Size => Area.Size * Object.LocalScale.X;

    protected override void OnDisable() => Cleanup();

    public void SetEntity(QVEntityTypeContainer entityType)
    {
        _itemImage!.Sprite = entityType.HasValue() ? Design.Util_IconOf(entityType) : null;
        _itemImage.Enabled = _itemImage.Sprite is not null;
    }

    /// <summary>Comes from a place on the screen, where it was as large as that, to its own slot.</summary>
    public void DO_MoveAndResize(Vector3 moveFrom, Vector2 fromSize, float duration, Action? onComplete = null)
    {
        Cleanup();
        _rest = Area.Offset;
        Object.Position = moveFrom;
        var way = Area.Offset - _rest;
        float grown = fromSize.X / Area.Size.X - 1;
        Area.IsDrawnLast = true;
        // The slot may move meanwhile, when the window gets another size.
        _glide = Tweens.Value(Object, 1, 0, duration, left => (Area.Offset, Object.LocalScale) = (_rest + way * left, new(1 + grown * left)))
            .With(Ease.InOutSine)
            .Then(() =>
            {
                Area.IsDrawnLast = false;
                onComplete?.Invoke();
            });
    }

    /// <summary>Puts it into its slot at once.</summary>
    public void Cleanup()
    {
        if (_glide is null) return;
        _glide.Stop();
        _glide = null;
        (Area.Offset, Area.IsDrawnLast, Object.LocalScale) = (_rest, false, Vector3.One);
    }
}
