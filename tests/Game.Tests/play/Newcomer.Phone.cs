using System.Numerics;
using Engine;

namespace Game.Tests;

sealed partial class Newcomer
{
    static QVPfUIOrderApp? Phone => Scenes.Find<QVPfUIOrderApp>();

    /// <summary>Takes the phone out and does what the hand in it shows, one step at a time.</summary>
    void FollowTheHand()
    {
        if (Scenes.Find<QVPfUITutorialMenuButton>() is not null)
        {
            Click(new Vector2(960, 540));
            Wait(2);
            return;
        }
        if (Phone is null)
        {
            Leave();
            Key("Tab");
            Wait(1);
        }
        if (Scenes.Find<QVPfUITutorialDrag>() is not null) Drag(Scenes.FindNamed("_tutorialDragFrom")!, Scenes.FindNamed("_tutorialDragTo")!);
        Wait(0.5f);
        if (Scenes.Find<QVPfUIHandClick>() is { } hand) Click(new Vector2(hand.Position.X, hand.Position.Y));
        Wait(1);
    }

    void PutPhoneAway()
    {
        if (Phone is null) return;
        Key("Escape");
        Wait(1);
    }
}
