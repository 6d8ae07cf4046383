/*
 * Gives the fishing session its fixed name.
 */
namespace Game;

public sealed partial class QVInteractionFishingSession
{
    public string Name => "Fishing";
}
