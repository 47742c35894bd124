using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Sends the special guests, and gives them the word.</summary>
public sealed class SpecialGuestManager : Manager<SpecialGuestManager>
{
    const int Most = 3;
    const double Pause = .2;

    readonly AlphaModule light = World.Current.Screens.Front.Add(new AlphaModule { Order = Pointer.Highest + 1 });
    readonly Dialogue dialogue = World.Current.Screens.Front.Add(new Dialogue { Order = Pointer.Highest + 2 });

    public readonly IReadOnlyList<SpecialGuest> All =
    [
        new Guest_Special_HumanBird(),
        new Guest_Special_Songbird(),
        new Guest_Special_EmperorNyang(),
        new Guest_Special_Hotdog(),
        new Guest_Special_Giraffe(),
        new Guest_Special_Polibear(),
        new Guest_Special_Cricket(),
        new Guest_Special_Crow(),
        new Guest_Special_Muffler(),
        new Guest_Special_Spacerabbit(),
        new Guest_Special_Duke(),
        new Guest_Special_Albatross(),
        new Guest_Special_Pumpkin(),
    ];

    public T Get<T>()
        where T : SpecialGuest => All.OfType<T>().First();

    /// <summary>Those who hold a place. When three do, only the promoter bird may still come.</summary>
    public int SpecialGuest_Count => All.Count(guest => guest.HoldsPlace);

    /// <summary>Sends somebody, unless he is here already or doesn't know the resort yet.</summary>
    public bool Send(SpecialGuest guest)
    {
        if (guest.On || !Knows(guest))
            return false;
        guest.Invite_Special_Guest();
        return true;
    }

    /// <summary>Sends any of those whom the lot may bring.</summary>
    public bool SendAny() =>
        SpecialGuest_Count < Most && All.Where(guest => guest.ByLot && Knows(guest)).ToList() is { Count: > 0 } may && Send(World.Chance.Pick(may));

    static bool Knows(SpecialGuest guest) => guest.Row.Guest_Open == 1;

    /// <summary>Opens a story. Without a `teller` it is only told again, and nothing follows.</summary>
    public void Show_SpecialStory(int id, SpecialGuest? teller = null)
    {
        if (!GameManager.instance.isStory)
            Run(Tell(Stories.All[id], teller));
    }

    IEnumerator Tell(Story story, SpecialGuest? teller)
    {
        var game = GameManager.instance;
        game.isStory = true;
        light.Set_InitSize();
        while (true)
        {
            yield return dialogue.Tell(Json_Special_Story.instance[story.Id].Select(Line.Of), skips: true);
            if (story.First && !Json_Special_Story.instance.Heard(story.Id))
                Json_Special_Story.instance.Complete_Story(story.Id);
            if (story.Report is { } report)
                ReportManager.instance.Get_Report(report);
            if (story.Next == 0 || teller == null)
                break;
            story = Stories.All[story.Next];
            yield return Wait.Seconds(Pause);
        }
        light.Off();
        game.isStory = false;
        if (story.Offer != "")
            teller?.Offer(story.Offer);
        else
            teller?.Told();
    }
}
