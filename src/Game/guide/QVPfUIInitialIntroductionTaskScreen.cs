using System.Numerics;
using Engine;

namespace Game;

/// <summary>Introduces the first task, which then flies to its place on the screen.</summary>
public sealed class QVPfUIInitialIntroductionTaskScreen : Component
{
    public void ShowScreen(Vector3 posUINextTask, Action? onExit) { }
}
