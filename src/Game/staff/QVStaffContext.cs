namespace Game;

/// <summary>Handed to every step of a role; the fields are free for what a role wants to pass on.</summary>
public sealed class QVStaffContext
{
    public object? World, Archive, TaskBoard, Clock;
}
