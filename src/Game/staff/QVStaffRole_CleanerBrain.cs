/*
 * Alternates between two jobs, and what he carries decides which: with empty hands TryFindTask
 * looks for a chair to clear, otherwise for a trash can. _table and _chairIndex name the chair
 * being cleared and also mark where the next search goes on, while _trashCan holds the goal of the
 * current disposal.
 */
using System.Diagnostics.CodeAnalysis;
using Engine;
using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Clears one chair after another, and carries what lay there to the nearest trash can.</summary>
public sealed class QVStaffRole_CleanerBrain : QVStaffRoleBrainBase
{
    QVPfTableBase _table = null!;
    QVPfTrashCanBase? _trashCan;
    int _chairIndex;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Cleaner;

    StaffJob _Cleaning => field ??= new(QVStaffTaskType.CleanCustomerTable, 0.25f,
        new StaffJob.Step(Staff_Cleaner_CleaningTable, Design.StaffInfo.Cleaner_DelayBeforeStartCleaning, _PickupTrash));

    /// <summary>
    /// The can is read from _trashCan whenever the place is asked for, so this one job serves
    /// whichever can was chosen last.
    /// </summary>
    StaffJob _Disposing => field ??= new(QVStaffTaskType.CleanCustomerTable, 0.2f,
        new StaffJob.Step(Staff_IdleNormal, Design.StaffInfo.Cleaner_DelayBeforeThrowTrash, _ThrowTrash,
            At: _ => _trashCan?.Occupier_GetStaffPoint(QVStaffPointType.Visiting)))
    {
        // With empty hands he turns to the next chair at once.
        Task = { Preconditions = static (agent, _) => agent.Carried is not null },
    };

    public override bool TryFindTask(QVPfNPCStaffAgent agent, QVStaffContext context, [NotNullWhen(true)] out QVStaffTask? task)
    {
        task = agent.Carried is not null ? _TryToDispose(agent) : _TryToClean(agent);
        return task is not null;
    }

    /// <summary>
    /// Without a can there is no task, and he does not clean either while his hands are full.
    /// </summary>
    QVStaffTask? _TryToDispose(QVPfNPCStaffAgent agent)
    {
        // The cans behind the store's walls are near, but not the way there.
        bool isInStore = Hub.City?.Store?.GetCurrentStoreSection().Holds(agent.Position) == true;
        _trashCan = Stock.FindNearestTrashCan(agent.Position, includeForPlayer: !isInStore, includeForCustomer: true);
        return _trashCan is null ? null : _Disposing.Task;
    }

    /// <summary>All places in turn, or the dishes on the last terrace would lie there until the evening.</summary>
    QVStaffTask? _TryToClean(QVPfNPCStaffAgent agent) => _TryToClean(agent, isBehindLast: false) ?? _TryToClean(agent, isBehindLast: true);

    QVStaffTask? _TryToClean(QVPfNPCStaffAgent agent, bool isBehindLast)
    {
        foreach (var table in Stock.Table_GetAll().Values)
            for (int i = 0; i < table.GetChairCount(); i++)
            {
                var place = table.GetPlaceToClean(i);
                // The last chair only flips the flag and is not tried itself in this pass. If
                // chair 1 of the second table was last, the first pass starts at the chair after
                // it, and the second takes them all from the first table on. Before the first
                // cleaning _table is null, so only the second pass finds anything.
                if (!isBehindLast) isBehindLast = table == _table && i == _chairIndex;
                else if (_CanUse(place, agent) && _Cleaning.TryBegin(agent, place))
                {
                    (_table, _chairIndex) = (table, i);
                    return _Cleaning.Task;
                }
            }
        return null;
    }

    bool _PickupTrash(QVPfNPCStaffAgent agent)
    {
        if (_table.Clear(_chairIndex, QVWorkedByType.ByStaff, agent.ParentTask, out _) is not { } trash) return false;
        // What he can't take is destroyed, as it has already been cleared from the chair.
        if (!agent.TryToCarry(trash)) trash.DestroySelf();
        return true;
    }

    bool _ThrowTrash(QVPfNPCStaffAgent agent)
    {
        var trash = agent.PutAway(Stock.RootInteractableObject) as QVPfEntityBase;
        // The can may have gone while he walked; then the trash simply disappears.
        if (_trashCan.IsAlive()) _trashCan.ThrowEntity(trash);
        else trash?.DestroySelf();
        return true;
    }
}
