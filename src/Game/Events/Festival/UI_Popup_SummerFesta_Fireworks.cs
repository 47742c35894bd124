using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The end of the last evening: the whole park is lit, everybody is there, and the sky belongs to the cats.</summary>
[Popup("UI-Popup_SummerFesta_Fireworks")]
public sealed class UI_Popup_SummerFesta_Fireworks : Screen
{
    readonly FestivalPark park = new(whole: true);

    protected override Node Layout()
    {
        Shade = 1.5f;
        var crew = Json_Staff_Business.instance.Rows.Where(who => who.Hired).Select(who => new Figure(who.Look) { Clip = "Cheer" }).ToArray();
        foreach (var (n, who) in crew.Index())
            park.Add(who).At(World.Design.X * (n + .5f) / crew.Length, 1750);
        var banner = new Towel(new Label(Type.Title, Json_UserData.instance.UserData.UserData_StoreName));
        (banner.Anchor, banner.Position) = (new(.5f, 1), new(0, -170));
        var buttons = Row(Late(Button("Popup_Report_Share", Share)), Late(Button("Button_Ok", Hide, Tone.Buy)));
        (buttons.Anchor, buttons.Position) = (new(.5f, 1), new(0, -60));
        Run(Play());
        return new Node { Size = World.Design, Kids = [park, banner, buttons] };
    }

    /// <summary>First one picture after the other, then all at once, and after that as long as anybody looks.</summary>
    IEnumerator Play()
    {
        yield return Wait.Seconds(.6);
        for (int picture = 0; picture < Firework.Pictures; picture++)
        {
            park.Launch(picture, new(picture % 2 == 0 ? 360 : 740, 300), 190);
            yield return Wait.Seconds(1.1);
        }
        while (true)
        {
            for (int rocket = 0; rocket < 5; rocket++)
            {
                park.Launch(Any(), new(170 + rocket * 185, World.Chance.Range(170f, 430f)), World.Chance.Range(110f, 170f));
                yield return Wait.Seconds(.18);
            }
            yield return Wait.Seconds(1.4);
            park.Launch(0, new(540, 330), 270);
            yield return Wait.Seconds(2.6);
        }
    }

    int Any() => World.Chance.Range(0, Firework.Pictures);

    static void Share()
    {
        Click();
        ShareManager.Share_ScreenCapture("Festival_Share");
    }
}
