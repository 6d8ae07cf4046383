/*
 * Builds the bank: a page with a single inner page, on which two gift cards stand side by side.
 * Gift makes a card with two components, one for a press on the card and one for its video button,
 * and the inner page gets hold of both kinds to listen to them.
 */
using Engine;
using Page = Game.QVTabMenuItemType;
using Reward = Game.QVRewardElement.QVRewardADType;

namespace Game;

static partial class Screens
{
    static QVPfUIOrderAppPageBank BankPage(SceneObject parent)
    {
        var bank = AppPage<QVPfUIOrderAppPageBank>(parent, Page.Play_Bank);
        var page = AppPage<QVPfUIOrderAppPageBankBank>(bank.Object, Page.Play_Bank_Bank);
        // Set directly and not by AddPages, as a single page needs no tabs. The base still opens
        // it on the first frame, and finds it by its type when the phone leads to the bank.
        bank._tabPages = [page];

        var shop = page.Object.Over("_shop", 24, 20, 24, 24);
        // The type and the reward must name the same gift: each component picks the amount by its
        // own one, and both write to the same label.
        QVPfUIWindowShopButtonRV Gift(QVShopItemType.QVType type, Reward reward, float x, Shade shade, string key, string useKey, QVPurchaseMethodType.QVType currency)
        {
            var card = shop.Panel(type.ToString(), Look.Middle, new(x, 0), new(630, 670));
            card.Header(shade, key);
            card.Write("Use", Look.Top, new(0, -110), new(580, 66), 27, Look.SoftInk).Key(useKey).Side = Look.Middle;
            card.Area("Glow", Look.Middle, new(0, 30), new(350))
                .Add<Image>(glow => (glow.Colour, glow.Radius, glow.Softness) = (Colour.Of(shade.High, 0.5f), 175, 100));
            card.Icon("Picture", Look.Middle, new(0, 32), 256, Icons.Of(currency));
            var amount = card.Write("_textAmount", Look.Bottom, new(0, 150), new(400, 90), 84, Look.White)
                .Outlined(5, Colour.Of(shade.Edge));
            amount.Side = Look.Middle;
            // Whoever presses the card means its button.
            var touch = card.TouchArea("_button");
            var watch = card.VideoButton("_btnAD", Look.Bottom, new(0, 36), new(430, 96));
            // The button's load checker has to know which gift it stands for.
            watch.Object.Get<QVPfUIADLoadChecker>()!._gift = reward;
            card.Add<QVPfUIStoreADItemButton>(it => (it._rewardType, it._textFreeAmount, it._btnAD) = (reward, amount, watch));
            return card.Add<QVPfUIWindowShopButtonRV>(it => (it._shopItemType, it._button, it._textAmount) = (type, touch, amount));
        }

        // Cards 630 wide with their middles at -327 and 327 leave 24 between them and reach 642 to
        // each side.
        const float Side = 327;
        var money = Gift(QVShopItemType.QVType.MoneyPackRV, Reward.FreeMoneyInBank, -Side, Look.Buy, "Bank_FreeMoney", "Bank_MoneyUse", QVPurchaseMethodType.QVType.ByMoney);
        var energy = Gift(QVShopItemType.QVType.EnergyPackRV, Reward.FreeEnergyInBank, Side, Look.Tell, "Bank_FreeEnergy", "Bank_EnergyUse", QVPurchaseMethodType.QVType.ByEnergy);
        page._shop = shop.Add<QVPfUIWindowShop>(it => (it._btnMoney, it._btnEnergy) = (money, energy));
        (page._btnADItemFreeCash, page._btnADItemFreeEnergy) = (money.Object.Get<QVPfUIStoreADItemButton>(), energy.Object.Get<QVPfUIStoreADItemButton>());
        return bank;
    }
}
