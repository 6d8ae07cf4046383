namespace Game;

/// <summary>Opens its lid for who aims at it and for what is thrown in.</summary>
public sealed class QVPfTrashCan : QVPfTrashCanBase
{
    public void ThrowEntity(QVPfEntityBase? trash) { }
}
