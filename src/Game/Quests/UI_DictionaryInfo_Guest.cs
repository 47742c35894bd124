/*
 * Layout builds the page with empty parts, and Show_Info then fills picture, name and text from a
 * guest's row, so it can be called again for another guest.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A guest's page in the collection book.
[Popup("UI-Popup_Dictionary_Info_Guest")]
public sealed class UI_DictionaryInfo_Guest : Popup
{
    readonly Sprite picture = new("", 380, 380);
    readonly Words name = Heading(""),
        about = Say("");

    protected override Node Layout()
    {
        var stage = new Skin("stage", 700, 420);
        stage.Add(picture);
        return Panel("Popup_NewGuest_Title", 860, stage, name, about, Button("Button_Ok", Hide));
    }

    public void Show_Info(Data_Guest guest)
    {
        // At least two digits: sprite number 7 gives figure/guest/07.
        picture.Picture = $"figure/guest/{guest.Guest_Sprite_Num:00}";
        name.Set(guest.Guest_Name);
        about.Set(guest.Guest_Content);
    }
}
