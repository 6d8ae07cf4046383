using System.Globalization;
using Engine;
using Act = Game.QVActionMenuType.QVType;
using Tab = Game.QVTabMenuItemType;

namespace Game.Tests;

/// <summary>Runs the store for weeks: beside the goals he buys what pays, and writes a line a day.</summary>
sealed partial class Newcomer
{
    /// <summary>A new thing may cost such a part of what he has, and one that a goal takes all of it.</summary>
    const float Share = 0.5f, ShareForTraining = 0.4f;
    const float BetweenLooksRound = 60, LongestLookRound = 90;
    const int MostOfATrade = 8;

    // Who spares him most comes first.
    static readonly QVStaffType.QVKind[] wanted =
    [
        QVStaffType.QVKind.Cashier, QVStaffType.QVKind.FoodProcessingWorker, QVStaffType.QVKind.Chef, QVStaffType.QVKind.Hauler, QVStaffType.QVKind.Farmer,
        QVStaffType.QVKind.Server, QVStaffType.QVKind.Cleaner, QVStaffType.QVKind.RanchKeeper, QVStaffType.QVKind.Fisher,
    ];

    double nextLookRound = 300;
    float share = Share;

    static int Day => Clock.GetCurrentGameTime().Day;
    static int Level => Saves.Status.BusinessLevel_GetCurrentLevel();
    static float Progress => Saves.Status.BusinessLevel_GetCurrentExp() / AfxNumberBalancing.StoreLevel_GetExpToStoreUpgrade(Level + 1);

    /// <summary>He only closes the store and orders what his people ask for; they do the rest.</summary>
    public bool Rests { get; init; }

    /// <summary>Else he works with what he has, and everything he earns stays in his purse.</summary>
    public bool Invests { get; init; } = true;

    /// <summary>So many days; "tell" gets a table, with a line for each day as soon as it is over.</summary>
    public void PlayDays(int count, GuestBook guests, Action<string> tell)
    {
        int last = Day + count - 1;
        tell("day  served  left  longest wait  stars   sales   all else  spent   money  energy  level  nothing new  goal");
        var (served, lost) = (0, 0);
        var (news, since) = (0, Seconds);
        while (Day <= last)
        {
            int day = Day;
            var (begun, longestWithout, purse) = (Seconds, 0.0, Wallet.Money);
            var had = Owned().ToList();
            guests.BeginDay();
            while (Day == day)
            {
                Assert.True(Seconds - begun < 1500, $"day {day} does not end, aiming at {Aimed?.EntityType}\n{Diary}");
                if (LookUp() || CloseDay()) continue;
                int begunGoal = Index;
                bool isBusy = Rests ? Restock() : Invests ? LookRound() || !Chain.IsAllTaskCleared() && Pursue(Current) || Work() : Restock() || Work();
                if (!isBusy) Wait(0.5f);
                Wait(0.1f);
                if (Index != begunGoal) PutPhoneAway();
                // A goal, a level, or something bought.
                if (Index + Level + Owned().Count() is var sum && sum != news) (news, since) = (sum, Seconds);
                longestWithout = Math.Max(longestWithout, Seconds - since);
            }
            (served, lost) = (served + guests.Served, lost + guests.Lost);
            string goal = Chain.IsAllTaskCleared() ? "-" : $"{Index} {QVTaskType.DescriptionOfTask(Current)}", brought = string.Join(", ", Owned().Except(had));
            var (stars, sales, spent) = Today;
            string business = string.Create(CultureInfo.InvariantCulture,
                $"{guests.Served,8}{guests.Lost,6}{guests.LongestWait,12:0} s{stars,7:0.0}{sales,8:0}{Wallet.Money - purse - sales + spent,11:0}{spent,7:0}");
            tell(string.Create(CultureInfo.InvariantCulture,
                $"{day,3}{business}{Wallet.Money,8:0}{Wallet.Energy,8}{Level + Progress,7:0.00}{longestWithout,11:0} s  {goal,-40} new: {brought}"));
        }
        tell(string.Create(CultureInfo.InvariantCulture, $"all{served,8}{lost,6}"));
    }

    /// <summary>Now and then he sees what he could buy. What he has begun he finishes, but his guests wait meanwhile.</summary>
    bool LookRound()
    {
        if (Seconds <= nextLookRound) return false;
        PutPhoneAway();
        if (!TakeRewards() && !Restock() && !Invest() || Seconds > nextLookRound + LongestLookRound) nextLookRound = Seconds + BetweenLooksRound;
        return true;
    }

    /// <summary>Whatever is bought for good, helpers and training too; the second oven is another one than the first.</summary>
    static IEnumerable<string> Owned()
    {
        var (city, plots, staff) = (CityRecord, CityRecord.GlobalItems, Saves.Staff);
        var things = city.StockEtcInCity.GetAllStocks().Values.Select(static thing => thing.SelfType.InteractableType)
            .Concat(city.StockFarmProduce.FarmField_GetAll().Values.Select(static field => field.EntityIdentifier.EntityType.InteractableType));
        return things.CountBy(static type => type).SelectMany(static type => Numbered($"{type.Key}", type.Value))
            .Concat(Saves.MenuPrice.GetAllAcquiredMenus().Select(static dish => $"{dish}"))
            .Concat(wanted.SelectMany(role => Numbered($"{role}", staff.Util_GetAllStaffKindCount(role, true, false))))
            .Concat(wanted.SelectMany(role => Numbered($"{role} at level", staff.GetStaffLevel(role))))
            .Concat(DescriptorElement.GetAllWorkSpeedTypes().SelectMany(static work => Numbered($"{work}", Saves.WorkSpeed.GetWorkSpeedLevel(work))))
            .Concat(Numbered("plot", plots.FarmZone_GetPurchasedCount())).Concat(Numbered("section", city.Util_GetCurrentStoreSectionLevel()));

        static IEnumerable<string> Numbered(string name, int count) => Enumerable.Range(1, count).Select(number => number == 1 ? name : $"{name} {number}");
    }

    /// <summary>What his people sow and raise he has to order, and old animals they leave to him.</summary>
    bool Restock() => Stock.FarmField_GetAll().Values.ToList().Exists(field =>
    {
        var (type, source) = (field.EntityType, field.DesignatedFarmSource_Get());
        bool isPen = QVInteractableType.IsTypeFarmFieldAnimal(type.InteractableType);
        if (Saves.Staff.Util_GetAllStaffKindCount(isPen ? QVStaffType.QVKind.RanchKeeper : QVStaffType.QVKind.Farmer, true, false) == 0) return false;
        if (!Rests && field.FarmSource_GetAll().OfType<QVPfFarmSourceAnimalBase>().FirstOrDefault(static animal => animal.CanShowSlaughterIndicator()) is { } old
            && (FreeHands() || Use(old, Act.Farm_Animal_Slaughter))) return true;
        if (CityRecord.StockFarmProduce.FarmSource_GetCurrentCount(field.EntityID) > 0 && !(isPen && field.FarmSource_GetCount() < field.FarmSource_GetMaximumCount() && !CityRecord.Order.HasPendingOrder(source))) return false;
        if (source.HasValue()) return CanPay(source) && Stock.ContainerBox_FindWithContentsType(source) is null && Order(source);
        // A new pen waits for its first animals.
        return isPen && Get(Enum.GetValues<QVFarmSourceType.QVType>().First(kind => kind != 0 && Design.EntityWrapper.CanBeAcceptedIn(kind) == type));
    });

    /// <summary>One step towards something new; false when nothing pays today.</summary>
    bool Invest()
    {
        for (int most = 1; most <= MostOfATrade; most++)
            foreach (var role in wanted)
                if (Hire(role, most)) return true;
        // No more is earned for the goal while guests wait.
        if (Scarce() is var source && source.HasValue() && (GrowInsteadOfOthers(source) || PayAll(() => Get(source)))) return true;
        if (Overloaded() is var machine && machine.HasValue() && Get(machine)) return true;
        // Guests order whatever he can cook, and each dish takes a place.
        if (Room < Saves.MenuPrice.GetAllAcquiredMenus().Count() && Get(QVInteractableType.QVType.ServingStation_ServingStation)) return true;
        foreach (var dish in QVMenuType.GetAllMenuTypes().OrderBy(static dish => LicenceOf(dish)))
            if (!Saves.MenuPrice.IsMenuAcquired(dish) && Learn(dish)) return true;
        return Expand() || Train();
    }

    /// <summary>First all that the dish takes, then its recipe.</summary>
    bool Learn(QVMenuType.QVType dish)
    {
        if (Design.MenuInfo.MenuInfoOf(dish)?.UnlockCondition?.IsUnlocked(Level) != true) return false;
        if (MissingFor(dish) is var missing && missing.HasValue()) return Get(missing);
        return Pays(LicenceOf(dish)) && Press<QVPfUIOrderAppPageManageMenuLicenseItem>(Tab.Play_Manage_License, card => card.MenuType == dish, static card => card._btnAcquire!);
    }

    bool PayAll(Func<bool> deed)
    {
        share = 1;
        bool isDone = deed();
        share = Share;
        return isDone;
    }

    /// <summary>The machine for which the most dishes wait though all that they take is there; their flour may be what waits.</summary>
    static QVEntityTypeContainer Overloaded()
    {
        const int ManyForOne = 5;
        return Orders.SelectMany(static order => order.OrderedMenu).Where(static menu => CanMake(menu)).CountBy(static menu => Design.Util_GetMachineFor(MadeNext(menu)))
            .Where(static dishes => dishes.Value >= ManyForOne * CityRecord.StockEtcInCity.GetTotalCountOf(dishes.Key)).OrderByDescending(static dishes => dishes.Value)
            .Select(static dishes => dishes.Key).FirstOrDefault();

        static QVEntityTypeContainer MadeNext(QVEntityTypeContainer dish) =>
            Design.Util_AllIngredientFor(dish)!.Where(static part => CityRecord.Silo_Lacks(part)).Select(static part => part.EntityType).FirstOrDefault(dish);
    }

    /// <summary>The plant or animal of which one more would help the most guests: they wait for what it gives.</summary>
    static QVEntityTypeContainer Scarce()
    {
        const int Many = 4;
        return Orders.SelectMany(static order => order.OrderedMenu).Where(static menu => !CanMake(menu)).SelectMany(static menu => LackingFor(menu).Distinct())
            .CountBy(static produce => produce).Where(static produce => produce.Value >= Many && !QVFarmProduceType.IsTypeMeat(produce.Key)).OrderByDescending(static produce => produce.Value)
            .Select(static produce => SourceOf(produce.Key)).FirstOrDefault(static source => source.HasValue());

        static IEnumerable<QVFarmProduceType.QVType> LackingFor(QVEntityTypeContainer goods) => Design.Util_AllIngredientFor(goods) is not { } recipe ? [goods.FarmProduceType]
            : recipe.Where(static part => CityRecord.Silo_Lacks(part)).SelectMany(static part => LackingFor(part.EntityType));
    }

    static QVEntityTypeContainer SourceOf(QVFarmProduceType.QVType produce) => Enum.GetValues<QVFarmSourceType.QVType>().FirstOrDefault(source => source != 0
        && (Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source) == produce || Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source) == produce));

    static float LicenceOf(QVMenuType.QVType dish) => Design.MenuInfo.MenuInfoOf(dish)?.AcquiringPrice?.Price_Money ?? 0;

    /// <summary>What he saves for the goal he does not spend on anything else.</summary>
    bool Pays(float price) => price <= (share < 1 ? Wallet.Money - GoalPrice : Wallet.Money) * share;
    bool Pays(QVEntityTypeContainer goods) => Pays(PriceOf(goods));

    /// <summary>The machine, field or seeds that are still needed to make it.</summary>
    static QVEntityTypeContainer MissingFor(QVEntityTypeContainer goods)
    {
        if (Design.Util_AllIngredientFor(goods) is not { } recipe) return MissingToGrow(goods.FarmProduceType);
        var machine = Design.Util_GetMachineFor(goods);
        return !MachinesFor(goods).Any() ? machine : recipe.Select(static part => MissingFor(part.EntityType)).FirstOrDefault(static missing => missing.HasValue());
    }

    static QVEntityTypeContainer MissingToGrow(QVFarmProduceType.QVType produce)
    {
        var source = SourceOf(produce);
        return Stock.FarmField_GetAll().Values.Any(field => field.DesignatedFarmSource_Get() == source) ? default : source;
    }

    bool Get(QVEntityTypeContainer missing)
    {
        if (Design.EntityWrapper.UnlockConditionOf(missing)?.IsUnlocked(Level) == false) return false;
        if (!QVInteractableType.IsTypeInventory(missing.InteractableType))
        {
            var field = Design.EntityWrapper.CanBeAcceptedIn(missing);
            if (Stock.Util_FindBest_FarmField_PlacingFarmSource(Here, field, missing) is null) return Pays(field) && Install(field);
            return Plant(field, missing) || Pays(missing) && Order(missing);
        }
        if (Held?.PeekItemTypeInBox() == missing || Stock.ContainerBox_FindWithContentsType(missing) is not null) return Install(missing);
        return Pays(missing) && Ground.RoomFor(missing, Here) is not null && Order(missing, Tab.Play_Store_Furniture);
    }

    /// <summary>Somebody for good, or until there is energy for that somebody on trial.</summary>
    bool Hire(QVStaffType.QVKind role, int most)
    {
        var (team, design) = (Saves.Staff, Design.StaffInfo);
        int hired = team.Util_GetAllStaffKindCount(role, true, false);
        if (hired >= Math.Min(most, PlacesFor(role)) || team.Util_GetAllStaffKindCount(role, true, true) >= design.GetStaffMaxHireCount(role) || design.UnlockConditionOf(role)?.IsUnlocked(Level) == false) return false;
        // Before he takes a second one he keeps enough for a trade that has nobody yet.
        int kept = hired > 0 && wanted.Any(static other => Saves.Staff.Util_GetAllStaffKindCount(other, true, false) == 0) ? design.PermanantHirePriceOf(role, 0) : 0;
        if (design.PermanantHirePriceOf(role, hired) + kept <= Wallet.Energy) return AskAbout(role, static dialog => dialog._btnHirePermanently!);
        return Try(role);
    }

    /// <summary>He has read that each cashier needs a checkout and each fisher a pier.</summary>
    static int PlacesFor(QVStaffType.QVKind role) => role switch
    {
        QVStaffType.QVKind.Cashier => CityRecord.GlobalData.Counter_GetOpenedCount(),
        QVStaffType.QVKind.Fisher => CityRecord.GlobalItems.FishingZone_GetPurchasedCount(),
        _ => int.MaxValue,
    };

    /// <summary>Who comes for the first time does so for nothing, for some hours.</summary>
    bool Try(QVStaffType.QVKind role) => Saves.Staff.Util_GetAllStaffKindCount(role, true, true) == 0 && Design.StaffInfo.UnlockConditionOf(role)?.IsUnlocked(Level) != false
        && Saves.Staff.GetTemporaryHireFreeCount(role) < Design.StaffInfo.GetStaffMaxFreeHireCount(role) && AskAbout(role, static dialog => dialog._btnHireFree!);

    /// <summary>Money that the goal asks for.</summary>
    static float GoalPrice => Chain.IsAllTaskCleared() ? 0 : Current.TaskType switch
    {
        QVTaskType.QVType.Task_ExpandStore when Design.StoreSection.UnlockConditionOf(Current.TargetInt)?.IsUnlocked(Level) != false => Design.StoreSection.PriceConditionOf(Current.TargetInt)?.Price_Money ?? 0,
        QVTaskType.QVType.Task_CheckoutCustomer when Stock.Counter_Get(Current.TargetEntityType1) is { } till && !till.IsFacilityOpened() => PriceOf(till.EntityType),
        QVTaskType.QVType.Task_AcquireLicence => LicenceOf(Current.TargetEntityType1.MenuType),
        QVTaskType.QVType.Task_CheckoutCustomer when Current.TargetEntityType2.MenuType is not 0 and var dish && !Saves.MenuPrice.IsMenuAcquired(dish)
            && Design.MenuInfo.MenuInfoOf(dish)?.UnlockCondition?.IsUnlocked(Level) == true => LicenceOf(dish),
        QVTaskType.QVType.Task_UpgradeStaff => PriceToTrain(Current.TargetStaffRole),
        _ => 0,
    };

    static float PriceToTrain(QVStaffType.QVKind role) => Design.StaffInfo.Upgrade_GetPriceFor(role, Saves.Staff.GetStaffLevel(role) + 1)?.Price_Money ?? 0;

    /// <summary>People and his own hands get quicker for money that the goal does not need.</summary>
    bool Train()
    {
        float spare = (Wallet.Money - GoalPrice) * ShareForTraining;
        foreach (var role in wanted)
        {
            int next = Saves.Staff.GetStaffLevel(role) + 1;
            if (next <= Design.StaffInfo.Upgrade_GetMaxLevel(role) && Saves.Staff.Util_GetAllStaffKindCount(role, true, false) > 0
                && Design.StaffInfo.Upgrade_UnlockLevelOf(role, next) <= Level && PriceToTrain(role) <= spare)
                return AskAbout(role, static dialog => dialog._btnUpgrade!);
        }
        foreach (var work in DescriptorElement.GetAllWorkSpeedTypes())
        {
            int next = Saves.WorkSpeed.GetWorkSpeedLevel(work) + 1;
            if (next <= Design.WorkingSpeed.GetMaxUpgradeLevelOf(work) && Design.WorkingSpeed.PriceForUpgrade(work, next) <= spare)
                return Press<QVPfUIManagingAppWorkSpeedItem>(Tab.Play_Staff_WorkSpeed, card => card.WorkSpeedType == work, static card => card._btnUpgrade!);
        }
        return false;
    }

    bool AskAbout(QVStaffType.QVKind role, Func<QVPfUIQueryHireStaff, QVPfUISimpleButton> button)
    {
        if (!Press<QVPfUIOrderAppPageStaffStaffItem>(Tab.Play_Staff_Staff, card => card.StaffRole == role, static card => card._btnItem!, staysOpen: true)) return false;
        if (Scenes.Find<QVPfUIQueryHireStaff>() is { } dialog) Click(button(dialog).Object);
        Wait(1);
        Key("Escape");
        Wait(1);
        PutPhoneAway();
        return true;
    }

    bool Expand()
    {
        int next = CityRecord.Util_GetCurrentStoreSectionLevel() + 1;
        if (Design.StoreSection.PriceConditionOf(next) is not { } price || !Pays(price.Price_Money) || Design.StoreSection.UnlockConditionOf(next)?.IsUnlocked(Level) == false) return false;
        return Press<QVPfUIOrderAppPageManageGrowthItem>(Tab.Play_Manage_StoreExpansion, card => card.SectionLevel == next, static card => card._btnBuy!);
    }

    /// <summary>Looks for a card in the phone and presses its button.</summary>
    bool Press<TCard>(Tab page, Predicate<TCard> isWanted, Func<TCard, QVPfUISimpleButton> button, bool staysOpen = false) where TCard : AppCard
    {
        TakePhoneOut();
        GoToTab(page.MainPage());
        GoToTab(page);
        var card = LookThrough(Shown);
        if (card is not null) Click(button(card).Object);
        Wait(1);
        if (!staysOpen || card is null) PutPhoneAway();
        return card is not null;

        TCard? Shown() => Phone?.Object.GetAllBelow<TCard>().FirstOrDefault(card => isWanted(card) && IsInReach(button(card).Object));
    }
}
