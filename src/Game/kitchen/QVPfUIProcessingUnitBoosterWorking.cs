/*
 * Turns repeated calls of ShowRemainingTime into few changes on screen, by keeping in
 * _shownSeconds the whole second last shown, where zero means hidden.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>Shows that a machine works faster, and for how long.</summary>
public sealed class QVPfUIProcessingUnitBoosterWorking : Component
{
    public SceneObject? _pivot;
    public Label? _textSpeedMultiplier, _textRemainingTime;
    public QVPfUIEffectImageUp[] _effectImageUp = [];

    int _shownSeconds;

    protected override void OnCreate() => _pivot?.SetActive(false);

    /// <summary>It shows as long as time is left.</summary>
    public void ShowRemainingTime(double remainingSeconds, QVEntityTypeContainer unitType)
    {
        // The 0.99 lifts a begun second to the next whole one: 2.3 gives 3 and 0.5 gives 1.
        int seconds = remainingSeconds > 0.0001 ? (int)(remainingSeconds + 0.99) : 0;
        if (seconds == _shownSeconds) return;
        bool isNew = _shownSeconds == 0;
        _shownSeconds = seconds;
        _textRemainingTime?.Text = AfxGlobal.TimeToString(remainingSeconds, false, true);
        // Only a start or an end goes further; the pivot, multiplier and effects are left alone
        // while seconds count down.
        if (!isNew && seconds > 0) return;
        _pivot?.SetActive(seconds > 0);
        if (seconds > 0)
            _textSpeedMultiplier?.Text = string.Create(CultureInfo.InvariantCulture, $"x{CityRecord.ProcessingData.Util_GetBoosterMultiplier(unitType):0.##}");
        foreach (var effect in _effectImageUp)
            if (seconds > 0) effect.StartEffect();
            else effect.StopEffect();
    }
}
