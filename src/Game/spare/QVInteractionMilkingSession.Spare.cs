/*
 * Gives the milking session its fixed name.
 */
namespace Game;

public sealed partial class QVInteractionMilkingSession
{
    public string Name => "Milking";
}
