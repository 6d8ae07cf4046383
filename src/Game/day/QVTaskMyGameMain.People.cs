using Engine;

namespace Game;

/// <summary>Staff and waiting customers are no things: each morning they come back by what the records say of them.</summary>
public sealed partial class QVTaskMyGameMain
{
    // Seconds of the store's clock; who has less left does not come for that.
    const float LeastHireLeft = 300;
    // Seconds of the player's clock.
    const float BetweenStaff = 0.6f, UntilStaffOffer = 5;

    static void _TryToRemoveTemporaryHiredStaff()
    {
        List<ulong> hired = [];
        Saves.Staff.FillTemporaryHiredStaffIDs(hired);
        bool isAnyOver = false;
        foreach (ulong id in hired)
            if (QVGameManagerStaff.GetRemainedSeconds(id) <= LeastHireLeft) isAnyOver |= Saves.Staff.RemoveStaff(id, false);
        if (isAnyOver) Saves.Staff.Save();
    }

    /// <summary>They come out of the hut one after the other.</summary>
    IEnumerator<Wait> _LoadHiredStaff()
    {
        foreach (var (id, hire) in Saves.Staff.GetAllHiredStaff(QVStaffType.QVKind.None, true, true) ?? [])
        {
            // Meanwhile somebody's paid hours may be over.
            if (!Saves.Staff.IsStaffHired(id)) continue;
            _SpawnOrRefreshStaff(hire.StaffRole, id, hire.HiringStatus, out _);
            yield return Wait.Seconds(BetweenStaff);
        }
    }

    QVPfNPCStaffAgent? _SpawnOrRefreshStaff(QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus,
        out bool isNewlyHired)
    {
        var agent = Hub.Staff.FindStaff(staffID);
        isNewlyHired = agent is null;
        agent ??= Hub.Staff.CreateStaffAt(staffID, staffRole, _city?.GetStaffSpawnPoint(staffRole), _city?.GetStaffReadyPoints());
        if (agent is null) return null;
        (agent.ParentTask, agent.HiringStatus) = (this, hiringStatus);
        if (agent.IsStaffHired()) agent.StartWork();
        return agent;
    }

    /// <summary>Who had paid when the game was left waits there again.</summary>
    static void _LoadWaitingCustomers()
    {
        const QVInteractableType.QVType Table = QVInteractableType.QVType.MenuServeTable_Front;
        foreach (var order in _WaitingMenu.GetAllCustomerWaitingMenu(Table, false) ?? [])
        {
            // After damage to the file; the chefs would wait for it for ever.
            if (order.OrderedMenu.Count == 0 || order.OrderedMenu.Exists(static menu => Design.MenuInfo.MenuInfoOf(menu) is null))
            {
                Log.Write($"order {order.OrderID} names no dishes, or unknown ones, and is left out");
                _WaitingMenu.RemoveCustomerWaitingMenu(Table, order.OrderID, true);
                continue;
            }
            var place = new QVTransformValue { OriginalRotation = System.Numerics.Quaternion.Identity };
            place.GetValueFrom(Hub.City_GetStoreRandomMenuWaitPointForCustomer(), worldSpace: true);
            Hub.Customer.SpawnCustomerWaitingMenu(order, place);
        }
    }

    IEnumerator<Wait> _OfferStaffForVideo()
    {
        yield return Wait.Seconds(UntilStaffOffer);
        if (_mainCharacter.IsAlive()) _mainCharacter.HireStaffByRV_TryToEnable(Define.RV_HireStaffByRVDuration);
    }
}
