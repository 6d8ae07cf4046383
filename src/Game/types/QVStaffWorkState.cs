/*
 * Names the stages of a staff member's work, with Failed apart at 99.
 */
namespace Game;

public enum QVStaffWorkState
{
    Idle = 0, FindTask = 1, ReserveTarget = 2, MoveToTarget = 3, Execute = 4, PostExecuteDelay = 5, Complete = 6, PostCompleteDelay = 7,
    RetryWait = 8, YieldToReadyPoint = 9, Failed = 99,
}
