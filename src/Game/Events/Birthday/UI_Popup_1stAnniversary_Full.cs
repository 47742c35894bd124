/*
 * Shows a closing picture with a few words and a button that leaves, and plays the stamp sound on
 * opening.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>All photographs have been found.</summary>
[Popup("UI-Popup_1stAnniversary_Full")]
public sealed class UI_Popup_1stAnniversary_Full : Popup
{
    /// <summary>
    /// Height follows the board's proportions: 760 * 646 / 880 is about 558.
    /// </summary>
    readonly Sprite everybody = new("album/13", 760, 760 * AlbumBoard.Tall / AlbumBoard.Wide);

    protected override Node Layout() => Panel("Album_Full_Title", 900, everybody, Say("Album_Full"), Button("Button_Ok", Leave, Tone.Buy));

    protected override void Start()
    {
        Sfx.Anniversary_Attend_Stamp.Play();
        AlbumBoard.Confetti(everybody);
    }
}
