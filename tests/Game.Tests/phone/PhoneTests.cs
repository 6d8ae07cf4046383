using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game.Tests;

public sealed class PhoneTests : SavesTest
{
    /// <summary>Hears what the main task would hear.</summary>
    sealed class Listener : Component, IQVUIManagingAppEvents
    {
        public readonly List<string> Heard = [];

        public void OnApp_Closed() => Heard.Add("closed");
        public void OnApp_MoveToMainTab(Page mainTabType, Page subTabType) { }
        public void OnApp_OnPageShow(Page mainTabType) => Heard.Add($"page {(int)mainTabType}");
        public void OnApp_OnPageHide(Page mainTabType) { }
        public void OnApp_Store_InventoryOrdered(QVEntityTypeContainer stockType, int orderedCount) => Heard.Add($"{orderedCount} x {stockType}");
        public void OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType menuType) => Heard.Add($"recipe {menuType}");
        public void OnApp_Manage_MenuPrice_MenuPriceSet(QVMenuType.QVType menuType, float newPrice) => Heard.Add(FormattableString.Invariant($"{menuType} {newPrice}"));
        public void OnApp_Manage_Growth_SectionAcquired(int sectionLevel) => Heard.Add($"section {sectionLevel}");
        public void OnApp_Staff_StaffHired(QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus, QVPurchaseMethodType.QVType purchaseMethod) =>
            Heard.Add($"hired {staffRole}");
        public void OnApp_Staff_StaffUpgradeCompleted(QVStaffType.QVKind staffRole, int newLevel) => Heard.Add($"{staffRole} level {newLevel}");
    }

    readonly Listener listener;
    readonly QVPfUIOrderApp phone;

    public PhoneTests()
    {
        GameContent.Register();
        new SceneObject("Events").Add<EventSystem>();
        Wallet.ChangeMoney(500 - Wallet.Money);
        Wallet.ChangeEnergy(50 - Wallet.Energy);
        listener = new SceneObject("Main task").Add<Listener>();
        phone = Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null)!;
    }

    void Open(Page main, Page sub)
    {
        phone.SetActiveTabMenu(main, sub);
        phone.ShowDialog(listener.Object);
        Frames(40);
        listener.Heard.Clear();
    }

    static void Tap(string name)
    {
        var place = Scenes.FindNamed(name)!.Rectangle!.Centre;
        Input.Send(InputEvent.Pointer(0, true, new(place.X, place.Y)));
        Frames(1);
        Input.Send(InputEvent.Pointer(0, false, new(place.X, place.Y)));
        Frames(2);
    }

    [Theory]
    [InlineData(0.5f, 4.5f, 3)]    // 2.5 above the usual price: two steps and a rest
    [InlineData(0.142857f, 2, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(1, 8, 6)]
    public void Only_what_is_above_the_usual_price_costs_energy(float part, float price, int energy)
    {
        Design.EnergyPriceInfo._globalProfitPerOneEnergy = 1;
        var range = new PriceRange(Cost: 1, Lowest: 1, Highest: 8, Usual: 2);
        Assert.Equal(price, range.PriceAt(part));
        Assert.Equal(price, range.PriceAt(range.PartOf(price)));
        Assert.Equal(energy, range.EnergyFor(QVMenuType.QVType.Pizza, price));
        Saves.MenuPrice.AddPaidEnergyOf(QVMenuType.QVType.Pizza, 3, false);
        Assert.Equal(Math.Max(energy - 3, 0), range.EnergyFor(QVMenuType.QVType.Pizza, price));
    }

    [Fact]
    public void A_price_is_paid_once_and_reported()
    {
        Open(Page.Play_Manage, Page.Play_Manage_MenuPrice);
        Tap("_btnConfirm");
        Assert.Empty(listener.Heard);
        for (int i = 0; i < 3; i++) Tap("_btnPlus");
        Tap("_btnConfirm");
        Tap("_btnConfirm");
        Assert.Equal(["Bread 8.03", "Bread 8.03"], listener.Heard);
        Assert.Equal((8.03f, 49), (Saves.MenuPrice.GetPriceOf(QVMenuType.QVType.Bread), Wallet.Energy));
    }
}
