using System.Numerics;
using Engine;

namespace Game.Tests;

sealed partial class Newcomer
{
    static QVPfUIOrderApp? Phone => Scenes.Find<QVPfUIOrderApp>();

    /// <summary>Takes the phone out and does what the hand in it shows, one step at a time.</summary>
    bool FollowTheHand()
    {
        Leave();
        if (Scenes.Find<QVPfUIQueryHireStaff>() is { } hiring)
        {
            Click((hiring._btnHireFree!.Object.IsActive ? hiring._btnHireFree : hiring._btnUpgrade!).Object);
            Wait(1);
            Key("Escape");
            Wait(1);
            return true;
        }
        if (Phone is null)
        {
            Key("Tab");
            Wait(1);
        }
        if (Scenes.Find<QVPfUITutorialDrag>() is not null) Drag(Scenes.FindNamed("_tutorialDragFrom")!, Scenes.FindNamed("_tutorialDragTo")!);
        Wait(0.5f);
        if (Scenes.Find<QVPfUIHandClick>() is { } hand) Click(new Vector2(hand.Position.X, hand.Position.Y));
        Wait(1);
        return true;
    }

    /// <summary>A dialog that is still open would keep it in the pocket.</summary>
    void TakePhoneOut()
    {
        LeaveUnanswered();
        Leave();
        Key("Tab");
        Wait(1);
    }

    void PutPhoneAway()
    {
        if (Phone is null) return;
        Key("Escape");
        Wait(1);
    }

    /// <summary>One box more of what he has had before; it lies in the list of the shop.</summary>
    bool Order(QVEntityTypeContainer goods, QVTabMenuItemType shelf = QVTabMenuItemType.Play_Store_FarmSource)
    {
        if (CityRecord.Order.GetPendingCountOf(goods) > 0) return false;
        TakePhoneOut();
        GoToTab(QVTabMenuItemType.Play_Store);
        GoToTab(shelf);
        if (LookThrough(() => CardOf(goods)) is { } card)
        {
            Click(card._btnAddToCart!.Object);
            Wait(0.5f);
            Click(Scenes.Find<QVPfUIOrderAppCart>()!._btnBuy!.Object);
            Wait(1);
        }
        PutPhoneAway();
        return true;
    }

    /// <summary>The list opens where he left it; what is not there he looks for from the top on.</summary>
    TRow? LookThrough<TRow>(Func<TRow?> find) where TRow : Component
    {
        const int Whole = 60;
        var card = find();
        if (card is null) Turn(Whole);
        for (int turns = 0; turns < 20 && (card ??= find()) is null; turns++) Turn(-2);
        return card;
    }

    void GoToTab(QVTabMenuItemType type)
    {
        if (Phone?.Object.GetAllBelow<QVPfUITabMenuItem>().FirstOrDefault(tab => tab.TabMenuItemType == type) is { } tab) Click(tab.Object);
        Wait(0.5f);
    }

    static QVPfUIOrderAppStoreInventoryItem? CardOf(QVEntityTypeContainer goods) =>
        Phone?.Object.GetAllBelow<QVPfUIOrderAppStoreInventoryItem>().FirstOrDefault(card =>
            card._iconItem!.Sprite == Design.EntityWrapper.IconOf(goods) && IsInReach(card._btnAddToCart!.Object));

    /// <summary>On the screen, and nothing lies over it.</summary>
    static bool IsInReach(SceneObject button) => button.IsActive && Pointing.TopAt(MiddleOf(button))?.IsWithin(button) == true;
}
