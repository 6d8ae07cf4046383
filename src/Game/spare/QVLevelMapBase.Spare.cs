using System.Numerics;
using Engine;

namespace Game;

public partial class QVLevelMapBase
{
    const int FinishEffectRounds = 3, FinishEffectSwaps = 5;
    const float FinishEffectPause = 0.2f;
    public SceneObject? _runnerPosition;

    public SceneObject? RunnerPosition => _runnerPosition;

    public void ShowLevelFinishEffect(bool bSuccess)
    {
        if (_successEffectPositions.Count > 0) StartRoutine(_CoroutineShowLevelFinishEffect(bSuccess));
    }

    /// <summary>Walks through the marked places in a new order each time; a level that wants a show draws it there.</summary>
    protected virtual IEnumerator<Wait> _CoroutineShowLevelFinishEffect(bool bSuccess)
    {
        var places = new List<Vector3>();
        foreach (var mark in _successEffectPositions) places.Add(mark.Position);
        for (int round = 0; round < FinishEffectRounds; round++)
        {
            UtilShuffler.ShuffleList(places, FinishEffectSwaps);
            for (int i = 1; i < places.Count; i++) yield return Wait.Seconds(FinishEffectPause);
        }
    }
}
