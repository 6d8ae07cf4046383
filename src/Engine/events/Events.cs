/*
 * Keeps an array of listeners for each name and calls them on the sender's own thread, before
 * Broadcast returns. Listen and Leave replace the array instead of changing it, so a running
 * Broadcast walks through the old one and asks IsListening before each call whether the listener
 * is still in the current one.
 */
namespace Engine;

/// <summary>
/// Messages by name to whoever listens, at once and in the order of adding. A listener that leaves during a message
/// is skipped, one that joins waits for the next.
/// </summary>
public static class Events
{
    // Copied on every change, so that a message goes to those who listened when it began.
    static readonly Dictionary<string, Delegate[]> listeners = [];

    /// <summary>
    /// Adding the same listener twice makes it hear each message twice.
    /// </summary>
    public static void Listen(string name, Action listener) => Add(name, listener);
    public static void Listen<T>(string name, Action<T> listener) => Add(name, listener);
    public static void Listen<T1, T2>(string name, Action<T1, T2> listener) => Add(name, listener);
    /// <summary>
    /// Finds the listener by delegate equality, the same method on the same target, so keep the
    /// delegate if it was made from a lambda.
    /// </summary>
    public static void Leave(string name, Action listener) => Remove(name, listener);
    public static void Leave<T>(string name, Action<T> listener) => Remove(name, listener);
    public static void Leave<T1, T2>(string name, Action<T1, T2> listener) => Remove(name, listener);

    public static void Broadcast(string name)
    {
        foreach (var listener in ListenersOf(name))
            if (IsListening(name, listener))
                try
                {
                    // The try stands inside the loop: a listener that throws is logged and the
                    // next ones still hear the message.
                    if (listener is Action action) action();
                    else WrongArguments(name, listener);
                }
                catch (Exception error) { Log.Caught(error, name); }
    }

    public static void Broadcast<T>(string name, T value)
    {
        foreach (var listener in ListenersOf(name))
            if (IsListening(name, listener))
                try
                {
                    // The type decides at run time: an Action<object> also hears a string, but an
                    // Action<long> does not hear an int and is logged instead.
                    if (listener is Action<T> action) action(value);
                    else WrongArguments(name, listener);
                }
                catch (Exception error) { Log.Caught(error, name); }
    }

    public static void Broadcast<T1, T2>(string name, T1 first, T2 second)
    {
        foreach (var listener in ListenersOf(name))
            if (IsListening(name, listener))
                try
                {
                    if (listener is Action<T1, T2> action) action(first, second);
                    else WrongArguments(name, listener);
                }
                catch (Exception error) { Log.Caught(error, name); }
    }

    /// <summary>
    /// A name without listeners gives an empty array, so sending to it does nothing.
    /// </summary>
    static Delegate[] ListenersOf(string name) => listeners.GetValueOrDefault(name) ?? [];

    static bool IsListening(string name, Delegate listener) => Array.IndexOf(ListenersOf(name), listener) >= 0;

    static void Add(string name, Delegate listener) => listeners[name] = [.. ListenersOf(name), listener];

    static void Remove(string name, Delegate listener)
    {
        var left = ListenersOf(name);
        int place = Array.IndexOf(left, listener);
        // Takes out only the first match; a listener that was never added changes nothing.
        if (place >= 0) listeners[name] = [.. left[..place], .. left[(place + 1)..]];
    }

    static void WrongArguments(string name, Delegate listener) => Log.Write($"{name}: {listener.Method.Name} listens for other arguments");

    /// <summary>
    /// When called during a message, it also silences the listeners that have not had their turn.
    /// </summary>
    internal static void Reset() => listeners.Clear();
}
