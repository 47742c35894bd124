/*
 * Plays out the result of a catch in a set order. Show_Result books the fish, brings in its
 * picture and fills the gauge; a second later Stamp_Grade brings down the grade and then the
 * button. Close sends off the payment that Show_Result has kept, so Show_Result must come first.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The fish that was caught: what it is worth, and what one has learned about its kind. The money is underway before the popup
/// opens.</summary>
[Popup("UI-Popup_Fishing_Result")]
public sealed class UI_Popup_Fishing_Result : Popup
{
    const float Wide = 640;
    readonly Skin stage = new("stage", Wide, 400) { Clips = true };
    readonly Sprite Img_Grade = new("", 190) { Position = new(200, -96), Scale = default };
    readonly Label Fish_Name = Line(Type.Heading),
        Fish_Lv = Line(Type.Name.Left(), width: 110, height: 44),
        Fish_Get_Exp = Line(Type.Name.Right().In(Ink.Leaf), width: 130, height: 44),
        Fish_Price = Line(Type.Title.At(60));
    readonly Words Fish_Content = Note("");
    readonly Gauge Fish_Fill_Exp = new(Wide - 300, "honey", 30);
    readonly SoapButton Btn_Confirm;
    Delivery? payment;

    public UI_Popup_Fishing_Result()
    {
        (ClosesOnBack, ClosesBeside) = (false, false);
        Btn_Confirm = Button("Button_Ok", Close, Tone.Buy);
        // Stays at no size until Stamp_Grade lets it grow. As the other ways of closing are off,
        // the player sees the grade before leaving.
        Btn_Confirm.Scale = default;
    }

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        stage.Add(Rays());
        // Keeps the stamp in front of the fish, which is added to the stage only later.
        stage.Add(Img_Grade).Order = 1;
        return Panel("Fishing_Result_Title", 800, stage, Fish_Name, Fish_Content, Row(Fish_Lv, Fish_Fill_Exp, Fish_Get_Exp), Fish_Price, Btn_Confirm);
    }

    public void Show_Result(Catch fish)
    {
        var kind = fish.Fish;
        // Must be read before Book, which can change the level and what is known; the gauge starts
        // from these old values.
        var (level, share) = (kind.Fishing_Fish_Lv, kind.Known);
        payment = fish.Book();
        Sfx.Get_Dictionary.Play();
        var picture = stage.Add(new Sprite(kind.Picture, 330));
        picture.Scale = default;
        picture.ScaleTo(1, .6f, Ease.OutElastic);
        picture.MoveTo(new(0, 12), 1.4f, Ease.InOutSine).Loop(-1, back: true);
        Fish_Name.Text = Texts.Get(kind.Fishing_Fish_Name);
        Fish_Content.Set(kind.Fishing_Fish_Content_00);
        Fish_Price.Text = $"{Texts.Icon("Icon_Starfish")} + {fish.Price}";
        (Fish_Lv.Text, Fish_Fill_Exp.Share, Fish_Get_Exp.Text) = ($"LV {level + 1}", share, $"+{fish.Experience}");
        // On a new level the gauge runs twice: from a share of .8 to a new one of .1 it fills from
        // .8 to 1, then from 0 to .1. On_LvUp waits for the first run, so that the label changes
        // when the gauge is full.
        if (kind.Fishing_Fish_Lv > level)
            Fill(share, 1).Then(() =>
            {
                Fill(0, kind.Known);
                On_LvUp(kind);
            });
        else
            Fill(share, kind.Known);
        Img_Grade.Picture = $"stamp/{fish.Grade}";
        After(1, Stamp_Grade);
    }

    /// <summary>
    /// Waits .3 seconds, then moves evenly for half a second: from .4 to .9 it stands at .65
    /// halfway.
    /// </summary>
    Tween Fill(float from, float to) => Fish_Fill_Exp.Over(.5f, t => Fish_Fill_Exp.Share = from + (to - from) * t).After(.3f);

    void On_LvUp(Data_Fishes kind)
    {
        // Levels are stored from zero, so a stored 1 reads LV 2.
        Fish_Lv.Text = $"<color=#4E8A3E>LV {kind.Fishing_Fish_Lv + 1}</color>";
        Fish_Lv.Punch(.4f, .5f);
        Effects.Rise(Fish_Lv, "fx/star", 4);
    }

    /// <summary>It comes down hard on the picture.</summary>
    void Stamp_Grade()
    {
        Sfx.Anniversary_Attend_Stamp.Play();
        (Img_Grade.Scale, Img_Grade.Turn) = (new(2.4f), -12);
        // Shrinks from 2.4 to its own size, and only the landing shakes the stage.
        Img_Grade.ScaleTo(1, .2f, Ease.InQuad).Then(() => stage.Shake(8, .25f));
        Btn_Confirm.ScaleTo(1, .3f, Ease.OutBack).After(.3f);
    }

    protected override void Close()
    {
        Click();
        // The payment leaves from the price label in five sends, before the popup hides.
        for (int i = 0; i < 5; i++)
            payment!.Send(Fish_Price.Middle);
        Hide();
    }
}
