using Engine;

namespace Game;

/// <summary>Starts two glides of the view at once: by itself, with the space bar, or when somebody says so.</summary>
public sealed class QVCreativeDollyStarter : Component
{
    const string Start = "Start glide";

    public QVCreativeCameraMove? _dolly, _cart;
    public bool _startOnAwake;

    protected override void OnCreate()
    {
        Input.Bind(Start, "Space");
        _Switch(_startOnAwake);
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed(Start)) _Switch(true);
    }

    public void _StartDolly() => _Switch(true);

    void _Switch(bool on)
    {
        _dolly?._move = on;
        _cart?._move = on;
    }
}
