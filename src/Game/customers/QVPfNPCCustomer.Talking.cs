using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>What he says and how he moves.</summary>
public partial class QVPfNPCCustomer
{
    const float BubbleDuration = 3;
    // The order and his mood show beside his face: from behind the counter there is no room above it.
    static readonly Vector3 _localPosChatDialogOrderMenu = new(0.52f, 1.22f, 0.1f), _localPosChatDialogTalk = new(0.284f, 1.7f, 0);

    QVPfCustomerChatDialog? _chatDialog;

    public QVAnimCustomer? Anim => field ??= Object.Get<QVAnimCustomer>();

    public virtual void ShowChatDialogRecipe(List<QVMenuType.QVType>? menuTypes)
    {
        if (menuTypes is { Count: > 0 }) _Bubble(_localPosChatDialogOrderMenu)?.ShowChatDialogMenu(menuTypes, _ForgetBubble,
            BubbleDuration);
    }

    public void ShowChatDialogTalk(QVCustomerTalkType talkType)
    {
        var line = Design.CustomerTalk.GetConvertedTalkType(talkType);
        string text = QVLocaleHandler.Instance.CustomerTalkOf(line);
        if (text == "") return;
        var emoji = AfxGlobal.CheckProbability(Design.CustomerTalk.GetEmojiShowPossibilityOf(line))
            ? Design.CustomerTalk.GetEmojiSpriteOf(line) : null;
        _Bubble(_localPosChatDialogTalk)?.ShowChatDialogTalk(text, emoji, _ForgetBubble, BubbleDuration);
    }

    public virtual void ShowChatDialogEmojiWith(QVNPCEmotionType emojiType) =>
        _Bubble(_localPosChatDialogOrderMenu)?.ShowChatDialogEmoji(emojiType, _ForgetBubble, BubbleDuration);

    /// <summary>The one that is shown already stays where it is.</summary>
    QVPfCustomerChatDialog? _Bubble(Vector3 place)
    {
        if (_chatDialog.IsAlive()) return _chatDialog;
        _chatDialog = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, Object);
        _chatDialog?.LocalPosition = place;
        return _chatDialog;
    }

    void _ForgetBubble()
    {
        _chatDialog = null;
        // Until he has paid one sees from afar that somebody stands at the till, and for what.
        if (TargetCounter?.PendingCustomer == this && !DidPaymentComplete) ShowChatDialogRecipe(_menuToOrder);
    }

    public void HideChatDialogRecipeWith()
    {
        if (_chatDialog.IsAlive()) _chatDialog.DestroySelf();
        _chatDialog = null;
    }

    public override void InvokeAnim(QVNPCAnimType animType) => Anim?.InvokeAnim(animType);

    /// <summary>Bends down or reaches up for it.</summary>
    public void InvokeAnimPickUp(Vector3 pickupItemPosition) => InvokeAnim(pickupItemPosition.Y switch
    {
        < 0.8f => QVNPCAnimType.Customer_PickUpLow,
        > 1.2f => QVNPCAnimType.Customer_PickUpHigh,
        _ => QVNPCAnimType.Customer_PickUpMiddle,
    });

    public void InvokeAnimWaitInCounter() => InvokeAnim(QVNPCAnimType.Customer_IdleNormal);
}
