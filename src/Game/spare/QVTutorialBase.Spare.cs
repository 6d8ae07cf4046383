namespace Game;

public abstract partial class QVTutorialBase
{
    public QVTutorialID.TutorialID _tutorialID;
}
