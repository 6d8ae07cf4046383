namespace Game;

public static class QVRarityType
{
    public enum QVRarity { None = 0, Common = 101, Rare = 102, Epic = 103, Random = 999999 }
}
