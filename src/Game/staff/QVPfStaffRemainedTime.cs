using Engine;

namespace Game;

/// <summary>Counts down over the head of somebody who was hired for some hours.</summary>
public sealed class QVPfStaffRemainedTime : BehaviourProperty
{
    public Label? _textRemainedTime;

    public void SetStaffRole(QVStaffType.QVKind role) { }
    /// <summary>The duration is in seconds of the store's clock.</summary>
    public void SetStaffWorkingTimeInfo(QVGameTimeData startTime, float duration) { }
    public void ClearWorkingTimeInfo() { }
    public void Cleanup() { }
}
