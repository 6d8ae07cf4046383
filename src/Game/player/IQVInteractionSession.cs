namespace Game;

/// <summary>Why a session ended.</summary>
public enum QVInteractionSessionExitReason { None = 0, UserExit = 1, Completed = 2, Failed = 3 }

/// <summary>A short timed activity that takes the swipes for itself: a cast of the rod, milking a cow.</summary>
public partial interface IQVInteractionSession
{
    void Enter();
    void Exit(QVInteractionSessionExitReason reason);
    void Tick(float deltaTime);
}
