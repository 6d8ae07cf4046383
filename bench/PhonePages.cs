/*
 * Measures the phone in one run of the game, first page by page and then at rest. Each page is
 * opened through a script line and timed for 60 frames, so that what is built late counts too. Run
 * warms the icons and makes the phone once beforehand, which keeps both out of the first page's
 * number.
 */
using Engine;
using Game;

/// <summary>What the phone costs: the first look at each page, and a frame while it is open.</summary>
static class PhonePages
{
    const float Frame = 1 / 60f;

    /// <summary>
    /// The first page listed also bears the cost of opening the phone, so the order affects the
    /// numbers.
    /// </summary>
    static readonly QVTabMenuItemType[] pages =
    [
        QVTabMenuItemType.Play_Store_FarmSource, QVTabMenuItemType.Play_Store_Furniture, QVTabMenuItemType.Play_Manage_License,
        QVTabMenuItemType.Play_Manage_MenuPrice, QVTabMenuItemType.Play_Manage_StoreExpansion, QVTabMenuItemType.Play_Staff_Staff,
        QVTabMenuItemType.Play_Staff_WorkSpeed, QVTabMenuItemType.Play_Bank_Bank,
    ];

    public static void Run()
    {
        Console.WriteLine("The phone");
        Engine.Run.Start(new RunOptions());
        GameContent.Register();
        Icons.Warm();
        Scenes.Load(PhoneGallery.Scene);
        for (int i = 0; i < 60; i++) Engine.Run.Step(Frame);
        // As the loading scene does it.
        Shortcuts.Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null)!.DestroySelf();
        Script.Parse(["0 wallet 500 50"]).Play();
        foreach (var page in pages)
            Measure.Longest($"the first look at {page}", 60,
                () => Script.Parse([$"0 phone {(int)page}"]).Play(), static () => Engine.Run.Step(Frame));
        // No step closes the phone after the loop, so this is a frame with the last page of the
        // list.
        Measure.Median("a frame of the open phone", 900, static () => Engine.Run.Step(Frame));
        Engine.Run.End();
    }
}
