using Engine;

namespace Game;

/// <summary>Room that a thing needs around itself, where nothing else may be placed.</summary>
public sealed class QVPfUnInstallableArea : Component
{
    protected override void OnCreate() => Object.Get<Collider>()?.IsTrigger = true;

    public void ShowGuide(bool show) => Object.Find("_rootGuide")?.SetActive(show);
}
