/*
 * Counts events against the tasks of the design and keeps the index of the one being worked on. An
 * event goes through AddTaskClearCount to _Count, which checks it against what the task asks for
 * and adds one; the call that reaches the task's total moves the index on. AddAhead uses the same
 * check for later tasks but leaves the index alone. The counts and the index are separate state:
 * IsTaskCleared looks at the counts, while IsAllTaskCleared looks only at the index.
 */
namespace Game;

/// <summary>How far the player is in the chain of guided tasks.</summary>
public sealed class ArchivePlayerTask : FileArchiveBase
{
    const int Signature = 0x01008933;
    /// <summary>
    /// Stored for a skipped task that already has an entry, so that its count meets totals up to
    /// this number.
    /// </summary>
    const int CountOfSkippedTask = 999999;

    /// <summary>
    /// Count by task index. A missing entry reads as 0, and tasks after the current one can have
    /// entries too.
    /// </summary>
    readonly Dictionary<int, int> _clearedTask = [];
    int _currentWorkingTaskIndex;

    public int GetCurrentWorkingTaskIndex() => _currentWorkingTaskIndex;

    public int GetTaskClearedCount(int taskIndex) => _clearedTask.GetValueOrDefault(taskIndex);

    /// <summary>
    /// Needs both an entry and a task in the design, so an unknown index is not cleared.
    /// </summary>
    public bool IsTaskCleared(int taskIndex) =>
        _clearedTask.TryGetValue(taskIndex, out int count) && Design.TaskInfo.TaskOf(taskIndex) is { } task && count >= task.TotalCountToComplete;

    /// <summary>
    /// Indexes start at 0: with 10 tasks the last is 9, and an index of 10 means that the chain is
    /// done.
    /// </summary>
    public bool IsAllTaskCleared() => _currentWorkingTaskIndex >= Design.TaskInfo.GetTotalTaskCount();

    /// <summary>Tells the current task what happened in the game; true when that completed it.</summary>
    /// <param name="needRefresh">The shown progress may have changed.</param>
    public bool AddTaskClearCount(out bool needRefresh, QVTaskType.QVType type, QVEntityTypeContainer param1, QVEntityTypeContainer param2,
        QVStaffType.QVKind param3, int? param4Int, bool updateArchive)
    {
        // Set first, because the conditions below can stop before the other overload assigns it.
        needRefresh = false;
        return !IsAllTaskCleared() && Design.TaskInfo.TaskOf(_currentWorkingTaskIndex)?.TaskType == type
            && AddTaskClearCount(out needRefresh, _currentWorkingTaskIndex, param1, param2, param3, param4Int, updateArchive);
    }

    public bool AddTaskClearCount(out bool needRefresh, int taskIndex, QVEntityTypeContainer param1, QVEntityTypeContainer param2,
        QVStaffType.QVKind param3, int? param4Int, bool updateArchive)
    {
        bool isCleared = _Count(out needRefresh, taskIndex, param1, param2, param3, param4Int);
        if (isCleared) _currentWorkingTaskIndex++;
        SaveIf(needRefresh && updateArchive);
        return isCleared;
    }

    bool _Count(out bool needRefresh, int taskIndex, QVEntityTypeContainer param1, QVEntityTypeContainer param2, QVStaffType.QVKind param3, int? param4Int)
    {
        needRefresh = false;
        if (Design.TaskInfo.TaskOf(taskIndex) is not { } task) return false;
        // The checks down to the staff role return with needRefresh still false, so an event that
        // does not fit causes no save.
        if (!IsMet(QVTaskType.QVTaskParamMask.TargetEntity1, task.TargetEntityType1, param1)) return false;
        if (!IsMet(QVTaskType.QVTaskParamMask.TargetEntity2, task.TargetEntityType2, param2)) return false;
        if (IsAsked(QVTaskType.QVTaskParamMask.TargetStaffRole, task.TargetStaffRole != QVStaffType.QVKind.None)
            && (param3 == QVStaffType.QVKind.None || param3 != task.TargetStaffRole)) return false;
        if (IsAsked(QVTaskType.QVTaskParamMask.TargetInt, task.TargetInt > 0))
        {
            if (param4Int is not { } value) return false;
            // Set before the comparison: a number that misses the target still asks for a refresh,
            // though nothing is counted.
            needRefresh = true;
            if (!QVTaskType.IsTargetIntSatisfied(value, task.TargetInt, task.TargetInt_CompareOperator)) return false;
        }

        needRefresh = true;
        // Adds one for each fitting event, whatever number came with it. With a total of 3, the
        // first two events return false and the third returns true.
        _clearedTask[taskIndex] = GetTaskClearedCount(taskIndex) + 1;
        return IsTaskCleared(taskIndex);

        // An optional target counts only when the design names one.
        bool IsAsked(QVTaskType.QVTaskParamMask param, bool isNamed) =>
            QVTaskType.IsParamRequired(task.TaskType, param) && (isNamed || !QVTaskType.IsParamOptional(task.TaskType, param));

        // A target that is not asked for passes with whatever happened. One that is asked for
        // needs a value equal to the converted target, not to the target as the design holds it.
        bool IsMet(QVTaskType.QVTaskParamMask param, QVEntityTypeContainer target, QVEntityTypeContainer happened) =>
            !IsAsked(param, target.HasValue()) || happened.HasValue() && happened == QVEntityTypeContainer.ConvertedTypeOf(target);
    }

    /// <summary>What is done before its task comes counts for the next one that it fits. False when there is none.</summary>
    public bool AddAhead(QVTaskType.QVType type, QVEntityTypeContainer param1, QVEntityTypeContainer param2)
    {
        // Starts after the current task, whose own events go through AddTaskClearCount. Nothing in
        // here saves, so the caller has to.
        for (int i = _currentWorkingTaskIndex + 1; i < Design.TaskInfo.GetTotalTaskCount(); i++)
        {
            if (Design.TaskInfo.TaskOf(i)?.TaskType != type || IsTaskCleared(i)) continue;
            // With no staff role and no number to offer, a task that asks for either is not
            // counted, and the search goes on. The result of _Count is dropped: even a total
            // reached here does not move the current index.
            _Count(out bool isCounted, i, param1, param2, QVStaffType.QVKind.None, null);
            if (isCounted) return true;
        }
        return false;
    }

    /// <summary>Shows progress that was made before the task began, but never completes it.</summary>
    public bool SetTaskClearedCountAtLeastAsProgress(int taskIndex, int clearedCount, bool updateArchive)
    {
        // A total of 1 is refused, since one less than it would leave nothing to show.
        if (clearedCount <= 0 || Design.TaskInfo.TaskOf(taskIndex) is not { TotalCountToComplete: > 1 } task) return false;
        // With a total of 5, a wish for 8 becomes 4. A stored 2 is then raised to 4, while a
        // stored 4 stays and gives false.
        clearedCount = Math.Min(clearedCount, task.TotalCountToComplete - 1);
        if (GetTaskClearedCount(taskIndex) >= clearedCount) return false;
        _clearedTask[taskIndex] = clearedCount;
        SaveIf(updateArchive);
        return true;
    }

    /// <summary>Goes on to the next task whatever is left of this one.</summary>
    public bool SetCurrentTaskComplete(bool updateArchive)
    {
        // The entry is looked up before it is written: a task with progress gets the large count,
        // one without gets 1. The index moves on in both cases.
        _clearedTask[_currentWorkingTaskIndex] = _clearedTask.ContainsKey(_currentWorkingTaskIndex) ? CountOfSkippedTask : 1;
        _currentWorkingTaskIndex++;
        SaveIf(updateArchive);
        return true;
    }

    /// <summary>Goes on from there, with nothing counted yet.</summary>
    public void GoBackTo(int taskIndex, bool updateArchive)
    {
        // Counts of tasks before taskIndex go too, so IsTaskCleared is false for them although the
        // index is past them.
        _clearedTask.Clear();
        _currentWorkingTaskIndex = taskIndex;
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _currentWorkingTaskIndex = 0;
        _clearedTask.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // Before the first task there is none that could ever be completed.
        _currentWorkingTaskIndex = Math.Max(reader.ReadInt32(), 0);
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            // The index stands twice: as the key and in its entry.
            int index = reader.ReadInt32();
            // Read only to move past the second copy; the key above is the one used.
            reader.ReadInt32();
            _clearedTask[index] = reader.ReadInt32();
            // Each entry has its own reserve, which must be read here or the next entry would
            // start at the wrong place.
            reader.ReadReserved(3);
        }
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write(_currentWorkingTaskIndex);
        writer.Write(_clearedTask.Count);
        foreach (var (index, count) in _clearedTask)
        {
            writer.Write(index);
            writer.Write(index);
            writer.Write(count);
            writer.WriteReserved(3);
        }
        writer.WriteReserved(5);
    }
}
