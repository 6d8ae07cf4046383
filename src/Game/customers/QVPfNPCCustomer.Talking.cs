using System.Numerics;

namespace Game;

/// <summary>What he says and how he moves.</summary>
public sealed partial class QVPfNPCCustomer
{
    public QVAnimCustomer? Anim => Object.Get<QVAnimCustomer>();

    public void ShowChatDialogRecipe(List<QVMenuType.QVType>? menuTypes) { }
    public void ShowChatDialogTalk(DescriptorElement.QVCustomerTalkType talkType) { }
    public void ShowChatDialogEmojiWith(DescriptorElement.QVNPCEmotionType emojiType) { }
    public void HideChatDialogRecipeWith() { }

    public override void InvokeAnim(QVNPCAnimType animType) => Anim?.InvokeAnim(animType);
    public void InvokeAnimPickUp(Vector3 pickupItemPosition) { }
    public void InvokeAnimWaitInCounter() => InvokeAnim(QVNPCAnimType.Customer_IdleNormal);
}
