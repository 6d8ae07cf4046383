namespace Game;

/// <summary>Gives nothing while it lives.</summary>
public sealed class QVPfFarmSourceAnimalPig : QVPfFarmSourceAnimalBase
{
    protected override bool _HasGivenAll(QVPfFarmFieldBase field) => true;
}
