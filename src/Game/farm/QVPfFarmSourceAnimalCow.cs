using Engine;

namespace Game;

/// <summary>Gives some pails of milk and then rests for a while.</summary>
public sealed class QVPfFarmSourceAnimalCow : QVPfFarmSourceAnimalBase
{
    public bool CanMilk() => false;
    /// <summary>Seconds.</summary>
    public float GetRemainedTimeToNextMilk() => 0;
    public void SnapLastMilkTime() { }
    /// <summary>The pail is full and goes to the field's basket.</summary>
    public bool OnMilked(QVPfFarmMilkBasket? milkBasket, QVWorkedByType workedBy) => false;
    public void ShowVisualEffect_Milking(QVWorkedByType workedBy) { }
    public SceneObject GetMilkBasetPoint() => Object;
}
