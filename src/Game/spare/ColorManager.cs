/*
 * Walks through _colorFinishStep with _currentColor, which returns to 0 after the last colour. The
 * array is public and may be replaced, so the index is checked at each call.
 */
using Engine;

namespace Game;

/// <summary>Hands out the colours of a cycle one after another.</summary>
public sealed class ColorManager : Component, IGameManager
{
    int _currentColor;

    public Colour[] _colorFinishStep = [Colour.Of(0xff6f61), Colour.Of(0xffc845), Colour.Of(0x7fce6b), Colour.Of(0x4fb7e8), Colour.Of(0xb48cf2)];

    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    public Colour GetNextColor()
    {
        // This also keeps an empty array away from the modulo by zero.
        if (_currentColor >= _colorFinishStep.Length) return Colour.White;
        var color = _colorFinishStep[_currentColor];
        _currentColor = (_currentColor + 1) % _colorFinishStep.Length;
        return color;
    }
}
