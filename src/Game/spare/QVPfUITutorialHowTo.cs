/*
 * Steps through pages by showing one root at a time. The caller starts it, asks HasNextStep before
 * going on, and closes it after the last page.
 */
using Engine;

namespace Game;

/// <summary>Explains something in pages.</summary>
public sealed class QVPfUITutorialHowTo : QVObjectPoolItemBase
{
    public SceneObject[] _rootStep = [];

    /// <summary>
    /// -1 stands before the first page, so the first step shows page 0.
    /// </summary>
    int _currentStep = -1;

    public bool StartTutorial()
    {
        GoToNextStep();
        return true;
    }

    public void GoToNextStep()
    {
        _currentStep++;
        // Going past the last page hides them all.
        for (int i = 0; i < _rootStep.Length; i++) _rootStep[i].SetActive(i == _currentStep);
    }

    public bool HasNextStep() => _currentStep < _rootStep.Length - 1;

    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();
    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _currentStep = -1;
}
