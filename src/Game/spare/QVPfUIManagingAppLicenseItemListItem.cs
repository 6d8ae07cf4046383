using Engine;

namespace Game;

/// <summary>The older card of a recipe, with plain texts. One that has no price at all is not for sale for nothing.</summary>
public sealed class QVPfUIManagingAppLicenseItemListItem : QVPfUIOrderAppPageManageMenuLicenseItem
{
    public Label? _textRecipeName, _textUnlockLevel;

    protected override void _WriteName() => _textRecipeName!.Text = QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.KeyOfMenu(MenuType));

    protected override void _WriteUnlockLevel(int level) =>
        _textUnlockLevel!.Text = QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextUnlockAt, level);

    protected override void _ShowPrice(QVPriceCondition? price)
    {
        base._ShowPrice(price);
        if (price is not null) return;
        _btnAcquire!.MainTitle = "";
        _btnAcquire.Object.SetActive(true);
        _btnAcquireForFree!.Object.SetActive(false);
    }

    public SceneObject GetCenterPointOfButton() => _btnAcquire!.GetCenterPoint();
}
