/*
 * Runs a series of checks over the loaded design data and gathers one sentence per problem, so an
 * empty list means that none of the checks found anything. Problems is the way in: it makes the
 * list and hands its local Say to the helpers, which report through it and go on, so that one run
 * can name many mistakes. Checks of single records come first, then those that need several tables
 * together, such as whether a dish is learned before its ingredients can be had. The walk through
 * the guided tasks is left to GuidedChainCheck, and the question of what a level brings to
 * BalanceReport.NewAt.
 */
using static Game.QVEntityTypeContainer;
using static Game.QVInteractableType;

namespace Game;

/// <summary>
/// Looks for design data that would lead players into a silent dead end: a dish that can't be cooked, a box that holds
/// nothing, a field without room for water. Says in words what is wrong.
/// </summary>
public static class DesignCheck
{
    /// <summary>
    /// The check for empty levels stops here, and the table of BalanceReport ends with the same
    /// level, so raising it lengthens both. The check looks a little beyond it: the window that
    /// begins at 53 reaches to 58.
    /// </summary>
    public const int LastLevelWithGift = 53;
    /// <summary>
    /// Up to and including this level each level must bring something itself. From 25 on it is
    /// enough if one of six levels in a row does, so level 25 passes when anything comes between 25
    /// and 30.
    /// </summary>
    const int LastLevelOfWeekOne = 24;

    /// <param name="firstThings">What stands in the city on the first morning.</param>
    public static List<string> Problems(QVStaticData data, IEnumerable<QVEntityTypeContainer> firstThings)
    {
        var problems = new List<string>();
        var wrapper = data.EntityWrapper;
        foreach (var record in wrapper.All) CheckRecord(record, Say);

        // The loop variable has the container type, so each enum value is converted on the way and
        // one check serves sources, furniture and fields alike.
        foreach (QVEntityTypeContainer source in QVFarmSourceType.GetAllTypes()) CheckForSale(source);
        foreach (QVEntityTypeContainer furniture in Furniture_GetAllTypes().Concat(Decorator_GetAllTypes())) CheckForSale(furniture);
        foreach (QVEntityTypeContainer field in FarmField_GetAllTypes()) CheckField(data, field, Say);
        foreach (var menu in QVMenuType.GetAllMenuTypes()) CheckMenu(data, menu, Say);
        foreach (var made in QVFarmProcessedType.GetAllTypes())
            CheckRecipe(data, made, wrapper.Util_GetProcessingIngredientOf(made), Say);
        // The player begins at level 1, so the cooker of a dish known from the start may have
        // level 0 or 1 but no higher.
        foreach (var menu in QVMenuType.GetAllDefaultAcquiredMenus())
            if (wrapper.UnlockLevelOf(data.MenuInfo.CookerOf(menu)) > 1) Say($"{menu} is sold from the start, but its cooker comes later");

        // Everything that any recipe, of a dish or of processed goods, asks for. A missing recipe
        // counts as empty here, because CheckRecipe has already reported it. The entries go
        // through ConvertedTypeOf, and so must whatever is looked up in the set, or equal things
        // might not match.
        var used = QVMenuType.GetAllMenuTypes().Select(menu => data.Util_AllIngredientFor(menu)).Concat(QVFarmProcessedType.GetAllTypes().Select(made => data.Util_AllIngredientFor(made)))
            .SelectMany(recipe => recipe ?? []).Select(ingredient => ConvertedTypeOf(ingredient.EntityType)).ToHashSet();
        // Produce whose kind is 0 is left out; all other produce and all processed goods must turn
        // up in at least one recipe.
        foreach (QVEntityTypeContainer thing in QVFarmProduceType.GetAllTypes().Where(type => QVFarmProduceType.KindOf(type) != 0).Select(type => (QVEntityTypeContainer)type).Concat(QVFarmProcessedType.GetAllTypes().Select(type => (QVEntityTypeContainer)type)))
            if (!used.Contains(ConvertedTypeOf(thing))) Say($"no recipe uses {thing}");
        foreach (var cooker in InventoryCooker_GetAllTypes())
            if (data.MenuInfo.Util_GetPossibleMenusForCooker(cooker) is null) Say($"{cooker} cooks nothing");
        // The pattern fails for null as well as for an empty list, so the else branch can count on
        // a filled one. Exactly one product passes.
        foreach (QVEntityTypeContainer unit in Furniture_GetAllTypes().Where(IsTypeFarmProcessUnit))
            if (wrapper.Util_GetPossibleProcessedFor(unit) is not { Count: > 0 } goods) Say($"{unit} makes nothing");
            else if (goods.Count > 1) Say($"{unit} makes {string.Join(" and ", goods)}: when the silo is full of one, there is no other any more");

        CheckStaff(data, Say);
        // Equal bounds are reported too, since a factor needs some room between them to move.
        foreach (var factor in TypeMembers.Of<DescriptorElement.QVStoreRatingFactorType>())
            if (data.StoreRating.GetMaxValueOf(factor) <= data.StoreRating.GetMinValueOf(factor)) Say($"the rating by {factor} can never rise");
        CheckGoals(data, Say);
        // This check alone needs to know what stands in the city at the start, because it plays
        // the tasks in order and not record by record.
        GuidedChainCheck.Run(data, firstThings, Say);
        // The later ones come two or three a day: there is always something to look forward to within two days.
        for (int level = 2; level <= LastLevelWithGift; level++)
            if (!Enumerable.Range(level, level <= LastLevelOfWeekOne ? 1 : 6).Any(at => BalanceReport.NewAt(data, at).Any()))
                Say($"level {level} brings nothing new");
        // The first front desk is left out because the player has it from the beginning;
        // GuidedChainCheck counts it among the standing things as well.
        foreach (var counter in TypeMembers.Of<QVType>().Where(IsTypeCounter))
            if (counter != QVType.Counter_FrontDesk1 && wrapper.PriceConditionOf(counter) is null) Say($"{counter} has no price and can never be opened");
        // Equal hours are reported as well, as they would leave no time in between.
        if (data.StoreOption.OpeningHour >= data.StoreOption.ClosingHour) Say("the store closes before it opens");
        if (data.MenuPriceOption._menuPriceData.Count > 0) Say("menus with price factors of their own would start beside their market price");
        return problems;

        void Say(string problem) => problems.Add(problem);

        // Used for whatever the player orders or buys with money: it needs both a price and a box
        // that holds it.
        void CheckForSale(QVEntityTypeContainer thing)
        {
            // One pattern covers four mistakes: no record, no price, another way of paying than
            // money, and an amount of 0 or less.
            if (wrapper.EntityInfoItemOf(thing)?.PriceCondition is not { PurchaseMethod: QVPurchaseMethodType.QVType.ByMoney, Price_RawAmount: > 0 })
                Say($"{thing} is sold in the order app and needs a price in money");
            // A farm source may come with many units in a box, such as seeds for several beds.
            // Whatever has an InteractableType is a single piece, so its box must hold exactly
            // one.
            int units = QVEntityTypeContainerUtility.GetUnitCountInBoxFor(thing);
            if (units <= 0) Say($"{thing} has no delivery box that holds any");
            else if (thing.InteractableType != 0 && units != 1) Say($"the box of {thing} must hold one, or one order would bring {units}");
        }
    }

    /// <summary>
    /// Looks at one record by itself. Which rules apply depends on which part of its type pair is
    /// filled: farm sources, processing units and stored goods each have their own, and the rest
    /// pass with the common ones.
    /// </summary>
    static void CheckRecord(QVStaticDataEntityType.QVEntityDataInfo record, Action<string> say)
    {
        var pair = record.EntityType;
        if (record.PriceCondition?.PurchaseMethod == QVPurchaseMethodType.QVType.ByAD) say($"{pair} is paid by videos, which nothing counts");
        // Produce and processed goods are kept in the silo, so the record must name it as the
        // place that accepts them.
        bool isStored = pair.Category is QVEntityTypeContainerCategory.FarmProduceType or QVEntityTypeContainerCategory.FarmProcessedType;
        if (isStored && record.CanBeAcceptedIn != QVType.FarmSilo_Silo) say($"{pair} can't be put into the silo");
        if (pair.FarmSourceType != 0)
        {
            if (!IsTypeFarmField(record.CanBeAcceptedIn.InteractableType)) say($"{pair} has no field to grow in");
            // Growth needs both a duration and a feed rate above 0; CheckField multiplies the two
            // to learn how much water or feed is used up.
            if (record.GrowingDurationInWorldTime <= 0 || record.FeedConsumptionRateInWorldTime <= 0) say($"{pair} never grows");
            if (record.FarmProduceTypeOnHarvest == 0 && record.FarmProduceTypeOnSlaughter == 0) say($"{pair} yields nothing");
            // A source may give at harvest, at slaughter or both. Only one with both needs a
            // limited number of harvests, because slaughter comes after the last of them.
            if (record.FarmProduceTypeOnHarvest != 0 && record.FarmProduceTypeOnSlaughter != 0 && record.MaximumHarvestCount <= 0)
                say($"{pair} gives for ever, and so never shows that it is ready for slaughter");
        }
        if (IsTypeProcessingUnit(pair.InteractableType) && (record.DefaultProcessingQueueCount < 1 || record.ProcessingQueuePricePerOne is null))
            say($"{pair} needs at least one slot and a price for more");
        // The record and the type must agree: a record alone can't make a thing resellable, so
        // such a flag would have no effect.
        if (record.IsResellable && !QVInteractableType.IsResellable(pair.InteractableType)) say($"{pair} can't be sold back, whatever its record says");
    }

    /// <summary>
    /// Compares what a field can hold with what a full field drinks or eats until it is ripe, for
    /// each source that grows there.
    /// </summary>
    static void CheckField(QVStaticData data, QVEntityTypeContainer field, Action<string> say)
    {
        // As many as the beds and cages have places for.
        int places = field.InteractableType switch { QVType.FarmField_Crop => 4, QVType.FarmField_Fruits => 1, QVType.FarmField_CageChicken => 6, _ => 3 };
        var wrapper = data.EntityWrapper;
        if (wrapper.UnlockConditionOf(field) is null) say($"{field} has no level and would stay locked for ever");
        float room = wrapper.Util_GetMaxFeedAmountSpace(field);
        foreach (var source in wrapper.Util_GetAllEntitiesWithCanBeAccepted(field, QVEntityTypeContainerCategory.FarmSourceType) ?? [])
        {
            // All places are counted as filled for the whole growing time. With 4 places, a rate
            // of 0.5 and a duration of 100 the field needs 4 * 0.5 * 100 = 200, and a room of
            // exactly 200 is enough.
            float needed = places * wrapper.Util_GetFeedConsumptionRateInWorldTime(source) * wrapper.Util_GetGrowingDurationInWorldTime(source);
            if (room < needed) say($"{field} holds {room} of water or feed, but {places} {source} need {needed} to grow");
        }
        // Fields for animals must take the special feed, all others the special fertilizer.
        var fertilizer = IsTypeFarmFieldAnimal(field.InteractableType) ? QVFertilizerType.QVType.SpecialFeed : QVFertilizerType.QVType.SpecialFertilizer;
        if (wrapper.Util_GetPossibleFertilizer(field) != fertilizer) say($"{field} takes the wrong fertilizer");
    }

    /// <summary>
    /// Checks the record of a dish, its recipe, and that cooker and ingredients can be had by the
    /// time its licence can. Without a record there is nothing further to look at, hence the early
    /// return.
    /// </summary>
    static void CheckMenu(QVStaticData data, QVMenuType.QVType menu, Action<string> say)
    {
        if (data.MenuInfo.MenuInfoOf(menu) is not { } record)
        {
            say($"{menu} has no recipe and does not exist");
            return;
        }
        if (record.AcquiringPrice is null || record.UnlockCondition is null) say($"the licence of {menu} has no price or level");
        if (!IsTypeCooker(record.CanBeCookedAt)) say($"{menu} has no cooker");
        CheckRecipe(data, menu, record.Ingredients, say);
        // A dish without a level counts as level 0 here, so that the comparison below can still be
        // made; the missing level was reported above.
        int level = record.UnlockCondition?.UnlockBusinessLevel ?? 0;
        CheckLevel(record.CanBeCookedAt, data.EntityWrapper.UnlockLevelOf(record.CanBeCookedAt));
        foreach (var ingredient in record.Ingredients!) CheckLevel(ingredient.EntityType, LevelOf(data, ingredient.EntityType));

        void CheckLevel(QVEntityTypeContainer needed, int from)
        {
            // Level 0 is treated as 1, the level a new player has. So a dish of level 0 may use a
            // thing of level 1, but one of level 2 is reported; a dish of level 5 may use anything
            // up to 5.
            if (from > Math.Max(level, 1)) say($"{menu} can be learned at level {level}, but {needed} comes only at level {from}");
        }
    }

    /// <summary>
    /// Shared by dishes and processed goods. An empty or missing recipe ends the check at once,
    /// because the rules below need its entries.
    /// </summary>
    static void CheckRecipe(QVStaticData data, QVEntityTypeContainer made, IReadOnlyList<QVDataTypeIngredientType>? recipe, Action<string> say)
    {
        if (recipe is not { Count: > 0 })
        {
            say($"{made} has no recipe");
            return;
        }
        if (recipe.Any(ingredient => ingredient.EntityType.MenuType != 0)) say($"{made} is made of another dish, which no silo keeps");
        // Fishing gives no choice of fish, so a recipe must ask for Fish_Random; any other fish
        // type is reported.
        if (recipe.Any(ingredient => QVFarmProduceType.IsTypeFish(ingredient.EntityType.FarmProduceType) && ingredient.EntityType != QVFarmProduceType.QVType.Fish_Random))
            say($"{made} names a fish; any fish counts, so it must be the random one");
        // Types are compared after ConvertedTypeOf, so two ways of naming the same thing also
        // count as a double. Wanting two of something belongs into the count of one entry.
        if (recipe.DistinctBy(ingredient => ConvertedTypeOf(ingredient.EntityType)).Count() != recipe.Count) say($"{made} names an ingredient twice");
        if (recipe.Any(ingredient => data.EntityWrapper.EntityInfoItemOf(ingredient.EntityType) is null)) say($"{made} needs something that does not exist");
    }

    /// <summary>The business level from which an ingredient can be had.</summary>
    internal static int LevelOf(QVStaticData data, QVEntityTypeContainer ingredient)
    {
        var wrapper = data.EntityWrapper;
        // Any fish can be had as soon as the first fishing zone can, whatever the record of the
        // single fish says.
        if (QVFarmProduceType.IsTypeFish(ingredient.FarmProduceType)) return data.UnlockZone.FishingZoneBaseLevel;
        // Processed goods need all their parts and the machine, so the latest of these levels
        // decides. Parts at 2 and 6 with a machine at 4 give 6. Parts may be processed goods
        // themselves and are followed down by the same method.
        if (ingredient.FarmProcessedType != 0)
            return (wrapper.Util_GetProcessingIngredientOf(ingredient) ?? []).Select(part => LevelOf(data, part.EntityType))
                .Append(wrapper.UnlockLevelOf(wrapper.EntityInfoItemOf(ingredient)?.ProcessingWorkAt ?? default)).Max();
        // For each source the later of its own level and that of its field counts, and among the
        // sources the earliest wins. A source of 1 in a field of 3 gives 3, another of 5 in a
        // field of 2 gives 5, so the answer is 3. With no source at all it is int.MaxValue, which
        // makes CheckLevel report the ingredient at any dish.
        return wrapper.All.Where(source => source.EntityType.FarmSourceType != 0 && ingredient.FarmProduceType != 0
                && (source.FarmProduceTypeOnHarvest == ingredient.FarmProduceType || source.FarmProduceTypeOnSlaughter == ingredient.FarmProduceType))
            .Select(source => Math.Max(wrapper.UnlockLevelOf(source.EntityType), wrapper.UnlockLevelOf(source.CanBeAcceptedIn))).DefaultIfEmpty(int.MaxValue).Min();
    }

    static void CheckStaff(QVStaticData data, Action<string> say)
    {
        foreach (var kind in QVStaffType.GetAllStaffKinds())
        {
            if (data.StaffInfo.GetStaffMaxHireCount(kind) <= 0 || data.StaffInfo.UnlockConditionOf(kind) is null) say($"nobody can hire a {kind}");
            // Level 1 is the untrained state and must multiply by exactly 1; improvement may only
            // begin at level 2.
            if (data.StaffInfo.Upgrade_GetWorkSpeedMultiplier(kind, 1) != 1 || data.StaffInfo.Upgrade_GetMoveSpeedMultiplier(kind, 1) != 1) say($"a new {kind} must work at normal speed");
        }
        // A highest level below 2 would leave nothing to upgrade to.
        foreach (var work in DescriptorElement.GetAllWorkSpeedTypes())
            if (data.WorkingSpeed.GetWorkSpeedMultiplier(work, 1) != 1 || data.WorkingSpeed.GetMaxUpgradeLevelOf(work) < 2) say($"{work} can't be improved, or does not begin at normal speed");
    }

    static void CheckGoals(QVStaticData data, Action<string> say)
    {
        foreach (var (id, achievement) in data.Achievements.GetAllAchievements())
        {
            // Starting from 0 also makes the first step prove that it asks for something.
            float before = 0;
            foreach (var step in achievement.AchievementStep)
            {
                // Each step must be strictly above the one before: of 5, 10, 10 the third is
                // reported. An empty step is reported and skipped, so the next is compared with
                // the last real value.
                if (step is null || step.TargetGoalValue <= before) say($"the steps of achievement {id} must rise");
                before = step?.TargetGoalValue ?? before;
            }
            if (achievement.AchievementStep.Count == 0) say($"achievement {id} has no step");
        }
        // Each dish must be the target of at least one achievement; the set holds the dishes that
        // are.
        var counted = data.Achievements.GetAllAchievements().Values.Select(achievement => achievement.TargetParameter.MenuType).ToHashSet();
        foreach (var menu in QVMenuType.GetAllMenuTypes())
            if (!counted.Contains(menu)) say($"no goal in TPX_Achievements counts {menu}");
    }
}
