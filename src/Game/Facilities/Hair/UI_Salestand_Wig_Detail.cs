/*
 * Shows what one wig costs and brings, and lets the player learn, craft or upgrade it.
 * Open_Wig_Detail has to follow the opening, since it sets the wig and fills the stage. Refresh
 * rebuilds the facts and the foot, whose form depends on whether the wig is known, comes from
 * elsewhere or is sold as a lesson. Tick rebuilds them only when level, stock or crafting state
 * differ from the last snapshot.
 */
using Mewbay.Engine;
using static Mewbay.Game.CalcurationWig;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One kind of wig: what it takes, what it brings, and how it is learned, made and improved.</summary>
[Popup("UI-Popup_Sale_Item_Detail")]
public sealed class UI_Salestand_Wig_Detail : Popup, ITicks
{
    readonly Label title = Line(Type.Title, " "),
        left = Line(Type.Number, "", 300, 60);
    readonly Skin stage = new("stage", 840, 330) { Clips = true };
    readonly Words about = Say("");
    readonly Stack facts = Column(),
        foot = Column();
    Data_Wig wig = new();
    (int, int, bool) shown;

    protected override Node Layout() => Panel(title, 960, stage, about, facts, foot);

    public bool IsAbout(Data_Wig wig) => this.wig == wig;

    public void Open_Wig_Detail(Data_Wig wig)
    {
        this.wig = wig;
        title.Text = Texts.Get(wig.Hair_Wig_name);
        about.Set(wig.Hair_Wig_content);
        stage.Add(Rays());
        stage.Add(new Sprite("prop/bust", 180, 222)).At(420, 196);
        stage.Add(new Sprite(wig.Picture, 300)).At(420, 151).Punch(.1f, .5f);
        Refresh();
    }

    (int, int, bool) Now => (wig.Hair_Wig_Lv, wig.Hair_Wig_Value, wig.Crafting);

    /// <summary>The wigs on the needles are ready while one looks on.</summary>
    public void Tick()
    {
        if (!Visible)
            return;
        if (shown != Now)
            Refresh();
        // The countdown isn't in the snapshot, so the label is written here without rebuilding the
        // page.
        left.Text = Time(wig.Hair_Wig_Craft_Time);
    }

    void Refresh()
    {
        shown = Now;
        facts.Clear();
        // Costs are for a single wig. Figures start at level 1 even if the wig's level is 0; a
        // known wig below its best also shows the next level, so at level 3 it shows 3 and 4.
        facts.Add(
            Inset(
                840,
                Fact(wig.Hair_Wig_field_01, "Icon_Time", lv => Duration.Text(CalcurationCraftWigTime(wig.index, lv, 1) * CraftManager.Pace)),
                Fact(wig.Hair_Wig_field_02, "Icon_Wool", lv => $"{CalcurationCraftWigMaterial(wig.index, lv, 1)}"),
                Fact(wig.Hair_Wig_field_03, "Icon_Apple", lv => Calcuration_Value.Change_Value(CalcurationCraftWigPrice(wig.index, lv, 1))),
                Fact(wig.Hair_Wig_field_04, "Icon_Apple", lv => Calcuration_Value.Change_Value(CalcurationWigSellPrice(wig.index, lv)), better: true)
            )
        );
        foot.Clear();
        if (wig.Known)
            ShowLearned();
        else if (Elsewhere.Of(wig.Hair_Wig_type) is { } origin)
        {
            foot.Add(Note(wig.Hair_Wig_field_06));
            foot.Add(Button("Popup_Skill_Event", origin.Go, Tone.Honey));
        }
        else
            foot.Add(Buy(wig.Lesson, Button_Learning, 380, "Popup_Skill_Learn"));
    }

    /// <summary>The better a wig, the more it takes.</summary>
    Node Fact(string label, string icon, Func<int, string> at, bool better = false) =>
        Growth(label, $"{Texts.Icon(icon)} {at(Math.Max(1, wig.Hair_Wig_Lv))}", wig is { Known: true, Best: false } ? at(wig.Hair_Wig_Lv + 1) : null, better);

    void ShowLearned()
    {
        // The best level shows a full gauge without dividing by MaxExp. Below it the float cast
        // keeps the fraction: 3 of 12 gives .25, where whole numbers would give 0.
        foot.Add(
            Row(
                Line(Type.Name, Texts.Get("Popup_Skill_Level_Short", wig.Hair_Wig_Lv), 110, 50),
                new Gauge(300, "lagoon", 30) { Share = wig.Best ? 1 : (float)wig.Hair_Wig_Exp / wig.MaxExp },
                Line(Type.Number, $"{Texts.Icon("icon/wig")} {wig.Hair_Wig_Value}", 170, 50)
            )
        );
        foot.Add(Note(wig.Best ? "Wig_Field_07" : "Wig_Practice"));
        var buttons = Row();
        // While a batch is being made, the countdown takes the button's place, so no other can be
        // ordered from here.
        buttons.Add<Node>(wig.Crafting ? new Skin("ticket", 320, 84) { Kids = [left] } : Button("Wig_Craft", Button_Craft, Tone.Buy, 320));
        if (wig.Ripe)
            buttons.Add(Button("Skill_Button_Upgrade", PriceUpgrade, Tone.Use, 320));
        foot.Add(buttons);
    }

    void Button_Learning()
    {
        Sfx.Get_Massageskill.Play();
        // Known is tested before Pay, so a wig already learned is not charged again.
        if (wig.Known || !wig.Lesson.Pay())
            return;
        Json_Hair_Wig.instance.Get_Wig(wig.index);
        // Known itself isn't part of Tick's snapshot, so the foot is redrawn here at once.
        Refresh();
    }

    void Button_Craft()
    {
        Click();
        UIManager.Open<UI_Salestand_Wig_Craft>().Show(wig);
    }

    void PriceUpgrade()
    {
        Click();
        // A refused upgrade changes nothing on the page and shows no sparkle.
        if (!Json_Hair_Wig.instance.Improve(wig))
            return;
        Refresh();
        Effects.Rise(stage, "fx/sparkle", 6);
    }
}
