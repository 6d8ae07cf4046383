namespace Engine;

/// <summary>
/// Something that may happen and who wants to hear of it, with the types of what is told. A message goes out at once and
/// in the order of adding. A listener that leaves during it is skipped, one that joins waits for the next.
/// </summary>
public abstract class MessageBase<TListener> where TListener : Delegate
{
    readonly string name;
    // Copied on every change, so that a message goes to those who listened when it began.
    TListener[] listeners = [];

    private protected MessageBase(string name)
    {
        this.name = name;
        Run.OnEnd(() => listeners = []);
    }

    public void Listen(TListener listener) => listeners = [.. listeners, listener];

    public void Leave(TListener listener)
    {
        int place = Array.IndexOf(listeners, listener);
        if (place >= 0) listeners = [.. listeners[..place], .. listeners[(place + 1)..]];
    }

    private protected void Tell<T>(T told, Action<TListener, T> tell)
    {
        foreach (var listener in listeners)
            if (Array.IndexOf(listeners, listener) >= 0)
                try { tell(listener, told); }
                catch (Exception error) { Log.Caught(error, name); }
    }
}

/// <summary>Messages live in static fields: their listeners are forgotten with the run.</summary>
public sealed class Message(string name) : MessageBase<Action>(name)
{
    public void Send() => Tell(0, static (listener, _) => listener());
}

public sealed class Message<T>(string name) : MessageBase<Action<T>>(name)
{
    public void Send(T value) => Tell(value, static (listener, value) => listener(value));
}

public sealed class Message<T1, T2>(string name) : MessageBase<Action<T1, T2>>(name)
{
    public void Send(T1 first, T2 second) => Tell((first, second), static (listener, told) => listener(told.first, told.second));
}
