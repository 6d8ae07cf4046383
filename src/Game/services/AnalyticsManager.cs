using Engine;

namespace Game;

/// <summary>Keeps the play record of this run.</summary>
public sealed partial class AnalyticsManager : Component
{
    public AppData Record { get; } = new();

    public void OnGameStarted(int level) { }
    public void OnGameFinished(bool win, string data) { }
    public void AddEvent(string key, int amount) { }
    public void AddCustomEvent(string key, int amount) { }
    /// <summary>The time that a spot took does not count as play.</summary>
    public void FullscreenAdClosed() { }
}
