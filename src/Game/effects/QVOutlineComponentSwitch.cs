/*
 * Passes the switch on to the Enabled flag of _outline and reads the state back from it; without a
 * component IsEnabled is false.
 */
using Engine;

namespace Game;

/// <summary>Switches a line that another component draws.</summary>
public sealed class QVOutlineComponentSwitch : QVOutlineBase
{
    public Component? _outline;
    public bool _enableAtStart;

    protected override void OnCreate() => EnableOutline(_enableAtStart);
    public override void EnableOutline(bool enable) => _outline?.Enabled = enable;
    public override bool IsEnabled() => _outline is { Enabled: true };
}
