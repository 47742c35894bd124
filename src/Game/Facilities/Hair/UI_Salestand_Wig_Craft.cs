/*
 * Lets the player set the size of a batch and hands it to CraftManager. Show has to follow the
 * opening, because it sets the wig and fills the stage. Each move of the slider runs Refresh, and
 * labels and order both read Batch, so what is shown is what is ordered.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>How many wigs of a kind shall be made in one go, and what that takes.</summary>
[Popup("UI-Popup_Sale_Craft_Item")]
public sealed class UI_Salestand_Wig_Craft : Popup
{
    readonly Skin stage = new("stage", 700, 260) { Clips = true };
    readonly Label Craft_Count = Line(Type.Title.At(80) with { Edge = Ink.Plum }),
        Craft_Time = Line(Type.Number, "", 210, 50),
        Craft_Material = Line(Type.Number, "", 170, 50),
        Craft_Price = Line(Type.Number, "", 210, 50);
    readonly Slider Craft_Slider;
    Data_Wig wig = new();

    public UI_Salestand_Wig_Craft() => Craft_Slider = Slide(380, 1, CraftManager.Maximum, _ => Refresh());

    protected override Node Layout() =>
        Panel(
            "Wig_Craft",
            860,
            stage,
            Ends(Craft_Slider),
            Space(10, 4),
            Inset(700, Row(Craft_Time, Craft_Material, Craft_Price)),
            Button("Wig_Craft", Button_Craft, Tone.Buy, 360)
        );

    public void Show(Data_Wig wig)
    {
        this.wig = wig;
        stage.Add(new Sprite(wig.Picture, 230)).At(240, 130);
        stage.Add(Craft_Count).At(480, 130);
        Craft_Slider.Value = 1;
        Refresh();
    }

    /// <summary>
    /// Built anew at each read from the slider's present value; the cast drops any fraction, so 3.7
    /// would count as 3.
    /// </summary>
    Batch Batch => new(wig, (int)Craft_Slider.Value);

    void Refresh()
    {
        Craft_Count.Text = $"x {Batch.Count}";
        Craft_Time.Text = Time(Batch.Seconds);
        Craft_Material.Text = $"{Texts.Icon("Icon_Wool")} {Batch.Wool.Amount}";
        Craft_Price.Text = $"{Texts.Icon("Icon_Apple")} {Calcuration_Value.Change_Value(Batch.Apples.Amount)}";
    }

    void Button_Craft()
    {
        // A refused batch leaves the popup and its count as they are; an accepted one also closes
        // the wig's page.
        if (!CraftManager.instance.Craft_Wig(Batch))
            return;
        Hide();
        UIManager.Close<UI_Salestand_Wig_Detail>();
    }
}
