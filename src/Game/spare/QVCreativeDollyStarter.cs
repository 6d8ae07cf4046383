using Engine;

namespace Game;

/// <summary>Starts two glides of the view at once: by itself, with the space bar, or when somebody says so.</summary>
public sealed class QVCreativeDollyStarter : Component
{
    const string Start = "Start glide";

    public QVCreativeCameraMove? _dolly, _cart;
    public bool _startOnAwake;

    bool _started;

    protected override void OnCreate()
    {
        Input.Bind(Start, "Space");
        _Switch(false);
        if (_startOnAwake) _StartDolly();
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed(Start)) _StartDolly();
    }

    /// <summary>Once: what was stopped since then stays stopped.</summary>
    public void _StartDolly()
    {
        if (_started) return;
        _started = true;
        _Switch(true);
    }

    void _Switch(bool on)
    {
        _dolly?._move = on;
        _cart?._move = on;
    }
}
