using Engine;

namespace Game;

/// <summary>Counts down over the head of somebody who was hired for some hours, in the player's time.</summary>
public sealed class QVPfStaffRemainedTime : BehaviourProperty
{
    public Label? _textRemainedTime;

    QVGameTimeData _workingStartTime = QVGameTimeData.None;
    float _workingDuration;
    int _lastShownRemainSeconds = -1;

    /// <summary>The duration is in seconds of the store's clock.</summary>
    public void SetStaffWorkingTimeInfo(QVGameTimeData startTime, float duration) =>
        (_workingStartTime, _workingDuration, _lastShownRemainSeconds) = (startTime, duration, -1);

    protected override void OnFrame()
    {
        float left = MathF.Max(_workingDuration - Clock.ElapsedSecondsForWorkingHour(_workingStartTime), 0);
        int seconds = (int)MathF.Ceiling(Design.StoreOption.ConvertGameSecondsToRealSeconds(left));
        if (seconds == _lastShownRemainSeconds) return;
        _lastShownRemainSeconds = seconds;
        _textRemainedTime?.Text = AfxGlobal.TimeToString(seconds, false, true);
    }
}
