using System.Numerics;
using Engine;
using Status = Game.QVPfNPCCustomer.QVCustomerStatus;

namespace Game.Tests;

/// <summary>Watches the guests of a day: how many got their food, how long they waited, and who is stuck.</summary>
sealed class GuestBook : Component
{
    const float BetweenLooks = 0.5f, LongestRest = 90;

    sealed class Visit
    {
        public Status Status;
        public Vector3 Place;
        public double Came, Rests;
        public bool IsFed;
    }

    readonly Dictionary<ulong, Visit> visits = [];
    double nextLook;

    public int Served { get; private set; }
    /// <summary>They came in and went without food.</summary>
    public int Lost => visits.Values.Count(static visit => visit.Came > 0 && !visit.IsFed);
    /// <summary>Seconds from the door to the tray.</summary>
    public double LongestWait { get; private set; }
    public List<string> Stuck { get; } = [];

    protected override void OnCreate() => Messages.CustomerReceiveFood.Listen(() => Served++);

    public void BeginDay()
    {
        (Served, LongestWait) = (0, 0);
        visits.Clear();
    }

    protected override void OnFrame()
    {
        if (!GameState.IsGamePlaying || Time.Seconds < nextLook) return;
        nextLook = Time.Seconds + BetweenLooks;
        foreach (var guest in QVGameManager.Instance!.Object.GetAllBelow<QVPfNPCCustomer>())
        {
            if (!visits.TryGetValue(guest.NPC_ID, out var visit)) visits[guest.NPC_ID] = visit = new();
            if (visit.Status != guest.CurrentStatus) Change(visit, guest.CurrentStatus);
            if (Vector3.Distance(visit.Place, guest.Position) > 0.3f) (visit.Place, visit.Rests) = (guest.Position, Time.Seconds);
            // Who waits at the till or for his food waits for the player.
            if (guest.CurrentStatus is Status.WaitCounter or Status.BuildOrder or Status.Checkingout or Status.WaitingMenu || Time.Seconds - visit.Rests < LongestRest) continue;
            visit.Rests = double.MaxValue;
            Stuck.Add($"{guest.Object.Name} in {guest.CurrentStatus} at {guest.Position}, after {Time.UnscaledSeconds:0} s");
        }
    }

    void Change(Visit visit, Status next)
    {
        if (visit.Came == 0 && next >= Status.MovingInStore) visit.Came = Time.Seconds;
        if (visit.Status == Status.WaitingMenu)
        {
            visit.IsFed = true;
            LongestWait = Math.Max(LongestWait, Time.Seconds - visit.Came);
        }
        visit.Status = next;
    }
}
