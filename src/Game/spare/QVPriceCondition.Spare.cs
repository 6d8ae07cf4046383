namespace Game;

public sealed partial class QVPriceCondition
{
    public void Reset() => CopyFrom(null);
    public bool Util_HasPrice() => IsValid();
}
