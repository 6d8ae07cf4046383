using Engine;

namespace Game;

/// <summary>Announces a break with a spot and counts down to it.</summary>
public sealed class QVPfUIAutomaticADDisplay : Component
{
    public SceneObject? _pivot;
    public Label? _textRemainedTime;

    public Action? OnInterstitialAdClosed { get; set; }
}
