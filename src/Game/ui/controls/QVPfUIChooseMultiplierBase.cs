using Engine;

namespace Game;

/// <summary>A marker that runs to and fro over several factors, until the player takes the one below it.</summary>
public abstract partial class QVPfUIChooseMultiplierBase : BehaviourProperty
{
    public SceneObject? _pivot;
    public float _durationForOneSpin = 1;
    /// <summary>Where the marker is at each moment, both from 0 to 1.</summary>
    public Curve _curveMovePattern = new(new CurveKey(0, 0), new CurveKey(1, 1)) { End = CurveEnd.SwingBack };
    public bool _autoStart = true;

    bool _pause;
    float _elapsed;

    /// <summary>Told in every frame of a spin.</summary>
    public Action<float>? OnMultiplierChanged { get; set; }

    protected abstract void _OnSpinFactorChanged(float factor);
    public abstract float GetCurrentMultiplier();

    protected override void OnFirstFrame()
    {
        if (_autoStart) StartSpin();
    }

    public virtual void StartSpin() => (_elapsed, _pause) = (0, false);
    public void PauseSpin() => _pause = true;
    public void ResumeSpin() => _pause = false;

    public float TakeSnapShot()
    {
        PauseSpin();
        return GetCurrentMultiplier();
    }

    protected override void OnFrame()
    {
        if (_pause) return;
        _elapsed += Time.Delta;
        _OnSpinFactorChanged(_curveMovePattern.At(_elapsed / _durationForOneSpin));
        OnMultiplierChanged?.Invoke(GetCurrentMultiplier());
    }

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        var shown = _pivot ?? Object;
        if (shown.IsSwitchedOn == bShow) return;
        shown.SetActive(bShow);
        if (!bShow || !withEffect) return;
        Tweens.StopOf(shown);
        shown.ScaleTo(1, 0.5f).From(0);
    }
}
