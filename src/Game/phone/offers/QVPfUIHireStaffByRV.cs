using Engine;

namespace Game;

/// <summary>Offers a free worker for a video, for a while.</summary>
public sealed class QVPfUIHireStaffByRV : QVObjectPoolItemBase
{
    public SceneObject? _pivotShow, _pivotMove;
    public QVLocalizeWithParam? _textStaffRoleNameParam;
    public Image? _iconStaff;
    public Label? _textRemainedTime;
    public QVPfUISimpleButton? _btnFillTrayByRV;

    public Action<QVPfUIHireStaffByRV, QVPfUISimpleButton>? OnButtonHireStaffByRV { get; set; }

    public void SetStaffRole(QVStaffType.QVKind kind) { }
    public QVStaffType.QVKind GetStaffRole() => QVStaffType.QVKind.None;

    /// <summary>Opens the offer for so many seconds without showing it; they run only while it shows.</summary>
    public void EnableRV(float duration) { }
    public void DisableRV() { }
    public void TryToShow(bool withEffect) { }
    /// <summary>The offer stays open.</summary>
    public void TryToHide(bool withEffect) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
