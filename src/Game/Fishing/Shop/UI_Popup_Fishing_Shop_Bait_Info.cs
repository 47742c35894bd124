/*
 * Sells one kind of bait and lets the player choose it. Show_Bait_Info sets what stays the same,
 * then Refresh_Data rebuilds the body from BaitData: a slider with a price button while pieces are
 * missing, otherwise a note that it is full. Buying and choosing both end in Refresh_Data, so that
 * the popup follows the new state.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A kind of bait: who likes it, and how many pieces the player takes.</summary>
[Popup("UI-Popup_Fishing_Shop_Bait_Info")]
public sealed class UI_Popup_Fishing_Shop_Bait_Info : Popup
{
    /// <summary>The lesson gives away a handful.</summary>
    const int Handful = 10;

    readonly Label title = Line(Type.Title, " "),
        Txt_Bait_Buy_Count = Line(Type.Title.At(80) with { Edge = Ink.Plum }),
        Txt_Bait_Count = Line(Type.Number);
    readonly Sprite Icon_Bait = new("", 230);
    readonly Skin stage = new("stage", 700, 280) { Clips = true };
    readonly Words Txt_Bait_Content = Say("");
    readonly Stack body = Column();
    /// <summary>
    /// Set by Show_Bait_Info before anything reads it; the buttons work on it later.
    /// </summary>
    Data_Bait BaitData = null!;

    /// <summary>Buys as many as the slider says.</summary>
    public SoapButton Btn_Buy { get; private set; } = null!;

    protected override Node Layout() => Panel(title, 860, stage, Txt_Bait_Content, body);

    public void Show_Bait_Info(Data_Bait bait)
    {
        BaitData = bait;
        title.Text = Texts.Get(bait.Title);
        Icon_Bait.Picture = bait.Picture;
        stage.Add(Icon_Bait);
        stage.Add(Txt_Bait_Buy_Count).At(480, 140);
        stage.Add(new Skin("pill", 150, 58) { Kids = [Txt_Bait_Count] }).At(604, 50);
        Txt_Bait_Content.Set(bait.Fishing_Bait_Content_00);
        Refresh_Data();
    }

    void Refresh_Data()
    {
        Txt_Bait_Count.Text = $"{BaitData.Fishing_Bait_Value} / {Data_Bait.Tin}";
        // Moves the picture left to make room for the count beside it; a full tin shows no count,
        // so the picture returns to the middle.
        Icon_Bait.X = BaitData.Missing > 0 ? -110 : 0;
        body.Clear();
        body.Add(FishShape.Row(BaitData.Fishes));
        if (BaitData.Missing > 0)
            Offer(Data_Bait.Free ? Handful : BaitData.Missing);
        else
            Full();
        body.Add(Row(new Words(Type.Name, "Fishing_Bait_Auto"), Auto()));
    }

    static Toggle Auto()
    {
        var options = Json_OptionData.instance;
        // An option of 0 shows as on. The toggle's new value is ignored, because the call flips
        // the stored option itself.
        return new(options.OptionData.Option_Fishing_Bait_Equip == 0, _ => options.Fishing_Toggle_Bait_Equip());
    }

    /// <summary>The button says what as many cost as the slider says.</summary>
    void Offer(int most)
    {
        // A holder of fixed size, so that the button in it can be replaced without moving its
        // neighbours.
        var price = new Node { Size = new(320, 68) };
        void Choose(float count)
        {
            Txt_Bait_Buy_Count.Text = $"x {count}";
            price.Clear();
            // Each move of the slider makes a new button with the count fixed in it: at 3 it shows
            // and buys three. Read Btn_Buy afresh instead of keeping it.
            Btn_Buy = price.Add(Buy(BaitData.Price.Times((int)count), () => Buy_Bait((int)count), 320));
        }
        var slider = Slide(380, 1, most, Choose);
        slider.Value = Data_Bait.Free ? most : 1;
        // Makes the first button and label, before the player has moved anything.
        Choose(slider.Value);
        body.Add(Ends(slider));
        body.Add(BaitData.Owned ? Row(price, Use()) : price);
    }

    void Full()
    {
        // The label lives on the stage, which Refresh_Data doesn't clear, so the old count must be
        // wiped here.
        Txt_Bait_Buy_Count.Text = "";
        body.Add(Note("Popup_Fishery_Message_13"));
        body.Add(Use());
    }

    Node Use() => Choice(BaitData.Chosen, Button_Using_Bait, 260);

    void Buy_Bait(int count)
    {
        Click();
        // A quick finger doesn't get the lesson's present twice.
        if (Data_Bait.Free && BaitData.Owned || !BaitData.Buy(count))
            return;
        Tell("Shop_Message_00");
        Refresh_Data();
    }

    void Button_Using_Bait()
    {
        Click();
        BaitData.Use();
        Refresh_Data();
    }
}
