namespace Game;

/// <summary>Lets the player choose what kind of field he lays out.</summary>
public sealed class QVPfUIQueryFarmFieldToInstall : Dialog
{
    public void ShowDialogBox(bool withEffect, QVEntityTypeContainer targetFieldType, Action<bool, QVEntityTypeContainer>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
