using System.Numerics;

namespace Game;

using Picture = QVPfUIActionMenusForProcessingGhostForAnimation;

/// <summary>Remembers what was where in a row of slots, so that whatever has changed its slot can glide to the new one.</summary>
sealed class SlotMoves
{
    readonly List<(ulong ID, Vector3 Place, Vector2 Size)> _before = [];

    public void Clear() => _before.Clear();

    /// <summary>The next slot of the row, before the change.</summary>
    public void Note(ulong id, Picture picture) => _before.Add((id, picture.Position, picture.Size));

    /// <summary>The slot shows this thing now.</summary>
    public void Glide(int slot, ulong id, Picture picture, float seconds)
    {
        int from = id == 0 ? -1 : _before.FindIndex(one => one.ID == id);
        if (from >= 0 && from != slot) picture.DO_MoveAndResize(_before[from].Place, _before[from].Size, seconds);
    }
}
