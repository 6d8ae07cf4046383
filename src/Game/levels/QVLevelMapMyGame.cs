using System.Numerics;

namespace Game;

/// <summary>The one level of the game: the city and its business days.</summary>
public sealed class QVLevelMapMyGame : QVLevelMapBase
{
    public bool _overrideLight = true;
    public Vector3 _directionalLightAngle = new(60, -40, 60);

    public QVJSONLevelData? LevelData;
    public ControllerGame? _controller;

    /// <summary>The screen of the business day, when there is one.</summary>
    public QVPfUIMenuPlaying? MenuPlaying => _controller?.UI?.MenuPlaying;

    protected override void _ProcessLevelSuccess() => _controller?.ProcessSuccess(this);
    protected override void _ProcessLevelFail() => _controller?.ProcessFail(this);
}
