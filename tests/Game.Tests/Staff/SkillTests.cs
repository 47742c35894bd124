/*
 * Covers learning and raising massage skills on their info screen, and the sign in the resort that
 * leads to them. Tap opens the screen for one skill, presses a button twice and clears the
 * screens, so the prices checked afterwards also prove that nothing is paid double.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class SkillTests
{
    readonly Resort resort = new Resort().Open(bare: true);

    static List<Data_Skill_Massage> Skills => Json_Skill_Massage.instance.Rows;

    /// <summary>
    /// A second passes before the tap; tests that time something to happen during it have to add
    /// that second.
    /// </summary>
    void Tap(int skill, string text)
    {
        UIManager.Open<UI_Popup_Massage_Skill_Info>().Open_Skill_Info(skill);
        resort.World.Play(1);
        var button = resort.World.Screens.Visible[^1].Below<SoapButton>().First(b => b.Label.Text.Contains(text));
        resort.World.Input.Tap(button.Middle);
        // Once more, while the screen is going.
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(1);
        resort.World.Screens.HideAll();
    }

    [Fact]
    public void A_skill_is_learned_once_for_its_price()
    {
        Money.Apple.Get(100_000 - Money.Apple.Owned);
        Tap(3, "Learn");
        Assert.Equal((1, 100_000 - Skills[3].Skill_massage_buy), (Skills[3].Skill_massage_get, Money.Apple.Owned));

        // Leaves one apple less than the price of skill 4, so the tap must change neither the
        // skill nor the balance.
        Money.Apple.Spend(Money.Apple.Owned - Skills[4].Skill_massage_buy + 1);
        double apples = Money.Apple.Owned;
        Tap(4, "Learn");
        Assert.Equal((0, apples), (Skills[4].Skill_massage_get, Money.Apple.Owned));
    }

    [Fact]
    public void A_watched_ad_makes_up_for_what_is_missing_and_takes_nothing_away()
    {
        var dear = Skills.First(s => s is { Skill_Massge_type: 0, Skill_massage_buy: > 5_000 and < 8_000 });
        Money.Apple.Spend(Money.Apple.Owned - 1_000);
        // While the ad runs, the resort earns more than the price.
        ((InstantAds)resort.World.Platform.Ads).Seconds = .5;
        // The tap comes after 1 second and the ad ends at 1.5, so these apples arrive in the
        // middle of it. The price is then covered and paid in full: 1,000 + price + 500 - price =
        // 1,500.
        resort.World.Root.After(1.3, () => Money.Apple.Get(dear.Skill_massage_buy + 500));
        Tap(Skills.IndexOf(dear), Texts.Get("Restroom_Free"));
        Assert.Equal((1, 1_500), (dear.Skill_massage_get, Money.Apple.Owned));
    }

    [Fact]
    public void Practice_leads_to_the_next_level_and_better_pay()
    {
        var skill = Skills[0];
        (skill.Skill_massage_get, skill.Skill_massage_exp) = (1, 49);
        Assert.False(Json_Skill_Massage.instance.Check_Upgradeable_MassageSkill());
        // 49 is too little for the next level and 80 is enough. The raise sets practice back to 0,
        // whatever was left over, and the tip goes from 100 to 270.
        skill.Skill_massage_exp = 80;
        Assert.True(Json_Skill_Massage.instance.Check_Upgradeable_MassageSkill());
        Assert.Equal(100, skill.Tip);
        Tap(0, Texts.Get("Skill_Button_Upgrade"));
        Assert.Equal((2, 0, 270), (skill.Skill_massage_lv, skill.Skill_massage_exp, skill.Tip));
    }

    [Fact]
    public void The_sign_tells_what_can_be_learned_and_leads_to_the_skills()
    {
        var sign = UI_Popup_Massage_Skill_Open.instance;
        bool Marked() => sign.Below<Badge>().First().On;
        resort.World.Play(1);
        Assert.True(Marked());
        // Once the first skill is learned, the mark goes out until there is Honor enough for the
        // second. The third stays closed, as the last check shows.
        Skills[0].Skill_massage_get = 1;
        resort.World.Play(1);
        Assert.False(Marked());
        Money.Honor.Get(Skills[1].Skill_massage_honor);
        resort.World.Play(1);
        Assert.True(Marked());

        resort.World.Input.Tap(sign.Middle);
        resort.World.Play(.5);
        Assert.Equal("UI-Popup_Massage_Skill", resort.World.Screens.Visible[^1].Name);
        Assert.Equal([1, 1, 0], Skills.Take(3).Select(s => s.Skill_massage_open));
    }
}
