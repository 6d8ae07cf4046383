/*
 * Keeps lifetime counters for launches, games and watched ads in ADataManager, and holds no copy
 * of them in the component. The increment methods go through _Increment, which writes the new
 * count back and returns it. Ad counts then pass to _TellMilestone, and a won level goes there
 * directly with its own number as the value. A value on the matching list is sent through the
 * hub's MmpManager and marked with a stored flag.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>What the services count over all runs. Some numbers are milestones, each told once.</summary>
public sealed partial class VTDataManager : Component
{
    const string _launches = "VT_PLAYER_LAUNCH_COUNT", _games = "VT_PLAYER_GAME_COUNT", _interstitials = "INTERSTITIALS_NB",
        _rewardeds = "REWARDEDS_NB",
        _firstLaunch = "TIMESTAMP", _milestone = "MMP_EVENT_";

    static readonly int[] _interstitialMilestones = [10, 15, 20], _rewardedMilestones = [2, 5, 7],
        _levelMilestones = [3, 5, 7, 10, 15, 20, 25, 30, 40, 50, 100, 150, 200, 250, 300, 400, 500];

    public int LaunchCount => ADataManager.GetInt(_launches, 0);
    public int InterstitialsNb => ADataManager.GetInt(_interstitials, 0);

    protected override void OnCreate()
    {
        // Written only while the key is absent, so later runs keep the first stamp.
        if (!ADataManager.HasKey(_firstLaunch)) ADataManager.SetInt(_firstLaunch, GetTimestamp());
    }

    static int _Increment(string key)
    {
        int count = ADataManager.GetInt(key, 0) + 1;
        ADataManager.SetInt(key, count);
        return count;
    }

    public int IncrementLaunches() => _Increment(_launches);
    public int IncrementGames() => _Increment(_games);
    public void IncrementInterstitialsNb() => _TellMilestone(_Increment(_interstitials), _interstitialMilestones, "_interstitials_watched");
    public void IncrementRewardedsNb() => _TellMilestone(_Increment(_rewardeds), _rewardedMilestones, "_rewardeds_watched");

    public void IncrementLevelPlayed(int level, bool win)
    {
        if (win) _TellMilestone(level, _levelMilestones, "_level_reached");
    }

    static void _TellMilestone(int value, int[] milestones, string suffix)
    {
        string name = value.ToString(CultureInfo.InvariantCulture) + suffix;
        // The value must hit a milestone exactly: 10 interstitials send
        // "10_interstitials_watched", 11 send nothing. The flag matters most for levels, since the
        // same level can be won again.
        if (!milestones.Contains(value) || ADataManager.GetBool(_milestone + name, false)) return;
        VTManager.Instance?.mmpManager?.SendEvent(name);
        ADataManager.SetBool(_milestone + name, true);
    }

    /// <summary>Seconds since 1970.</summary>
    public int GetTimestamp() => (int)new DateTimeOffset(Time.UtcNow).ToUnixTimeSeconds();
}
