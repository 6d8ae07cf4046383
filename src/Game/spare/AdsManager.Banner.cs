/*
 * Builds the banner on the first show and from then on only switches it on and off, building anew
 * if the object has died.
 */
using Engine;

namespace Game;

/// <summary>A greeting along the lower edge.</summary>
public sealed partial class AdsManager
{
    SceneObject? _banner;

    public bool? BannerTransparencyOverride
    {
        get;
        set
        {
            // A living banner changes at once; otherwise ShowBanner applies the value when it
            // builds one.
            field = value;
            SetBannerTransparency();
        }
    }

    /// <summary>False when there is none.</summary>
    public bool ShowBanner(bool show)
    {
        if (Config.BannerId == "") return false;
        if (show && !_banner.IsAlive())
        {
            _banner = SceneObject.Build("Banner", Object, Screens.Banner);
            SetBannerTransparency();
            // Counted per banner built, not each time it is shown again.
            Publisher.analyticsManager!.AddEvent("banner_show", 1);
        }
        if (_banner.IsAlive()) _banner.SetActive(show);
        return true;
    }

    public void SetBannerTransparency()
    {
        // A null override leaves the choice to the config.
        if (_banner.IsAlive()) _banner.Find("Ground")!.SetActive(!(BannerTransparencyOverride ?? Config.TransparentBannerBackground));
    }
}
