namespace Game;

public abstract partial class FileArchiveBase
{
    // Each empties the record and leaves its file as it is.
    public void Cleanup() => _OnClear();
    public void Initialize() => _OnClear();
    public void Uninitialize() => _OnClear();

    /// <summary>As a part of something larger, like <see cref="Save(BinaryWriter)"/>. What can't be read leaves the record empty.</summary>
    public bool Load(BinaryReader reader)
    {
        if (_OnLoad(reader)) return true;
        _OnClear();
        return false;
    }

    public void Save(BinaryWriter writer) => _OnSave(writer);
}
