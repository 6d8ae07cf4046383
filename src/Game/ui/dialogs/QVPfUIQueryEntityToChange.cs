namespace Game;

/// <summary>Lets the player choose one of several things.</summary>
public sealed class QVPfUIQueryEntityToChange : Dialog
{
    public void ShowDialogBox(List<QVEntityTypeContainer>? entities, bool withEffect, Action<bool, QVEntityTypeContainer>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
