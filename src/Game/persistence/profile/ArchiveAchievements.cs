/*
 * Tracks a running total and a current step for each achievement id, and saves them. Game events
 * enter through the Util_TryToUpdate methods, which choose an achievement kind, or directly
 * through TryToUpdateValue, which updates each id of that kind. When a total reaches the current
 * step's target, IsCompleted is set and stays set until SetAchievementRewarded moves on to the
 * next step, so the reward must be paid before that call. Targets and step counts come from
 * Design.Achievements; only progress is stored here. Queries never create entries, whereas updates
 * and rewards do.
 */
namespace Game;

using Achievement = QVAchievementType.QVType;

/// <summary>
/// How far the player is with each achievement. The progress is a total: it goes on counting when a step is collected,
/// so the targets of later steps are totals too.
/// </summary>
public sealed class ArchiveAchievements : FileArchiveBase
{
    const int Signature = 0x10FC3B3C;

    sealed class _QVAchievementProgressInfo
    {
        public int AchievementID, CurrentAchivementStepIndex;
        public float AccumulatedProgressValue;
        /// <summary>The current step's target is reached; its reward waits.</summary>
        public bool IsCompleted;
        public bool IsRewarded;
    }

    readonly Dictionary<int, _QVAchievementProgressInfo> _currentAchievementProgress = [];

    public int GetCurrentWorkingStepIndexOf(int achievementID) => _ProgressOf(achievementID)?.CurrentAchivementStepIndex ?? 0;

    public bool IsAchievementCompleted(int achievementID) => _ProgressOf(achievementID)?.IsCompleted ?? false;

    public bool IsAchievementRewarded(int achievementID) => _ProgressOf(achievementID)?.IsRewarded ?? false;

    public float GetAchievementCurrentProgressValue(int achievementID) => _ProgressOf(achievementID)?.AccumulatedProgressValue ?? 0;

    /// <summary>
    /// The step comparison leaves out an achievement that has moved past its last step: with 3
    /// steps the indexes are 0 to 2, so index 3 has no reward left to collect.
    /// </summary>
    public bool IsAchievementCompletedButNotRewarded(int achievementID) =>
        achievementID >= 0 && _ProgressOf(achievementID) is { IsCompleted: true } progress
        && progress.CurrentAchivementStepIndex < Design.Achievements.GetTotalAchievementStepCount(achievementID);

    public int GetNotRewardedAchievementCount()
    {
        int count = 0;
        // The check only reads, so the dictionary is not changed while its keys are being walked.
        foreach (int id in _currentAchievementProgress.Keys)
            if (IsAchievementCompletedButNotRewarded(id)) count++;
        return count;
    }

    /// <summary>What the save tells of and the game does not have.</summary>
    public IEnumerable<int> GetUnknown() => _currentAchievementProgress.Keys.Where(static id => Design.Achievements.GetTotalAchievementStepCount(id) == 0);

    /// <summary>An achievement of that kind knows less than this total.</summary>
    public bool IsBehind(Achievement type, float total)
    {
        // An id without an entry counts as 0, so it is behind any positive total. A kind without
        // achievements gives null here, which becomes an empty list and the answer false.
        foreach (int id in Design.Achievements.GetAllAchievementIDsForType(type) ?? [])
            if (GetAchievementCurrentProgressValue(id) < total) return true;
        return false;
    }

    public int CountSold(QVMenuType.QVType dish)
    {
        // The sales figure is not stored separately; it is the total of the first selling
        // achievement whose target is this dish, with any fraction cut off. A dish that no
        // achievement counts gives 0.
        foreach (int id in Design.Achievements.GetAllAchievementIDsForType(Achievement.SellMenus) ?? [])
            if (Design.Achievements.GetAchievementTargetMenuOf(id) == dish) return (int)GetAchievementCurrentProgressValue(id);
        return 0;
    }

    /// <summary>Moves on to the next step. Who calls has paid the reward.</summary>
    public void SetAchievementRewarded(int achievementID, int stepIndex, bool updateArchive)
    {
        // The given stepIndex matters only when there is no entry yet. Otherwise the stored index
        // is the one that is raised.
        var progress = _GetOrStart(achievementID, stepIndex);
        int step = ++progress.CurrentAchivementStepIndex;
        (progress.IsCompleted, progress.IsRewarded) = (false, false);
        // The total is not reset, so it may already reach the next target. With targets 100 and
        // 150, a total of 160 completes step 1 at once, while 120 leaves it open. Past the last
        // step no target is looked up and IsCompleted stays false.
        if (step < Design.Achievements.GetTotalAchievementStepCount(achievementID))
            progress.IsCompleted = Design.Achievements.GetAchievementTargetValueOf(achievementID, step) <= progress.AccumulatedProgressValue;
        // Sent whether or not the new step is already complete, and with the new index, so a
        // listener has to ask for the state itself.
        Messages.AchievementCompletedChanged.Send(achievementID, step);
        SaveIf(updateArchive);
    }

    /// <summary>Reports what happened to every achievement of that kind.</summary>
    /// <param name="updateMenus">What was sold, for the kind that counts one menu.</param>
    /// <param name="doValueAccumulate">False: the value is the new total.</param>
    public void TryToUpdateValue(QVWorkedByType workedBy, Achievement type, bool fireEventOnComplete, float updateValue,
        Dictionary<QVMenuType.QVType, int>? updateMenus, bool doValueAccumulate, bool updateArchive)
    {
        // The mapping helpers below return None for things that no achievement counts, and such
        // reports end here without touching or saving anything.
        if (type == Achievement.None || workedBy == QVWorkedByType.None) return;
        if (Design.Achievements.GetAllAchievementIDsForType(type) is not { } ids) return;
        bool isChanged = false;
        // The |= operator evaluates its right side every time. With || the ids after the first
        // change would be skipped. Saving waits until the loop is done, so one report causes at
        // most one save.
        foreach (int id in ids) isChanged |= _TryToUpdateValue(id, type, fireEventOnComplete, updateValue, updateMenus, doValueAccumulate);
        SaveIf(isChanged && updateArchive);
    }

    /// <summary>
    /// Updates one achievement and returns false only for a negative step or a sales report without
    /// sales. True means the entry was handled, even if the report holds no sale of its dish.
    /// </summary>
    bool _TryToUpdateValue(int achievementID, Achievement type, bool fireEventOnComplete, float updateValue,
        Dictionary<QVMenuType.QVType, int>? updateMenus, bool accumulateValue)
    {
        int step = GetCurrentWorkingStepIndexOf(achievementID);
        if (step < 0) return false;
        var progress = _GetOrStart(achievementID, step);
        if (type == Achievement.SellMenus)
        {
            if (updateMenus is null or { Count: 0 }) return false;
            // For sales the amount comes from the dictionary and updateValue is ignored. Each
            // achievement picks out its own dish, so a report of several dishes moves each total
            // by its own number.
            if (updateMenus.TryGetValue(Design.Achievements.GetAchievementTargetMenuOf(achievementID), out int sold)) Add(sold);
        }
        else Add(updateValue);

        // The total has already been updated, so it goes on growing while a reward waits. Leaving
        // here when IsCompleted is set keeps the completion message to one for each step.
        if (progress.IsCompleted || progress.AccumulatedProgressValue < Design.Achievements.GetAchievementTargetValueOf(achievementID, step)) return true;
        progress.IsCompleted = true;
        if (fireEventOnComplete) Messages.AchievementCompletedChanged.Send(achievementID, step);
        return true;

        // With a stored total of 40 and a value of 3, accumulating gives 43 and replacing gives 3.
        void Add(float value) => progress.AccumulatedProgressValue = accumulateValue ? progress.AccumulatedProgressValue + value : value;
    }

    public void Util_TryToUpdate_ObjectInstalled(QVWorkedByType workedBy, QVEntityTypeContainer installedType, bool fireEventOnComplete,
        float updateValue, bool doValueAccumulate, bool updateArchive) =>
        TryToUpdateValue(workedBy, _InstallAchievementOf(installedType.InteractableType), fireEventOnComplete, updateValue, null, doValueAccumulate, updateArchive);

    /// <summary>
    /// The kind alone decides for most objects. FarmField covers crops, fruits and animals, so
    /// those arms also test the type, and a field that passes none of the tests falls through to
    /// None.
    /// </summary>
    static Achievement _InstallAchievementOf(QVInteractableType.QVType type) => QVInteractableType.KindOf(type) switch
    {
        QVInteractableType.QVKind.InventoryTable => Achievement.InstallTables,
        QVInteractableType.QVKind.InventoryFarmSilo => Achievement.InstallSilo,
        QVInteractableType.QVKind.InventorySprinkler => Achievement.InstallSprinkler,
        QVInteractableType.QVKind.InventoryFarmProcessUnit => Achievement.InstallFarmProcessingUnit,
        QVInteractableType.QVKind.InventoryCooker => Achievement.InstallCooker,
        QVInteractableType.QVKind.InventoryServingStation => Achievement.InstallServingStation,
        QVInteractableType.QVKind.FarmField when QVInteractableType.IsTypeFarmFieldCrop(type) => Achievement.InstallFarmFieldCrop,
        QVInteractableType.QVKind.FarmField when QVInteractableType.IsTypeFarmFieldFruits(type) => Achievement.InstallFarmFieldFruits,
        QVInteractableType.QVKind.FarmField when QVInteractableType.IsTypeFarmFieldAnimal(type) => Achievement.InstallFarmFieldAnimal,
        _ => Achievement.None,
    };

    public void Util_TryToUpdate_FarmProduceAdded(QVWorkedByType workedBy, QVEntityTypeContainer producedType, bool fireEventOnComplete,
        float updateValue, bool doValueAccumulate, bool updateArchive) =>
        TryToUpdateValue(workedBy, _ProduceAchievementOf(producedType), fireEventOnComplete, updateValue, null, doValueAccumulate, updateArchive);

    /// <summary>
    /// The processed type is tried first, and the raw produce type counts only if no processed
    /// product matches. Eggs and milk are matched by exact value, the rest by group.
    /// </summary>
    static Achievement _ProduceAchievementOf(QVEntityTypeContainer produced) => produced.FarmProcessedType switch
    {
        QVFarmProcessedType.QVType.Flour => Achievement.ProduceFlour,
        QVFarmProcessedType.QVType.Cheese => Achievement.ProduceCheese,
        QVFarmProcessedType.QVType.Sausage => Achievement.ProduceSausage,
        QVFarmProcessedType.QVType.CoffeeBean => Achievement.ProduceCoffeeBeans,
        _ => produced.FarmProduceType switch
        {
            QVFarmProduceType.QVType.Dairy_Egg => Achievement.ProduceEggs,
            QVFarmProduceType.QVType.Dairy_Milk => Achievement.ProduceMilk,
            var crop when QVFarmProduceType.IsTypeCrops(crop) => Achievement.HarvestCrops,
            var fruit when QVFarmProduceType.IsTypeFruits(fruit) => Achievement.HarvestFruits,
            var meat when QVFarmProduceType.IsTypeMeat(meat) => Achievement.HarvestAnimalMeat,
            _ => Achievement.None,
        },
    };

    public void Util_TryToUpdate_FarmFieldWaterOrFeed(QVWorkedByType workedBy, QVFeedType.QVType feedType, bool fireEventOnComplete,
        float updateValue, bool doValueAccumulate, bool updateArchive)
    {
        // Anything that is neither None nor a feed counts as watering, so a new feed type must be
        // known to IsTypeFeed or it will land there.
        var achievement = feedType switch
        {
            QVFeedType.QVType.None => Achievement.None,
            _ when QVFeedType.IsTypeFeed(feedType) => Achievement.FeedingOnFarmField,
            _ => Achievement.WateringOnFarmField,
        };
        TryToUpdateValue(workedBy, achievement, fireEventOnComplete, updateValue, null, doValueAccumulate, updateArchive);
    }

    public void Util_TryToUpdate_DigUpWitheredCrop(QVWorkedByType workedBy, bool fireEventOnComplete,
        float updateValue, bool doValueAccumulate, bool updateArchive)
    {
        // A report of zero or less is dropped, so it neither starts an entry nor causes a save.
        if (updateValue > 0) TryToUpdateValue(workedBy, Achievement.DigUpWitheredCrop, fireEventOnComplete, updateValue, null, doValueAccumulate, updateArchive);
    }

    /// <summary>Hiring is always the player's own doing.</summary>
    public void Util_TryToUpdate_StaffHired(QVStaffType.QVKind staffKind, QVStaffType.QVHiringStatus hiringStatus, bool fireEventOnComplete, float updateValue, bool updateArchive)
    {
        if (staffKind == QVStaffType.QVKind.None) return;
        if (hiringStatus is not (QVStaffType.QVHiringStatus.HiredPermanantly or QVStaffType.QVHiringStatus.HiredTemporarily)) return;
        var teamAchievement = QVStaffType.TeamOf(staffKind) switch
        {
            QVStaffType.QVStaffTeam.FarmTeam => Achievement.Staff_HireFarmTeam,
            QVStaffType.QVStaffTeam.KitchenTeam => Achievement.Staff_HireKitchenTeam,
            QVStaffType.QVStaffTeam.HallTeam => Achievement.Staff_HireHallTeam,
            QVStaffType.QVStaffTeam.FishingTeam => Achievement.Staff_HireFishingTeam,
            _ => Achievement.None,
        };
        // One hire is reported twice: to the achievement for all teams and to that of the staff's
        // own team. For a team without its own achievement the second call gets None and does
        // nothing.
        TryToUpdateValue(QVWorkedByType.ByPlayer, Achievement.Staff_TeamBuilder, fireEventOnComplete, updateValue, null, doValueAccumulate: true, updateArchive);
        TryToUpdateValue(QVWorkedByType.ByPlayer, teamAchievement, fireEventOnComplete, updateValue, null, doValueAccumulate: true, updateArchive);
    }

    /// <summary>
    /// Gives null for an id without progress, which the getters above turn into 0 or false.
    /// </summary>
    _QVAchievementProgressInfo? _ProgressOf(int achievementID) => _currentAchievementProgress.GetValueOrDefault(achievementID);

    /// <summary>
    /// Stores the new entry as well as returning it, so changes made by the caller land in the
    /// dictionary and are saved.
    /// </summary>
    _QVAchievementProgressInfo _GetOrStart(int achievementID, int stepIndex) =>
        _ProgressOf(achievementID) ?? (_currentAchievementProgress[achievementID] = new() { AchievementID = achievementID, CurrentAchivementStepIndex = stepIndex });

    protected override void _OnClear()
    {
        base._OnClear();
        _currentAchievementProgress.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // Reads the fields of each entry in the order _OnSave writes them, then the reserve of 5
        // that closes the entry. Skipping that reserve would shift all entries after it.
        reader.ReadMap(_currentAchievementProgress, static reader =>
        {
            var progress = new _QVAchievementProgressInfo
            {
                AchievementID = reader.ReadInt32(),
                CurrentAchivementStepIndex = reader.ReadInt32(),
                AccumulatedProgressValue = reader.ReadSingle(),
                IsCompleted = reader.ReadBoolean(),
                IsRewarded = reader.ReadBoolean(),
            };
            reader.ReadReserved(5);
            return progress;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        // IsCompleted is saved along with the total, so a reward that was not collected still
        // waits after loading.
        writer.WriteMap(_currentAchievementProgress, static (writer, progress) =>
        {
            writer.Write(progress.AchievementID);
            writer.Write(progress.CurrentAchivementStepIndex);
            writer.Write(progress.AccumulatedProgressValue);
            writer.Write(progress.IsCompleted);
            writer.Write(progress.IsRewarded);
            writer.WriteReserved(5);
        });
        writer.WriteReserved(5);
    }
}
