using Engine;

namespace Game;

/// <summary>Knows which level is played now and remembers what was cleared.</summary>
public sealed partial class LevelManager : Component, IGameManager
{
    public enum QVVirtualLevelType { MainPlay = 0 }

    readonly VirtualLevels _vlmMain = new();

    public ManagerStatus status { get; private set; }

    public void Initialize()
    {
        _vlmMain.Initialize();
        status = ManagerStatus.Started;
    }

    public void InitializeFileName(QVVirtualLevelType type, VirtualLevels.QVVirtualLevelFileNameInfo nameInfo) => _vlmMain.InitializeFileName(nameInfo);

    public string GetPathOfCurrentPlayingLevel(QVVirtualLevelType type) => _vlmMain.GetPathOfCurrentPlayingLevel();
    public int GetCurrentRealLevelIndex(QVVirtualLevelType type) => _vlmMain.GetCurrentRealLevelIndex();
    public int GetCurrentVirtualLevelIndex(QVVirtualLevelType type) => _vlmMain.currentPlayingVirtualLevelIndex;
    public bool IsCurrentLevelBonus(QVVirtualLevelType type) => _vlmMain.IsCurrentLevelBonus();
    public void NotifyCurrentLevelCleared(QVVirtualLevelType type) => _vlmMain.NotifyCurrentLevelCleared();
    public void MoveToNextVirtualLevel(QVVirtualLevelType type) => _vlmMain.MoveToNextVirtualLevel();

    /// <summary>A copy of the current level's template below the parent; none when it is missing or no such level.</summary>
    public T? LoadCurrentLevelAndInstall<T>(QVVirtualLevelType type, SceneObject parent) where T : class =>
        PrefabCreator.CreatePrefab<T>(GetPathOfCurrentPlayingLevel(type), parent);
}
