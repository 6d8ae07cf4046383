/*
 * Turns two hands to the game time once for each whole game minute: at minute 90 the hour hand
 * stands at -45 degrees and the minute hand at -540.
 */
using Engine;

namespace Game;

/// <summary>The hands of the clock above the old town.</summary>
public sealed class QVPfTowerClock : Component
{
    public SceneObject? _hour, _minute;

    int _shownMinute = -1;

    protected override void OnFrame()
    {
        int minute = (int)(Clock.GetCurrentGameTime().ElapsedSecond / 60);
        if (minute == _shownMinute) return;
        _shownMinute = minute;
        _hour!.LocalEuler = new(0, 0, -minute * 0.5f);
        _minute!.LocalEuler = new(0, 0, -minute * 6);
    }
}
