using Engine;

namespace Game;

/// <summary>The phone with all its pages. Scripts open a page with "phone 202" and fill the wallet with "wallet 500 50".</summary>
static class PhoneGallery
{
    public const string Scene = "gallery_phone";

    public static void Build()
    {
        SceneStart.BuildServices();
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        var hud = Screens.Hud(new SceneObject("Hud").Screen(Look.Hud));
        Tweens.Later(hud.Object, 0, () => hud.ShowAllUI(true));
        // "offer Cashier" for some hours, if a postcard is read.
        Script.Commands["offer"] = words =>
        {
            hud.UIHireStaffByRV!.SetStaffRole(Enum.Parse<QVStaffType.QVKind>(words[0]));
            hud.UIHireStaffByRV.EnableRV(Define.RV_HireStaffByRVDuration);
            hud.UIHireStaffByRV.TryToShow(withEffect: true);
        };
        QVPfUIOrderApp? phone = null;
        Script.Commands["phone"] = words =>
        {
            var page = (QVTabMenuItemType)Script.Number(words[0]);
            if (!phone.IsAlive() || phone.IsObjectPooled())
                phone = Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null);
            phone!.SetActiveTabMenu(page.MainPage(), page);
            phone.ShowDialog(null);
        };
        // What is locked, for sale and owned goes by the store's level.
        Script.Commands["level"] = static words => Saves.Status.BusinessLevel_SetCurrentLevel((int)Script.Number(words[0]), true);
        Script.Commands["wallet"] = static words =>
        {
            Wallet.ChangeMoney(Script.Number(words[0]) - Wallet.Money);
            Wallet.ChangeEnergy((int)Script.Number(words[1]) - Wallet.Energy);
        };
    }
}
