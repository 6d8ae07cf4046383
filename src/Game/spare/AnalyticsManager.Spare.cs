/*
 * Holds two plain sets of values, one for an ad's revenue and placement and one for where an
 * install came from. Neither checks nor computes anything.
 */
namespace Game;

public sealed partial class AnalyticsManager
{
    /// <summary>
    /// Texts start empty, except for the currency, which stays null until it is set.
    /// </summary>
    public sealed class AdData
    {
        public float revenue { get; set; }
        public string country_code { get; set; } = "";
        public string? currency { get; set; }
        public string network_name { get; set; } = "";
        public string ad_unit_id { get; set; } = "";
        public string network_placement { get; set; } = "";
        public string placement { get; set; } = "";
        public string creative_id { get; set; } = "";
    }

    /// <summary>
    /// Unset texts are null here, but unset flags read false, the same as a real no.
    /// </summary>
    public sealed class CorvaneData
    {
        public bool is_init { get; set; }
        public string? advertising_id { get; set; }
        public string? ad_network { get; set; }
        public string? campaign_id { get; set; }
        public string? campaign_name { get; set; }
        public string? site_id { get; set; }
        public string? referrer { get; set; }
        public string? deferred_deeplink_url { get; set; }
        public bool clicked_corvane_link { get; set; }
        public bool is_first_session { get; set; }
    }
}
