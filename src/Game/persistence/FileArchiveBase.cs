using Engine;

namespace Game;

/// <summary>
/// A piece of the player's progress with a small file of its own, read and written whole. An operation that changes
/// a record takes a last argument that says whether it writes the file at once.
/// </summary>
public abstract partial class FileArchiveBase
{
    // Records are written one after the other: they share the memory.
    static readonly MemoryStream memory = new();
    static readonly BinaryWriter memoryWriter = new RecordWriter(memory);

    string _filePath = "";
    bool _dirty;
    // The file holds something that this record could not read. It is kept beside the new one.
    bool _isFileUnread;

    /// <summary>The highest entity id that a record of this run was loaded with.</summary>
    public static ulong HighestLoadedID { get; private set; }

    static FileArchiveBase() => Run.OnEnd(static () => HighestLoadedID = 0);

    /// <summary>Puts the fields back to what a new record holds.</summary>
    protected virtual void _OnClear() => _dirty = false;
    /// <summary>False for a file of another kind or version.</summary>
    protected abstract bool _OnLoad(BinaryReader reader);
    protected abstract void _OnSave(BinaryWriter writer);

    /// <summary>False when there is no file or it can't be read; the record then holds what was read before the fault.</summary>
    public bool Load(string path)
    {
        _filePath = path;
        _OnClear();
        _isFileUnread = false;
        if (!Storage.Exists(path)) return false;
        _isFileUnread = !TryToRead(path, _OnLoad);
        return !_isFileUnread;
    }

    internal static bool TryToRead(string path, Func<BinaryReader, bool> load)
    {
        try
        {
            using var reader = new RecordReader(Storage.Read(path)!);
            try
            {
                if (load(reader)) return true;
            }
            // What was read before a fault stays, and so do its ids.
            finally { HighestLoadedID = Math.Max(HighestLoadedID, reader.HighestID); }
            Log.Write($"{path} is of another kind or version");
        }
        // Bytes that mean nothing raise many kinds of errors; none of them may stop the game.
        catch (Exception error) { Log.Write($"{path} can't be read: {error.Message}"); }
        return false;
    }

    /// <summary>Costs the frame only the making of the bytes. False for a record that was never loaded and has no file.</summary>
    public bool Save()
    {
        if (_filePath == "") return false;
        memory.SetLength(0);
        _OnSave(memoryWriter);
        Storage.Write(_filePath, memory.GetBuffer().AsSpan(0, (int)memory.Length), keepsOld: _isFileUnread);
        (_isFileUnread, _dirty) = (false, false);
        return true;
    }

    /// <summary>Marks a record that changes too often to be written each time; it is written every ten seconds and when play pauses or ends.</summary>
    public void SetDirty() => _dirty = true;

    public bool GetDirty() => _dirty;

    protected void SaveIf(bool updateArchive)
    {
        if (updateArchive) Save();
    }
}
