using System.Numerics;

namespace Game;

/// <summary>How somebody walks, and what he does when he is there.</summary>
public sealed record WalkOptions
{
    internal static readonly WalkOptions Usual = new();

    public bool PlayAnim { get; init; } = true;
    public QVNPCAnimType AnimTypeOnWalk { get; init; } = QVNPCAnimType.Customer_Walk;
    public QVNPCAnimType AnimTypeOnStop { get; init; } = QVNPCAnimType.Customer_IdleNormal;
    /// <summary>Metres before the goal.</summary>
    public float StopDistance { get; init; }
    public bool LookForwardOnArrival { get; init; } = true;
    /// <summary>The least and the most degrees by which he looks past it.</summary>
    public Vector2 LookForwardRandomAngleRange { get; init; }
    /// <summary>Glides onto the goal itself, or to above or below it.</summary>
    public bool PlaceInExactPosition { get; init; }
    public bool PlaceInExactPositionIgnoreY { get; init; }
    public bool DisableNavMeshAgentOnArrival { get; init; } = true;

    internal void Animate(QVPfNPCBase? who, bool isWalking)
    {
        if (PlayAnim) who?.InvokeAnim(isWalking ? AnimTypeOnWalk : AnimTypeOnStop);
    }
}
