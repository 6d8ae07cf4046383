/*
 * Builds older kinds of cards on a bare screen and checks which of their parts are showing. Card
 * puts a card into an area of a new screen, and the tests add by hand the labels that the cards
 * write to. After that a test calls the card as the game would and compares switches, texts or the
 * number of guiding hands.
 */
using Engine;
using Menu = Game.QVMenuType.QVType;

namespace Game.Tests;

public sealed class OlderCardsTests : GameTest
{
    static T Card<T>(Func<SceneObject, T> build) => build(new SceneObject("Screen").Screen(Look.Hud).Area("Card", Look.Middle, default, new(420, 330)));

    [Theory]
    [InlineData(null, "")]          // no price was ever set
    [InlineData(0f, null)]
    [InlineData(30f, "$30")]
    public void A_recipe_without_any_price_is_not_given_away(float? price, string? offer)
    {
        // A missing price and a price of zero are different cases: null leaves the buying button
        // on with an empty title, while 0 swaps it for the free button.
        Design.MenuInfo.MenuInfoOf(Menu.TomatoSoup)!.AcquiringPrice = price is { } money ? new(QVPurchaseMethodType.QVType.ByMoney, money) : null;
        Design.MenuInfo.MenuInfoOf(Menu.TomatoSoup)!.UnlockCondition = null;
        var card = Card(Screens.RecipeCard<QVPfUIManagingAppLicenseItemListItem>);
        // SetItemType writes the name of the dish into this label, so it has to be there first.
        card._textRecipeName = new SceneObject("Name").Add<Label>();
        card.SetItemType(Menu.TomatoSoup);
        Assert.Equal("Tomato Soup", card._textRecipeName.Text);
        Assert.Equal((offer, offer is null), (card._btnAcquire!.Object.IsSwitchedOn ? card._btnAcquire.MainTitle : null, card._btnAcquireForFree!.Object.IsSwitchedOn));
    }

    [Fact]
    public void A_price_shows_how_to_drag_when_it_is_asked_to()
    {
        var card = Card(Screens.PriceCard<QVPfUIManagingAppMenuPriceItemListItem>);
        card._textPlainName = new SceneObject("Name").Add<Label>();
        var row = card.Object.Parent!.Add<QVPfUIManagingAppMenuPriceItemList>(it => it._itemList = [card]);
        card.SetItemType(Menu.Bread);
        // The row holds one card, so index 1 points at none and no hand may appear. Index 0 does.
        row.ShowTurotialGuide(1, 0);
        Frames(3);
        Assert.Empty(Hands<QVPfUITutorialDrag>());
        row.ShowTurotialGuide(0, 0);
        Frames(3);
        Assert.Single(Hands<QVPfUITutorialDrag>());
        // The pointer goes down and stays down. Once the slider has moved as well, the guide goes
        // on from dragging to a clicking hand.
        Input.Send(InputEvent.Pointer(0, true, new(50, 50)));
        Frames(2);
        card._sliderPrice!.Value = 0.9f;
        Frames(3);
        Assert.Single(Hands<QVPfUIHandClick>());

        static IEnumerable<T> Hands<T>() where T : Component => Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<T>());
    }

    [Fact]
    public void A_gift_shows_its_button_or_how_long_it_takes()
    {
        var card = Card(static root => root.Add<QVPfUIWindowShopButtonRV>(it =>
            (it._button, it._textAmount) = (root.VideoButton("_button", Look.Bottom, default, new(290, 80)), new SceneObject("Amount").Add<Label>())));
        card.SetRemainedTime("02:59");
        var time = card.Object.Children.Single(static part => part.Name == "_textRemainedTime").Get<Label>()!;
        // Setting the time fills the label but does not change the mode, so the button is still
        // the part that shows.
        Assert.Equal((true, false), Shown());
        card.ShowModeRemainedTime();
        Assert.Equal((false, true, "02:59"), (card._button!.Object.IsActive, time.Enabled, time.Text));
        card.ShowModeAD();
        Assert.Equal((true, false), Shown());

        (bool, bool) Shown() => (card._button!.Object.IsActive, time.Enabled);
    }
}
