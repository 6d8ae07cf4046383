/*
 * Shows or hides a sprinkler's radius disc and scales it to the watering range.
 */
using Engine;

namespace Game;

/// <summary>Shows how far a sprinkler reaches.</summary>
public sealed class QVPfFarmSprinklerRadiusPreview : BehaviourProperty
{
    public SceneObject? _pivot, _rootRadiusPreview;
    /// <summary>Metres across at scale 1.</summary>
    public float _radiusPreviewUnitDiameter = 1;

    float _currentWateringRange;

    public void ShowPreview(bool bShow) => _pivot?.SetActive(bShow);

    public void SetRange(float range)
    {
        // The sprinkler calls this every frame, so an unchanged range ends here.
        if (range == _currentWateringRange) return;
        _currentWateringRange = range;
        // Range 2 with a unit diameter of 1 gives scale 4; a negative range gives 0. Height keeps
        // its own scale.
        float scale = MathF.Max(2 * range, 0) / _radiusPreviewUnitDiameter;
        _rootRadiusPreview?.LocalScale = new(scale, _rootRadiusPreview.LocalScale.Y, scale);
    }

    public void Cleanup()
    {
        SetRange(1);
        ShowPreview(false);
    }
}
