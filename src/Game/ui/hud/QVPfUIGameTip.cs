using Engine;

namespace Game;

/// <summary>A tip for the moment, such as to close the store.</summary>
public sealed class QVPfUIGameTip : BehaviourProperty
{
    public SceneObject? _pivot;
    public Label? _textGameTip;

    public void SetCurrentGameTipType(QVGameTipType.QVTipType type) { }
    public void RemoveGameTip(QVGameTipType.QVTipType type) { }
    public void RemoveAllTips() { }
}
