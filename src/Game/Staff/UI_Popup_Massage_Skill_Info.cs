/*
 * Shows one skill and lets the player learn or improve it. Open_Skill_Info picks the row and must
 * be called after opening; Fill then builds the facts and a foot that depends on whether the skill
 * is learned, comes from elsewhere or is for sale. Buying and upgrading change the row itself,
 * save the table and hide the popup, so the foot isn't rebuilt here.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One kind of massage: what guests pay for it, and how it is learned and improved.</summary>
[Popup("UI-Popup_Massage_Skill_Info")]
public sealed class UI_Popup_Massage_Skill_Info : Popup
{
    readonly Label title = Line(Type.Title, " ");
    readonly Node picture = new Skin("stage", 760, 320) { Clips = true };
    readonly Words about = Say("");
    readonly Stack facts = Row(),
        foot = Column();
    /// <summary>
    /// An empty row until Open_Skill_Info sets the real one, so that IsAbout can be asked before.
    /// </summary>
    Data_Skill_Massage skill = new();

    protected override Node Layout() => Panel(title, 900, picture, about, facts, foot);

    /// <summary>
    /// Compares the index of the row, not its place in the table, which is what Open_Skill_Info
    /// takes.
    /// </summary>
    public bool IsAbout(int skill) => this.skill.index == skill;

    /// <summary>`id` is the place in the skill table.</summary>
    public void Open_Skill_Info(int id)
    {
        skill = Json_Skill_Massage.instance.Rows[id];
        title.Text = Texts.Get(skill.Skill_Massage_name);
        about.Set(skill.Skill_Massage_content);
        picture.Clear();
        picture.Add(Rays());
        // Pictures are numbered from 01 and places from 0, so place 0 shows skill/01.
        picture.Add(new Sprite($"skill/{id + 1:00}", 260)).Punch(.1f, .5f);
        Fill();
    }

    void Fill()
    {
        bool learned = skill.Skill_massage_get == 1;
        facts.Clear();
        facts.Add(Fact(skill.Skill_Massage_field_01, $"{Texts.Icon("Icon_Apple")} {skill.Tip}", 370));
        facts.Add(Fact(skill.Skill_Massage_field_03, $"{Texts.Icon("Icon_Time")} {Calcuration_Value.Fixed(skill.Skill_massage_time, 0)}s", 370));
        foot.Clear();
        // An empty note may be stored as the word "null" as well as an empty text; neither gets a
        // line.
        if (skill.Skill_Massage_field_06 is not ("null" or ""))
            foot.Add(Note(skill.Skill_Massage_field_06));
        // Learned comes first, so a skill from elsewhere shows its level once the player has it,
        // and no longer the way to its origin.
        if (learned)
            FillLearned();
        else if (Elsewhere.Of(skill.Skill_Massge_type) is { } origin)
        {
            foot.Add(Note(skill.Skill_Massage_field_07));
            foot.Add(Button("Popup_Skill_Event", origin.Go, Tone.Honey));
        }
        else
            FillLearning();
    }

    void FillLearned()
    {
        foot.Add(
            Row(
                Line(Type.Name, Texts.Get("Popup_Skill_Level_Short", skill.Skill_massage_lv), 110, 50),
                new Gauge(330, "lagoon", 30) { Share = skill.Progress },
                Line(Type.Name.In(Ink.Leaf), $"{Texts.Icon("Icon_Apple")} {skill.NextTip}", 170, 50)
            )
        );
        if (skill.Progress >= 1)
            foot.Add(Button("Skill_Button_Upgrade", Upgrade_Skill, Tone.Use, 360));
        else
            foot.Add(Note("Popup_Skill_Practice"));
    }

    void FillLearning()
    {
        var buttons = Row(Buy(skill.Price, Buy_Skill, 360, "Popup_Skill_Learn"));
        if (Shortfall.Skill.Offers(skill.Price))
            buttons.Add(PlainButton($"{Texts.Icon(ADManager.Icon)} {Texts.Get("Restroom_Free")}", View_Ad, Tone.Honey, 320));
        foot.Add(buttons);
    }

    void Buy_Skill()
    {
        Sfx.Get_Massageskill.Play();
        // The check for a learned skill stands before Pay, so nobody pays twice. When Pay returns
        // false the popup stays open and nothing is changed.
        if (skill.Skill_massage_get == 1 || !skill.Price.Pay())
            return;
        Tell("Popup_Massage_Skill_Message_01");
        skill.Skill_massage_get = 1;
        Json_Skill_Massage.instance.Save();
        // Runs after the skill is marked as learned, so that the check of the guests can already
        // count it.
        Json_Guest.instance.Check_Open_Guest();
        if (ReportOf(skill.index) is { } report)
            ReportManager.instance.Get_Report(report);
        Deeds.Count(Deed.SkillLearned);
        Hide();
    }

    /// <summary>
    /// Null for a skill without a report; Buy_Skill then hands none out.
    /// </summary>
    static Report? ReportOf(int skill) =>
        skill switch
        {
            SkillId.WarmTowels => Report.WarmTowels,
            SkillId.IceCubes => Report.IceCubes,
            SkillId.Seaweed => Report.Seaweed,
            _ => null,
        };

    void Upgrade_Skill()
    {
        Click();
        if (skill.Progress < 1)
            return;
        Tell("Popup_Massage_Skill_Message_02");
        skill.Skill_massage_lv++;
        // Practice starts again from zero: a skill of level 3 with a full gauge becomes level 4
        // with an empty one.
        skill.Skill_massage_exp = 0;
        Json_Skill_Massage.instance.Save();
        Hide();
    }

    void View_Ad()
    {
        Click();
        // The reward ends in Buy_Skill, so learning after an ad passes through the same check,
        // payment and saving as the button with the price.
        Shortfall.Watch("AD_Learn_MassageSkill", skill.Price, _ =>
        {
            World.Platform.Analytics.Send("RewardAds_LearnSkill_Massage");
            Buy_Skill();
        });
    }
}
