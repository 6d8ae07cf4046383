namespace Game;

using Menu = QVMenuType.QVType;

/// <summary>The menu licences that the player has and the prices that the player set.</summary>
public sealed partial class ArchiveMenuPrice : FileArchiveBase
{
    const int Signature = 0x01AABB12;

    public sealed class QVMenuPriceInfo
    {
        public float CurrentPrice, PreviousMaxPrice;
        public int PreviousMaxPaidEnergy;
    }

    // The numbers of the map mean nothing; the file has room for them.
    readonly Dictionary<Menu, int> _menuAcquired = [];
    readonly Dictionary<Menu, QVMenuPriceInfo> _menuPrices = [];
    readonly List<Menu> _menuAcquiredCache = [];

    /// <summary>In the order in which they were acquired.</summary>
    public IReadOnlyList<Menu> GetAllAcquiredMenus() => _menuAcquiredCache;

    public bool IsMenuAcquired(Menu menu) => _menuAcquired.ContainsKey(menu);

    public void AcquireMenu(Menu menu, bool updateArchive)
    {
        if (menu == Menu.None) return;
        _menuAcquired[menu] = 0;
        _RecalculateMenuAcquiredList();
        SaveIf(updateArchive);
    }

    /// <summary>Gives the menus that every player has.</summary>
    public void UtilTryUnlockAllDefaultMenu(bool updateArchive)
    {
        bool isAdded = false;
        foreach (var menu in QVMenuType.GetAllDefaultAcquiredMenus()) isAdded |= _menuAcquired.TryAdd(menu, 0);
        // A damaged file may have given some before it broke off.
        _RecalculateMenuAcquiredList();
        SaveIf(isAdded && updateArchive);
    }

    public float GetDefaultPriceOf(Menu menu) =>
        menu != Menu.None && QVStaticData.Instance is { MenuInfo: { } menus, MenuPriceOption: { } option }
            ? menus.Util_GetMenuPriceOf(menu) * option.GlobalMarketPriceMultiplier
            : 0;

    public float GetPriceOf(Menu menu) => _menuPrices.TryGetValue(menu, out var info) ? info.CurrentPrice : GetDefaultPriceOf(menu);

    /// <summary>The energy that raising the price has cost so far.</summary>
    public int GetPreviousMaxPaidEnergy(Menu menu) => _menuPrices.GetValueOrDefault(menu)?.PreviousMaxPaidEnergy ?? 0;

    public void SetPriceOf(Menu menu, float price, bool updateArchive)
    {
        var info = _InfoOf(menu);
        info.CurrentPrice = price;
        info.PreviousMaxPrice = MathF.Max(info.PreviousMaxPrice, price);
        SaveIf(updateArchive);
    }

    /// <summary>Set the price first: a menu without one is given away from now on.</summary>
    public void AddPaidEnergyOf(Menu menu, int paidEnergy, bool updateArchive)
    {
        _InfoOf(menu).PreviousMaxPaidEnergy += paidEnergy;
        SaveIf(updateArchive);
    }

    QVMenuPriceInfo _InfoOf(Menu menu)
    {
        if (!_menuPrices.TryGetValue(menu, out var info)) _menuPrices[menu] = info = new();
        return info;
    }

    void _RecalculateMenuAcquiredList()
    {
        _menuAcquiredCache.Clear();
        _menuAcquiredCache.AddRange(_menuAcquired.Keys);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _menuAcquired.Clear();
        _menuPrices.Clear();
        _menuAcquiredCache.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_menuAcquired);
        reader.ReadMap(_menuPrices, static reader => new QVMenuPriceInfo
        {
            CurrentPrice = reader.ReadSingle(),
            PreviousMaxPrice = reader.ReadSingle(),
            PreviousMaxPaidEnergy = reader.ReadInt32(),
        });
        reader.ReadReserved(5);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_menuAcquired);
        writer.WriteMap(_menuPrices, static (writer, info) =>
        {
            writer.Write(info.CurrentPrice);
            writer.Write(info.PreviousMaxPrice);
            writer.Write(info.PreviousMaxPaidEnergy);
        });
        writer.WriteReserved(5);
    }
}
