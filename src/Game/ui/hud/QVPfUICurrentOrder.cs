using Engine;

namespace Game;

/// <summary>The delivery under way, and how to have it now.</summary>
public sealed class QVPfUICurrentOrder : BehaviourProperty
{
    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnSpeedUp, _btnSpeedUpByAD;
    public Label? _textRemainedTime;

    public Action<QVErrorReasonType.QVNotEnoughEnergyType>? OnShowGuideForNotEnoughEnergy { get; set; }

    public void TryToShowTutorialHandClick() { }
}
