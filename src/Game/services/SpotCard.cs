using System.Numerics;
using Engine;

namespace Game;

/// <summary>A postcard that slides in with a gift. It goes when the player thanks for it.</summary>
public sealed class SpotCard : Component
{
    const float SlideSeconds = 0.5f, BelowScreen = 1100;

    public SceneObject? _pivotMove;
    public Image? _iconGift;
    /// <summary>What may be seen on it, each with its greeting.</summary>
    public (SceneObject View, SceneObject Greeting)[] _fronts = [];
    public QVPfUISimpleButton? _btnClose;

    Action<bool>? _onExit;

    /// <summary>Answers whether it was read, which it is unless its scene goes meanwhile. The fronts take turns.</summary>
    public void Show(int turn, Sprite? gift, Action<bool> onExit)
    {
        _onExit = onExit;
        var shown = _fronts[turn % _fronts.Length];
        foreach (var front in _fronts)
        {
            front.View.SetActive(front == shown);
            front.Greeting.SetActive(front == shown);
        }
        _iconGift!.Show(gift);
        if (gift is null) _btnClose!.Object.GetBelow<QVLocalizeWithParam>()!.Term = "Common_Close";
        _btnClose!.OnButtonClicked = _ => _Exit();
        var area = _pivotMove!.Rectangle!;
        var place = area.Offset;
        Tweens.Value(_pivotMove, 0, 1, SlideSeconds, part => area.Offset = place - new Vector2(0, BelowScreen * (1 - part))).From(0)
            .With(Ease.OutBack).Unscaled();
        Audio.PlaySfxOfferShown();
        Audio.HushBackgroundMusic(true);
    }

    // Its scene may go while it is read.
    protected override void OnDestroy()
    {
        if (_onExit is not { } tell) return;
        _onExit = null;
        if (Managers.HasInstance()) Audio.HushBackgroundMusic(false);
        tell(false);
    }

    // The game goes on while the card is still leaving.
    void _Exit()
    {
        if (_onExit is not { } tell) return;
        _onExit = null;
        Audio.HushBackgroundMusic(false);
        _btnClose!.Object.SetActive(false);
        Object.Get<FreeCursor>()!.Enabled = false;
        Object.Get<Fade>()!.LetsPointerThrough = true;
        Object.Get<Fade>()!.CoverTo(0, SlideSeconds).Unscaled().Then(Object.Destroy);
        if (_iconGift!.Enabled)
        {
            _iconGift.Object.ScaleTo(2.2f, SlideSeconds).Unscaled();
            Audio.PlaySfxGiftArrived();
        }
        tell(true);
    }
}
