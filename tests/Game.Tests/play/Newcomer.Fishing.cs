using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game.Tests;

/// <summary>Patience.</summary>
sealed partial class Newcomer
{
    /// <summary>Casts, and then pulls every now and then: one of the pulls meets the fish.</summary>
    bool Fish(QVPfFishingPointBase? spot)
    {
        // Where he stands already is taken, so nobody is sent there.
        if (Player.IsOccupyingSomething() && at is QVPfFishingPointBase mine) spot = mine;
        if (!GoTo(spot, Act.Farm_FishingPoint_Occupy)) return false;
        Key("E");
        Wait(0.4f);
        return true;
    }
}
