using System.Numerics;
using Engine;

namespace Game;

/// <summary>What a guest has left on the table. The cash shows while there is a tip; what is paid stands in the saves.</summary>
public sealed class QVPfCustomerTrayTrash : QVPfInteractableObjectBase
{
    public QVPfTableBase? ParentTable { get; set; }
    public int ParentChairIndex = -1;

    SceneObject? _trashMainFood, _rootCash;
    QVPfUITutorialTap? _tutorialTap;

    /// <summary>It lies flat on the table: the air above it is it too.</summary>
    public override bool IsSeenAlong(Vector3 from, Vector3 direction) => true;

    protected override void _SetUp()
    {
        base._SetUp();
        (_trashMainFood, _rootCash) = (Object.FindOwn("_trashMainFood"), Object.FindOwn("_rootCash"));
        _tutorialTap = Object.GetBelow<QVPfUITutorialTap>(inactive: true);
    }

    protected override void OnFrame()
    {
        if (_tutorialTap.IsAlive()) _tutorialTap.ShowTutorial(IsOutlingShowing());
    }

    public override void Cleanup()
    {
        base.Cleanup();
        (ParentTable, ParentChairIndex) = (null, -1);
        SetCashTip(0);
        TryToClearTutorialHandForClick();
    }

    public void SetCashTip(float tip)
    {
        _VerifyAwake();
        _rootCash?.SetActive(tip > 0);
    }

    public void ShowTrashFood(bool show)
    {
        _VerifyAwake();
        _trashMainFood?.SetActive(show);
    }

    public void TryToClearTutorialHandForClick()
    {
        if (_tutorialTap.IsAlive()) _tutorialTap.Object.Destroy();
        _tutorialTap = null;
    }

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        VRToolBox?.IsAnyToolActive() == true || holdingBox is not null ? null : [(QVActionMenuType.QVType.Trash_CleanUpTable, default)];
}
