/*
 * Turns a QVNPCAnimType into parameters of the Animator on the same object. Lasting poses are
 * numbers in AnimValue, what the upper body does is a number in AnimUpperValue, and sitting down
 * and the payment verdicts are triggers. The numbers and trigger names must match those that the
 * animator's own states expect.
 */
using Engine;

namespace Game;

/// <summary>Plays what is asked of a customer's body.</summary>
public sealed partial class QVAnimCustomer : Component
{
    const string Value = "AnimValue", Upper = "AnimUpperValue";
    static readonly string[] payments = ["TriggerPaymentFail", "TriggerPaymentSuccess", "TriggerPaymentSuccessWithJoy"];

    /// <summary>
    /// Looked up at first use and then kept; as long as none is found, each call looks again and
    /// plays nothing.
    /// </summary>
    Animator? _Animator => field ??= Object.Get<Animator>();

    public void InvokeAnim(QVNPCAnimType type)
    {
        switch (type)
        {
            case QVNPCAnimType.Customer_IdleNormal: _Play(Value, 1); break;
            case QVNPCAnimType.Customer_Walk: _Play(Value, 2); break;
            case QVNPCAnimType.Customer_IdleSitDown: _PlayOnce("TriggerSitDown"); break;
            case QVNPCAnimType.Customer_StandUp: _Play(Value, 5); break;
            case QVNPCAnimType.Customer_PassOverCheckout: _Play(Value, 6); break;
            case QVNPCAnimType.Customer_PassOverCheckout_End: _Play(Value, 7); break;
            case QVNPCAnimType.Customer_PickUpHigh: _Play(Value, 11); break;
            case QVNPCAnimType.Customer_PickUpMiddle: _Play(Value, 12); break;
            case QVNPCAnimType.Customer_PickUpLow: _Play(Value, 13); break;
            case QVNPCAnimType.Customer_WaitMenu_Idle1: _Play(Value, 31); break;
            case QVNPCAnimType.Customer_WaitMenu_Idle2: _Play(Value, 32); break;
            case QVNPCAnimType.Customer_WaitMenu_Idle3: _Play(Value, 33); break;
            case QVNPCAnimType.Customer_WaitMenu_Idle4: _Play(Value, 34); break;
            case QVNPCAnimType.Customer_Payment_Fail: _PlayPayment(payments[0]); break;
            case QVNPCAnimType.Customer_Payment_Success: _PlayPayment(payments[1]); break;
            case QVNPCAnimType.Customer_Payment_Success_With_Joy: _PlayPayment(payments[2]); break;
            // The upper body has its own parameter, so a customer can walk and hold something at
            // once: neither call touches the other's number.
            case QVNPCAnimType.Customer_Upper_None: _Play(Upper, 0); break;
            case QVNPCAnimType.Customer_Upper_Holding: _Play(Upper, 1); break;
            case QVNPCAnimType.Customer_Upper_Eating: _Play(Upper, 11); break;
            case QVNPCAnimType.Customer_Upper_Drinking: _Play(Upper, 12); break;
        }
    }

    void _Play(string parameter, int value) => _Animator?.SetInteger(parameter, value);

    void _PlayOnce(string trigger)
    {
        // No pose above uses 0, so the number of the last pose no longer stands beside the
        // trigger.
        _Play(Value, 0);
        _Animator?.SetTrigger(trigger);
    }

    /// <summary>Only the last verdict counts.</summary>
    void _PlayPayment(string trigger)
    {
        // Clears all three, so a fail followed at once by a success leaves only
        // TriggerPaymentSuccess set.
        foreach (string other in payments) _Animator?.ResetTrigger(other);
        _PlayOnce(trigger);
    }
}
