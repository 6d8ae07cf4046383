/*
 * Holds the settings in memory and moves them to and from a signed record. The setters here change
 * only the value and do not save, so several settings can be changed before one save. Loading must
 * read the values in exactly the order in which saving writes them, because the stream is read
 * straight through.
 */
using Engine;

namespace Game;

/// <summary>The player's settings. Who changes one saves the record.</summary>
public sealed class ArchiveOption : FileArchiveBase
{
    const int Signature = 0x1DC53F3E;
    const int HighestQualityLevel = 2;

    float _sensitivity = 0.5f;
    int _qualityLevel;
    /// <summary>
    /// Starts as the time at which this object was made; a load replaces it with the stored date.
    /// </summary>
    DateTime _firstInstallationDate = Time.UtcNow;

    public bool Sfx { get; set; } = true;
    public bool Music { get; set; } = true;
    public bool Vibration { get; set; } = true;
    public bool ShowHandTrailOnPlaying { get; set; }
    /// <summary>The player has chosen the quality; otherwise the game does.</summary>
    public bool QualityLevelOverriden { get; set; }
    public bool FillAllTruckAtOnce { get; set; } = true;

    /// <summary>How fast the view turns, 0 to 1.</summary>
    public float Sensitivity { get => _sensitivity; set => _sensitivity = Math.Clamp(value, 0, 1); }

    /// <summary>
    /// Keeps the index from 0 to 2: setting 5 gives 2, and setting -1 gives 0.
    /// </summary>
    public int QualityLevelIndex { get => _qualityLevel; set => _qualityLevel = Math.Clamp(value, 0, HighestQualityLevel); }

    protected override void _OnClear()
    {
        base._OnClear();
        (Sfx, Music, Vibration, FillAllTruckAtOnce) = (true, true, true, true);
        (_sensitivity, _qualityLevel, QualityLevelOverriden) = (0.5f, 0, false);
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        // Leaves the settings as they are when the header is wrong. The tuples below read from
        // left to right, so the order of their elements is the order in the file.
        if (!reader.HasHeader(Signature)) return false;
        (Sfx, Music, Vibration) = (reader.ReadBoolean(), reader.ReadBoolean(), reader.ReadBoolean());
        _sensitivity = reader.ReadSingle();
        _qualityLevel = reader.ReadInt32();
        _firstInstallationDate = reader.ReadDate();
        (ShowHandTrailOnPlaying, QualityLevelOverriden, FillAllTruckAtOnce) = (reader.ReadBoolean(), reader.ReadBoolean(), reader.ReadBoolean());
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.Write(Sfx);
        writer.Write(Music);
        writer.Write(Vibration);
        writer.Write(_sensitivity);
        writer.Write(_qualityLevel);
        writer.WriteDate(_firstInstallationDate);
        writer.Write(ShowHandTrailOnPlaying);
        writer.Write(QualityLevelOverriden);
        writer.Write(FillAllTruckAtOnce);
        writer.WriteReserved(5);
    }
}
