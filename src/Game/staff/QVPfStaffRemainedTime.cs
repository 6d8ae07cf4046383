using Engine;

namespace Game;

/// <summary>Counts down over the head of somebody who was hired for some hours, in the player's time.</summary>
public sealed class QVPfStaffRemainedTime : BehaviourProperty
{
    public Label? _textRemainedTime;

    const float _wholeFrom = 4;

    QVGameTimeData _workingStartTime = QVGameTimeData.None;
    float _workingDuration, _wholeScale;
    int _lastShownRemainSeconds = -1;

    protected override void OnCreate() => _wholeScale = Object.LocalScale.X;

    /// <summary>The duration is in seconds of the store's clock.</summary>
    public void SetStaffWorkingTimeInfo(QVGameTimeData startTime, float duration) =>
        (_workingStartTime, _workingDuration, _lastShownRemainSeconds) = (startTime, duration, -1);

    protected override void OnLateFrame()
    {
        if (MyHelper.GetCamera() is { } camera)
        {
            var away = (Position - camera.Object.Position) with { Y = 0 };
            Rotation = Maths.LookRotation(away);
            // Closer by it would fill the view.
            Object.LocalScale = new(_wholeScale * MathF.Min(away.Length() / _wholeFrom, 1));
        }
        float left = MathF.Max(_workingDuration - Clock.ElapsedSecondsForWorkingHour(_workingStartTime), 0);
        int seconds = (int)MathF.Ceiling(Design.StoreOption.ConvertGameSecondsToRealSeconds(left));
        if (seconds == _lastShownRemainSeconds) return;
        _lastShownRemainSeconds = seconds;
        _textRemainedTime?.Text = AfxGlobal.TimeToString(seconds, false, true);
    }
}
