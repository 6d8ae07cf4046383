using Engine;

namespace Game;

/// <summary>Lets the player feel what happens: a gamepad shakes, as far as the player's options allow.</summary>
public sealed class HapticManager : Component, IGameManager
{
    const float ShortestInterval = 0.07f;

    readonly Pulse _light = new(strength: 0.25f), _medium = new(strength: 0.5f), _heavy = new(strength: 1);
    double _lastHapticTimeForShort;

    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    protected override void OnFrame()
    {
        _light.GoOn();
        _medium.GoOn();
        _heavy.GoOn();
    }

    public void HapticLightImpact() => _light.Impact();
    public void HapticMediumImpact() => _medium.Impact();
    public void HapticHeavyImpact() => _heavy.Impact();

    public void HapticsButtonClick() => _light.Impact();
    public void HapticsLevelSuccess() => _light.Impact();
    public void HapticsLevelFail() => _heavy.Impact();
    public void HapticsArriveAtFinishLine() => _medium.Impact();
    public void HapticsMoneyObtained() => _light.Impact();
    public void HapticsJewelRewarded() => _HapticsLightFor(duration: 1, period: 0.5f);

    /// <summary>A light impact for the many small things; the next one is only felt after a moment.</summary>
    public void PlayShort()
    {
        if ((float)(Time.Seconds - _lastHapticTimeForShort) < ShortestInterval) return;
        _lastHapticTimeForShort = Time.Seconds;
        _light.Impact();
    }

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

    public void HapticStopAll()
    {
        _light.Stop();
        _medium.Stop();
        _heavy.Stop();
    }

    static void _HapticsFor(Pulse pulse, float duration, float period)
    {
        pulse.Start(period);
        Managers.Instance?.InvokeDelayFunction(duration, pulse.Stop);
    }

    sealed class Pulse(float strength)
    {
        const float ImpactSeconds = 0.04f;

        bool _runs;
        float _elapsed, _period;

        public void Impact()
        {
            if (Saves.Option.Vibration) Rumble.Play(strength, ImpactSeconds);
        }

        public void Start(float newPeriod)
        {
            if (_runs) return;
            (_runs, _elapsed, _period) = (true, 0, newPeriod);
        }

        public void Stop() => (_runs, _elapsed) = (false, 0);

        // One impact a frame at most; the time beyond the period counts for the next.
        public void GoOn()
        {
            if (!_runs) return;
            _elapsed += Time.Delta;
            if (_elapsed <= _period) return;
            _elapsed -= _period;
            Impact();
        }
    }
}
