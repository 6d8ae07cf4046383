using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>
/// Takes orders and serves them in the moment in which somebody wants it, from nothing: so whole days can be played without
/// anybody who works. Scripts switch it on with "serve on".
/// </summary>
sealed class ServesAtOnce : Component
{
    // Leaves the tickets to the player.
    bool _onlySells;

    internal static void RegisterCommands()
    {
        // "visit" lets a guest come now.
        Script.Commands["visit"] = static _ =>
        {
            _LetGuestsIn();
            Hub.Customer.SpawnCustomer();
        };
        // "guest cash 12.35 20" changes what the guest at the counter offers, "guest card 12.5" too.
        Script.Commands["guest"] = static words =>
        {
            var counter = Stock.Counter_GetAll().Values.FirstOrDefault(static counter => counter.PendingCustomer.IsAlive())
                ?? throw new FormatException("nobody stands at a counter");
            var type = words[0] == "card" ? QVPaymentType.CreditCard : QVPaymentType.Cash;
            counter.PendingCustomer!.PaymentMethod_SetMethod(type);
            counter.PendingOrder_SubmitRequestPayment(type, Script.Number(words[1]), words.Length > 2 ? Script.Number(words[2]) : 0);
        };
        // "cook Bread 3" puts dishes into the serving station.
        Script.Commands["cook"] = static words =>
        {
            var dish = Enum.Parse<QVMenuType.QVType>(words[0]);
            int count = words.Length > 1 ? (int)Script.Number(words[1]) : 1;
            if (CityRecord.Pantry_AddMenuAuto(dish, count, true)) Messages.NewCompletedMenuAdded.Send(dish, count);
        };
        // "order Bread Bread Coffee_Latte" hangs a ticket on the rail; nobody waits for it.
        Script.Commands["order"] = static words =>
            CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front,
            Saves.ID.GetNextCustomerOrderID(), 1, QVCustomerType.Customer1, 0, 0, 0,
                [.. words.Select(Enum.Parse<QVMenuType.QVType>)], true);
        Script.Commands["serve"] = static words =>
        {
            _LetGuestsIn();
            var hub = Hub.Object;
            var clerk = hub.Get<ServesAtOnce>() ?? hub.Add<ServesAtOnce>();
            (clerk.Enabled, clerk._onlySells) = (words is ["on" or "sell"], words is ["sell"]);
        };
    }

    /// <summary>They wait until the player has been shown the phone.</summary>
    static void _LetGuestsIn() => Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuButton_OrderApp, 1, true);

    protected override void OnFrame()
    {
        if (!GameState.IsGamePlaying) return;
        foreach (var counter in Stock.Counter_GetAll().Values)
            if (counter.IsAlive() && !counter.Occupier_IsOccupiedByPlayer() && counter.PendingCustomer is { } customer
                && customer.IsAlive() && customer.GetMenuToOrder().Count > 0) _Sell(counter, customer);
        if (Stock.MenuServeTable_Get(QVInteractableType.QVType.MenuServeTable_Front) is not { } table || _onlySells) return;
        if (CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(excludeServedInMenuServeTable: true) > 0) _Serve(table);
    }

    static void _Sell(QVPfCounterBase counter, QVPfNPCCustomer customer)
    {
        if (counter.PendingPaymentType == QVPaymentType.None)
            customer.RequestPayment(QVGameManager.UtilCalculateTotalPriceOfMenu(customer.GetMenuToOrder()), counter, false);
        customer.InvokeAnim(QVNPCAnimType.Customer_Payment_Success);
        counter.BookPayment(QVWorkedByType.ByPlayer, counter.PendingPaymentTotalPrice);
    }

    static void _Serve(QVPfMenuServeTable table)
    {
        foreach (var order in CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenu(table.EntityType.InteractableType, excludeOrderInMenuServeTable: true) ?? [])
        {
            if (!table.PutOut(order.OrderID, MyHelper.ListToDictionaryCount(order.OrderedMenu) ?? [], QVWorkedByType.ByPlayer)) return;
            Messages.MenuServed.Send();
        }
    }
}
