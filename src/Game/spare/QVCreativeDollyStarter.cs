using Engine;

namespace Game;

/// <summary>Starts two glides of the view at once: by itself, or when somebody says so.</summary>
public sealed class QVCreativeDollyStarter : Component
{
    public QVCreativeCameraMove? _dolly, _cart;
    public bool _startOnAwake;

    protected override void OnCreate() => _Switch(_startOnAwake);

    public void _StartDolly() => _Switch(true);

    void _Switch(bool on)
    {
        _dolly?._move = on;
        _cart?._move = on;
    }
}
