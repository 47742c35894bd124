using Mewbay.Engine;

namespace Mewbay.Game;

/// The resort advertises itself: instead of an ad the player sees one of its own posters, and is rewarded the same.
public sealed class PosterAds : IAds
{
    bool showing;

    public bool Ready => !showing;
    public bool Banner { get; set; }

    public void Show(string placement, Action<AdEnd> ended)
    {
        if (!Ready || World.Current.Screens.Get("UI-Popup_Poster") is not UI_Popup_Poster poster)
        {
            ended(AdEnd.Failed);
            return;
        }
        showing = true;
        poster.Removed += () => showing = false;
        poster.Closed += _ => ended(poster.Seen ? AdEnd.Rewarded : AdEnd.Closed);
        poster.Show();
    }
}
