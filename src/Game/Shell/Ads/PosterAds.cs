using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The resort advertises itself: instead of an ad the player sees one of its own posters, and is rewarded the same.</summary>
public sealed class PosterAds : IAds
{
    bool showing;

    public bool Ready => !showing;
    public bool Banner { get; set; }
    public bool ForMinor { get; set; }

    public void Show(string placement, Action<AdEnd> ended)
    {
        if (!Ready)
        {
            ended(AdEnd.Failed);
            return;
        }
        showing = true;
        var poster = UIManager.Open<UI_Popup_Poster>();
        poster.Removed += () => showing = false;
        poster.Closed += _ => ended(poster.Seen ? AdEnd.Rewarded : AdEnd.Closed);
    }
}
