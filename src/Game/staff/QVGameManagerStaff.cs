/*
 * Keeps the working staff by id, sets their speeds and ends temporary hires. CreateStaffAt puts an
 * agent into _allStaffs; RemoveStaff and Cleanup take him out, both through _GiveBack, which also
 * frees what he had reserved as a hauler. While the game runs, _MyUpadate regularly calls
 * EndPaidHours. That strikes the hire from the saved data and marks the agent, who stays in
 * _allStaffs until RemoveStaff is called for him.
 */
using Engine;

namespace Game;

using Speed = DescriptorElement.QVWorkSpeedType;

/// <summary>Knows the hired staff of the running city, and sends home whose paid hours are over.</summary>
public sealed partial class QVGameManagerStaff : QVGameManagerBase
{
    /// <summary>
    /// Seconds between two checks. _CountIdle also derives the weight of one count from it, 1 /
    /// 120, so another value changes those averages too.
    /// </summary>
    const float _TempStaffCheckPeriod = 1;

    readonly Dictionary<ulong, QVPfNPCStaffAgent> _allStaffs = [];
    /// <summary>
    /// Filled anew at each check. Looping over this list of ids lets EndPaidHours remove hires from
    /// the saved data meanwhile.
    /// </summary>
    readonly List<ulong> _tempHiredStaffIDsBuffer = [];
    SceneObject? _rootStaff;
    float _elapsedFromLastCheck;

    /// <summary>None for an id that works already.</summary>
    public QVPfNPCStaffAgent? CreateStaffAt(ulong staffID, QVStaffType.QVKind staffRole, SceneObject? spawnPoint,
        QVStaffReadyPoints? readyPointsRef)
    {
        // Tested before the pool is asked, so that no agent is taken out in vain.
        if (spawnPoint is null || _allStaffs.ContainsKey(staffID)) return null;
        if (Pool.PopupStaff<QVPfNPCStaffAgent>(staffRole, _rootStaff ??= Object.Part("_rootStaff")) is not { } agent) return null;
        agent.SetAgentAvoidancePriority(Hub.GetNextAvoidancePriority_Staff());
        (agent.Object.Name, agent.NPC_ID) = ($"{staffRole}-{staffID}", staffID);
        agent.SetPosition(spawnPoint.Position);
        agent.Rotation = spawnPoint.Rotation;
        agent.SetPointInfo(spawnPoint, readyPointsRef);
        agent.TransitWorkState(QVStaffWorkState.FindTask);
        _SetSpeeds(agent);
        // Comes after id, place, points, state and speeds, so that he finds them set when he
        // begins.
        agent.StartWork();
        // Only from here on does FindStaff know him; during StartWork it still gives null for this
        // id.
        return _allStaffs[staffID] = agent;
    }

    public QVPfNPCStaffAgent? FindStaff(ulong staffID) => _allStaffs.GetValueOrDefault(staffID);

    /// <summary>He has walked off.</summary>
    public void RemoveStaff(ulong staffID)
    {
        // Taken out of the table first, so a second call for the same id finds nothing and does
        // nothing.
        if (_allStaffs.Remove(staffID, out var agent)) _GiveBack(agent);
    }

    void _GiveBack(QVPfNPCStaffAgent agent)
    {
        // Done even for an agent who is no longer alive; only DestroySelf needs a living one.
        HaulerWorkTarget_ReleaseAllByOwner(agent);
        if (agent.IsAlive()) agent.DestroySelf();
    }

    /// <summary>
    /// The level is read from Saves.Staff and not from upgradeLevel, so it has to be stored there
    /// before this call. Everybody's speeds are worked out again, whatever the role.
    /// </summary>
    public void NotifyStaffLevelUpgraded(QVStaffType.QVKind staffRole, int upgradeLevel) => _RefreshSpeeds();

    /// <summary>The player has bought a faster store.</summary>
    public void NotifyWorkSpeedUpgraded() => _RefreshSpeeds();

    void _RefreshSpeeds()
    {
        foreach (var agent in _allStaffs.Values)
            if (agent.IsAlive()) _SetSpeeds(agent);
    }

    /// <summary>What his trade has learned, times what the whole store has.</summary>
    static void _SetSpeeds(QVPfNPCStaffAgent agent)
    {
        var (role, design, store) = (agent.StaffRole, Design.StaffInfo, Saves.WorkSpeed.GetWorkSpeedObject());
        int level = Saves.Staff.GetStaffLevel(role);
        // The factors multiply: 1.2 from the trade and 1.5 from the store give 1.8. The store's
        // factor for work depends on the role, the one for walking is the same for all.
        agent.SetActionSpeedMultiplier(design.Upgrade_GetWorkSpeedMultiplier(role, level) * store.GetWorkSpeedMultiplier(_SpeedOf(role)));
        agent.SetMoveSpeedMultiplier(design.Upgrade_GetMoveSpeedMultiplier(role, level) * store.GetWorkSpeedMultiplier(Speed.MovingSpeed));
    }

    /// <summary>
    /// Roles that are not listed, such as Farmer or Fisher, ask the store for Speed.None.
    /// </summary>
    static Speed _SpeedOf(QVStaffType.QVKind role) => role switch
    {
        QVStaffType.QVKind.Cashier => Speed.CheckoutSpeed,
        QVStaffType.QVKind.Chef => Speed.CookingSpeed,
        QVStaffType.QVKind.Server => Speed.MenuServingSpeed,
        QVStaffType.QVKind.Hauler or QVStaffType.QVKind.FoodProcessingWorker => Speed.IngredientFillSpeed,
        QVStaffType.QVKind.Cleaner => Speed.TableCleaningSpeed,
        _ => Speed.None,
    };

    /// <summary>
    /// They stop but stay in _allStaffs, so they can still be found and removed by id.
    /// </summary>
    public void Util_StopAllStaffWorking()
    {
        foreach (var agent in _allStaffs.Values)
            if (agent.IsAlive()) agent.StopWork();
    }

    protected override void _MyUpadate()
    {
        // Time adds up only once the game has started. What goes beyond the second is dropped: a
        // check at 1.02 starts again from 0, not from 0.02.
        if (!_gameStarted || (_elapsedFromLastCheck += Time.Delta) < _TempStaffCheckPeriod) return;
        _elapsedFromLastCheck = 0;
        EndPaidHours(everybody: false);
    }

    /// <summary>Who has no paid time left goes home; or everybody who was hired for a time.</summary>
    public void EndPaidHours(bool everybody)
    {
        if (Saves.Staff.FillTemporaryHiredStaffIDs(_tempHiredStaffIDsBuffer) == 0) return;
        bool hasAnyEnded = false;
        foreach (ulong id in _tempHiredStaffIDsBuffer)
        {
            // Exactly 0 seconds left counts as over.
            if (!everybody && GetRemainedSeconds(id) > 0) continue;
            if (FindStaff(id) is { } agent && agent.IsAlive())
            {
                // Freed already now and not when he is gone, so that another hauler can take over
                // while he walks home.
                HaulerWorkTarget_ReleaseAllByOwner(agent);
                // He walks home and is gone then.
                agent.HiringStatus = QVStaffType.QVHiringStatus.HiredTerminated;
            }
            // Also reached when no living agent has this id, so the hire does not stay in the
            // saved data. The |= calls RemoveStaff for each one, even after an earlier one has
            // ended.
            hasAnyEnded |= Saves.Staff.RemoveStaff(id, false);
        }
        // One save after the loop covers all who were removed, and none is made when nobody was.
        if (hasAnyEnded) Saves.Staff.Save();
    }

    /// <summary>Paid hours of open store that a temporary hire has left, in seconds of the store's clock.</summary>
    public static float GetRemainedSeconds(ulong staffID)
    {
        // Hired for 3600 seconds and 3000 of them worked leaves 600. The result goes below 0 once
        // the time is over.
        float worked = Clock.ElapsedSecondsForWorkingHour(Saves.Staff.GetHiredStartGameTime(staffID));
        return Saves.Staff.GetTemporarilyStaffHiredDuration(staffID) - worked;
    }

    public override void Cleanup()
    {
        // Who leaves may remove himself.
        foreach (var agent in _allStaffs.Values.ToList()) _GiveBack(agent);
        _allStaffs.Clear();
        // Also drops reservations of holders who were no longer in _allStaffs and so were not
        // freed above.
        _haulerReservedWorkTargets.Clear();
    }

    protected override void _OnStopGame() => Cleanup();
}
