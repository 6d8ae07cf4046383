/*
 * Tests single pieces of the services, each built by the test itself because the base is told to
 * start without them. Two tests build a hub with their own settings and look at its ad manager.
 * The others store and read preferences, and post to a small HTTP server on this machine. Where
 * time matters, Frames moves it on.
 */
using System.Net;
using Engine;

namespace Game.Tests;

public sealed class ServicePiecesTests : GameTest
{
    public ServicePiecesTests() : base(withServices: false) { }

    [Theory]
    [InlineData(null, null, 300)]       // the first one of the first launch comes late
    [InlineData(60f, null, 60)]
    [InlineData(null, false, 20)]
    public void The_first_break_comes_when_it_is_told_to(float? firstDelay, bool? hasFirstDelay, int seconds)
    {
        var ads = VTManager.Build(new() { InterstitialId = "Spots", useCustomFirstInterDelay = true }).adsManager!;
        (ads.customFirstInterDelayOverride, ads.useCustomFirstInterDelayOverride) = (firstDelay, hasFirstDelay);
        // The overrides are set after Build, so the delay has to be reckoned anew before they
        // count.
        ads.ResetInterstitialDelay();
        ads.ShowInterstitial(null, -1, ignoreDelay: false);
        // Four frames make a second: for 60 seconds, 236 frames stop at 59 and the next 8 reach
        // 61, so the delay is pinned to within a second on either side.
        Frames(4 * seconds - 4, 0.25f);
        Assert.False(ads.IsInterstitialAdReady(ignoreDelay: false));
        Frames(8, 0.25f);
        Assert.True(ads.IsInterstitialAdReady(ignoreDelay: false));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("Spots", true)]
    public void There_is_a_greeting_along_the_edge_only_for_who_wants_one(string id, bool isThere)
    {
        var ads = VTManager.Build(new() { BannerId = id }).adsManager!;
        Frames(1);
        Assert.Equal(isThere, ads.ShowBanner(true));
        // The pattern also fails when Find gives null, so a banner that was never made and one
        // that is switched off read alike.
        Assert.Equal(isThere, ads.Object.Find("Banner") is { IsActive: true });
        ads.ShowBanner(false);
        Assert.False(ads.Object.Find("Banner") is { IsActive: true });
    }

    [Fact]
    public void Preferences_keep_whole_objects_and_a_damaged_one_counts_as_missing()
    {
        ADataManager.SetObject("levels", ("wheat", 3));
        Assert.Equal(("wheat", 3), ADataManager.GetObject("levels", ("", 0)));
        ADataManager.SetString("levels", "{wheat");
        Assert.Empty(ADataManager.GetObject<Dictionary<string, int>>("levels", []));
    }

    [Theory]
    [InlineData(200, "taken")]
    [InlineData(500, null)]
    public void Who_posts_a_record_hears_the_answer_in_a_later_frame(int status, string? answer)
    {
        // The case with status 500 may log an error, which must not end the test before the answer
        // is heard.
        Log.Throws = false;
        using var server = new HttpListener();
        string address = $"http://127.0.0.1:{Random.Shared.Next(20000, 60000)}/";
        server.Prefixes.Add(address);
        server.Start();
        _ = server.GetContextAsync().ContinueWith(async asked =>
        {
            var response = (await asked).Response;
            response.StatusCode = status;
            response.Close("taken"u8.ToArray(), willBlock: false);
        }, TaskScheduler.Default);
        List<string?> heard = [];
        new SceneObject("Requests").Add<RequestManager>().SendPost(address, "{}", heard.Add);
        // The wait itself steps the frames, because the answer is handed over in one of them; the
        // limit of 20 seconds is real time, not game time.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Frames(1);
            return heard.Count > 0;
        }, TimeSpan.FromSeconds(20)));
        // Exactly one answer is heard, and with status 500 it is null although the server sends
        // the same body.
        Assert.Equal([answer], heard);
    }
}
