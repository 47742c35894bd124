/*
 * Tries out ads and offers through the platform's services and lists what analytics was told. The
 * "Lend" buttons put a wrapper around the present service, which puts that service back when it is
 * next shown.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

// Services of others as one would like to see them for once, and what they were told.
public sealed partial class UI_Popup_Cheat
{
    static Platform Services => World.Current.Platform;

    /// <summary>
    /// Messages are there only while analytics is a QuietAnalytics; otherwise the list is empty.
    /// The newest stand first, 40 at most.
    /// </summary>
    Node[] Cheat_Menu_Outside =>
        [
            Do(Video),
            Do(Interstitial),
            Do($"Banner : {Services.Ads.Banner}", ToggleBanner),
            Do("Lend an ad that fails", () => Services.Ads = new LentAd(Services.Ads, AdEnd.Failed)),
            Do("Lend an ad that never comes", () => Services.Ads = new LentAd(Services.Ads, null)),
            Do("Lend an offer", () => Services.Offers = new LentOffer(Services.Offers, 50)),
            .. ((Services.Analytics as QuietAnalytics)?.Sent ?? []).Reverse().Take(40).Select(told => new Label(Type.Body, told) { Size = new(Half, 70) }),
        ];

    static void Video() => Show("Video Reward");

    static void Interstitial() => Show("Interstitial completed");

    static void Show(string what) => Services.Ads.Show("", end => Services.Log.Say($"{what}: {end}"));

    void ToggleBanner()
    {
        Services.Ads.Banner = !Services.Ads.Banner;
        // Builds page 6 again, so that the caption shows the new state.
        Select_Cheat_Page(6);
    }
}
