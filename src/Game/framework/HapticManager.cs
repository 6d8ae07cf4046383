using Engine;

namespace Game;

/// <summary>Lets the player feel what happens: a gamepad shakes, as far as the player's options allow.</summary>
public sealed partial class HapticManager : Component, IGameManager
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

    public void HapticsLevelFail() => _heavy.Impact();

    /// <summary>A light impact for the many small things; the next one is only felt after a moment.</summary>
    public void PlayShort()
    {
        if ((float)(Time.Seconds - _lastHapticTimeForShort) < ShortestInterval) return;
        _lastHapticTimeForShort = Time.Seconds;
        _light.Impact();
    }

    public void HapticStopAll()
    {
        _light.Stop();
        _medium.Stop();
        _heavy.Stop();
    }

    sealed partial class Pulse(float strength)
    {
        const float ImpactSeconds = 0.04f;

        bool _runs;
        float _elapsed, _period;

        public void Impact()
        {
            if (Saves.Option.Vibration) Rumble.Play(strength, ImpactSeconds);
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
