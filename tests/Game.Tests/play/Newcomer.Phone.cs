using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The phone.</summary>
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

    void PutPhoneAway()
    {
        if (Phone is null) return;
        Key("Escape");
        Wait(1);
    }

    /// <summary>More of what he had already.</summary>
    bool Order(QVEntityTypeContainer goods)
    {
        return false;
    }
}
