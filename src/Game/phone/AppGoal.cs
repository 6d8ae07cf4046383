using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;

namespace Game;

/// <summary>What the current goal wants from the phone. Hands lead the player there.</summary>
static class AppGoal
{
    /// <summary>Who is to sell a dish gets its recipe first.</summary>
    static Goal? _Goal => Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()) is not { } goal ? null
        : goal is not { TaskType: QVTaskType.QVType.Task_CheckoutCustomer, TargetEntityType2.MenuType: not 0 and var dish } || Saves.MenuPrice.IsMenuAcquired(dish) ? goal
        : new() { TaskType = QVTaskType.QVType.Task_AcquireLicence, TargetEntityType1 = dish, ShowUITutorialHand = goal.ShowUITutorialHand };
    static bool _HasHand => _Goal is not { ShowUITutorialHand: false } || GameState.IsWayAsked;

    /// <summary>None when it shows no hand, while nobody plays, and while something else is to be ordered first.</summary>
    public static Goal? Current => GameState.IsGamePlaying && !GameState.TempTutorial_OrderApp_IngredientToOrder.HasValue() && _HasHand ? _Goal : null;

    public static bool Is(QVTaskType.QVType type) => Current?.TaskType == type;
    public static bool Is(QVTaskType.QVType type, QVEntityTypeContainer target) =>
        Current is { } goal && goal.TaskType == type && goal.TargetEntityType1 == target;

    /// <summary>What is to be ordered first, before the goal can be reached.</summary>
    public static QVEntityTypeContainer Needed => _HasHand ? GameState.TempTutorial_OrderApp_IngredientToOrder : default;

    /// <summary>What is to be ordered: what the goal names, or lacks.</summary>
    public static QVEntityTypeContainer GoodsToOrder => Current is { TaskType: QVTaskType.QVType.Task_OrderInventory } goal ? goal.TargetEntityType1 : Needed;
}
