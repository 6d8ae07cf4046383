/*
 * Shows a prize with a coin or gold icon and hands control back through a callback when the
 * collect button is pressed. ShowUI stores the callback, and _OnButtonCollect takes it, calls it
 * and removes the dialog. The cleanup restores the empty texts and the coin icon for the next use
 * from the pool.
 */
using Engine;

namespace Game;

/// <summary>Shows what the player has won; it is his when he collects it.</summary>
public sealed class QVPfUIConfirmCollect : Dialog
{
    public Label? _textTitle, _textDescription;
    public QVPfUISimpleButton? _btnCollect;
    public SceneObject? _rootCoinIcon, _rootGoldIcon;

    Action? _OnExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnCollect?.OnButtonClicked = _ => _OnButtonCollect();
        SetCollectItemCoin();
    }

    public void SetTitle(string text) => _textTitle?.Text = text;
    public void SetDescription(string text) => _textDescription?.Text = text;
    public void SetCollectItemCoin() => _ShowIcon(isGold: false);
    public void SetCollectItemGold() => _ShowIcon(isGold: true);

    void _ShowIcon(bool isGold)
    {
        _rootCoinIcon?.SetActive(!isGold);
        _rootGoldIcon?.SetActive(isGold);
    }

    public void ShowUI(Action? onExit)
    {
        _OnExit = onExit;
        // Without a callback nobody could receive the prize, so the dialog goes away instead of
        // opening.
        if (onExit is null) DestroySelf();
        else _ShowUI(true, withEffect: true);
    }

    void _OnButtonCollect()
    {
        // A press before ShowUI, or after the callback was taken, does nothing.
        if (_OnExit is not { } tell) return;
        // It tells once, also when its opener presses again.
        _OnExit = null;
        tell();
        DestroySelf();
    }

    // Nobody leaves his prize behind.
    protected override void _OnButtonExit() { }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _OnExit = null;
        SetTitle("");
        SetDescription("");
        SetCollectItemCoin();
    }
}
