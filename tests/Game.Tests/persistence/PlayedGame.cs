/*
 * Plays a game through its records and tells, byte by byte, what the saved files must hold
 * afterwards. Play changes the records through their own methods and has them written; Files
 * builds the expected bytes from the same IDs, types and pose. The two must change together: a new
 * call in Play needs its bytes in Files. Both need the same start, and the game's clock must stand
 * there too, since such times go into the files.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

using static Layout;

/// <summary>A game in which every record holds something, and what its files must hold then.</summary>
static class PlayedGame
{
    /// <summary>
    /// All are different, so a wrong ID shows up in the bytes, and as ulong each takes eight of
    /// them. Clerk is the highest, which the last call of Play relies on.
    /// </summary>
    const ulong Table = 2001, Shelf = 2002, Oven = 2003, Box = 2004, Item = 2005, Field = 2006, Wheat = 2007, Ear = 2008, Egg = 2009, Fish = 2010,
        Station = 2011, Order = 2012, Customer = 2013, Bread = 2014, Chef = 2015, Clerk = 2016;

    static readonly QVEntityTypeContainer counter = new(QVInteractableType.QVType.Counter_FrontDesk1), zone = new(QVInteractableType.QVType.FarmZone_1),
        oven = new(QVInteractableType.QVType.Cooker_Oven), box = new(QVInteractableType.QVType.ContainerBox_Furniture),
        wheat = new(QVFarmProduceType.QVType.Crops_Wheat), bread = new(QVMenuType.QVType.Bread), net = new(QVFishingToolType.QVType.FishingNet_Normal);

    // Turned by an angle that comes back exactly on every system, a bit above the ground and half as large.
    static readonly QVTransformValue pose = new() { OriginalPosition = new(1, 0.5f, -3), OriginalRotation = Maths.Euler(0, 135, 0), OriginalScale = new(0.5f) };
    /// <summary>
    /// Position, three angles in degrees and scale, nine floats in all. noPose fills the same place
    /// in entries that were given no pose.
    /// </summary>
    static readonly byte[] poseBytes = Of(1f, 0.5f, -3f, 0f, 135f, 0f, 0.5f, 0.5f, 0.5f), noPose = Free(9);

    /// <summary>
    /// A call that ends in false leaves the record unwritten until a later call on it ends in true
    /// or Save is called. The last step for a record must therefore write it, or its file lacks the
    /// change.
    /// </summary>
    public static void Play(ArchiveManager saves, DateTime start)
    {
        saves.AppInfo.RateMyApp_IncreaseShownCount(true);
        saves.ID._GetNextID(ArchiveID._QVIDType.CustomerOrder, true);
        (saves.Items.Money, saves.Items.Energy, saves.Items.Gem, saves.Items.VideoTicket) = (123.45f, 6, 7, 8);
        saves.Items.AddFertilizer(QVFertilizerType.QVType.SpecialFeed, 3, true);
        // The file holds 5 after these four, so the player has one net to begin with.
        saves.GlobalItems.FishingNet_AddPurchasedCount(net, 4, true);
        // Two prices are set because the file keeps the present one and the one before it, 4.5 and
        // then 6.
        saves.MenuPrice.SetPriceOf(QVMenuType.QVType.Bread, 6, false);
        saves.MenuPrice.SetPriceOf(QVMenuType.QVType.Bread, 4.5f, false);
        saves.MenuPrice.AddPaidEnergyOf(QVMenuType.QVType.Bread, 5, true);
        saves.DayAndNight.SetTotalPlayedWorldSeconds(1234.5, false);
        saves.DayAndNight.SetCurrentGameTime(new(3, 40000), true);
        saves.WorkSpeed.SetWorkSpeedLevel(DescriptorElement.QVWorkSpeedType.CheckoutSpeed, 2, true);
        // The level belongs to the kind of staff and the hire to one person, so the file has them
        // in two lists.
        saves.Staff.SetStaffLevel(QVStaffType.QVKind.Chef, 2, false);
        saves.Staff.HireStaffPermanantly(Chef, QVStaffType.QVKind.Chef, true);
        saves.LevelClearStatus.UnlockLevel(2);
        saves.LevelClearStatus.SetWaveCleared(1, 3);
        saves.LevelClearStatus.SetWaveRewardStatus(1, 1, true);
        saves.LevelClearStatus.Save();
        saves.LifeHeart.ConsumeHeart(2);
        saves.Characters.UnlockCharacter(DescriptorElement.QVCharacterType.PlayerCharacter1);
        saves.Characters.Save();
        saves.BoosterStatus.UnlockSpecialItem(DescriptorElement.QVSpecialItemType.MoveVehicleByCrane);
        saves.BoosterStatus.AddSpecialItemCount(DescriptorElement.QVSpecialItemType.MoveVehicleByCrane, 2);
        saves.BoosterStatus.Save();
        (saves.Option.Music, saves.Option.Sensitivity, saves.Option.QualityLevelIndex, saves.Option.QualityLevelOverriden) = (false, 0.25f, 2, true);
        saves.Option.Save();
        saves.Status.BusinessLevel_SetCurrentExp(55, false);
        saves.Status.AddLevelFailCount(1, true);
        saves.Statictics.ProcessingUnit_Collect_AddCount(bread, 2, true);
        saves.PlayerTask.SetCurrentTaskComplete(true);
        saves.RVStatus.DayToApplyXPBoost = 3;
        saves.RVStatus.RVWatchCount_Add(oven, 1, true);
        // Income stays apart, while the two expenses go into one sum: the file holds 9.5 and 2 +
        // 1.5 = 3.5.
        saves.DailyReport.AddIncomeForSales(DescriptorElement.QVCityType.City1, 9.5f, false);
        saves.DailyReport.AddExpenseForIngredients(DescriptorElement.QVCityType.City1, 2, false);
        saves.DailyReport.AddExpenseForExpandSection(DescriptorElement.QVCityType.City1, 1.5f, false);
        saves.DailyReport.AddCustomerCount(DescriptorElement.QVCityType.City1, false);
        saves.DailyReport.AddChangeOverpaidInfo(DescriptorElement.QVCityType.City1, [QVMenuType.QVType.Bread], DescriptorElement.QVCustomerType.Customer2, 0.5f, true);
        saves.Achievements.SetAchievementRewarded(7, 0, true);
        saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.InitialIntroductionGameScreen, 2, false);
        // Counted under both numbers together, which the file writes as the text 12-3.
        saves.Tutorial.AddTutorialShowCountForTutorialID(12, 3, 1, false);
        saves.Tutorial.AddTutorialCountForPlaceIngredient(wheat, 1, true);
        saves.LevelLog.AddLevelStartLog(1, 1);
        saves.LevelLog.Save();
        saves.Notification.SetDirty(5, true);
        saves.Notification.Save();

        var city = saves.CurrentCityData()!;
        city.GlobalData.SetCurrentStoreSectionLevel(2, false);
        city.GlobalData.AddProvidedDefaultStockCount(wheat, 1, false);
        city.GlobalData.DefaultMarker_SetInstalled("silo", true, true);
        city.GlobalItems.TableZone_SetPurchased(QVInteractableType.QVType.TableZone_1, true);
        // The box is filled before it is added, because adding it writes the file; an item pushed
        // later would be missing there.
        var delivery = new QVArchiveTypeContainerBox { EntityIdentifier = new(Box, box), TransformValue = pose, StockType = oven, IsOpened = true };
        delivery.PushStock(new(Item, oven));
        city.StockContainerBox.AddNewBox(delivery, true);
        // The shelf's file holds only the ID of the box; its contents and pose are in the record
        // of boxes.
        city.BoxShelf.AddBoxInShelf(Shelf, 1, Box, true);
        // The oven carries Item twice, as the ID of a child and as a whole entry in its storage.
        // In the file that entry lies inside the oven's own, with default values such as
        // int.MaxValue.
        var installed = new QVDataTypeInteractableInfo { ItemID = Oven, SelfType = oven, ProcessingQueueCount = 3, ParentZoneType = zone, TransformValue = pose };
        installed.PushChildID(Item);
        installed.AddNewStorageItemInfo(0, new() { ItemID = Item });
        city.StockEtcInCity.AddNewStock(installed, true);
        // Both times are start, so the bytes don't depend on when the test runs.
        city.Order.AddNewOrder(new() { OrderID = Order, OrderItems = [oven], OrderTime = start, DeliveryBaseTime = start, DeliveryDuration = 30 }, true);
        city.TrashInTable.SetTrashInfo(Table, 1, new() { TableID = Table, ChairIndex = 1, Trashes = { QVMenuType.QVType.Bread }, CashTip = 1.5f }, true);
        city.TipBox.AddTip(counter, 2.5f, true);
        // The field comes first, since the wheat, its boost, the ear and the basket are all filed
        // under its ID. Only the last of these calls writes the record.
        city.StockFarmProduce.FarmField_AddOrUpdate(zone, Field, QVInteractableType.QVType.FarmField_Crop, pose, QVDirectionType.QVRotation.Rotation90, false);
        city.StockFarmProduce.FarmSource_SafelyAdd(Field, Wheat, QVFarmSourceType.QVType.Crops_Wheat, false);
        city.StockFarmProduce.FarmField_ApplyGrowthBoost(Field, 30, 3, false);
        city.StockFarmProduce.FarmProduce_Add(Field, Ear, QVFarmProduceType.QVType.Crops_Wheat, pose, false);
        city.StockFarmProduce.FarmProduceBasket_Add(Field, counter, Egg, QVFarmProduceType.QVType.Dairy_Egg, pose, true);
        city.StockFishProduce.FishingBasket_Add(zone, Fish, QVFarmProduceType.QVType.Fish_Random, true);
        city.Silo_AddItem(wheat, 5, true);
        city.Pantry_AddMenuToPantry(Station, QVMenuType.QVType.Bread, 1, true);
        city.ProcessingData.Util_AddQueueItem(Oven, oven, Bread, bread, 20, true);
        // The booster begins at the same moment as the dish, so the file has the full 300 s for
        // the one and all 20 s still to go for the other.
        city.ProcessingData.Util_ApplyCookerBooster(true);
        city.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, Clerk, Customer, DescriptorElement.QVCustomerType.Customer1, 9, 1, 2, [QVMenuType.QVType.Bread], false);
        city.CustomerWaitingMenu.MenuServeTable_AddHandledOrderID(QVInteractableType.QVType.MenuServeTable_Front, Clerk, DescriptorElement.QVCustomerOrderType.ForHere, true);
        // Lifts the counters above the IDs that were made up here: both stand at Clerk + 1 = 2017
        // in the file. Otherwise new entries could get IDs that are already taken.
        saves.ID.ContinueAbove(Clerk);
    }

    /// <summary>File by file, in the order of the layouts.</summary>
    public static Dictionary<string, byte[]> Files(DateTime start)
    {
        // A type is two ints, its family and the value within it. Where a record holds nothing but
        // menus it saves the value alone, so breadType[4..] leaves out the four bytes of the
        // family.
        var (ovenType, boxType, wheatType, breadType, zoneType, counterType) =
            (Of(3001, 42521), Of(3001, 60011), Of(2001, 1011), Of(10001, (int)QVMenuType.QVType.Bread), Of(3001, 100001), Of(3001, 11));
        // A game time is a day, a second and free space, as in abadata_m_daytime; day -1 marks one
        // that was never set. An absent type is two zeros.
        byte[] noTime = Of(-1, 0f, Free(3)), nothing = Of(0, 0);
        // Each file starts with a number for its kind and the version 1. A list is its count and
        // then its entries, and an entry may repeat its key: Chef stands once as the key and once
        // in the record. The C# type of an argument sets its width, so suffixes such as 0d, 0f and
        // 2017ul matter. (double)123.45f is a widened float, whose bytes differ from those of the
        // double 123.45. In abadata_m_itm it starts at byte 4 + 4 + 13 = 21.
        return new()
        {
            ["abadata_m_appinfo"] = Of(0x10109911, 1, start, 0d, "1.0.0", 1, Free(4)),
            ["abadata_m_id"] = Of(0x01740034, 1, 2, 101, 2017ul, 1, 2017ul, Free(5)),
            ["abadata_m_itm"] = Of(0x423F34DB, 1, new byte[13], (double)123.45f, 7, 6, 8, 1, 1, 201, 3, 0, Free(4)),
            ["abadata_m_glb_itm"] = Of(0x00DE32F3, 1, 1, 101, 101, 1, 5001, 2001, 5, Free(5)),
            ["abadata_m_menu_p"] = Of(0x01AABB12, 1, 1, breadType[4..], 0, 1, breadType[4..], 4.5f, 6f, 5, Free(5)),
            ["abadata_m_daytime"] = Of(0x00127C32, 1, 3, 40000f, Free(3), 1234.5, Free(3)),
            ["abadata_m_work_s"] = Of(0x021416B4, 1, 1, 1001, 1001, 2, Free(3), Free(5)),
            ["abadata_m_stf"] = Of(0x000200A1, 1, 1, Chef, Chef, 3001, 201, noTime, 0f, 1, Free(5), 1, 3001, 2, 0, 0, Free(5)),
            ["abadata_m_lvlc"] = Of(0x00BFCD01, 1, 2, 0, 1, 1, 3, 1, 1, false, true, false, false, false, false, Free(5)),
            ["abadata_m_lh"] = Of(0x00AB00AB, 1, 28, start, DateTime.MinValue, Free(3)),
            ["abadata_m_ch"] = Of(0x1010EFAC, 1, 10001, 1, 10001, true, 1, 10001, 1, Free(5)),
            ["abadata_m_bs"] = Of(0x42A2B1C5, 1, 1, 101, true, 1, 101, 2, 0, Free(5)),
            ["abadata_m_opt"] = Of(0x1DC53F3E, 1, true, false, true, 0.25f, 2, start, false, true, true, Free(5)),
            ["abadata_m_st"] = Of(0x32DE32F3, 1, 1, 1, 1, 1, 55f, 0, Free(5)),
            ["abadata_m_stat"] = Of(0x22124406, 1, 1, breadType, 1, 1, breadType, 2, Free(5)),
            ["abadata_m_ptask"] = Of(0x01008933, 1, 1, 1, 0, 0, 1, Free(3), Free(5)),
            ["abadata_m_rv"] = Of(0x10BB5537, 1, start, start, start, 3, 1, ovenType, 1, Free(5)),
            ["abadata_m_ulocks"] = Of(0x0000ABD2, 1, Free(5)),
            ["abadata_m_dailyr"] = Of(0x00223C34, 1, 1, 101, 0, 1, 0, 9.5f, 3.5f, 1, 1, breadType[4..], 102, 0.5f, Free(5), Free(5), Free(5)),
            ["abadata_m_achieve"] = Of(0x10FC3B3C, 1, 2, 2001, 2001, 0, 1f, false, false, Free(5), 7, 7, 1, 0f, false, false, Free(5), Free(5)),
            ["abadata_m_tutorial"] = Of(0x3210EF21, 1, 0, 1, "12-3", 1, 1, 1, 2, 0, 1, wheatType, 1, Free(5)),
            ["abadata_m_lvllog"] = Of(0x327A30BA, 1, 1, 1, 1, 0, 0, Free(3)),
            ["abadata_m_noti"] = Of(0x10D21863, 1, 1, 5, true, 0, Free(5)),
            ["abadata_city_101_gd"] = Of(0x20AA11, 1, 2, false, 1, wheatType, 1, 1, "silo", 1, counterType, 1, Of(3001, 201), Free(5)),
            ["abadata_city_101_gd_item"] = Of(0x20AA11, 1, 1, 100001, 0, 1, (int)QVInteractableType.QVType.TableZone_1, Free(5)),
            ["abadata_city_101_s_cbox"] = Of(0x1AB33B1, 1, 1, Box, Box, boxType, 0, nothing, poseBytes, Free(3), ovenType, 1, Item, ovenType, 0, true, Free(3), Free(5)),
            ["abadata_city_101_s_boxshelf"] = Of(0x102DCB3D, 1, 1, Shelf, 1, 1, Box, Free(5), Free(5)),
            ["abadata_city_101_s_etc"] = Of(0x4773DA, 1, 1, Oven,
                Oven, ovenType, 0, 0, 1, Item, true, 3, 0, 0, zoneType, poseBytes, false, 1, 0,
                Item, nothing, 0, 0, 0, true, int.MaxValue, 0, 0, nothing, noPose, false, 0, Free(3), Free(3), 0, Free(5)),
            ["abadata_city_101_odr"] = Of(0x011AA1B4, 1, 1, Order, 1, ovenType, 0, start, start, 30f, Free(3), 1, ovenType, 1, Free(5)),
            ["abadata_city_101_trashtbl"] = Of(0x8428BF, 1, 1, Table, 1, 1, Table, 1, 1, breadType[4..], 1.5f, Free(3), Free(5)),
            ["abadata_city_101_tipbox"] = Of(0x200A1, 1, 1, counterType, 1, 2.5f, noTime, Free(5), Free(5)),
            ["abadata_city_101_farmproduce"] = Of(0x01FABD3A, 1, 1, Field,
                Field, Of(3001, (int)QVInteractableType.QVType.FarmField_Crop), 2001, zoneType, poseBytes, Free(3), 0, 30f, 3f, 0f, 0d,
                1, Wheat, (int)QVFarmSourceType.QVType.Crops_Wheat, 1001, 1, ArchiveGlobalDayAndNight.GetOpeningSeconds(), Free(3), 0f, 0,
                Design.EntityWrapper.Util_GetMaximumHarvestCount(QVFarmSourceType.QVType.Crops_Wheat), Free(3),
                1, Ear, 1011, poseBytes, Free(3),
                1, counterType, 1, Egg, 3011, poseBytes, Free(3), Free(5), Free(5)),
            ["abadata_city_101_fishproduce"] = Of(0x01FABD3B, 1, 1, zoneType, 0ul, nothing, 0, nothing, noPose, Free(3), 1001, 2001, 1, Fish, 5998, noPose, Free(3), Free(5), Free(5)),
            ["abadata_city_101_farmsilo"] = Of(0x10EEEED2, 1, 1, wheatType, 5, Free(5)),
            ["abadata_city_101_servingstation"] = Of(0x10EEEEB0, 1, 1, Station, 8, 1001ul, breadType, new byte[7 * 16], 0, Free(5)),
            ["abadata_city_101_processing"] = Of(0x10EEEED2, 1, 1, Oven, start, 1, Bread, breadType, 20f, 20f, Free(3), 0, 0, Free(3), 1, 0f, 300f, Free(4)),
            ["abadata_city_101_customerwaitingmenu"] = Of(0x023200A1, 1, 1, 201, 1, Clerk, 201, 1, 201, 1,
                Clerk, 101, 101, Customer, 9f, 1f, 2f, -1, false, 0f, 0f, 0f, 0ul, -1, 0f, 1, breadType[4..], 0, Free(5), Free(5)),
        };
    }
}
