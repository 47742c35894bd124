/*
 * Presents one boat on its own: Layout places the widgets, and Show fills them from the given
 * Data_Boat.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A boat alone, and how much it adds to the trips of its berth.</summary>
[Popup("UI-Popup_Fishing_Dock_Boat_Info")]
public sealed class UI_Popup_Boat_Info : Popup
{
    readonly Skin stage = new("stage-cool", 700, 400) { Clips = true };
    readonly Label title = Line(Type.Title, " "),
        Txt_Ability = Line(Type.Number.In(Ink.Leaf));
    readonly Words Txt_Content = Say("");

    protected override Node Layout() => Panel(title, 860, stage, Txt_Content, Row(new Words(Type.Name, "Fishery_Fish_04"), Txt_Ability));

    public void Show(Data_Boat boat)
    {
        title.Text = Texts.Get(boat.Title);
        // Adds a picture without clearing the stage, so Show counts on running once per popup.
        stage.Add(FurniturePicture.Fit(boat.Picture, new(620, 370)));
        Txt_Content.Set(boat.Fishing_Boat_Content);
        Txt_Ability.Text = $"+{boat.Fishing_Boat_Add_Ability}";
    }
}
