/*
 * Builds the dialogs for choosing a crop or a field and for reading customer orders, and the rows
 * of such lists. RegisterRows stores row builders under the names of their row types, and a list
 * asks for its rows by that name. Each builder creates the widgets, puts them into the fields of
 * its dialog or row, and adds that component to the root last, so that it arrives with its fields
 * set.
 */
using Engine;

namespace Game;

/// <summary>Dialogs with a list.</summary>
static partial class Screens
{
    const float ChoiceWidth = 1060;

    /// <summary>
    /// Covers rows built elsewhere in this class too, such as LevelUpRow and Goal. Each key must
    /// equal the name a list returns for its rows.
    /// </summary>
    static void RegisterRows()
    {
        Templates.Register(nameof(QVPfUIQueryEntityToChangeItem), static root => Choice(root, new QVPfUIQueryEntityToChangeItem()));
        Templates.Register(nameof(QVPfUIQueryFarmFieldToInstallItem), static root => Choice(root, new QVPfUIQueryFarmFieldToInstallItem()));
        Templates.Register(nameof(QVPfUIDialogCustomerOrderItemList), OrdersInARow);
        Templates.Register(nameof(QVPfUILevelUpUnlockItem), LevelUpRow);
        Templates.Register(nameof(QVPfUIAchievementsItem), Goal);
    }

    static void ChooseCrop(SceneObject root) => Choices(root, new QVPfUIQueryEntityToChange(), "ChooseCrop_Title");
    static void ChooseField(SceneObject root) => Choices(root, new QVPfUIQueryFarmFieldToInstall(), "ChooseField_Title");

    static void Choices(SceneObject root, ChoiceDialog dialog, string key)
    {
        var (panel, _) = Frame(root, dialog, Look.Buy, key, new(ChoiceWidth, 930));
        dialog._listView = panel.List("_listView", high: 120);
        root.Add(dialog, null);
    }

    static void Choice(SceneObject root, ChoiceRow row)
    {
        // Width kept free at the right of the card for the button or the lock: the area takes 270
        // of it and the button 260.
        const float Reserved = 300;
        root.Add<Rectangle>();
        var (card, picture, name, line) = root.PictureRow("Card", Look.Middle, default, new(ChoiceWidth - 76, ChoiceDialog.RowHeight), Reserved);
        row._icon = picture;
        row._txtNameParam = name.Object.Add<QVLocalizeWithParam>();
        row._txtDescriptionParam = line.Wrapped().Object.Add<QVLocalizeWithParam>();
        row._rootUnlocked = card.Area("_rootUnlocked", Look.Right, new(-20, 0), new(Reserved - 30, ChoiceDialog.RowHeight));
        row._btnChoose = row._rootUnlocked.PriceButton("_btnChoose", Look.Middle, new(0, 10), new(Reserved - 40, 88), 38);
        row._txtUnlockCondition = card.Locked("_rootLocked", Look.Right, new(-20, 0), new(Reserved - 30, 80));
        // Locked returns its label; the parent is the whole plate, which is what has to be shown
        // or hidden. It lies where _rootUnlocked lies, so one of the two should be visible at a
        // time.
        row._rootLocked = row._txtUnlockCondition.Object.Parent;
        root.Add(row, null);
    }

    static void CustomerOrders(SceneObject root)
    {
        var dialog = new QVPfUIDialogCustomerOrder();
        // Wide enough for three tickets side by side, with 110 left over for the margins.
        var (panel, _) = Frame(root, dialog, Look.Tell, "Serve_Title", new(3 * TicketStep + 110, 900));
        dialog._rootNoCustomerOrder = panel.Area("_rootNoCustomerOrder", Look.Middle, default, new(700, 400));
        dialog._rootNoCustomerOrder.Icon("Happy", Look.Top, default, 240, Icons.Of(DescriptorElement.QVNPCEmotionType.Happy));
        dialog._rootNoCustomerOrder.Write("Text", Look.Bottom, new(0, 40), new(700, 80), 42, Look.SoftInk).Key("Serve_NoOrders");
        dialog._rootHasCustomerOrder = panel.Over("_rootHasCustomerOrder");
        dialog._listScrollView = dialog._rootHasCustomerOrder.List("_listScrollView", high: 120);
        root.Add(dialog, null);
    }

    static void OrdersInARow(SceneObject root)
    {
        root.Add<Rectangle>();
        // One row of the list holds several orders; the dialog's constant says how many, so both
        // agree.
        var cards = new QVPfUIMenuServeTableAppItem[QVPfUIDialogCustomerOrder._ItemCountInAList];
        for (int i = 0; i < cards.Length; i++)
        {
            var card = new SceneObject("Ticket", root);
            MenuServeTableTicket(card);
            // Taking 1 from the index centres a row of three: the cards stand at -TicketStep, 0
            // and TicketStep. Another count needs another middle and a wider panel.
            card.Rectangle!.At(Look.Middle, new((i - 1) * TicketStep, -8), new(TicketWidth, TicketHeight));
            cards[i] = card.Get<QVPfUIMenuServeTableAppItem>()!;
            // The ticket is built by the shared MenuServeTableTicket; in this list it starts
            // without its serve button.
            cards[i]._btnServe!.Object.SetActive(false);
        }
        root.Add<QVPfUIDialogCustomerOrderItemList>(row => row._itemList = cards);
    }
}
