/*
 * Gathers the samples of one pointer and turns them into a swipe or a tap. SubmitPoint has to be
 * fed in order of time; it keeps running sums, from which ToSwipe and ToTap can be taken at any
 * moment.
 */
using System.Numerics;

namespace Game;

/// <summary>The way of one pointer since it went down.</summary>
public sealed class QVActiveGesture(int inputId, Vector2 position, double time)
{
    const float Tiniest = 1e-5f;

    Vector2 accumulatedNormalized;

    public int InputId { get; } = inputId;
    public double StartTime { get; } = time;
    public double EndTime { get; private set; } = time;
    public Vector2 StartPosition { get; } = position;
    public Vector2 PreviousPosition { get; private set; }
    public Vector2 EndPosition { get; private set; } = position;
    public int Samples { get; private set; } = 1;
    /// <summary>1 for a straight stroke, less the more it turns.</summary>
    public float SwipeDirectionSameness { get; private set; } = 1;
    /// <summary>All that the pointer moved, in units of the screen.</summary>
    public float TravelDistance { get; private set; }
    public double Duration => EndTime - StartTime;

    public void SubmitPoint(Vector2 position, double time)
    {
        // Comes before the length check, so Duration grows for a resting pointer while positions
        // and samples stay.
        EndTime = time;
        var step = position - EndPosition;
        float length = step.Length();
        if (length < Tiniest) return;
        Samples++;
        (PreviousPosition, EndPosition) = (EndPosition, position);
        accumulatedNormalized += step / length;
        // The mean of the unit steps, measured along the straight way. One step right and an equal
        // one up sum to (1,1), halved (0.5,0.5), which against (0.707,0.707) gives about 0.71.
        SwipeDirectionSameness = Vector2.Dot(Direction, accumulatedNormalized / (Samples - 1));
        TravelDistance += length;
    }

    public QVSwipeInput ToSwipe() => new(InputId, StartPosition, PreviousPosition, EndPosition, Direction,
        Duration > 0 ? (float)(TravelDistance / Duration) : 0, TravelDistance, Duration, SwipeDirectionSameness);

    public QVTapInput ToTap() => new(StartPosition, EndPosition, Duration, TravelDistance, EndTime);

    Vector2 Direction => EndPosition == StartPosition ? Vector2.Zero : Vector2.Normalize(EndPosition - StartPosition);
}
