using System.Numerics;
using Engine;

namespace Game;

/// <summary>Places its active children in lines of equal cells. Its owner sizes the frame round them afterwards.</summary>
public sealed class QVUILayoutGrid : Component
{
    public enum _QVLayoutVerticalAlign { Top = 0, Center = 1, Bottom = 2 }
    public enum _QVLayoutHorizontalAlign { Left = 0, Center = 1, Right = 2 }

    public _QVLayoutVerticalAlign _verticalAlignment;
    public _QVLayoutHorizontalAlign _horizontalAlignment = _QVLayoutHorizontalAlign.Center;
    public int _countPerLine = 6;
    public Vector2 _sizeOfItem = new(128);
    public float _marginLeft, _marginRight, _marginTop, _marginBottom, _gapX = 16, _gapY = 16;
    public bool _layoutAtStart = true;

    public void RefreshLayout() { }
    public Vector2 GetLayoutSize() => Vector2.Zero;
}
