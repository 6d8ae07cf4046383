using Engine;

namespace Game;

public sealed class QVPfUIQueryFarmFieldToInstallItem : Component
{
    public Action<QVEntityTypeContainer>? OnFarmFieldButtonClicked { get; set; }

    public void SetFarmFieldType(QVEntityTypeContainer type) { }
}
