using static Game.QVNPCAnimType;

namespace Game;

/// <summary>Bringing a box away that is of no more use to him: into the can when it is empty, else to where boxes are put down.</summary>
public abstract partial class QVStaffRoleBrainBase
{
    QVPfTrashCanBase? _canForBox;

    StaffJob _ThrowingBox => field ??= new(QVStaffTaskType.HaulToSilo, WithoutWork,
        new(Staff_IdleNormal, Design.StaffInfo.Hauler_DisposeEmptyBox_DelayBeforeCommit, _ThrowBox, _ => _canForBox?.Occupier_GetStaffPoint(QVStaffPointType.Visiting)),
        new(Staff_IdleNormal, Design.StaffInfo.Hauler_DisposeEmptyBox_DelayAfterCommit))
    {
        Watch = agent => agent.CarriedBox is not null || _ThrowingBox.Current > 0, NoWay = _GiveUpBox,
    };

    StaffJob _PuttingBoxDown => field ??= new(QVStaffTaskType.HaulToSilo, WithoutWork,
        new StaffJob.Step(Staff_IdleNormal, Design.StaffInfo.Hauler_Box_DelayBeforeDropBox, _LeaveBox,
            static agent => Hub.City_GetNearestBoxDropPoint(agent.Position)))
    {
        Watch = static agent => agent.CarriedBox is not null, NoWay = _GiveUpBox,
    };

    protected QVStaffTask _BringBoxAway(QVPfNPCStaffAgent agent)
    {
        agent.UnoccupyAll();
        _canForBox = agent.CarriedBox?.IsBoxEmpty() == true ? Stock.FindNearestTrashCan(agent.Position, includeForPlayer: true, includeForCustomer: false) : null;
        return _canForBox is null ? _PuttingBoxDown.Task : _ThrowingBox.Task;
    }

    /// <summary>Nobody takes what the saves do not know: it could never be emptied.</summary>
    protected bool _MayTakeBox(QVPfContainerBoxBase box) => CityRecord.StockContainerBox.HasBoxItem(box.EntityID) && !_IsLeftAlone(box);

    /// <summary>Somebody else may have more luck.</summary>
    protected void _GiveUpBox(QVPfNPCStaffAgent agent)
    {
        if (agent.Box is { } box) _LeaveAlone(box, OutOfReachSeconds);
        agent.LeaveBox();
    }

    bool _ThrowBox(QVPfNPCStaffAgent agent)
    {
        agent.ThrowBoxInto(_canForBox!);
        return true;
    }

    static bool _LeaveBox(QVPfNPCStaffAgent agent)
    {
        agent.LeaveBox();
        return true;
    }
}
