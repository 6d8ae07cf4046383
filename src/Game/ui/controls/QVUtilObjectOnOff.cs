/*
 * Switches between two objects by one flag. They are touched only when the flag changes, and once
 * at creation if both are set, to match the starting value.
 */
using Engine;

namespace Game;

/// <summary>Shows one of two objects.</summary>
public sealed class QVUtilObjectOnOff : Component
{
    public SceneObject? _on, _off;
    public bool _isOn = true;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value) return;
            _isOn = value;
            _Show();
        }
    }

    protected override void OnCreate()
    {
        if (_on is not null && _off is not null) _Show();
    }

    void _Show()
    {
        _on?.SetActive(_isOn);
        _off?.SetActive(!_isOn);
    }
}
