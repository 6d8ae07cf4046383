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
        bank._tabPages = [page];

        QVPfUIStoreADItemButton Small(Reward reward, float x, string key, QVPurchaseMethodType.QVType currency)
        {
            var card = page.Object.Card(reward.ToString(), Look.Top, new(x, -24), new(630, 108));
            card.Icon("Icon", Look.Left, new(16, 0), 86, Icons.Of(currency));
            card.Write("_textTitle", Look.Left, new(114, 20), new(270, 44), 30, Look.Ink).Key(key);
            var amount = card.Write("_textFreeAmount", Look.Left, new(114, -22), new(270, 42), 34, Look.Good);
            var watch = card.Button("_btnAD", Look.Royal, Look.Right, new(-18, 0), new(200, 74),
                icon: Icons.Of(QVPurchaseMethodType.QVType.ByAD));
            return card.Add<QVPfUIStoreADItemButton>(it =>
                (it._rewardType, it._textFreeAmount, it._btnAD) = (reward, amount, watch));
        }

        var shop = page.Object.Over("_shop", 24, 20, 24, 152);
        QVPfUIWindowShopButtonRV Large(QVShopItemType.QVType type, float x, Shade shade, string key, string useKey, QVPurchaseMethodType.QVType currency)
        {
            var card = shop.Panel(type.ToString(), Look.Middle, new(x, 0), new(630, 560));
            card.Header(shade, key);
            card.Write("Use", Look.Top, new(0, -104), new(580, 66), 27, Look.SoftInk).Key(useKey).Side = Look.Middle;
            card.Area("Glow", Look.Middle, new(0, 20), new(310))
                .Add<Image>(glow => (glow.Colour, glow.Radius, glow.Softness) = (Colour.Of(shade.High, 0.5f), 155, 90));
            card.Icon("Picture", Look.Middle, new(0, 22), 216, Icons.Of(currency));
            var amount = card.Write("_textAmount", Look.Bottom, new(0, 134), new(400, 90), 76, Look.White)
                .Outlined(5, Colour.Of(shade.Edge));
            amount.Side = Look.Middle;
            var watch = card.VideoButton("_button", Look.Bottom, new(0, 30), new(430, 92));
            return card.Add<QVPfUIWindowShopButtonRV>(it => (it._shopItemType, it._button, it._textAmount) = (type, watch, amount));
        }

        const float Side = 327;
        var (money, energy) = (QVPurchaseMethodType.QVType.ByMoney, QVPurchaseMethodType.QVType.ByEnergy);
        page._btnADItemFreeCash = Small(Reward.FreeMoneyInBank, -Side, "Bank_FreeMoney", money);
        page._btnADItemFreeEnergy = Small(Reward.FreeEnergyInBank, Side, "Bank_FreeEnergy", energy);
        page._shop = shop.Add<QVPfUIWindowShop>(it => (it._btnMoney, it._btnEnergy) =
            (Large(QVShopItemType.QVType.MoneyPackRV, -Side, Look.Buy, "Bank_FreeMoney", "Bank_MoneyUse", money),
                Large(QVShopItemType.QVType.EnergyPackRV, Side, Look.Tell, "Bank_FreeEnergy", "Bank_EnergyUse", energy)));
        // Money and energy wait together.
        foreach (var waiting in page.Object.GetAllBelow<QVPfUIADLoadChecker>(inactive: true)) waiting._gift = Reward.FreeMoneyInBank;
        return bank;
    }
}
