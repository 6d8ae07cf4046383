using System.Text.Json;
using Engine;

namespace Game;

/// <summary>Levels whose end leaves more to tell than whether they were won.</summary>
public sealed partial class VTManager
{
    public void OnGameFinished(bool win, object data)
    {
        string text = "{}";
        try { text = JsonSerializer.Serialize(data); }
        catch (Exception error) when (error is NotSupportedException or JsonException)
        {
            Log.Write($"Could not generate Json from the data given at the end of level {_currentLevel}");
        }
        _EndGame(win, text);
    }
}
