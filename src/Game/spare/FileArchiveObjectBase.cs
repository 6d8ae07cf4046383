using Engine;

namespace Game;

/// <summary>A record that lies on an object of the scene. Whoever loads and saves it says where its file is.</summary>
public abstract class FileArchiveObjectBase : Component
{
    protected virtual void _OnClear() { }
    protected abstract bool _OnLoad(BinaryReader reader);
    /// <summary>False when there is nothing to save.</summary>
    protected abstract bool _OnSave(BinaryWriter writer);

    public void Cleanup() => _OnClear();
    public void Initialize() => _OnClear();
    public void Uninitialize() => _OnClear();

    /// <summary>False when there is no file or it can't be read; the record then holds what was read before the fault.</summary>
    public bool Load(string path)
    {
        _OnClear();
        return Storage.Exists(path) && FileArchiveBase.TryToRead(path, _OnLoad);
    }

    /// <summary>As a part of something larger, like <see cref="Save(BinaryWriter)"/>.</summary>
    public bool Load(BinaryReader reader) => _ClearUnless(_OnLoad(reader));

    /// <summary>Without anything to save its file goes, too.</summary>
    public bool Save(string path)
    {
        using var memory = new MemoryStream();
        bool isSaved = Save(new RecordWriter(memory));
        if (isSaved) Storage.Write(path, memory.GetBuffer().AsSpan(0, (int)memory.Length));
        else Storage.Delete(path);
        return isSaved;
    }

    public bool Save(BinaryWriter writer) => _ClearUnless(_OnSave(writer));

    bool _ClearUnless(bool isDone)
    {
        if (!isDone) _OnClear();
        return isDone;
    }
}
