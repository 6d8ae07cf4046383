using Engine;

namespace Game;

public abstract partial class QVInputHandlerBase
{
    protected readonly float _inputRangeMaxInputWidth = Screen.Width;
    public float _inputSpeed = 7;

    public virtual void Initialize() { }
    public virtual bool GetEnabled() => _enabled;

    /// <summary>A drag across the whole screen moves by the input speed.</summary>
    protected float _MoveScreenDeltaToWorldDelta(float screenDelta) => screenDelta / _inputRangeMaxInputWidth * _inputSpeed;
}
