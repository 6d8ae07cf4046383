namespace Game;

/// <summary>Keeps something for one of the staff until it is released.</summary>
public sealed class QVStaffReservationToken(string targetId, string ownerStaffId, float expireAt, Action? onRelease)
{
    Action? _onRelease = onRelease;

    public string TargetId => targetId;
    public string OwnerStaffId => ownerStaffId;
    /// <summary>In seconds.</summary>
    public float ExpireAt => expireAt;

    public void Release()
    {
        var onRelease = _onRelease;
        _onRelease = null;
        onRelease?.Invoke();
    }
}
