namespace Game;

/// <summary>For those who aim at people, and for scenes that send them home themselves.</summary>
public abstract partial class QVPfNPCStaffBase
{
    public float GetMoveSpeedMultiplier() => _moveSpeedMultiplier;
    /// <summary>Only a body that has an outline shows one.</summary>
    public void ShowStaffOutline(bool show) => Object.Get<QVOutlineBase>()?.EnableOutline(show);
    public void GoHome() => StopWork();
}
