namespace Game;

/// <summary>Tells that the task on the screen can be clicked.</summary>
public sealed class QVPfUIInitialIntroductionTapTask : QVPfUIInitialIntroductionTaskScreen
{
    protected override string KeyOfDescription => "TextTutorialTapTaskIntroductionDesc";
}
