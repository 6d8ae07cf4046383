/*
 * Plays small levels built in memory and checks how tasks and stages follow one another, how a
 * level ends, when the player is reminded and how accuracy is worked out. Build makes the level,
 * starts its coroutine and plays two frames; a test then completes tasks by hand and lets frames
 * pass. Level and Chore write what happens into the shared diary, whose order the tests compare.
 */
using Engine;

namespace Game.Tests;

public sealed class LevelTests : GameTest
{
    readonly List<string> diary = [];

    sealed class Level : QVLevelMapBase
    {
        public Action<string>? Tell;
        protected override void _ProcessLevelSuccess() => Tell!("success");
        protected override void _ProcessLevelFail() => Tell!("fail");
    }

    sealed class Chore : QVTaskBase
    {
        public Action<string>? Tell;
        public override IEnumerator<Wait> CoroutinePrepareTask() { yield return Wait.Frame; }

        /// <summary>
        /// Not an iterator itself, so the diary line is written at the call, before the base
        /// coroutine takes its first step.
        /// </summary>
        public override IEnumerator<Wait> CoroutineStartTask()
        {
            Tell!($"{Object.Name} starts");
            return base.CoroutineStartTask();
        }

        public override IEnumerator<Wait> CoroutineCompleteCamera()
        {
            yield return Wait.Seconds(0.5f);
            // Written only after the half second, so a next task that did not wait for the camera
            // would stand before it in the diary.
            Tell!($"{Object.Name} ended");
        }

        public override void ShowCallToActionTutorial(bool bIsStartUpCTA) => Tell!("what now?");
    }

    Level Build(params int[] tasksOfStages)
    {
        var root = SceneObject.Build("Level", null, root =>
        {
            root.Add<Level>(level =>
            {
                level.Tell = diary.Add;
                level._mapRoot = root;
                level._stages = [.. tasksOfStages.Select((tasks, s) => new SceneObject($"Stage{s}", root).Add<QVStageBase>(stage =>
                    stage._taskList = [.. Enumerable.Range(0, tasks).Select(t => new SceneObject($"{s}.{t}", root).Add<Chore>(task => task.Tell = diary.Add))]))];
            });
        });
        var level = root.Get<Level>()!;
        level.PrepareLevel();
        Routines.Start(root, null, level.CoroutineStartLevel());
        Frames(2);
        return level;
    }

    static QVTaskBase Task(Level level, int stage, int task) => level._stages[stage]!.TaskList[task];

    [Fact]
    public void Tasks_and_stages_follow_one_another_until_all_is_done()
    {
        var level = Build(2, 1);
        Task(level, 0, 0).InvokeTaskComplete(0, true, true);
        // Reports failure for a task that is already complete. It must be ignored, or the diary
        // would go on with "fail" instead of "0.1 starts".
        Task(level, 0, 0).InvokeTaskComplete(0, false, true);
        Assert.Equal(["0.0 starts"], diary);
        Frames(40);
        Assert.Equal(["0.0 starts", "0.0 ended", "0.1 starts"], diary);
        Task(level, 0, 1).InvokeTaskComplete(0.25f, true, true);
        Frames(60);
        Assert.Equal("1.0 starts", diary[^1]);
        Assert.Equal(GameState.State.Playing, GameState.gameState);
        Task(level, 1, 0).InvokeTaskComplete(0, true, true);
        Frames(60);
        Assert.Equal("success", diary[^1]);
    }

    [Fact]
    public void A_failed_task_ends_the_level()
    {
        var level = Build(3);
        Task(level, 0, 0).InvokeTaskComplete(0, false, true);
        Frames(60);
        Assert.Equal("fail", diary[^1]);
        Assert.Equal(GameState.State.GameOver, GameState.gameState);
    }

    [Fact]
    public void A_player_who_waits_is_reminded_every_three_seconds()
    {
        Build(1);
        Frames(7 * 60);
        // Seven seconds of 60 frames hold two reminders, at about 3 and 6 seconds.
        Assert.Equal(2, diary.Count(line => line == "what now?"));
    }

    [Fact]
    public void Accuracy_counts_only_the_tasks_that_ask_for_it()
    {
        var level = Build(2);
        Task(level, 0, 0).UseForAccuracy = true;
        Task(level, 0, 0).Accuracy = 0.87f;
        Task(level, 0, 1).Accuracy = 0.2f;
        Task(level, 0, 0).InvokeTaskComplete(0, false, true);
        Frames(60);
        // 0.87 comes out as 0.8, so it is cut to tenths and not rounded to 0.9. Had the second
        // task counted, the mean would be 0.535.
        Assert.Equal(0.8f, GameState.LevelAccuracy);
    }
}
