using Engine;

namespace Game;

/// <summary>Lets the player feel what happens: a gamepad shakes, as far as the player's options allow.</summary>
public sealed class HapticManager : Component, IGameManager
{
    const float ShortestInterval = 0.07f;

    readonly Pulse light = new(strength: 0.25f), medium = new(strength: 0.5f), heavy = new(strength: 1);
    double _lastHapticTimeForShort;

    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    protected override void OnFrame()
    {
        light.GoOn();
        medium.GoOn();
        heavy.GoOn();
    }

    public void HapticLightImpact() => light.Impact();
    public void HapticMediumImpact() => medium.Impact();
    public void HapticHeavyImpact() => heavy.Impact();

    public void HapticsButtonClick() => light.Impact();
    public void HapticsLevelSuccess() => light.Impact();
    public void HapticsLevelFail() => heavy.Impact();
    public void HapticsArriveAtFinishLine() => medium.Impact();
    public void HapticsMoneyObtained() => light.Impact();
    public void HapticsJewelRewarded() => _HapticsLightFor(duration: 1, period: 0.5f);

    /// <summary>A light impact for the many small things; the next one is only felt after a moment.</summary>
    public void PlayShort()
    {
        if ((float)(Time.Seconds - _lastHapticTimeForShort) < ShortestInterval) return;
        _lastHapticTimeForShort = Time.Seconds;
        light.Impact();
    }

    // Impacts again and again. Who starts what already runs changes nothing, its period included.
    public void HapticLightStart(float period) => light.Start(period);
    public void HapticMediumStart(float period) => medium.Start(period);
    public void HapticHeavyStart(float period) => heavy.Start(period);

    public void HapticLightStop() => light.Stop();
    public void HapticMediumStop() => medium.Stop();
    public void HapticHeavyStop() => heavy.Stop();

    public void _HapticsLightFor(float duration, float period) => _HapticsFor(light, duration, period);
    public void _HapticsMediumFor(float duration, float period) => _HapticsFor(medium, duration, period);
    public void _HapticsHeavyFor(float duration, float period) => _HapticsFor(heavy, duration, period);

    public void HapticStopAll()
    {
        light.Stop();
        medium.Stop();
        heavy.Stop();
    }

    static void _HapticsFor(Pulse pulse, float duration, float period)
    {
        pulse.Start(period);
        Managers.Instance?.InvokeDelayFunction(duration, pulse.Stop);
    }

    sealed class Pulse(float strength)
    {
        const float ImpactSeconds = 0.04f;

        bool runs;
        float elapsed, period;

        public void Impact()
        {
            if (Saves.Option.Vibration) Rumble.Play(strength, ImpactSeconds);
        }

        public void Start(float newPeriod)
        {
            if (runs) return;
            (runs, elapsed, period) = (true, 0, newPeriod);
        }

        public void Stop() => (runs, elapsed) = (false, 0);

        // One impact a frame at most; the time beyond the period counts for the next.
        public void GoOn()
        {
            if (!runs) return;
            elapsed += Time.Delta;
            if (elapsed <= period) return;
            elapsed -= period;
            Impact();
        }
    }
}
