namespace Game;

/// <summary>A cage: takes the feed of its trough. What one can do there, one does at the trough, the basket or the animals.</summary>
public class QVPfFarmFieldAnimal : QVPfFarmFieldBase
{
    int _penStamp;

    public override bool Feed_CanReceive(QVFeedType.QVType feedType) =>
        feedType != QVFeedType.QVType.None && QVFeedType.FeedTypeForFeedBin(Feed_GetFeedBinType()) == feedType;

    public override void OnRelocatingStart()
    {
        base.OnRelocatingStart();
        // They go on also when it is put down right where it stood.
        _penStamp = -1;
        foreach (var animal in FarmSource_GetAll()) animal.OnFarmFieldRelocatingStart();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsRelocating || _penStamp == Object.PoseStamp) return;
        // It has been put down, or glides to its place: the pen is where it is now.
        _penStamp = Object.PoseStamp;
        var (pen, floor) = (GetFarmFieldBounds(), GetFarmFieldFloorHeight());
        foreach (var animal in FarmSource_GetAll()) animal.OnFarmFieldRelocatingComplete(pen, floor, 0);
    }

    /// <summary>Whoever looks for the hungry among the animals is sent to the trough.</summary>
    public override string GetDescriptionWhatToDo() => Feed_GetCurrentAmount() < _MaxFeedAmount / 2
        ? QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.WhatToDoFeedAtTrough) : base.GetDescriptionWhatToDo();

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) => holdingBox is null ? [] : null;
}
