namespace Game;

/// <summary>Runs one session at a time.</summary>
public sealed class QVInteractionSessionRunner
{
    public IQVInteractionSession? Current { get; private set; }
    public bool HasSession => Current is not null;

    /// <summary>False while another one runs.</summary>
    public bool TryStart(IQVInteractionSession? session)
    {
        if (session is null || HasSession) return false;
        Current = session;
        session.Enter();
        return true;
    }

    /// <summary>A session may end itself in its tick: it is forgotten before it is told.</summary>
    public void Stop(QVInteractionSessionExitReason reason)
    {
        var ended = Current;
        Current = null;
        ended?.Exit(reason);
    }

    public void Tick(float deltaTime) => Current?.Tick(deltaTime);
}
