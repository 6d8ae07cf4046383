namespace Game;

/// <summary>A cell of a level's grid.</summary>
public readonly record struct QVCellIndex(int x, int y)
{
    public bool IsValid() => x >= 0 && y >= 0;
    public override string ToString() => $"({x},{y})";
}
