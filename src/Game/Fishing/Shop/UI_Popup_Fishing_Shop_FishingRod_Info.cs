using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A rod alone, and the fish for which it is made. Those that nobody has caught yet are shapes.</summary>
[Popup("UI-Popup_Fishing_Shop_FishingRod_Info")]
public sealed class UI_Popup_Fishing_Shop_FishingRod_Info : Popup
{
    readonly Skin stage = new("stage", 700, 330) { Clips = true };
    readonly Label title = Line(Type.Title, " ");
    readonly Words Txt_Content = Say("");
    readonly Stack foot = Column();

    protected override Node Layout() => Panel(title, 860, stage, Txt_Content, foot);

    public void Show(Data_Fishingrod rod)
    {
        title.Text = Texts.Get(rod.Title);
        stage.Add(FurniturePicture.Fit(rod.Picture, new(600, 300)));
        Txt_Content.Set(rod.Fishing_Fishingrod_Content);
        foot.Add(Fact("Fishery_Fishingrod_01", $"+{rod.Fishing_Fishingrod_Add_Ability}", 320));
        foot.Add(FishShape.Row(rod.Fishes));
    }
}
