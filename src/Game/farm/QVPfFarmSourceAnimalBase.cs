using Engine;

namespace Game;

/// <summary>An animal in its pen.</summary>
public abstract class QVPfFarmSourceAnimalBase : QVPfFarmSourceBase
{
    public void PauseWorking() { }
    public void ResumeWorking() { }
    public SceneObject GetIndicatorPoint() => Object;
    public QVDirectionType.QVDirection GetIndicatorDirection() => QVDirectionType.QVDirection.Down;

    /// <summary>It is grown and gives nothing any more.</summary>
    public bool CanShowSlaughterIndicator() => false;
    public void ShowSlaughterIndicator(bool bShow) { }
    public void RefreshSlaughterIndicator() => ShowSlaughterIndicator(CanShowSlaughterIndicator());
}
