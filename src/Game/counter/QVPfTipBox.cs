using Engine;

namespace Game;

/// <summary>The jar beside a counter. The saves hold the money; it shows how much there is.</summary>
public sealed class QVPfTipBox : QVPfInteractableObjectBase
{
    public QVPfCounterBase? ConnectedCounterRef { get; set; }
    public QVEntityTypeContainer ConnectedCounterRefType => ConnectedCounterRef?.EntityType ?? QVEntityTypeContainer.None;

    public void SetCurrentTip(float tip) { }
    public float GetCurrentTip() => 0;
    public void SetMaxTip(float maximum) { }
    public void AddTip(float tip, SceneObject? source, bool byPlayer) { }
    public void ShowScaleEffect() { }
}
