namespace Game;

/// <summary>The goals and their rewards.</summary>
public sealed class QVPfUIAchievements : Dialog
{
    /// <param name="uiEnergy">Counts the rewards as they come in.</param>
    public void ShowDialogBox(bool withEffect, QVPfUIMoney? uiEnergy, Action<QVPfUIAchievements>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
