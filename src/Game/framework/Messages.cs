using Engine;

namespace Game;

/// <summary>
/// Everything that somebody may want to hear of without knowing who does it. A screen listens while it is shown:
/// <c>Messages.MenuServed.Listen(_OnMenuServed)</c>, and <c>Leave</c> when it is hidden.
/// </summary>
public static class Messages
{
    /// <summary>The new total, then what was earned or, below 0, spent. <see cref="ArchiveItems"/> sends both.</summary>
    public static readonly Message<float>
        MoneyChanged = new("EVENT_MONEY_CHANGED"), MoneyEarningEffect = new("EVENT_MONEY_EARNING_EFFECT");
    public static readonly Message<int>
        EnergyChanged = new("EVENT_ENERGY_CHANGED"), EnergyEarningEffect = new("EVENT_ENERGY_EARNING_EFFECT");
    public static readonly Message<float>
        GemChanged = new("EVENT_GEM_CHANGED"), GemEarningEffect = new("EVENT_GEM_EARNING_EFFECT");
    public static readonly Message VideoTicketChanged = new("EVENT_VIDEOTICKET_CHANGED");

    /// <summary>The achievement's id and the number of its step.</summary>
    public static readonly Message<int, int> AchievementCompletedChanged = new("EVENT_ACHIEVEMENT_COMPLETED_CHANGED");

    /// <summary>The hand-off table and the order's id.</summary>
    public static readonly Message<QVInteractableType.QVType, ulong> NewMenuOrderAdded = new("EVENT_NEW_MENUORDER_ADDED");
    /// <summary>The dish and how many of it came to the serving station, or left it.</summary>
    public static readonly Message<QVMenuType.QVType, int>
        NewCompletedMenuAdded = new("EVENT_NEW_COMPLETED_MENU_ADDED"), CompletedMenuConsumed = new("EVENT_COMPLETED_MENU_CONSUMED");
    public static readonly Message SiloChanged = new("EVENT_SILO_CHANGED");
    public static readonly Message MenuServed = new("EVENT_MENU_SERVED"), CustomerReceiveFood = new("EVENT_CUSTOMER_RECEIVEFOOD");

    /// <summary>The ids of the fields.</summary>
    public static readonly Message<IReadOnlySet<ulong>> FarmFieldStatusChanged = new("EVENT_FARMFIELD_STATUS_CHANGED");
}
