using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;

namespace Game;

/// <summary>What the current goal wants from the phone. Hands lead the player there.</summary>
static class AppGoal
{
    /// <summary>None when it shows no hand, while nobody plays, and while something else is to be ordered first.</summary>
    public static Goal? Current => GameState.IsGamePlaying && !GameState.TempTutorial_OrderApp_IngredientToOrder.HasValue()
        && Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()) is { ShowUITutorialHand: true } goal ? goal : null;

    public static bool Is(QVTaskType.QVType type) => Current?.TaskType == type;
    public static bool Is(QVTaskType.QVType type, QVEntityTypeContainer target) =>
        Current is { } goal && goal.TaskType == type && goal.TargetEntityType1 == target;

    /// <summary>What is to be ordered, by the goal or by the hint that led here.</summary>
    public static QVEntityTypeContainer GoodsToOrder =>
        Current is { TaskType: QVTaskType.QVType.Task_OrderInventory } goal && goal.TargetEntityType1.HasValue()
        ? goal.TargetEntityType1 : GameState.TempTutorial_OrderApp_IngredientToOrder;
}
