namespace Game;

public static partial class QVRewardElement
{
    public static string NameOfRewardType(QVRewardADType type) => "";
}
