/*
 * Lists the actions by number, the Customer ones from 1011 to 1304 and the Staff ones from 2011
 * up. There are no block marks and no helpers here, so code that needs the group of an action has
 * to know these ranges itself.
 */
namespace Game;

/// <summary>What a character can be asked to act.</summary>
public enum QVNPCAnimType
{
    /// <summary>
    /// An unset field holds 0, which is None. Customer_Upper_None (1201) and Staff_Upper_None
    /// (100001) are values of their own, so a comparison with None does not catch them.
    /// </summary>
    None = 0, Customer_IdleNormal = 1011, Customer_Walk = 1021, Customer_IdleSitDown = 1031, Customer_StandUp = 1040,
    Customer_PassOverCheckout = 1051, Customer_PassOverCheckout_End = 1052, Customer_PickUpHigh = 1061, Customer_PickUpMiddle = 1062,
    Customer_PickUpLow = 1063, Customer_Payment_Fail = 1071, Customer_Payment_Success = 1072, Customer_Payment_Success_With_Joy = 1073,
    Customer_Drive_Idle = 1101, Customer_Drive_WaitInLine = 1111, Customer_Drive_PassOver = 1121, Customer_Upper_None = 1201,
    Customer_Upper_Holding = 1211, Customer_Upper_Eating = 1221, Customer_Upper_Drinking = 1222, Customer_WaitMenu_Idle1 = 1301,
    Customer_WaitMenu_Idle2 = 1302, Customer_WaitMenu_Idle3 = 1303, Customer_WaitMenu_Idle4 = 1304, Staff_IdleNormal = 2011, Staff_Walk = 2012,
    Staff_Common_IdleReadyToHire = 3001, Staff_Farmer_PlaceFarmSource = 4001, Staff_Farmer_Watering = 4002, Staff_Farmer_Harvest = 4003,
    Staff_Farmer_RemoveWithered = 4004, Staff_Cashier_Checkout = 5001, Staff_Chef_Work = 6001, Staff_Cleaner_CleaningTable = 7001,
    Staff_Fisher_Cast = 8001, Staff_Fisher_CastIdle = 8002, Staff_Fisher_Reel = 8003, Staff_Fisher_ReelIdle = 8004, Staff_RanchKeeper_Milking = 9001,
    Staff_RanchKeeper_Feeding = 9002, Staff_Server_Work = 10001, Staff_Upper_None = 100001, Staff_Upper_Holding_Box = 100002,
    Staff_Upper_Holding_Tray = 100003,
}
