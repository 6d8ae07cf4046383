using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player is to do next, and how far he is.</summary>
public sealed class QVPfUINextTask : BehaviourProperty
{
    public SceneObject? _pivot, _rootNoProgress, _rootWithProgress;
    public Label? _textTaskNoProgress, _textTaskWithProgress;
    public QVPfUIProgressBarEx? _progress;
    public QVPfUISimpleButton? _btnTask;
    public Image? _imgEffect;

    public Action<QVPfUINextTask>? OnButtonTaskClicked { get; set; }

    public void SetCurrentTaskIndex(int taskIndex) { }
    public void RefreshUI() { }
    public void ShowTaskCompleteEffect() { }
    public Vector3 GetPosition() => GetCenterPoint().Rectangle?.Centre ?? Position;
    public SceneObject GetCenterPoint() => _pivot ?? Object;
}
