using Engine;

namespace Game;

/// <summary>What the player sees of his hands: the buttons for what they can do, and what the thing before him is.</summary>
static partial class Screens
{
    // Each kind of button keeps its place, the first hand nearest to the middle.
    const float HandSize = 152, OtherSize = 120, HandStep = 136;

    public static QVPfUIActionMenusForExplorer ActionButtons(SceneObject player)
    {
        var root = new SceneObject("_uiActionMenusForExplore", player).Screen(Look.Actions);
        var pivot = root.Over("_pivot");
        var (normal, placing) = (pivot.Over("_rootNormalMenu"), pivot.Over("_rootInstallFurnitureMenu"));
        QVPfUISimpleContinuousButton Hand(SceneObject menu, string name, Shade shade, int place, Sprite? icon = null)
        {
            bool isFirst = place == 0;
            var button = menu.RepeatingButton(name, shade, Look.BottomRight, new(isFirst ? -588 : -28 - (4 - place) * HandStep, 28),
                new(isFirst ? HandSize : OtherSize), icon: icon ?? Icons.Of(Icons.Sign.Hand));
            button._enableContinuousClick = false;
            return button;
        }

        var pick = Hand(normal, "_btnPick", Look.Go, 0).ForKey("First hand");
        _OutlineWhenDisabled(pick);
        var turns = (Left: Hand(placing, "_btnFurnitureRotateCounterClockwise", Look.Tell, 1, Icons.TurnLeft).ForKey("Turn left"),
            Right: Hand(placing, "_btnFurnitureRotateClockwise", Look.Tell, 2, Icons.TurnRight).ForKey("Turn right"));
        var cancel = Hand(placing, "_btnFurnitureCancel", Look.Back, 4, Icons.Cross);
        cancel._icon!.Colour = Look.Ink;
        cancel.ForBackKey();
        return root.Add<QVPfUIActionMenusForExplorer>(it =>
        {
            (it._pivot, it._parentTutorialHand, it._rootNormalMenu, it._rootInstallFurnitureMenu) = (pivot, pivot.Over("_parentTutorialHand"), normal, placing);
            (it._btnPick, it._iconBoxOpen, it._iconBoxClose) = (pick, Icons.BoxOpen, Icons.BoxClosed);
            it._btnSecondHand = Hand(normal, "_btnSecondHand", Look.Buy, 1).ForKey("Other hand");
            it._btnThirdHand = Hand(normal, "_btnThirdHand", Look.Warn, 2).ForKey("Other hand");
            it._btnOpenClose = Hand(normal, "_btnOpenClose", Look.Tell, 3, Icons.BoxOpen).ForKey("Open or close");
            it._btnDrop = Hand(normal, "_btnDrop", Look.Back, 4, Icons.PutDown).ForKey("Drop");
            it._btnDrop._icon!.Colour = Look.Ink;
            it._btnFurnitureInstall = Hand(placing, "_btnFurnitureInstall", Look.Go, 0, Icons.Tick).ForKey("First hand", takesHeldMouse: true);
            (it._btnFurnitureRotateCounterClockwise, it._btnFurnitureRotateClockwise) = turns;
            it._btnFurnitureSell = Hand(placing, "_btnFurnitureSell", Look.Buy, 3, Icons.Of(QVPurchaseMethodType.QVType.ByMoney)).ForKey("Sell");
            it._btnFurnitureCancel = cancel;
        });
    }

    /// <summary>With nothing to do it is only a place on the screen.</summary>
    static void _OutlineWhenDisabled(QVPfUISimpleButton button)
    {
        var face = button._btnDisabled!;
        face.IsInteractable = false;
        face.Object.Find("Edge")?.SetActive(false);
        if (face.Object.Find("Plate")?.Get<Image>() is { } plate)
            (plate.Colour, plate.LowColour, plate.Border, plate.BorderColour) = (Colour.White.WithCover(0.12f), null, 4, Colour.White.WithCover(0.55f));
    }

    public static void WhatToDo(SceneObject root)
    {
        root.Screen(Look.Markers);
        var pivot = root.Area("_pivot", Look.Bottom, new(0, 240), new(600, 60));
        var frame = pivot.Over("_imgFrameBackground").Fill(Look.Ink, 30);
        var text = pivot.Over("_textWhatToDo", 28, 2, 28, 2).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (32, 18, Look.Middle));
        root.Add<QVPfUIWhatToDo>(it => (it._pivot, it._imgFrameBackground, it._textWhatToDo) = (pivot, frame, text));
    }
}
