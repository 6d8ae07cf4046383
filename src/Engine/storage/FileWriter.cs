using System.Buffers;
using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// Puts files onto the disk while the game goes on. What one frame saved belongs together: a game that is killed has all of
/// it or nothing. What the disk refuses stays in memory and is tried again with each flush.
/// </summary>
static class FileWriter
{
    /// <summary>Holds the files of a frame until each has taken its place.</summary>
    const string Together = "together";

    readonly record struct Work(string Name, byte[] Bytes, int Length, bool KeepsOld);

    // The first frame is being written; one without files is a flush. Its lock is the one for all that wait.
    static readonly Queue<List<Work>> waiting = new();
    static readonly Stack<List<Work>> spare = new();
    static readonly List<Work> flush = [];
    static List<Work> frame = [];
    static bool flushesAfterFrame;
    // These belong to the writing thread while anything waits.
    static readonly Dictionary<string, Work> refused = [];
    static readonly HashSet<string> unflushed = [];
    static readonly MemoryStream memory = new();
    static volatile bool hasFailed;

    static FileWriter() => new Thread(WriteOn) { IsBackground = true, Name = "writes files" }.Start();

    public static bool HasFailed => hasFailed;

    public static void Write(string name, ReadOnlySpan<byte> bytes, bool keepsOld)
    {
        byte[] copy = ArrayPool<byte>.Shared.Rent(bytes.Length);
        bytes.CopyTo(copy);
        lock (waiting)
        {
            // Only the last state of the frame counts.
            for (int i = 0; i < frame.Count; i++)
                if (frame[i].Name == name)
                {
                    ArrayPool<byte>.Shared.Return(frame[i].Bytes);
                    frame[i] = new(name, copy, bytes.Length, keepsOld || frame[i].KeepsOld);
                    return;
                }
            frame.Add(new(name, copy, bytes.Length, keepsOld));
        }
    }

    /// <summary>After what the running frame saves.</summary>
    public static void Flush() => flushesAfterFrame = true;

    /// <summary>Lets the thread have what was saved since the last call.</summary>
    public static void EndFrame()
    {
        if (frame.Count == 0 && !flushesAfterFrame) return;
        lock (waiting)
        {
            if (frame.Count > 0)
            {
                waiting.Enqueue(frame);
                frame = spare.TryPop(out var empty) ? empty : [];
            }
            if (flushesAfterFrame) waiting.Enqueue(flush);
            flushesAfterFrame = false;
            Monitor.PulseAll(waiting);
        }
    }

    /// <summary>Until everything is written.</summary>
    public static void WaitForAll()
    {
        EndFrame();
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

    /// <summary>Puts the files in their places that a killed game had still held together.</summary>
    public static void Recover()
    {
        string path = Storage.PathOf(Together);
        if (!File.Exists(path)) return;
        byte[] all = File.ReadAllBytes(path);
        var content = all.AsSpan(0, Math.Max(all.Length - SHA256.HashSizeInBytes, 0));
        // After a power cut it may hold anything.
        if (content.Length > 0 && SHA256.HashData(content).AsSpan().SequenceEqual(all.AsSpan(content.Length)))
        {
            using var reader = new BinaryReader(new MemoryStream(all, 0, content.Length));
            while (reader.BaseStream.Position < content.Length)
            {
                var (name, keepsOld) = (reader.ReadString(), reader.ReadBoolean());
                Storage.Replace(name, reader.ReadBytes(reader.ReadInt32()), keepsOld);
            }
        }
        File.Delete(path);
    }

    static void WriteOn()
    {
        while (true)
        {
            List<Work> next;
            lock (waiting)
            {
                while (waiting.Count == 0) Monitor.Wait(waiting);
                next = waiting.Peek();
            }
            if (next == flush) BringOntoDisk();
            else
            {
                bool isHeld = next.Count > 1 && TryToHold(next);
                foreach (var work in next) TryToWrite(work);
                if (isHeld) Storage.TryToDelete(Storage.PathOf(Together));
            }
            lock (waiting)
            {
                waiting.Dequeue();
                if (next != flush)
                {
                    next.Clear();
                    spare.Push(next);
                }
                Monitor.PulseAll(waiting);
            }
        }
    }

    static bool TryToHold(List<Work> files)
    {
        memory.SetLength(0);
        using var writer = new BinaryWriter(memory, System.Text.Encoding.UTF8, leaveOpen: true);
        foreach (var (name, bytes, length, keepsOld) in files)
        {
            writer.Write(name);
            writer.Write(keepsOld);
            writer.Write(length);
            writer.Write(bytes, 0, length);
        }
        writer.Write(SHA256.HashData(memory.GetBuffer().AsSpan(0, (int)memory.Length)));
        try { Storage.Replace(Together, memory.GetBuffer().AsSpan(0, (int)memory.Length), keepsOld: false); }
        // The files may still find their places one by one, and each of them tells what is wrong.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return false; }
        return true;
    }

    static void TryToWrite(Work work)
    {
        bool isRepeated = refused.Remove(work.Name, out var older);
        // The old file still stands there.
        work = work with { KeepsOld = work.KeepsOld || older.KeepsOld };
        try
        {
            Storage.Replace(work.Name, work.Bytes.AsSpan(0, work.Length), work.KeepsOld);
            unflushed.Add(work.Name);
            ArrayPool<byte>.Shared.Return(work.Bytes);
        }
        // Nobody else would catch it on this thread, and the game goes on without a disk too.
        catch (Exception error)
        {
            refused[work.Name] = work;
            // Once may be a virus scanner, or whoever else holds a file for a moment.
            if (isRepeated) hasFailed = true;
            else Log.Write($"{work.Name} can't be written: {error.Message}");
        }
    }

    static void BringOntoDisk()
    {
        foreach (var (_, work) in refused.ToArray()) TryToWrite(work);
        foreach (string name in unflushed) Storage.FlushFile(name);
        unflushed.Clear();
    }
}
