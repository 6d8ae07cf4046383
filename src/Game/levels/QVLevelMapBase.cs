/*
 * Carries a level through its stages by callbacks. PrepareLevel wires the stages and must run
 * before CoroutineStartLevel, which readies stage 0. A ready stage answers through _OnStageReady,
 * which starts it, and later through _OnStageCleared, which readies the next stage or ends the
 * level. GameState.gameState is shared with the rest of the game and follows along: Prepare,
 * Playing, and GameOver after a failure. Derived levels join in by overriding the empty hooks.
 */
using Engine;

namespace Game;

/// <summary>A level: readies and runs its stages one after another and ends with the last success or the first failure.</summary>
public partial class QVLevelMapBase : Component
{
    readonly List<SceneObject> _successEffectPositions = [];
    bool _levelStarted;
    int _currentStageIndex;

    public SceneObject? _mapRoot, _successEffectPositionRoot;
    public QVStageBase?[] _stages = [];

    public SceneObject? MapRoot => _mapRoot;

    protected virtual void _MyAwake() { }
    protected virtual void _MyStart() { }
    protected virtual void _MyUpdate() { }
    protected virtual void _MyOnDestroy() { }
    protected virtual void _MyOnEnable() { }
    protected virtual void _MyOnDisable() { }
    protected virtual void _ProcessLevelSuccess() { }
    protected virtual void _ProcessLevelFail() { }
    protected virtual void _OnLevelCleanup() { }

    /// <summary>Readies the tasks of all stages. False says that the level is a bonus level.</summary>
    public bool PrepareLevel()
    {
        foreach (var stage in _stages)
        {
            stage!.PrepareStage();
            stage.OnStageReadyComplete = _OnStageReady;
            stage.OnStageCleared = _OnStageCleared;
        }
        GameState.gameState = GameState.State.Prepare;
        // Without Managers the comparison is null != true, so the level counts as a normal one.
        return Managers.Instance?.Level.IsCurrentLevelBonus(LevelManager.QVVirtualLevelType.MainPlay) != true;
    }

    public IEnumerator<Wait> CoroutineStartLevel()
    {
        _levelStarted = true;
        _ReadyStage(0);
        yield break;
    }

    public bool IsLevelStarted() => _levelStarted;

    public void Cleanup()
    {
        _OnLevelCleanup();
        foreach (var stage in _stages) stage?.HandleCleanupByLevelComplete();
    }

    void _ReadyStage(int index)
    {
        _currentStageIndex = index;
        // This must be set before the call below: QVStageBase reports ready inside
        // HandleReadyStage, so the state can already be Playing when that returns.
        GameState.gameState = GameState.State.Prepare;
        if (index >= 0 && index < _stages.Length) _stages[index]!.HandleReadyStage();
    }

    void _OnStageReady(QVStageBase stage)
    {
        GameState.gameState = GameState.State.Playing;
        stage.HandleStartStage();
    }

    /// <summary>
    /// With three stages, success at index 0 or 1 readies the next one and success at index 2 ends
    /// the level; a failure ends it at any index.
    /// </summary>
    void _OnStageCleared(QVStageBase stage, bool success)
    {
        stage.HandleCleanupByStageComplete();
        if (!success)
        {
            // The hook runs before the state becomes GameOver, so an override still sees the
            // previous state.
            _ProcessLevelFail();
            GameState.gameState = GameState.State.GameOver;
        }
        else if (_currentStageIndex < _stages.Length - 1) _ReadyStage(_currentStageIndex + 1);
        else _ProcessLevelSuccess();
    }

    protected override void OnCreate()
    {
        if (_successEffectPositionRoot is not null) _successEffectPositions.AddRange(_successEffectPositionRoot.Children);
        // _MyAwake is reached only with a map root and at least one stage, none of them null.
        if (_mapRoot is null || _stages.Length == 0) return;
        foreach (var stage in _stages)
        {
            if (stage is null) return;
            stage.ParentLevel = this;
        }
        _MyAwake();
    }

    protected override void OnFirstFrame() => _MyStart();

    protected override void OnFrame()
    {
        // Time spent preparing or after the end is not counted as play time.
        if (GameState.gameState == GameState.State.Playing) GameState.PlayTimeInLevel += Time.Delta;
        _MyUpdate();
    }

    protected override void OnEnable() => _MyOnEnable();
    protected override void OnDisable() => _MyOnDisable();

    protected override void OnDestroy()
    {
        StopRoutines();
        _MyOnDestroy();
    }
}
