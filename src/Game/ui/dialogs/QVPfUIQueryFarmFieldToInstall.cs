namespace Game;

/// <summary>Lets the player choose what kind of field he lays out.</summary>
public sealed class QVPfUIQueryFarmFieldToInstall : ChoiceDialog
{
    protected override string ListViewPrefabName => nameof(QVPfUIQueryFarmFieldToInstallItem);

    /// <param name="targetFieldType">What his goal asks for comes into view.</param>
    public void ShowDialogBox(bool withEffect, QVEntityTypeContainer targetFieldType, Action<bool, QVEntityTypeContainer>? onExit)
    {
        if (onExit is null) DestroySelf();
        else Offer(QVInteractableType.FarmField_GetAllTypes().Select(static type => (QVEntityTypeContainer)type), targetFieldType, withEffect, onExit);
    }
}
