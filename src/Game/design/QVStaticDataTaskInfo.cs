namespace Game;

/// <summary>The chain of goals that leads a new player through the game.</summary>
public sealed class QVStaticDataTaskInfo : QVStaticDataBase
{
    public sealed class QVStaticTaskInfoData
    {
        public QVTaskType.QVType TaskType { get; set; }
        public int TotalCountToComplete { get; set; }

        // Who or what it is about; the kind of goal says which of them it has.
        public QVEntityTypeContainer TargetEntityType1 { get; set; }
        public QVEntityTypeContainer TargetEntityType2 { get; set; }
        public QVStaffType.QVKind TargetStaffRole { get; set; }
        public int TargetInt { get; set; }
        public QVCompareOperatorType.QVtype TargetInt_CompareOperator { get; set; } = QVCompareOperatorType.QVtype.GreaterOrEqual;
        /// <summary>The key of a text that is shown in place of the usual one.</summary>
        public string OverrideDescription { get; set; } = "";

        // How the player is shown the way.
        public bool Show3DArrowIndicator { get; set; } = true;
        public bool ShowUITutorialHand { get; set; } = true;
        public bool ShowPathToDestination { get; set; } = true;
        /// <summary>Only together with the path.</summary>
        public bool ShowDirectionUIToTarget { get; set; } = true;
        public bool RotateCameraAtTarget { get; set; }
        public float RotateCameraAtTargetDelayTime { get; set; }
    }

    public List<QVStaticTaskInfoData?> _tasks { get; set; } = [];

    public int GetTotalTaskCount() => _tasks.Count;

    /// <summary>How many of the same the goals up to this one ask for: "another chef" is the second.</summary>
    public int GetWantedCountUpTo(int taskIndex)
    {
        if (TaskOf(taskIndex) is not { } task) return 0;
        int wanted = 0;
        for (int i = 0; i <= taskIndex; i++)
            if (TaskOf(i) is { } before && before.TaskType == task.TaskType && before.TargetEntityType1 == task.TargetEntityType1 && before.TargetStaffRole == task.TargetStaffRole)
                wanted += before.TotalCountToComplete;
        return wanted;
    }

    public QVStaticTaskInfoData? TaskOf(int taskIndex) => taskIndex >= 0 && taskIndex < _tasks.Count ? _tasks[taskIndex] : null;
}
