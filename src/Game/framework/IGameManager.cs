namespace Game;

public enum ManagerStatus { Shutdown, Initializing, Started }

/// <summary>A service that the registry starts when the program begins.</summary>
public interface IGameManager
{
    ManagerStatus status { get; }

    void Initialize();
}
