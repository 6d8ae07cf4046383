/*
 * Reads and edits the steps in _frame; each edit builds a new array and leaves the old one
 * unchanged.
 */
namespace Game;

public abstract partial class KeyframeAnimator<TKey>
{
    /// <summary>None before it has begun.</summary>
    protected TKey? CurrentFrame => (uint)_walk.Index < _frame.Length ? _frame[_walk.Index] : null;

    public int GetFrameCount() => _frame.Length;
    /// <summary>
    /// An index out of range gives the default value.
    /// </summary>
    public TKey GetFrame(int index) => _frame.ElementAtOrDefault(index);
    public void ClearFrames() => _frame = [];
    public void AddFrame(TKey key) => _frame = [.. _frame, key];

    public bool RemoveFrameKey(int index)
    {
        // As uint, -1 becomes huge, so one comparison covers both ends.
        if ((uint)index >= _frame.Length) return false;
        _frame = [.. _frame[..index], .. _frame[(index + 1)..]];
        return true;
    }
}
