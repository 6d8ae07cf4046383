using Engine;

namespace Game;

/// <summary>Offers more experience for a day, at the hand-off table.</summary>
public sealed class QVPfUIXPBoostByRV : QVObjectPoolItemBase
{
    public SceneObject? _pivotShow, _pivotMove;
    public QVPfUISimpleButton? _btnApplyXPBoost;

    public Action<QVPfUIXPBoostByRV, QVPfUISimpleButton>? OnButtonClicked { get; set; }

    /// <summary>Opens the offer without showing it.</summary>
    public void EnableRV() { }
    public void DisableRV() { }
    public void TryToShow(bool withEffect) { }
    /// <summary>The offer stays open.</summary>
    public void TryToHide(bool withEffect) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
