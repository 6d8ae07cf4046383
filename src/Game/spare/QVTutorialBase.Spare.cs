namespace Game;

public abstract partial class QVTutorialBase
{
    public QVTutorialID.TutorialID _tutorialID;

    /// <summary>For its owner: time stands still meanwhile.</summary>
    public bool PauseTime { get; set; }
}
