namespace Game;

/// <summary>What lies on the table: a tray while somebody eats, his leftovers when he has gone.</summary>
public partial class QVPfTableBase
{
    public bool PushTrayOn(QVPfMenuServeTableTray? tray, int chairIndex) => false;
    public void PushMenuIntoTray(int chairIndex, QVPfMenuObjectBase? menu) { }
    public bool ChangeTrayToTrash(int chairIndex, float cashTip, bool updateArchive) => false;
    /// <summary>Puts saved leftovers back.</summary>
    public bool CreateTrashTrayAt(int chairIndex, ArchiveCityTrashInTable.ArchiveCityDataTrashData? data) => false;

    public bool HasTrayTrash(int chairIndex) => false;
    public QVPfCustomerTrayTrash? PeekTrayTrash(int chairIndex) => null;
    /// <summary>The saved record is the caller's to remove.</summary>
    public bool RemoveTrayTrash(int chairIndex) => false;
    /// <summary>Hands the leftovers over to who carries them away.</summary>
    public QVPfCustomerTrayTrash? PopupTrayTrash(int chairIndex) => null;
}
