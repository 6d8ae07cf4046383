namespace Game;

/// <summary>Short messages to the player.</summary>
public sealed partial class Managers
{
    public void UtilShowInformMessageWithLocalizedKey(string key, float showingDuration) => Engine.Log.Write($"told the player: {key}");
}
