namespace Game;

public sealed class QVPfCounterFront : QVPfCounterBase;
