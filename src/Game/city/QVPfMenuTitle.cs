using System.Numerics;
using Engine;

namespace Game;

/// <summary>The menu board. A tag for each dish hangs on it.</summary>
public sealed class QVPfMenuTitle : QVPfEntityBase
{
    static readonly ActionMenus setPrice = [(QVActionMenuType.QVType.MenuTag_SetPrice, QVActionMenuTypeParam.None)];

    public GridLayout? _tags;

    SceneObject _IndicatorPoint => field ??= Object.Part("_indicatorPoint") ?? Object;

    public override SceneObject GetIndicatorPoint() => _IndicatorPoint;
    public override QVDirectionType.QVDirection GetIndicatorDirection() => QVDirectionType.QVDirection.Up;

    /// <summary>Also with full hands.</summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) => setPrice;

    /// <summary>Few tags are large; of many, more stand in a row.</summary>
    public void FitTags(int count)
    {
        if (_tags?.Object.Rectangle is not { } board) return;
        int columns = count switch { <= 6 => 2, <= 15 => 3, _ => 4 };
        float width = (board.Size.X + _tags.Gap.X) / columns - _tags.Gap.X;
        (_tags.Columns, _tags.Cell) = (columns, new Vector2(width, width * 0.55f));
        board.Refresh();
    }
}
