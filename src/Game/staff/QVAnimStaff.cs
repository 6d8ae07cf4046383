/*
 * Translates a QVNPCAnimType into parameters of the animator on the same object. Lasting poses are
 * numbers that stay until another is set, one for the body and one for the upper body. Single
 * actions are triggers, and the body's number goes back to 0 before them. Without an animator the
 * calls do nothing.
 */
using Engine;

namespace Game;

/// <summary>Plays what is asked of a staff member's body.</summary>
public sealed class QVAnimStaff : Component
{
    /// <summary>
    /// Two separate parameters, so that he can walk with a box: Staff_Walk sets the first to 2 and
    /// leaves the second at 11.
    /// </summary>
    const string Value = "AnimValue", Upper = "AnimUpperValue";

    // They stop working at the same moment, and must not breathe in step ever after.
    const float SlowestBreath = 0.8f, FastestBreath = 1.15f;

    /// <summary>
    /// Looked up at first use and then kept. While none is found the field stays null, so the next
    /// use looks again.
    /// </summary>
    Animator? _Animator => field ??= Object.Get<Animator>();

    /// <summary>
    /// Drawn anew each time the component is enabled, so somebody who is switched off and on again
    /// gets another breath.
    /// </summary>
    protected override void OnEnable() => _Animator?.SetFloat("Breath", RandomGenerator.Instance.GetRange(SlowestBreath, FastestBreath));

    public void InvokeAnim(QVNPCAnimType type)
    {
        // There is no default: a type that is not listed leaves the parameters as they are.
        switch (type)
        {
            case QVNPCAnimType.Staff_IdleNormal: _Play(Value, 1); break;
            case QVNPCAnimType.Staff_Walk: _Play(Value, 2); break;
            case QVNPCAnimType.Staff_Common_IdleReadyToHire: _Play(Value, 101); break;
            case QVNPCAnimType.Staff_Farmer_PlaceFarmSource: _Play(Value, 201); break;
            case QVNPCAnimType.Staff_Chef_Work: _Play(Value, 401); break;
            case QVNPCAnimType.Staff_Fisher_Cast: _Play(Value, 601); break;
            case QVNPCAnimType.Staff_Fisher_CastIdle: _Play(Value, 602); break;
            case QVNPCAnimType.Staff_Fisher_Reel: _Play(Value, 603); break;
            case QVNPCAnimType.Staff_Fisher_ReelIdle: _Play(Value, 604); break;
            case QVNPCAnimType.Staff_Server_Work: _Play(Value, 801); break;
            case QVNPCAnimType.Staff_Farmer_Watering: _PlayOnce("Trigger_Watering"); break;
            case QVNPCAnimType.Staff_Farmer_Harvest: _PlayOnce("Trigger_Harvest"); break;
            case QVNPCAnimType.Staff_Farmer_RemoveWithered: _PlayOnce("Trigger_RemoveWithered"); break;
            case QVNPCAnimType.Staff_Cashier_Checkout: _PlayOnce("Trigger_Checkout"); break;
            case QVNPCAnimType.Staff_Cleaner_CleaningTable: _PlayOnce("Trigger_Cleaning"); break;
            case QVNPCAnimType.Staff_RanchKeeper_Milking: _PlayOnce("Trigger_Milking"); break;
            case QVNPCAnimType.Staff_RanchKeeper_Feeding: _PlayOnce("Trigger_Feeding"); break;
            // Body poses do not touch the upper one, so a held box or tray ends only with this
            // type or another upper one.
            case QVNPCAnimType.Staff_Upper_None: _Play(Upper, 0); break;
            case QVNPCAnimType.Staff_Upper_Holding_Box: _Play(Upper, 11); break;
            case QVNPCAnimType.Staff_Upper_Holding_Tray: _Play(Upper, 12); break;
        }
    }

    /// <summary>With the head alone, whatever the body does.</summary>
    public void Nod() => _Animator?.SetTrigger("Trigger_Nod");

    /// <summary>All work is as fast as cooking.</summary>
    public void AnimSetSpeed(QVNPCAnimType animType, float speed)
    {
        // The speed is passed on for Staff_Chef_Work alone; for other types the call changes
        // nothing.
        if (animType == QVNPCAnimType.Staff_Chef_Work) _Animator?.SetFloat("AnimSpeedCooking", speed);
    }

    void _Play(string parameter, int value) => _Animator?.SetInteger(parameter, value);

    void _PlayOnce(string trigger)
    {
        // Otherwise the last pose, such as 2 for walking, would still be set when the action is
        // over. Whoever wants a lasting pose afterwards has to ask for it again.
        _Play(Value, 0);
        _Animator?.SetTrigger(trigger);
    }
}
