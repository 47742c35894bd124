using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Has brought a game, and looks for somebody to play it with. Who loses may try once more, for an ad. `game` is the name of
/// the popup that they play in.</summary>
public abstract class Host(int number, int story, string game) : SpecialGuest(number, story)
{
    /// <summary>What he says, as far behind his story.</summary>
    protected int Beaten = story + 200,
        Again = story + 300,
        Victorious = story + 400;

    /// <summary>They have played once, and he has commented on it.</summary>
    protected bool minigame_replay { get; private set; }

    protected override void Answer()
    {
        minigame_replay = false;
        Noticed();
        Propose();
    }

    public override void Agreed() => Start_Minigame();

    void Start_Minigame()
    {
        if (UIManager.Open<Minigame>(game) is not { } played)
        {
            Exit_Special_Guest();
            return;
        }
        played.isReplay = minigame_replay;
        played.Closed += _ => Run(Comment(played.IsWon));
    }

    /// <summary>He has the last word, as soon as nobody else speaks.</summary>
    IEnumerator Comment(bool? won)
    {
        yield return Wait.Until(() => !Game.isStory);
        if (won == null)
            Exit_Special_Guest();
        else
            Others.Show_SpecialStory(won == true ? Beaten : minigame_replay ? Victorious : Again, this);
        minigame_replay = true;
    }

    protected override void Leave() => GetDictionary_Guest(asked: true);
}
