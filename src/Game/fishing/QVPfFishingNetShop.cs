namespace Game;

public sealed class QVPfFishingNetShop : QVPfEntityBase
{
    public void SetUnlocked(bool isUnlocked) { }
}
