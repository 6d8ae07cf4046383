namespace Game;

public sealed partial class QVPfUIActionMenusForProcessingQueueItem
{
    public QVEntityTypeContainer EntityType => _shown.EntityType;
}
