/*
 * Shapes of the play record that _Summary turns into JSON, where property names and their order go
 * straight into the text. One AppData lives as long as the manager, and a new SessionData is hung
 * into it whenever a record begins. A session tells of play twice: games has one entry per start
 * that is changed in place, while levelsData is a log to which each start, pause, return and end
 * adds an entry.
 */
namespace Game;

// The file of the record has these names, in this order.
public sealed partial class AnalyticsManager
{
    /// <summary>
    /// Entries carry the name as text through nameof, not the number, so renaming a member changes
    /// what is written.
    /// </summary>
    public enum LevelStatus { START = 0, PAUSE = 1, UNPAUSE = 2, WIN = 3, LOSE = 4 }

    public sealed class AppData
    {
        public string device_key { get; set; } = "";
        public int device_platform { get; set; }
        public string device_advertising_id { get; set; } = "";
        public string device_model { get; set; } = "";
        public string device_os_version { get; set; } = "";
        /// <summary>In megabytes.</summary>
        public int device_memory_size { get; set; }
        public int device_processor_count { get; set; }
        public int device_processor_frequency { get; set; }
        public string device_processor_type { get; set; } = "";
        public string game_key { get; set; } = "";
        public string game_version { get; set; } = "";
        public string game_ab_testing { get; set; } = "";
        public string sdk_version { get; set; } = "2.18.0";
        /// <summary>None between the end of one record and the beginning of the next.</summary>
        public SessionData? session { get; set; }
    }

    public sealed class SessionData
    {
        public string key { get; set; } = "";
        /// <summary>
        /// Filled in, like the times and frame rates below, only when the summary is made; until
        /// then it holds its default.
        /// </summary>
        public bool is_first { get; set; }
        public bool is_consent_flow_shown { get; set; }
        public int consent_flow_status { get; set; }
        public LevelsData levelsData { get; set; } = new();
        /// <summary>
        /// Games begun in this record and not finished: each end takes one off and adds it to won
        /// or lost. Three starts, one win and one loss leave 1 here, while levelsData.nb_start
        /// stays 3.
        /// </summary>
        public int nb_start { get; set; }
        public int nb_win { get; set; }
        public int nb_lose { get; set; }
        /// <summary>In milliseconds.</summary>
        public int playtime { get; set; }
        // The other times are in seconds.
        public int time_load { get; set; }
        /// <summary>
        /// Leaves out the first ten counted frames, which go to time_load, and so does time_ads.
        /// </summary>
        public int time_no_ads { get; set; }
        public int time_ads { get; set; }
        public int fps { get; set; }
        public int fps_no_ads { get; set; }
        public int fps_ads { get; set; }
        public string app_tracking_status { get; set; } = "";
        public string? push_notif_status { get; set; }
        public CorvaneData corvane { get; set; } = new();
        public string bundleID { get; set; } = "";
        public string mmp { get; set; } = "";
        public string mediation { get; set; } = "";
        public string installerName { get; set; } = "";
        public string subplatform { get; set; } = "";
        /// <summary>
        /// Amounts under one key are summed here, whereas customEvents keeps an entry for each
        /// call.
        /// </summary>
        public Dictionary<string, int> events { get; set; } = [];
        public List<CustomEvent> customEvents { get; set; } = [];
        public List<GameData> games { get; set; } = [];
        public List<AdData> ads_interstitial { get; set; } = [];
        public List<AdData> ads_rewarded { get; set; } = [];
        public List<AdData> ads_banner { get; set; } = [];
        public List<AdData> ads_inapp { get; set; } = [];
    }

    public sealed class LevelsData
    {
        public int nb_start { get; set; }
        public int nb_pause { get; set; }
        public int nb_unpause { get; set; }
        public int nb_win { get; set; }
        public int nb_lose { get; set; }
        public List<GameData> levels { get; set; } = [];
    }

    public sealed class GameData
    {
        public int level { get; set; }
        /// <summary>
        /// Text within the JSON: what is put here is written as a quoted string, not as a nested
        /// object.
        /// </summary>
        public string data { get; set; } = "{}";
        /// <summary>
        /// A game that never reaches its end keeps START.
        /// </summary>
        public string status { get; set; } = nameof(LevelStatus.START);
        /// <summary>In milliseconds.</summary>
        public int playtime { get; set; }
    }

    public sealed record CustomEvent(string key, int value);
}
