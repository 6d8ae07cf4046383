using Engine;

namespace Game;

public sealed class QVPfUIQueryEntityToChangeItem : Component
{
    public Action<QVEntityTypeContainer>? OnEntityButtonClicked { get; set; }

    public void SetEntityType(QVEntityTypeContainer type) { }
}
