/*
 * Shows an icon that turns with the camera each frame. Showing, hiding and cleanup all pass
 * through _Settle, which ends a running pop-up and restores full scale, so that a signal cut short
 * is not left shrunken for its next use.
 */
using Engine;

namespace Game;

/// <summary>A picture over a tray that waits for something.</summary>
public sealed class QVPfPrepTrayEmptySignal : QVObjectPoolItemBase
{
    const float _popUp = 0.5f;

    public SceneObject? _pivot;
    public Image? _icon;

    public void SetIcon(Sprite? sprite) => _icon?.Sprite = sprite;

    public void ShowSignal(bool withEffect)
    {
        Object.SetActive(true);
        _Settle();
        if (withEffect) _pivot?.ScaleTo(System.Numerics.Vector3.One, _popUp).From(System.Numerics.Vector3.Zero).With(Ease.OutBack);
    }

    public void HideSignal()
    {
        _Settle();
        Object.SetActive(false);
    }

    // It always reads from the player's side.
    protected override void OnFrame()
    {
        // The direction runs from the camera to the signal, so the forward axis points away from
        // the viewer.
        if (MyHelper.GetCamera() is { } camera) Rotation = Maths.LookRotation(Position - camera.Object.Position);
    }

    void _Settle()
    {
        if (_pivot is null) return;
        Tweens.StopOf(_pivot);
        _pivot.LocalScale = System.Numerics.Vector3.One;
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool() => _Settle();
}
