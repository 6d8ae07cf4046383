namespace Game;

/// <summary>Lays an egg every half minute.</summary>
public sealed class QVPfFarmSourceAnimalChicken : QVPfFarmSourceAnimalBase
{
    /// <summary>Seconds.</summary>
    public float _layEggInterval = 30;
    public float _elapsedFromLastEggLaid;

    public override void Cleanup()
    {
        base.Cleanup();
        _elapsedFromLastEggLaid = 0;
    }
}
