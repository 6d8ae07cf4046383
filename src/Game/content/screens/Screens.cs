/*
 * Pairs the pool item types of toasts, dialogs and screens with the methods that build them.
 * Register hands those methods to ObjectPoolManager as templates, and a builder receives the root
 * SceneObject to fill. Frame makes the common start of a dialog: it takes the dim surface from
 * Border, writes the shared parts into the Dialog's fields and returns panel and title for the
 * builder to go on with.
 */
using Engine;

namespace Game;

/// <summary>What the screens and messages look like.</summary>
static partial class Screens
{
    public static void Register()
    {
        Add(QVObjectPoolItemType.QVPfUIEffectToastMessage, Toast);
        Add(QVObjectPoolItemType.QVPfUIEffectInformMessage, InformMessage);
        Add(QVObjectPoolItemType.QVPfUIEffectUpgraded, Upgraded);
        Add(QVObjectPoolItemType.QVPfUIEffectConfetti, Confetti);
        Add(QVObjectPoolItemType.QVPfUIAskYesNo, AskYesNo);
        Add(QVObjectPoolItemType.QVPfUIDialogQueryCloseBranch, QueryCloseBranch);
        Add(QVObjectPoolItemType.QVPfUIGuideNotEnoughEnergy, NotEnough);
        Add(QVObjectPoolItemType.QVPfUIPendingCircle, PendingCircle);
        Add(QVObjectPoolItemType.QVPfUISetting, Settings);
        Add(QVObjectPoolItemType.QVPfUIQueryLanguage, Languages);
        Add(QVObjectPoolItemType.QVPfUIInitialIntroductionScreen, Introduction);
        Add(QVObjectPoolItemType.QVPfUIQueryCloseStore, CloseStore);
        Add(QVObjectPoolItemType.QVPfUIQueryCloseStoreWithRefund, CloseStoreWithRefund);
        Add(QVObjectPoolItemType.QVPfUIDailyReport, DailyReport);
    }

    /// <summary>
    /// The compiler checks that a builder takes a SceneObject, not that it suits the type: a
    /// swapped pair in Register would still compile.
    /// </summary>
    static void Add(QVObjectPoolItemType type, Action<SceneObject> build) => ObjectPoolManager.RegisterTemplate(type, build);

    /// <summary>Dims the game and closes the dialog when it is touched beside the panel.</summary>
    static QVPfUISimpleButton Border(SceneObject pivot)
    {
        var border = pivot.Over("Border");
        var normal = border.Over("Normal");
        normal.Fill(Look.Dim, isTouchable: true);
        var disabled = border.Over("Disabled");
        disabled.Fill(Look.Dim, isTouchable: true);
        // Both states have a surface and a Button of their own, while _pivot is the border itself
        // and not the dialog's pivot.
        return border.Add<QVPfUISimpleButton>(button => (button._pivot, button._btnNormal, button._btnDisabled, button._playDefaultClickSfx) = (border, normal.Add<Button>(), disabled.Add<Button>(), false));
    }

    /// <summary>A dialog's screen: its pivot, the dim border and the panel with title and cross.</summary>
    static (SceneObject Panel, Label Title) Frame(SceneObject root, Dialog dialog, Shade shade, string key, System.Numerics.Vector2 size)
    {
        root.Screen(Look.Dialogs, needsPointer: true);
        var pivot = root.Over("_pivot");
        // Border and panel both hang from the pivot, so _rootScale can be scaled without the
        // dimming.
        var border = Border(pivot);
        var panel = pivot.Panel("_rootScale", Look.Middle, default, size);
        var title = panel.Header(shade, key);
        (dialog._pivot, dialog._rootScale, dialog._btnExitForBorder, dialog._btnExit) = (pivot, panel, border, panel.CloseButton());
        return (panel, title);
    }
}
