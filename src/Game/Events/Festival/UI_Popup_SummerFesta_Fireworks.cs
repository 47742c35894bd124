/*
 * Shows the closing fireworks over the whole festival park, with the hired staff cheering in a row
 * and the store's name on a banner. Layout builds the picture; Start fades the resource display
 * out and runs Play as a coroutine. Play launches each picture once and then repeats volleys
 * without an end of its own, carrying the rocket number on from the opening.
 */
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
        (ClosesBeside, Shade) = (false, 1.5f);
        var crew = Json_Staff_Business.instance.Rows.Where(who => who.Hired).Select(who => new Figure(who.Look) { Clip = "Cheer" }).ToArray();
        // Everybody stands in the middle of an equal share of the width: four people come to 1/8,
        // 3/8, 5/8 and 7/8 of it. With nobody hired the loop doesn't run, so the division by zero
        // never happens.
        foreach (var (n, who) in crew.Index())
            park.Add(who).At(World.Design.X * (n + .5f) / crew.Length, 1750);
        var banner = new Towel(new Label(Type.Title, Json_UserData.instance.UserData.UserData_StoreName));
        (banner.Anchor, banner.Position) = (new(.5f, 1), new(0, -170));
        var buttons = Row(Late(Button("Popup_Report_Share", Share)), Late(Button("Button_Ok", Hide, Tone.Buy)));
        (buttons.Anchor, buttons.Position) = (new(.5f, 1), new(0, -60));
        return new Node { Size = World.Design, Kids = [park, banner, buttons] };
    }

    protected override void Start()
    {
        // Nobody counts apples now.
        ResourcesManager.instance.FadeTo(0, .4f);
        // Nothing else in this class undoes the fade above.
        Closed += _ => ResourcesManager.instance.FadeTo(1, .3f);
        Run(Play());
    }

    /// <summary>First one picture after the other, then all at once, and after that as long as anybody looks.</summary>
    IEnumerator Play()
    {
        const int Volley = 4,
            Cat = 0;
        yield return Wait.Seconds(.6);
        int number = 0;
        for (; number < Firework.Pictures; number++)
        {
            park.Launch(number, new(number % 2 == 0 ? 320 : 760, 225), 400);
            yield return Wait.Seconds(1.2);
        }
        // A pass takes .8 + 1.6 + 2.8 = 5.2 seconds. The four rockets of a volley start at x 150,
        // 410, 670 and 930.
        while (true)
        {
            for (int rocket = 0; rocket < Volley; rocket++, number++)
            {
                park.Launch(number, new(150 + rocket * 260, World.Chance.Range(130f, 330f)), World.Chance.Range(220f, 290f));
                yield return Wait.Seconds(.2);
            }
            yield return Wait.Seconds(1.6);
            park.Launch(Cat, new(540, 260), 560);
            yield return Wait.Seconds(2.8);
        }
    }

    static void Share()
    {
        Click();
        ShareManager.Share_ScreenCapture("Festival_Share");
    }
}
