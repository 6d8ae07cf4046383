namespace Game;

/// <summary>Tells what a field is meant for.</summary>
public sealed class QVPfFarmFieldSourceSign : QVPfInteractableObjectBase
{
    public QVPfFarmFieldBase? ParentFarmFieldRef;
}
