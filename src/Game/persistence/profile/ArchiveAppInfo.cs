using Engine;

namespace Game;

/// <summary>When the game was first started and how long it has been played since.</summary>
public sealed class ArchiveAppInfo : FileArchiveBase
{
    const int Signature = 0x10109911;

    int _rateMyAppUIShownCount;

    public DateTime InstallDate { get; set; } = Time.UtcNow;
    /// <summary>Seconds of play; they stand still while play is paused.</summary>
    public double TotalSecondsSinceAppInstall { get; set; }
    /// <summary>The version that created the profile.</summary>
    public string AppVersion { get; set; } = "0.0.0";

    public int RateMyApp_GetShownCount() => _rateMyAppUIShownCount;

    public void RateMyApp_IncreaseShownCount(bool updateArchive)
    {
        _rateMyAppUIShownCount++;
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        (InstallDate, TotalSecondsSinceAppInstall, AppVersion, _rateMyAppUIShownCount) = (Time.UtcNow, 0, "0.0.0", 0);
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        InstallDate = reader.ReadDate();
        TotalSecondsSinceAppInstall = reader.ReadDouble();
        AppVersion = reader.ReadString();
        _rateMyAppUIShownCount = reader.ReadInt32();
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteDate(InstallDate);
        writer.Write(TotalSecondsSinceAppInstall);
        writer.Write(AppVersion);
        writer.Write(_rateMyAppUIShownCount);
        writer.WriteReserved(4);
    }
}
