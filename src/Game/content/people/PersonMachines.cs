/*
 * Builds the two state machines that turn numbers and triggers into movement, one for customers
 * and one for staff. Each has a base layer for the whole body, steered mostly by AnimValue, then
 * further layers that let the arms, face or head do something else meanwhile. In those, the state
 * that plays null is the one with no clip of its own. The masks and the list of pastimes are
 * static fields that the builders read, so they have to be filled before the machines are built.
 */
using Engine;
using static Game.PersonClips;

namespace Game;

/// <summary>Which movement follows which request, by the numbers and triggers that the drivers of customers and staff set.</summary>
static class PersonMachines
{
    /// <summary>
    /// Value picks the state of the base layer and Upper that of the masked ones, so a person can
    /// walk (2) and hold something at the same time.
    /// </summary>
    const string Value = "AnimValue", Upper = "AnimUpperValue";

    /// <summary>0 is content, 1 is disappointed.</summary>
    public const string Mood = "Mood";

    /// <summary>0, or the place of one of these, counted from 1.</summary>
    public const string Pastime = "Pastime";
    /// <summary>
    /// The order is part of the contract: BuildStaff numbers these by position, so Watch is 1, Yawn
    /// 2 and Curious 3. Moving one changes what a number already set by a driver plays.
    /// </summary>
    public static readonly AnimationClip[] Pastimes = [Watch, Yawn, Curious];

    /// <summary>
    /// The masks for arms, mood and face cover a run of joint numbers, so they hold only while
    /// PersonJoint keeps those joints next to each other.
    /// </summary>
    static readonly float[] head = Mask(PersonJoint.Head, PersonJoint.Head);
    static readonly float[] arms = Mask(PersonJoint.LeftArm, PersonJoint.RightHand);
    static readonly float[] mood = Mask(PersonJoint.Eyes, PersonJoint.OpenMouth);
    static readonly float[] face = Mask(PersonJoint.Eyes, PersonJoint.OpenMouth, PersonJoint.Head);

    /// <summary>
    /// Static fields are set in the order they are written. Above the masks or Pastimes, these
    /// would be built from null arrays.
    /// </summary>
    public static readonly AnimationMachine Customer = BuildCustomer(), Staff = BuildStaff();

    /// <summary>
    /// Gives 1 to the joints from first to last, both included, and to one more if it is not
    /// negative; the others stay 0.
    /// </summary>
    static float[] Mask(int first, int last, int also = -1)
    {
        // OpenMouth is the highest joint number that fits; a range past it throws.
        var mask = new float[PersonJoint.OpenMouth + 1];
        mask.AsSpan(first..(last + 1)).Fill(1);
        if (also >= 0) mask[also] = 1;
        return mask;
    }

    static AnimationMachine BuildCustomer()
    {
        // Offered has no number or trigger of its own here: PassOver leads to it by name, as
        // SitDown leads to Sitting.
        var machine = new AnimationMachine();
        machine.AddLayer()
            .Play(Idle, fade: 0.25f).When(Value, 1)
            .Blend("Walk", "Speed", Walks).Paced("Pace").When(Value, 2)
            .Play(Sitting).When(Value, 3)
            .Play(StandUp, fade: 0.1f).When(Value, 5)
            .Play(Offered)
            .Play(PassOver, fade: 0.1f).When(Value, 6).Then(Offered.Name)
            .Play(PassOverEnd, fade: 0.1f).When(Value, 7)
            .Play(PickUpHigh).When(Value, 11)
            .Play(PickUpMiddle).When(Value, 12)
            .Play(PickUpLow).When(Value, 13)
            .Play(Watch, fade: 0.3f).When(Value, 31)
            .Play(Yawn, fade: 0.3f).When(Value, 32)
            .Play(Curious, fade: 0.3f).When(Value, 33)
            .Play(Dance, fade: 0.3f).When(Value, 34)
            .Play(SitDown, fade: 0.1f).On("TriggerSitDown").Then(Sitting.Name)
            .Play(Pleased).On("TriggerPaymentSuccess")
            .Play(Annoyed).On("TriggerPaymentFail")
            .Play(Joy).On("TriggerPaymentSuccessWithJoy")
            .Play(Kiosk).On("TriggerKioskCheckout");
        // The arms first, then the face of those who eat.
        machine.AddLayer(arms)
            .Play(null, fade: 0.3f)
            .When(Upper, 0)
            .Play(HoldTray, fade: 0.3f)
            .When(Upper, 1)
            .Play(Eating, fade: 0.4f)
            .When(Upper, 11)
            .Play(Drinking, fade: 0.4f)
            .When(Upper, 12);
        machine.AddLayer(mood)
            .Play(null, fade: 0.2f)
            .When(Mood, 0)
            .Play(Sorry, fade: 0.2f)
            .When(Mood, 1);
        // Covers the joints of the mood layer and the head as well. Holding a tray (1) concerns
        // the arms only, so here it shares the null state with 0.
        machine.AddLayer(face)
            .Play(null, fade: 0.3f)
            .When(Upper, 0)
            .When(Upper, 1)
            .Play(Eating, fade: 0.4f)
            .When(Upper, 11)
            .Play(Drinking, fade: 0.4f)
            .When(Upper, 12);
        return machine;
    }

    static AnimationMachine BuildStaff()
    {
        // Both are paces of clips below, so the clips have a pace of one before any driver sets
        // them.
        var machine = new AnimationMachine().StartAtOne("AnimSpeedCooking").StartAtOne("Breath");
        machine.AddLayer()
            .Play(Idle, fade: 0.25f).Paced("Breath").When(Value, 1)
            .Blend("Walk", "Speed", Walks).Paced("Pace").When(Value, 2)
            .Play(ReadyToHire).When(Value, 101)
            .Play(Plant).Paced("AnimSpeedCooking").When(Value, 201)
            .Play(Cook, fade: 0.3f).Paced("AnimSpeedCooking").When(Value, 401)
            .Play(CastIdle, fade: 0.3f).Paced("AnimSpeedCooking").When(Value, 602)
            .Play(Cast, fade: 0.3f).Paced("AnimSpeedCooking").When(Value, 601).Then(CastIdle.Name)
            .Play(Reel, fade: 0.3f).Paced("AnimSpeedCooking").When(Value, 603)
            .Play(ReelIdle, fade: 0.4f).Paced("AnimSpeedCooking").When(Value, 604)
            .Play(Serve, fade: 0.3f).Paced("AnimSpeedCooking").When(Value, 801)
            .Play(Water).Paced("AnimSpeedCooking").On("Trigger_Watering")
            .Play(Milk).Paced("AnimSpeedCooking").On("Trigger_Milking")
            .Play(Dig).Paced("AnimSpeedCooking").On("Trigger_RemoveWithered")
            .Play(Harvest).Paced("AnimSpeedCooking").On("Trigger_Harvest")
            .Play(Feed).Paced("AnimSpeedCooking").On("Trigger_Feeding")
            .Play(Checkout).Paced("AnimSpeedCooking").On("Trigger_Checkout")
            .Play(Wipe).Paced("AnimSpeedCooking").On("Trigger_Cleaning");
        // The numbers differ from those of customers: 11 is a box here but eating there, and a
        // tray is 12 here but 1 there.
        machine.AddLayer(arms)
            .Play(null, fade: 0.3f)
            .When(Upper, 0)
            .When("Waits", 0)
            .Play(FoldHands, fade: 0.6f)
            .When("Waits", 1)
            .Play(HoldBox, fade: 0.3f)
            .When(Upper, 11)
            .Play(HoldTray, fade: 0.3f)
            .When(Upper, 12);
        // Without a mask, as a pastime moves the whole body.
        var pastime = machine.AddLayer().Play(null, fade: 0.5f).When(Pastime, 0);
        foreach (var (i, clip) in Pastimes.Index()) pastime.Play(clip, fade: 0.5f).When(Pastime, i + 1);
        machine.AddLayer(head)
            .Play(null, fade: 0.2f)
            .Play(Nod, fade: 0.1f).On("Trigger_Nod");
        return machine;
    }
}
