/*
 * Offers haptics by strength and by game event, played by one shared pulse for each of three
 * strengths. A pulse is struck once with Impact, or runs from Start until Stop; the timed variants
 * start it and leave the stop to a delayed call of Managers. As callers share the pulses, a stop
 * ends the run for all who use that strength.
 */
namespace Game;

public sealed partial class HapticManager
{
    public void HapticMediumImpact() => _medium.Impact();
    public void HapticHeavyImpact() => _heavy.Impact();

    public void HapticsButtonClick() => _light.Impact();
    public void HapticsLevelSuccess() => _light.Impact();
    public void HapticsArriveAtFinishLine() => _medium.Impact();
    public void HapticsMoneyObtained() => _light.Impact();
    public void HapticsJewelRewarded() => _HapticsLightFor(duration: 1, period: 0.5f);

    // Impacts again and again. Who starts what already runs changes nothing, its period included.
    public void HapticLightStart(float period) => _light.Start(period);
    public void HapticMediumStart(float period) => _medium.Start(period);
    public void HapticHeavyStart(float period) => _heavy.Start(period);

    public void HapticLightStop() => _light.Stop();
    public void HapticMediumStop() => _medium.Stop();
    public void HapticHeavyStop() => _heavy.Stop();

    public void _HapticsLightFor(float duration, float period) => _HapticsFor(_light, duration, period);
    public void _HapticsMediumFor(float duration, float period) => _HapticsFor(_medium, duration, period);
    public void _HapticsHeavyFor(float duration, float period) => _HapticsFor(_heavy, duration, period);

    static void _HapticsFor(Pulse pulse, float duration, float period)
    {
        pulse.Start(period);
        // The delay counts scaled seconds, so slowed game time lengthens the run.
        Managers.Instance?.InvokeDelayFunction(duration, pulse.Stop);
    }

    sealed partial class Pulse
    {
        public void Start(float newPeriod)
        {
            // Without this return a repeated start would set the elapsed time back to 0.
            if (_runs) return;
            (_runs, _elapsed, _period) = (true, 0, newPeriod);
        }
    }
}
