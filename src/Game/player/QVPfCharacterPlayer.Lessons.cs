using Engine;
using Task = Game.QVTaskType.QVType;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>The first lessons: looking round and walking. Each ends when the player has done enough of it, or soon by itself.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _lessonSeconds = 5;
    // Degrees that the view has turned in all, and what the stick would sum up to in frames of a sixtieth.
    const float _enoughTurned = 80, _enoughTilted = 15, _enoughWalked = 40;

    /// <summary>The main task runs it.</summary>
    public IEnumerator<Wait> TryToStartTutorialForTask(Task taskType)
    {
        if (taskType == Task.Task_TutorialRotate) return _TeachLooking();
        return taskType == Task.Task_TutorialMove ? _TeachWalking() : _TeachNothing();
    }

    static IEnumerator<Wait> _TeachNothing()
    {
        yield break;
    }

    IEnumerator<Wait> _TeachLooking()
    {
        if (_ShowLesson<QVPfUITutorialInputControlRotate>(Key.QVPfUITutorialInputControlRotate, Task.Task_TutorialRotate) is not { } lesson) yield break;
        double start = Time.Seconds;
        float heading = _targetRotateH, tilt = _panTilt?.Tilt ?? 0, turned = 0, tilted = 0;
        while (turned < _enoughTurned && tilted < _enoughTilted && Time.Seconds - start < _lessonSeconds)
        {
            yield return Wait.Frame;
            turned += MathF.Abs(Maths.DeltaAngle(heading, _targetRotateH));
            tilted += MathF.Abs((_panTilt?.Tilt ?? 0) - tilt);
            (heading, tilt) = (_targetRotateH, _panTilt?.Tilt ?? 0);
        }
        lesson.DestroySelf();
    }

    IEnumerator<Wait> _TeachWalking()
    {
        if (_ShowLesson<QVPfUITutorialInputControlMove>(Key.QVPfUITutorialInputControlMove, Task.Task_TutorialMove) is not { } lesson) yield break;
        double start = Time.Seconds;
        for (float walked = 0; walked < _enoughWalked && Time.Seconds - start < _lessonSeconds;)
        {
            yield return Wait.Frame;
            walked += (MathF.Abs(_inputMove.X) + MathF.Abs(_inputMove.Y)) * Time.Delta * 60;
        }
        lesson.DestroySelf();
    }

    /// <summary>Its end counts for the goal. A lesson that can't be shown is over at once, or the player would wait for it for ever.</summary>
    T? _ShowLesson<T>(Key key, Task task) where T : QVPfUITutorialDialogBase
    {
        if (Pool.CreateObject<T>(key, Object) is { } lesson && lesson.ShowTutorial(true, () => _Report(task))) return lesson;
        _Report(task);
        return null;
    }
}
