namespace Game;

/// <summary>Two strokes fill a pail, as long as the player stays with the cow.</summary>
public sealed class QVInteractionMilkingSession(QVPfCharacterPlayer player, QVPfFarmSourceAnimalCow cow,
    QVPfInputHandlerSwipe input) : IQVInteractionSession
{
    public QVPfCharacterPlayer Player => player;
    public QVPfFarmSourceAnimalCow Cow => cow;

    public string Name => "Milking";
    public void Enter() => input.SetEnabled(true);
    public void Exit(QVInteractionSessionExitReason reason) => input.SetEnabled(false);
    public void Tick(float deltaTime) { }
}
