namespace Game;

/// <summary>One cast of the rod or the net.</summary>
public sealed class QVInteractionFishingSession(QVPfCharacterPlayer player, QVPfZoneFishing fishingZone, QVPfInputHandlerSwipe input,
    QVFishingToolType.QVType fishingToolType) : IQVInteractionSession
{
    public QVPfZoneFishing FishingZone => fishingZone;

    public string Name => "Fishing";

    public void Enter()
    {
        input.SetEnabled(true);
        player.Fishing_Visual_Common_StartCasting(fishingToolType);
    }

    public void Exit(QVInteractionSessionExitReason reason)
    {
        input.SetEnabled(false);
        player.Fishing_Visual_Common_StopCasting(fishingToolType);
    }

    public void Tick(float deltaTime) { }
}
