using System.Numerics;

namespace Game;

/// <summary>Water, feed and fertiliser.</summary>
public partial class QVPfFarmFieldBase
{
    public virtual bool Feed_CanReceive(QVFeedType.QVType feedType) => true;
    public float Feed_GetCurrentAmount() => 0;
    public void Feed_SetCurrentAmount(float feedAmount, bool withEffect, QVWorkedByType workedBy) { }
    public QVPfFarmFeedBinBase? Feed_GetFeedBinRef() => null;
    public QVInteractableType.QVType Feed_GetFeedBinType() =>
        Feed_GetFeedBinRef()?.EntityType.InteractableType ?? QVInteractableType.QVType.None;
    public virtual void ShowVisual_Feeding(Vector3 posFrom, Quaternion rotFrom, QVWorkedByType workedBy) { }

    public virtual bool Fertilizer_CanApply() => true;
    /// <summary>Seconds of the player's clock.</summary>
    public float Fertilizer_GetCurrentRemainedSecondsInWorldTime() => 0;
    public void Fertilizer_SetCurrentRemainedSecondsInWorldTime(float seconds) { }
}
