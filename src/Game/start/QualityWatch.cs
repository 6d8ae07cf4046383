using System.Globalization;
using Engine;

namespace Game;

/// <summary>
/// Watches the first seconds in the city: a machine that can't keep up draws one level less from then on, and again until it
/// can, unless the player chose the level. Even the weakest has its level after nine seconds.
/// </summary>
sealed class QualityWatch : Component
{
    /// <summary>Where the machine's own level is kept.</summary>
    const string Key = "quality of this machine";
    /// <summary>Seconds: at first everything is made and sent, which says nothing.</summary>
    const float Settling = 1.5f, Watching = 3;

    /// <summary>What it managed so far.</summary>
    public static int LevelOfMachine => int.TryParse(Preferences.Get(Key), out int level) ? Math.Min(Quality.Level, level) : Quality.Level;

    float _seconds;
    int _frames, _slowFrames;

    protected override void OnFrame()
    {
        // Nobody draws in full for a window that lies behind others.
        if (!Input.HasFocus) return;
        _seconds += Time.UnscaledDelta;
        if (_seconds < Settling) return;
        _frames++;
        if (Time.UnscaledDelta > Quality.LongestFrame) _slowFrames++;
        if (_seconds < Settling + Watching) return;
        if (_slowFrames > _frames * 0.8f && Quality.Level > 0 && !Saves.Option.QualityLevelOverriden) _DrawLess();
        else Enabled = false;
        (_seconds, _frames, _slowFrames) = (0, 0, 0);
    }

    static void _DrawLess()
    {
        Saves.Option.QualityLevelIndex = --Quality.Level;
        Preferences.Set(Key, Quality.Level.ToString(CultureInfo.InvariantCulture));
        Log.Write($"frames take too long here: quality {Quality.Level} from now on");
    }
}
