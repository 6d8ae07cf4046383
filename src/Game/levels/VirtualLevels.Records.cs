/*
 * Keeps two records of the virtual levels in files: the order of the real levels and the player's
 * progress through it. FileArchiveBase supplies the loading, saving and clearing that the
 * overrides here fill in. Each record begins with a signature, followed by bare values that only
 * their position tells apart. Reading and writing must therefore keep the same sequence, and a
 * changed sequence would misread files saved before.
 */
namespace Game;

public sealed partial class VirtualLevels
{
    /// <summary>Which real levels come one after another.</summary>
    public sealed class ArchiveVirtualLevelOrder : FileArchiveBase
    {
        /// <summary>
        /// Written first and checked on loading; a header that doesn't match ends _OnLoad with
        /// false before any field is changed.
        /// </summary>
        const int Signature = 0x4829ca3a;

        public readonly List<int> realLevelIndexOrder = [];
        /// <summary>How many levels there were when the order was made.</summary>
        public int totalUsedRealLevelCount;

        /// <summary>
        /// Opens the protected clearing to the code that makes a new order.
        /// </summary>
        public void Clear() => _OnClear();

        protected override void _OnClear()
        {
            base._OnClear();
            totalUsedRealLevelCount = 0;
            realLevelIndexOrder.Clear();
        }

        protected override bool _OnLoad(BinaryReader reader)
        {
            if (!reader.HasHeader(Signature)) return false;
            totalUsedRealLevelCount = reader.ReadInt32();
            // Each entry is one int, just as _OnSave writes it.
            reader.ReadAll(realLevelIndexOrder, static reader => reader.ReadInt32());
            return true;
        }

        protected override void _OnSave(BinaryWriter writer)
        {
            writer.WriteHeader(Signature);
            writer.Write(totalUsedRealLevelCount);
            writer.WriteAll(realLevelIndexOrder, static (writer, level) => writer.Write(level));
        }
    }

    /// <summary>What the player has cleared and where in the order he stands.</summary>
    public sealed partial class ArchiveVirtualLevelStatus : FileArchiveBase
    {
        const int Signature = 0x329de4f1;

        /// <summary>
        /// Index 0 is a real level, so -1 stands for nothing cleared yet. The place in the order
        /// starts at 0, its first entry.
        /// </summary>
        public int lastClearedRealLevelIndex = -1, lastClearedVirtualLevelIndex = -1, currentIndexInLevelOrder;
        public int lastClearedBonusRealLevelIndex = -1, levelClearCountAfterLastBonusLevel;
        /// <summary>
        /// Read and written back unchanged, which holds their three places at the end of the
        /// record.
        /// </summary>
        int _reserved1, _reserved2, _reserved3;

        protected override void _OnClear()
        {
            base._OnClear();
            (lastClearedRealLevelIndex, lastClearedVirtualLevelIndex, currentIndexInLevelOrder) = (-1, -1, 0);
            (lastClearedBonusRealLevelIndex, levelClearCountAfterLastBonusLevel) = (-1, 0);
        }

        protected override bool _OnLoad(BinaryReader reader)
        {
            if (!reader.HasHeader(Signature)) return false;
            (lastClearedRealLevelIndex, lastClearedVirtualLevelIndex, currentIndexInLevelOrder) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
            (lastClearedBonusRealLevelIndex, levelClearCountAfterLastBonusLevel) = (reader.ReadInt32(), reader.ReadInt32());
            (_reserved1, _reserved2, _reserved3) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
            return true;
        }

        protected override void _OnSave(BinaryWriter writer)
        {
            writer.WriteHeader(Signature);
            // The same sequence as in _OnLoad: eight ints, 32 bytes after the header.
            foreach (int value in (ReadOnlySpan<int>)[lastClearedRealLevelIndex, lastClearedVirtualLevelIndex, currentIndexInLevelOrder,
                lastClearedBonusRealLevelIndex, levelClearCountAfterLastBonusLevel, _reserved1, _reserved2, _reserved3]) writer.Write(value);
        }
    }
}
