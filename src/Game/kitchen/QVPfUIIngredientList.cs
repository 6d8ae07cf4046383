using System.Numerics;

namespace Game;

/// <summary>What a dish needs, beside its picture.</summary>
public sealed class QVPfUIIngredientList : QVObjectPoolItemBase
{
    public void SetListItems(QVEntityTypeContainer targetEntity, IReadOnlyList<QVDataTypeIngredientType> ingredientsForTarget) { }
    public void SetPositionInCanvas(Vector3 position) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
