namespace Game;

/// <summary>The business level from which something can be had.</summary>
[System.Text.Json.Serialization.JsonConverter(typeof(DesignText.LevelNumber))]
public sealed class QVUnlockCondition(int unlockBusinessLevel = 0)
{
    public int UnlockBusinessLevel = unlockBusinessLevel;

    public bool IsUnlocked(int currentBusinessLevel) => currentBusinessLevel >= UnlockBusinessLevel;
}
