using System.Numerics;
using Engine;

namespace Game;

/// <summary>What a script may ask for, to try out any moment of the game.</summary>
public sealed partial class QVTaskMyGameMain
{
    static QVTaskMyGameMain Running => Scenes.Find<QVTaskMyGameMain>()!;

    internal static void RegisterCommands()
    {
        // "hour 18.5" sets the store's clock.
        Script.Commands["hour"] = static words =>
            Clock.ResetGameTimeWith(Clock.GetCurrentGameTime() with { ElapsedSecond = Script.Number(words[0]) * 3600 });
        // "task 17" passes over all goals before the 17th.
        Script.Commands["task"] = static words =>
        {
            while (_Chain.GetCurrentWorkingTaskIndex() + 1 < Script.Number(words[0])) _Chain.SetCurrentTaskComplete(true);
            Running._ShowCurrentTask();
        };
        // Everything that was ordered is there.
        Script.Commands["deliver"] = static _ =>
        {
            while (CityRecord.Order.GetFirstDeliveryOrder() is { } first && Hub.Order.HandleOrderRightNow(first.OrderID)) { }
        };
        // "put Cooker_Pan -1 7.2" puts one up there.
        Script.Commands["put"] = static words =>
            PutUp(Enum.Parse<QVInteractableType.QVType>(words[0]), new(Script.Number(words[1]), 0, Script.Number(words[2])));
        // "buy Cooker_Pan 2", "buy Crops_Wheat 1"
        Script.Commands["buy"] = static words => Hub.Order.AddNewOrder(Enum.TryParse<QVFarmSourceType.QVType>(words[0], out var source) ? source
            : Enum.Parse<QVInteractableType.QVType>(words[0]), (int)Script.Number(words[1]));
        Script.Commands["level"] = static words =>
        {
            Saves.Status.BusinessLevel_SetCurrentLevel((int)Script.Number(words[0]), true);
            Running._Hud?.UIDayAndTime?.StoreLevel_Refresh(false, 0);
        };
        Script.Commands["money"] = static words => Wallet.ChangeMoney(Script.Number(words[0]));
        // "piers 2" buys the first two.
        Script.Commands["piers"] = static words =>
        {
            var city = Hub.City!;
            foreach (var type in city.FishingZone_GetAllTypes().Take((int)Script.Number(words[0])))
            {
                CityRecord.GlobalItems.FishingZone_SetPurchased(type, true);
                city.FishingZone_Get(type)!.SetPurchased(true);
            }
        };
        // "phone 202" opens it on that page.
        Script.Commands["phone"] = static words =>
        {
            var page = (QVTabMenuItemType)Script.Number(words[0]);
            Running.LaunchOrderApp(page.MainPage(), page);
        };
        // "end won" and "end lost" show how a level ends.
        Script.Commands["end"] = static words =>
        {
            var game = Scenes.Find<ControllerGame>()!;
            if (words[0] == "won") game.ProcessSuccess(game.CurrentLevel!);
            else game.ProcessFail(game.CurrentLevel!);
        };
        // Without the report.
        Script.Commands["nextday"] = static _ => Running._BeginNextDay(Clock.GetCurrentGameTime().Day);
    }

    /// <summary>Furniture or a machine, in the saves too, as if the player had put it up.</summary>
    internal static QVPfInteractableObjectBase? PutUp(QVEntityTypeContainer type, Vector3 place)
    {
        var thing = new QVDataTypeInteractableInfo
        {
            ItemID = Saves.ID.GetNextCommonID(), SelfType = type, Position = place, Rotation = Quaternion.Identity, LocalScale = Vector3.One,
            ProcessingQueueCount = _ProcessingQueueCountOf(type),
        };
        CityRecord.StockEtcInCity.AddOrUpdateStock(thing, true);
        return _LoadThing(thing);
    }
}
