using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>Opens the dialogs and messages one by one.</summary>
static class DialogGallery
{
    public const string Scene = "gallery_dialogs";

    public static void Build()
    {
        SceneStart.BuildServices();
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        (string Name, Action Open)[] rows =
        [
            ("Banner", static () => Managers.Instance!.UtilShowInformMessage_NotEnoughMoney()),
            ("LongBanner", static () => Managers.Instance!.UtilShowInformMessage_FarmSourceNotAcceptable(
                QVFarmSourceType.QVType.Fruits_Apple, QVInteractableType.QVType.FarmField_Fruits)),
            ("Upgraded", static () => Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(new(Screen.Width / 2, Screen.Height / 2, 0), true, false)),
            ("Confetti", static () => Pop<QVPfUIEffectUIParticleAutoDestroy>(Key.QVPfUIEffectConfetti)
                .StartEffect()),
            ("Box", static () => Managers.Instance!.UtilShowMessageBox(
                "Hello", "The store is open. Customers will come soon, so have some bread ready.", null)),
            ("Question", static () => Pop<QVPfUIDialogQueryCloseBranch>(Key.QVPfUIDialogQueryCloseBranch)
                .ShowDialogBox(true, null)),
            ("NoMoney", static () => Pop<QVPfUIGuideNotEnoughEnergy>(Key.QVPfUIGuideNotEnoughEnergy)
                .ShowDialogBox(false, true, static _ => { })),
            ("Settings", static () => Pop<QVPfUISetting>(Key.QVPfUISetting).ShowUI(true, true, null)),
            ("Report", static () => Pop<QVPfUIDailyReport>(Key.QVPfUIDailyReport).ShowDialogBox(3, null, static _ => { })),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            var button = screen.Button("Open" + row.Name, Look.Buy, Look.TopLeft, new(40, -40 - i * 110), new(320, 90));
            button.MainTitle = row.Name;
            button.OnButtonClicked = _ => row.Open();
        }
    }

    static T Pop<T>(Key type) where T : QVObjectPoolItemBase => Pool.PopupObject<T>(type, null)!;
}
