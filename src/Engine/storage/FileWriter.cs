using System.Buffers;

namespace Engine;

/// <summary>
/// Puts files onto the disk while the game goes on: one after the other, in the order in which they came. What the disk
/// refuses stays in memory and is tried again with each flush.
/// </summary>
static class FileWriter
{
    // Without a name it is a flush.
    readonly record struct Work(string? Name, byte[] Bytes, int Length, bool KeepsOld);

    // The first one is being written. Its lock is the one for all that wait.
    static readonly Queue<Work> waiting = new();
    // These two belong to the writing thread while anything waits.
    static readonly Dictionary<string, Work> refused = [];
    static readonly HashSet<string> unflushed = [];
    static volatile bool hasFailed;

    static FileWriter() => new Thread(WriteOn) { IsBackground = true, Name = "writes files" }.Start();

    public static bool HasFailed => hasFailed;

    public static void Write(string name, ReadOnlySpan<byte> bytes, bool keepsOld)
    {
        byte[] copy = ArrayPool<byte>.Shared.Rent(bytes.Length);
        bytes.CopyTo(copy);
        Add(new(name, copy, bytes.Length, keepsOld));
    }

    public static void Flush() => Add(default);

    /// <summary>Until everything is written.</summary>
    public static void WaitForAll()
    {
        lock (waiting)
            while (waiting.Count > 0) Monitor.Wait(waiting);
    }

    public static void Reset()
    {
        WaitForAll();
        refused.Clear();
        unflushed.Clear();
        hasFailed = false;
    }

    static void Add(Work work)
    {
        lock (waiting)
        {
            waiting.Enqueue(work);
            Monitor.PulseAll(waiting);
        }
    }

    static void WriteOn()
    {
        while (true)
        {
            Work next;
            lock (waiting)
            {
                while (waiting.Count == 0) Monitor.Wait(waiting);
                next = waiting.Peek();
            }
            if (next.Name is { } name) TryToWrite(name, next);
            else BringOntoDisk();
            lock (waiting)
            {
                waiting.Dequeue();
                Monitor.PulseAll(waiting);
            }
        }
    }

    static void TryToWrite(string name, Work work)
    {
        bool isRepeated = refused.Remove(name, out var older);
        // The old file still stands there.
        work = work with { KeepsOld = work.KeepsOld || older.KeepsOld };
        try
        {
            Storage.Replace(name, work.Bytes.AsSpan(0, work.Length), work.KeepsOld);
            unflushed.Add(name);
            ArrayPool<byte>.Shared.Return(work.Bytes);
        }
        // Nobody else would catch it on this thread, and the game goes on without a disk too.
        catch (Exception error)
        {
            refused[name] = work;
            // Once may be a virus scanner, or whoever else holds a file for a moment.
            if (isRepeated) hasFailed = true;
            else Log.Write($"{name} can't be written: {error.Message}");
        }
    }

    static void BringOntoDisk()
    {
        foreach (var (name, work) in refused.ToArray()) TryToWrite(name, work);
        foreach (string name in unflushed) Storage.FlushFile(name);
        unflushed.Clear();
    }
}
