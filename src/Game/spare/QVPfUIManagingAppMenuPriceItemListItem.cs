using Engine;

namespace Game;

/// <summary>The older card for the price of a dish. It shows how to drag when it is asked to, whatever the goal is.</summary>
public sealed class QVPfUIManagingAppMenuPriceItemListItem : QVPfUIOrderAppPageManageMenuPriceItem
{
    public Label? _textPlainName;

    protected override void _WriteName() => _textPlainName!.Text = QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.KeyOfMenu(MenuType));

    protected override bool _WantsHint => true;

    protected override void _TryToShowDragHint() { }

    public void ShowTutorialGuide(float invisibleTime) => _ShowDragHint(invisibleTime);

    public SceneObject GetCenterPointOfButton() => _btnConfirm!.GetCenterPoint();
}
