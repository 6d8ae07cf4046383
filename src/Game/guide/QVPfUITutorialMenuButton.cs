using System.Numerics;
using Engine;

namespace Game;

/// <summary>Introduces a new button: it pops up large, says what it is for and flies to its place.</summary>
public sealed class QVPfUITutorialMenuButton : Component
{
    public Label? _textDescription, _textTapToContinue;
    public Image? _icon;

    public void SetIcon(Sprite? sprite) { }
    public void SetDescription(string text) { }
    public void StartTutorial(Vector3 posTarget, Action? onComplete) { }
}
