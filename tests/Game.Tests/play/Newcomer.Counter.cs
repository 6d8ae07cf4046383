/*
 * Works the till and the pickup table through simulated clicks and keys, choosing each step from
 * the game's state. TakeMoney steps up to a counter with GoTo and hands guest after guest to
 * TakeMoneyOfNext. Serve steps up to a table the same way and clicks the tickets whose dishes are
 * complete. GoTo remembers the place in a field shared with the rest of the class, so a place he
 * still occupies is not walked to again.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;
using static Game.DescriptorElement;

namespace Game.Tests;

/// <summary>The till and the pickup table.</summary>
sealed partial class Newcomer
{
    /// <summary>How many dishes the serving stations hold.</summary>
    static int Room => Stock.ServingStation_Util_GetMaxCountForAllServingStation();

    /// <summary>Paid, and not served yet.</summary>
    static List<ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData> Orders => CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(true) ?? [];

    static QVPfUICheckoutMethodBase? Pad => Scenes.Find<QVPfUICheckoutMethodBase>();

    /// <summary>Whoever comes first holds out his card or his money.</summary>
    static bool IsPaying(QVPfCounterBase counter) => counter.IsFacilityOpened() && counter.PendingPaymentType != QVPaymentType.None && counter.PendingCustomer.IsAlive();

    /// <summary>
    /// Without a wait line the count is null, and null &gt; 0 is false.
    /// </summary>
    static bool IsAnybodyAt(QVPfCounterBase counter) =>
        counter.IsFacilityOpened() && counter.Object.GetBelow<QVCustomerWaitLine>()?.GetCurrentOccuypingPointCount() > 0;

    /// <summary>Where his people work he lets them.</summary>
    static bool IsManned(QVPfEntityBase place) => place.Occupier_IsOccupiedByStaff(QVStaffPointType.Working);

    /// <summary>One guest after the other, but not for ever: some wait for their food.</summary>
    bool TakeMoney(QVPfCounterBase? counter)
    {
        const int MostGuests = 3;
        if (counter is null) return false;
        if (!counter.IsFacilityOpened()) return Open(counter);
        if (IsManned(counter) || !GoTo(counter, Act.Counter_Occupy)) return false;
        // The first guest gets 5 seconds to hold out his payment, later ones 2.
        int served = 0;
        while (served < MostGuests && WaitUntil(() => IsPaying(counter), served == 0 ? 5 : 2) && TakeMoneyOfNext(counter)) served++;
        return served > 0;
    }

    bool TakeMoneyOfNext(QVPfCounterBase counter)
    {
        Wait(0.5f);
        // The payment is looked up and projected anew for each click, because it may move or
        // vanish meanwhile.
        for (int clicks = 0; clicks < 5 && Pad is null; clicks++)
        {
            if (counter.PendingCustomer?.Object.GetBelow<QVPfPaymentMethod>() is not { } payment) return false;
            var card = Camera.Main!.ToScreen(payment.Position);
            Click(new Vector2(card.X, card.Y));
            Wait(0.5f);
        }
        if (Pad is not { } pad) return false;
        Wait(0.5f);
        // A total of 12.50 is typed as 1, 2, point, 5. For change, one key is pressed per piece:
        // with ten cash types, index 0 gives 10 % 10 = key 0, index 9 gives key 1.
        if (counter.PendingPaymentType == QVPaymentType.CreditCard)
            foreach (char digit in counter.PendingPaymentTotalPrice.ToString("0.##", CultureInfo.InvariantCulture)) Key(digit.ToString());
        else
            foreach (var type in QVPfUICheckoutCash.Change(pad.SubmittedCash - pad.TotalPrice)) Key($"{(GetAllCashTypes().Count - GetAllCashTypes().IndexOf(type)) % 10}");
        Wait(0.5f);
        Key("Return");
        Wait(0.5f);
        return true;
    }

    /// <summary>Serves all orders whose dishes are there.</summary>
    bool Serve()
    {
        if (!Orders.Exists(static order => CityRecord.CustomerWaitingMenu.IsReady(order.OrderID))) return false;
        if (Stock.MenuServeTable_FindBest(Here) is not { } table || IsManned(table)) return false;
        // GoTo also fails after using the turn to empty his hands, so this still counts as work
        // done.
        if (!GoTo(table, Act.MenuServeTable_Occupy)) return true;
        // LookUp comes last: if it had to answer a popup, the loop ends without clicking the
        // ticket.
        while (Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIMenuServeTableAppItem>()).FirstOrDefault(static ticket => ticket.HasAllMenu) is { } ticket && !LookUp())
        {
            Click(ticket._btnServe!.Object);
            Wait(0.5f);
        }
        return true;
    }
}
