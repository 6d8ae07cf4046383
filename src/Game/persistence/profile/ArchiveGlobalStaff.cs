/*
 * Keeps hired people by id, and beside them, by kind of work, the upgrade level and two counters
 * of temporary hires. Both ways of hiring pass _CanHire, so an id has one hire at a time until
 * RemoveStaff frees it. Nothing here ends a temporary hire by itself: the start time and duration
 * are only stored and handed out. CandidateTypeToPurchase reads the same hires to choose which
 * kind to offer next, with the help of the design's limits and a score.
 */
namespace Game;

using Kind = QVStaffType.QVKind;
using Status = QVStaffType.QVHiringStatus;

/// <summary>The hired staff: who works for good, and who for a few hours of open store.</summary>
public sealed partial class ArchiveGlobalStaff : FileArchiveBase
{
    const int Signature = 0x000200A1;

    public sealed class QVStaffInfoData
    {
        /// <summary>
        /// Same value as the key in _retainedStaffs; both hiring methods set the two together.
        /// </summary>
        public ulong StaffID;
        public Kind StaffRole;
        public Status HiringStatus;
        /// <summary>
        /// Stays None for a permanent hire, since only HireStaffTemporarily sets it.
        /// </summary>
        public QVGameTimeData HiredStartGameTime = QVGameTimeData.None;
        /// <summary>Working seconds of a temporary hire; 0 for a permanent one.</summary>
        public float HiredDuration;

        internal static QVStaffInfoData _OnLoad(BinaryReader reader)
        {
            // Initializers run in the order written, so this is also the order of the bytes: id,
            // role, status.
            var staff = new QVStaffInfoData { StaffID = reader.ReadUInt64(), StaffRole = (Kind)reader.ReadInt32(), HiringStatus = (Status)reader.ReadInt32() };
            staff.HiredStartGameTime._OnLoad(reader);
            staff.HiredDuration = reader.ReadSingle();
            // Skips the level that _OnSave writes and the 5 reserved places after it: 1 + 5 = 6.
            reader.ReadReserved(6);
            return staff;
        }

        internal static void _OnSave(BinaryWriter writer, QVStaffInfoData staff)
        {
            writer.Write(staff.StaffID);
            writer.Write((int)staff.StaffRole);
            writer.Write((int)staff.HiringStatus);
            staff.HiredStartGameTime._OnSave(writer);
            writer.Write(staff.HiredDuration);
            // A level that nobody uses, always 1.
            writer.Write(1);
            writer.WriteReserved(5);
        }
    }

    readonly Dictionary<ulong, QVStaffInfoData> _retainedStaffs = [];
    /// <summary>
    /// The two counters only grow while playing: RemoveStaff does not lower them, so they tell how
    /// often a kind was hired, not how many work now.
    /// </summary>
    readonly Dictionary<Kind, int> _staffUpgradeLevel = [], _freeHiredCount = [], _totalTemporaryHiredCount = [];

    /// <summary>
    /// Empties the caller's list first, so one list can be reused for repeated calls. Since it is a
    /// separate list, the caller may remove staff while going through it.
    /// </summary>
    public int FillTemporaryHiredStaffIDs(List<ulong> outIDs)
    {
        outIDs.Clear();
        foreach (var (id, staff) in _retainedStaffs)
            if (id != 0 && staff.HiringStatus == Status.HiredTemporarily) outIDs.Add(id);
        return outIDs.Count;
    }

    /// <summary>The hires of a kind (None: of any); none when there are none.</summary>
    public Dictionary<ulong, QVStaffInfoData>? GetAllHiredStaff(Kind staffRole, bool getPermanantStaff, bool getTemporaryStaff)
    {
        // A new dictionary but the same staff objects: removing an entry from it dismisses nobody,
        // while changing a staff object changes the archive.
        var found = _retainedStaffs.Where(hire => _IsOf(hire.Value, staffRole, getPermanantStaff, getTemporaryStaff)).ToDictionary();
        return found.Count > 0 ? found : null;
    }

    public bool IsStaffHired(ulong staffID) => _retainedStaffs.ContainsKey(staffID);

    public QVGameTimeData GetHiredStartGameTime(ulong staffID) => _retainedStaffs.GetValueOrDefault(staffID)?.HiredStartGameTime ?? QVGameTimeData.None;

    /// <summary>
    /// Gives 0 both for an unknown id and for a permanent hire, so 0 does not mean that the time
    /// has run out.
    /// </summary>
    public float GetTemporarilyStaffHiredDuration(ulong staffID) =>
        _retainedStaffs.GetValueOrDefault(staffID) is { HiringStatus: Status.HiredTemporarily } staff ? staff.HiredDuration : 0;

    public void HireStaffPermanantly(ulong staffID, Kind staffRole, bool updateArchive)
    {
        // An id already hired is refused without a word. To make a temporary hire permanent,
        // RemoveStaff has to come first.
        if (!_CanHire(staffID, staffRole)) return;
        _retainedStaffs[staffID] = new() { StaffID = staffID, StaffRole = staffRole, HiringStatus = Status.HiredPermanantly };
        SaveIf(updateArchive);
    }

    /// <summary>From now on for the working hours that the design gives. Only while a city runs: its clock counts them.</summary>
    public void HireStaffTemporarily(ulong staffID, Kind staffRole, bool isFreeHiring, bool updateArchive)
    {
        // Without a running clock there is no start time to store, so nothing is hired and no
        // counter moves.
        if (!_CanHire(staffID, staffRole) || QVGameManager.Instance?.DayAndNight is not { } clock) return;
        _retainedStaffs[staffID] = new()
        {
            StaffID = staffID,
            StaffRole = staffRole,
            HiringStatus = Status.HiredTemporarily,
            HiredStartGameTime = clock.GetCurrentGameTime(),
            HiredDuration = Design.StaffInfo.hiringDurationForTemporary,
        };
        _totalTemporaryHiredCount[staffRole] = GetTemporaryHireTotalCount(staffRole) + 1;
        // A free hire counts in both counters: after one free and two paid hires the total is 3
        // and the free count 1.
        if (isFreeHiring) _freeHiredCount[staffRole] = GetTemporaryHireFreeCount(staffRole) + 1;
        SaveIf(updateArchive);
    }

    bool _CanHire(ulong staffID, Kind staffRole) => staffID != 0 && staffRole != Kind.None && !IsStaffHired(staffID);

    public bool RemoveStaff(ulong staffID, bool updateArchive)
    {
        bool isRemoved = _retainedStaffs.Remove(staffID);
        // An unknown id changes nothing and so causes no save.
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    /// <summary>
    /// A kind never upgraded is at level 1, without an entry; SetStaffLevel refuses levels below 1.
    /// </summary>
    public int GetStaffLevel(Kind staffRole) => _staffUpgradeLevel.GetValueOrDefault(staffRole, 1);

    public void SetStaffLevel(Kind staffRole, int level, bool updateArchive)
    {
        if (level <= 0) return;
        _staffUpgradeLevel[staffRole] = level;
        SaveIf(updateArchive);
    }

    public int GetTemporaryHireFreeCount(Kind role) => _freeHiredCount.GetValueOrDefault(role);

    public int GetTemporaryHireTotalCount(Kind role) => _totalTemporaryHiredCount.GetValueOrDefault(role);

    public int Util_GetAllStaffKindCount(Kind staffKind, bool includePermanent, bool includeTemporary)
    {
        int count = 0;
        foreach (var staff in _retainedStaffs.Values)
            if (_IsOf(staff, staffKind, includePermanent, includeTemporary)) count++;
        return count;
    }

    /// <summary>
    /// With both flags false nobody matches, whatever the kind. The &amp;&amp; binds tighter than
    /// the ||, so each flag guards just its own status.
    /// </summary>
    static bool _IsOf(QVStaffInfoData staff, Kind kind, bool permanent, bool temporary) =>
        (kind == Kind.None || staff.StaffRole == kind)
        && (permanent && staff.HiringStatus == Status.HiredPermanantly || temporary && staff.HiringStatus == Status.HiredTemporarily);

    /// <summary>
    /// The kind to offer for a postcard: one that still has room, first of all one that nobody does yet. Of two
    /// equal ones the kind with fewer hires, then the more useful one.
    /// </summary>
    public Kind CandidateTypeToPurchase()
    {
        int businessLevel = Saves.Status.BusinessLevel_GetCurrentLevel();
        var best = (Kind: Kind.None, Count: int.MaxValue, Score: double.MinValue);
        foreach (var kind in QVStaffType.GetAllStaffKinds())
        {
            // Kinds that are locked or full drop out here; if all do, best keeps its start value
            // and the method returns None.
            if (!_TryGetRoleHireInfoForRV(kind, businessLevel, out int count, out int most)) continue;
            double score = _CalculateRVPurchaseScore(kind, count, most);
            if (IsBetter(kind, count, score)) best = (kind, count, score);
        }
        return best.Kind;

        bool IsBetter(Kind kind, int count, double score)
        {
            // The first kind with room is taken without comparing, so the start values of best are
            // never weighed against a real score.
            if (best.Kind == Kind.None) return true;
            // Scores within 0.0001 count as equal, so rounding noise does not decide and the tie
            // rules below get their turn.
            if (MathF.Abs((float)(score - best.Score)) > 0.0001f) return score > best.Score;
            if (count != best.Count) return count < best.Count;
            float weight = _GetRVPurchaseStaffWeight(kind) - _GetRVPurchaseStaffWeight(best.Kind);
            // With equal weights too, the kind with the lower enum value wins, which makes the
            // choice independent of the order of the loop.
            return weight > 0.0001f || weight >= -0.0001f && kind < best.Kind;
        }
    }

    bool _TryGetRoleHireInfoForRV(Kind role, int businessLevel, out int currentCount, out int maxCount)
    {
        (currentCount, maxCount) = (0, 0);
        var design = Design.StaffInfo;
        // No condition at all means unlocked. For a locked kind both counts stay 0; for a full one
        // they hold the real numbers although the answer is false.
        if (design.UnlockConditionOf(role) is { } unlock && !unlock.IsUnlocked(businessLevel)) return false;
        maxCount = design.GetStaffMaxHireCount(role);
        currentCount = Util_GetAllStaffKindCount(role, true, true);
        return currentCount < maxCount;
    }

    static double _CalculateRVPurchaseScore(Kind role, int currentCount, int maxCount)
    {
        // The caller scores only kinds with currentCount below maxCount, so maxCount is at least 1
        // and the division is sound.
        double filled = Math.Clamp((double)currentCount / maxCount, 0, 1);
        // Room counts most. Farmer with 0 of 4 gets 2 + 25 + 13 - 0 = 40; with 2 of 4 it gets 0 +
        // 12.5 + 13 - 0.5 = 25. A weight higher by 0.1 is worth one point.
        return (currentCount < 1 ? 2 : 0) + 25 * (1 - filled) + 10 * _GetRVPurchaseStaffWeight(role) - 0.25 * currentCount;
    }

    /// <summary>
    /// Used twice: times 10 in the score, and plain as a tie rule in IsBetter. A kind not listed
    /// here gets 0.1 and so falls far behind.
    /// </summary>
    static float _GetRVPurchaseStaffWeight(Kind role) => role switch
    {
        Kind.Farmer => 1.3f,
        Kind.RanchKeeper => 1.1f,
        Kind.Fisher => 0.8f,
        Kind.Hauler => 1,
        Kind.FoodProcessingWorker => 1.1f,
        Kind.Chef => 1.1f,
        Kind.Cashier => 1.2f,
        Kind.Server => 1,
        Kind.Cleaner => 0.85f,
        _ => 0.1f,
    };

    protected override void _OnClear()
    {
        base._OnClear();
        _retainedStaffs.Clear();
        _staffUpgradeLevel.Clear();
        _freeHiredCount.Clear();
        _totalTemporaryHiredCount.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // The three maps after the staff have the same type, so swapping two of them would compile
        // and load, but mix levels with counters. Keep the order of _OnSave.
        reader.ReadMap(_retainedStaffs, QVStaffInfoData._OnLoad);
        reader.ReadMap(_staffUpgradeLevel);
        reader.ReadMap(_freeHiredCount);
        reader.ReadMap(_totalTemporaryHiredCount);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_retainedStaffs, QVStaffInfoData._OnSave);
        writer.WriteMap(_staffUpgradeLevel);
        writer.WriteMap(_freeHiredCount);
        writer.WriteMap(_totalTemporaryHiredCount);
        writer.WriteReserved(5);
    }
}
