using Engine;

namespace Game;

/// <summary>A tool in the hand. It plays the steps that it is asked for.</summary>
public abstract class QVPfVRToolBase : Component
{
    public enum QVShowVisualType
    {
        None = 0, FishingRod_Casting = 1001, FishingRod_CastingIdle = 1002, FishingRod_FishHit = 1003, FishingRod_Reeling = 1004,
        FishingRod_ReelIdle = 1005, FishingNet_Casting = 2001, FishingNet_CastingIdle = 2002, FishingNet_Reeling = 2003,
        FishingNet_ReelIdle = 2004, FishingTool_AddFish = 3001,
    }

    /// <summary>What is seen of it.</summary>
    public SceneObject? _showVisual;

    bool _isVisible;

    protected override void OnCreate() => _showVisual?.SetActive(_isVisible);

    public void ShowTool() => _SetVisible(true);
    /// <summary>Also cleans it up.</summary>
    public void HideTool() => _SetVisible(false);

    void _SetVisible(bool isVisible)
    {
        if (_isVisible == isVisible) return;
        _isVisible = isVisible;
        _showVisual?.SetActive(isVisible);
        if (!isVisible) OnCleanup();
    }

    public virtual void ShowVisual_Run(QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish, QVWorkedByType workedBy) { }
    public virtual void OnCleanup() { }
}
