namespace Game;

/// <summary>A guest who is only looked at: he goes nowhere, says nothing and holds nothing out.</summary>
public sealed class QVPfNPCCustomerDummy : QVPfNPCCustomer
{
    protected override void OnCreate() { }
    public override void InvokeAnim(QVNPCAnimType animType) { }
    public override void ShowChatDialogRecipe(List<QVMenuType.QVType>? menuTypes) { }
    public override void ShowChatDialogEmojiWith(DescriptorElement.QVNPCEmotionType emojiType) { }
}
