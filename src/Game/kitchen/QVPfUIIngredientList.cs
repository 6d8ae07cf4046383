using System.Numerics;
using Engine;

namespace Game;

/// <summary>What a dish needs, beside its picture.</summary>
public sealed class QVPfUIIngredientList : QVObjectPoolItemBase
{
    // To the edges of the screen.
    const float _margin = 16;

    public SceneObject? _pivotMove;
    public QVLocalizeWithParam? _textTargetName;
    /// <summary>Where the rows hang; the panel is as high as they are.</summary>
    public SceneObject? _parentRows;

    readonly List<QVPfUIIngredientListItem> _rows = [];

    public void SetListItems(QVEntityTypeContainer targetEntity, IReadOnlyList<QVDataTypeIngredientType> ingredientsForTarget)
    {
        _textTargetName!.Term = QVLocaleHandler.KeyOfEntityType(targetEntity);
        while (_rows.Count < ingredientsForTarget.Count)
            _rows.Add(SceneObject.Build("Ingredient", _parentRows, Screens.IngredientRow).Get<QVPfUIIngredientListItem>()!);
        for (int i = 0; i < _rows.Count; i++)
        {
            _rows[i].Object.SetActive(i < ingredientsForTarget.Count);
            if (i < ingredientsForTarget.Count) _rows[i].SetIngredientInfo(ingredientsForTarget[i]);
        }
    }

    /// <summary>Stands over a place of the screen, and always within it.</summary>
    public void SetPositionInCanvas(Vector3 position)
    {
        var panel = _pivotMove!.Rectangle!;
        float half = panel.Size.X / 2 + _margin;
        float top = Screen.Height - panel.Size.Y - _margin;
        _pivotMove.Position = new(Math.Clamp(position.X, half, Screen.Width - half), MathF.Min(position.Y, top), 0);
        _pivotMove.ScaleTo(1, 0.12f).From(0.9f);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => Tweens.StopOf(_pivotMove!);
}
