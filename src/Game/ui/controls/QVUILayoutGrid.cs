/*
 * Lays out children in lines from left to right and top to bottom, each in a cell of the same
 * size. RefreshLayout counts the children that take part, works out the size of the block and its
 * upper left corner from the alignment, and then places the cells. It runs by itself at most once,
 * in the first frame; after children are added, removed or switched, the owner has to call it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Places its active children in lines of equal cells. Its owner sizes the frame round them afterwards.</summary>
public sealed partial class QVUILayoutGrid : Component
{
    public enum _QVLayoutVerticalAlign { Top = 0, Center = 1, Bottom = 2 }
    public enum _QVLayoutHorizontalAlign { Left = 0, Center = 1, Right = 2 }

    public _QVLayoutVerticalAlign _verticalAlignment;
    public _QVLayoutHorizontalAlign _horizontalAlignment = _QVLayoutHorizontalAlign.Center;
    public int _countPerLine = 6;
    public Vector2 _sizeOfItem = new(128);
    public float _marginLeft, _marginRight, _marginTop, _marginBottom, _gapX = 16, _gapY = 16;
    public bool _layoutAtStart = true;

    Vector2 _layoutSize;

    protected override void OnFirstFrame()
    {
        if (_layoutAtStart) RefreshLayout();
    }

    public void RefreshLayout()
    {
        // At least one per line, since the count is divided by it below.
        int count = 0, perLine = Math.Max(_countPerLine, 1);
        foreach (var child in Object.Children)
            if (_Takes(child)) count++;
        if (count == 0) return;

        // With 6 per line, 6 children make (6 - 1) / 6 + 1 = 1 line and 7 make 2; fewer than 6
        // narrow the block to their own number.
        int columns = Math.Min(count, perLine), lines = (count - 1) / perLine + 1;
        var step = _sizeOfItem + new Vector2(_gapX, _gapY);
        // The last cell has no gap after it: 6 cells of 128 with gaps of 16 take 6 * 144 - 16 =
        // 848, before margins.
        _layoutSize = step * new Vector2(columns, lines) - new Vector2(_gapX, _gapY) + new Vector2(_marginLeft + _marginRight, _marginTop + _marginBottom);
        var own = Object.Rectangle!;
        float x = _horizontalAlignment switch
        {
            _QVLayoutHorizontalAlign.Left => _marginLeft - own.Size.X / 2,
            _QVLayoutHorizontalAlign.Right => own.Size.X - _layoutSize.X - _marginRight,
            _ => -_layoutSize.X / 2,
        };
        float y = _verticalAlignment switch
        {
            _QVLayoutVerticalAlign.Top => _layoutSize.Y - _marginTop,
            _QVLayoutVerticalAlign.Center => _layoutSize.Y / 2,
            _ => _marginBottom,
        };
        int i = 0;
        foreach (var child in Object.Children)
        {
            if (!_Takes(child)) continue;
            var area = child.Rectangle!;
            // They hang on the grid's own point, so that they stay when its owner changes the size.
            (area.AnchorLow, area.AnchorHigh, area.Pivot, area.SizeDelta) = (own.Pivot, own.Pivot, Look.Middle, _sizeOfItem);
            // The corner is moved by half a cell right and down because children are placed by
            // their middle. With 6 per line, i = 7 lands in the second column of the second line.
            area.Offset = new Vector2(x, y) + new Vector2(i % perLine, -(i / perLine)) * step + _sizeOfItem * new Vector2(0.5f, -0.5f);
            i++;
        }
    }

    /// <summary>
    /// A child without a rectangle fails this pattern too, which is what lets RefreshLayout use the
    /// rectangle unchecked. Both loops must ask the same question, or the block would not fit its
    /// cells.
    /// </summary>
    static bool _Takes(SceneObject child) => child is { IsSwitchedOn: true, Rectangle.IgnoresLayout: false };
}
