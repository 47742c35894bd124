using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A kind of bait: who likes it, and how many pieces the player takes.
[Popup("UI-Popup_Fishing_Shop_Bait_Info")]
public sealed class UI_Popup_Fishing_Shop_Bait_Info : Popup
{
    /// The lesson gives away a handful.
    const int Handful = 10;

    readonly Label title = Line(Type.Title, " "),
        Txt_Bait_Buy_Count = Line(Type.Title.At(60));
    readonly Skin stage = new("stage", 660, 280) { Clips = true };
    readonly Badge Txt_Bait_Count = new("0", 72);
    readonly Words Txt_Bait_Content = Say("");
    readonly Stack body = Column();
    Data_Bait BaitData = null!;

    /// Buys as many as the slider says.
    public SoapButton Btn_Buy { get; private set; } = null!;

    protected override Node Layout() => Panel(title, 800, stage, Txt_Bait_Content, body);

    public void Show_Bait_Info(Data_Bait bait)
    {
        BaitData = bait;
        title.Text = Texts.Get(bait.Title);
        stage.Add(new Sprite(bait.Picture, 240));
        stage.Add(Txt_Bait_Count).Position = new(-70, 60);
        Txt_Bait_Content.Set(bait.Fishing_Bait_Content_00);
        Refresh_Data();
    }

    void Refresh_Data()
    {
        int most = FishingManager.Learning ? Handful : Math.Max(1, BaitData.Missing),
            count = FishingManager.Learning ? Handful : 1;
        Txt_Bait_Count.Text = $"{BaitData.Fishing_Bait_Value}";
        body.Clear();
        body.Add(FishShape.Row(BaitData.Fishing_Fish_Sprite_Num_00, BaitData.Fishing_Fish_Sprite_Num_01, BaitData.Fishing_Fish_Sprite_Num_02));
        var price = new Node { Size = new(320, 68) };
        void Count(float value)
        {
            count = (int)value;
            Txt_Bait_Buy_Count.Text = $"{count}";
            price.Clear();
            Btn_Buy = price.Add(Kit.Buy(BaitData.Price with { Amount = count * BaitData.Price.Amount }, () => Buy_Bait(count), 320));
        }
        var slider = Slide(520, 1, most, Count);
        slider.Value = count;
        Count(count);
        body.Add(Txt_Bait_Buy_Count);
        if (most > 1)
            body.Add(slider);
        body.Add(Row(price, Use()));
    }

    Node Use() =>
        BaitData is { Chosen: true, Owned: true }
            ? new Skin("ticket", 260, 68) { Kids = [new Words(Type.Name.In(Ink.Bronze), "Fishery_Bate_02")] }
            : Button("Fishery_Bate_01", Button_Using_Bait, Tone.Use, 260);

    void Buy_Bait(int count)
    {
        Click();
        if (BaitData.Missing == 0)
            Tell("Popup_Fishery_Message_13");
        else if (BaitData.Buy(count))
        {
            Tell("Shop_Message_00");
            Refresh_Data();
        }
    }

    void Button_Using_Bait()
    {
        Click();
        if (BaitData.Owned)
        {
            BaitData.Use();
            Refresh_Data();
        }
        else
            Tell("Popup_Fishery_Message_06");
    }
}
