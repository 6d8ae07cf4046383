using Engine;

namespace Game;

/// <summary>The buttons of the angler.</summary>
public sealed class QVPfUIActionMenusForFishing : Component
{
    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnCastFishingRod, _btnCastFishingNet;
    public ObstacleScaleByOffset? _rootForFishHitByRod;

    public Action<QVFishingToolType.QVType>? OnCast { get; set; }

    public void ShowUI(bool bShow) => _pivot?.SetActive(bShow);
    public void ResetForStart() { }
    public void NotifyReadyToCast() { }
    public void EnableButtons(bool bEnable) { }
    public void ShowUIForFishHitByRod(bool bShow) { }
    public void RefreshUI() { }
}
