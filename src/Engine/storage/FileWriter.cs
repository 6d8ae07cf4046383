using System.Buffers;
using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// Puts files onto the disk while the game goes on. What one frame saved belongs together: a game that is killed has all of
/// it or nothing. What the disk refuses stays in memory and is tried again with the next frame and with each flush.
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
    static readonly Dictionary<string, Work> unwritten = [];
    static readonly HashSet<string> unflushed = [];
    static readonly MemoryStream memory = new();
    static volatile bool hasFailed;

    static FileWriter() => new Thread(WriteOn) { IsBackground = true, Name = "writes files" }.Start();

    public static bool HasFailed => hasFailed;

    /// <summary>The newest state of a file that the disk refused. Only after <see cref="WaitForAll"/>.</summary>
    public static byte[]? Refused(string name) => unwritten.TryGetValue(name, out var work) ? work.Bytes[..work.Length] : null;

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
        unwritten.Clear();
        unflushed.Clear();
        hasFailed = false;
    }

    /// <summary>Saves anew what a killed game had still held together.</summary>
    public static void Recover()
    {
        if (Storage.Read(Together) is not { } all) return;
        var content = all.AsSpan(0, Math.Max(all.Length - SHA256.HashSizeInBytes, 0));
        // After a power cut it may hold anything.
        if (content.Length == 0 || !SHA256.HashData(content).AsSpan().SequenceEqual(all.AsSpan(content.Length)))
        {
            File.Delete(Storage.PathOf(Together));
            return;
        }
        using var reader = new BinaryReader(new MemoryStream(all, 0, content.Length));
        while (reader.BaseStream.Position < content.Length)
        {
            var (name, keepsOld) = (reader.ReadString(), reader.ReadBoolean());
            Write(name, reader.ReadBytes(reader.ReadInt32()), keepsOld);
        }
        WaitForAll();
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
            PutInPlace(next);
            if (next == flush) BringOntoDisk();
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

    /// <summary>
    /// Files that belong together are held together before the first of them takes its place. What was refused belongs to all that
    /// comes later: newer files may already count on it.
    /// </summary>
    static void PutInPlace(List<Work> files)
    {
        bool isRepeated = unwritten.Count > 0;
        foreach (var work in files)
        {
            bool keepsOld = work.KeepsOld;
            if (unwritten.Remove(work.Name, out var older))
            {
                // The old file still stands there.
                keepsOld |= older.KeepsOld;
                ArrayPool<byte>.Shared.Return(older.Bytes);
            }
            unwritten[work.Name] = work with { KeepsOld = keepsOld };
        }
        if (unwritten.Count == 0) return;
        // One file alone is whole by itself, unless older ones are still held that would take its place again.
        bool isHeld = unwritten.Count > 1 || File.Exists(Storage.PathOf(Together));
        if (isHeld && !TryToReplace(Together, AllUnwritten(), false, isRepeated)) return;
        foreach (var (name, bytes, length, keepsOld) in unwritten.Values)
        {
            if (!TryToReplace(name, bytes.AsSpan(0, length), keepsOld, isRepeated)) continue;
            unwritten.Remove(name);
            ArrayPool<byte>.Shared.Return(bytes);
        }
        if (!isHeld || unwritten.Count > 0) return;
        Storage.TryToDelete(Storage.PathOf(Together));
        unflushed.Remove(Together);
    }

    static ReadOnlySpan<byte> AllUnwritten()
    {
        memory.SetLength(0);
        using var writer = new BinaryWriter(memory, System.Text.Encoding.UTF8, leaveOpen: true);
        foreach (var (name, bytes, length, keepsOld) in unwritten.Values)
        {
            writer.Write(name);
            writer.Write(keepsOld);
            writer.Write(length);
            writer.Write(bytes, 0, length);
        }
        writer.Write(SHA256.HashData(memory.GetBuffer().AsSpan(0, (int)memory.Length)));
        return memory.GetBuffer().AsSpan(0, (int)memory.Length);
    }

    static bool TryToReplace(string name, ReadOnlySpan<byte> bytes, bool keepsOld, bool isRepeated)
    {
        try
        {
            Storage.Replace(name, bytes, keepsOld);
            unflushed.Add(name);
            return true;
        }
        // Nobody else would catch it on this thread, and the game goes on without a disk too.
        catch (Exception error)
        {
            // Once may be a virus scanner, or whoever else holds a file for a moment.
            if (isRepeated) hasFailed = true;
            else Log.Write($"{name} can't be written: {error.Message}");
            return false;
        }
    }

    static void BringOntoDisk()
    {
        foreach (string name in unflushed) Storage.FlushFile(name);
        unflushed.Clear();
    }
}
