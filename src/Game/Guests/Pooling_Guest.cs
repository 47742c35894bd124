using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Everybody who was ever a guest. Who has left comes back as somebody else.</summary>
public sealed class Pooling_Guest : Manager<Pooling_Guest>
{
    /// <summary>Those who are here, in the order in which they came.</summary>
    public readonly List<Guest_BehaviourTree> List_Guest = [];
    public readonly List<Guest_BehaviourTree_Fishing> List_Guest_Fishing = [];

    /// <summary>The preference with their looks: who is expected today also comes next tomorrow.</summary>
    const string Book = "GuestsExpected";

    /// <summary>Who is in the resort now.</summary>
    public IEnumerable<Visitor> Here => List_Guest_Fishing.Concat<Visitor>(List_Guest).Where(guest => guest.On);

    public Guest_BehaviourTree GetPooled_Guest() => Free(List_Guest);

    public Guest_BehaviourTree_Fishing GetPooled_Guest_Fishing() => Free(List_Guest_Fishing);

    static T Free<T>(List<T> all)
        where T : Visitor, new()
    {
        var free = all.Find(guest => !guest.On) ?? new();
        all.Remove(free);
        all.Add(free);
        return free;
    }

    string[] Looks
    {
        get => World.Platform.Preferences.Text(Book).Split(',', StringSplitOptions.RemoveEmptyEntries);
        set => World.Platform.Preferences.Set(Book, string.Join(',', value));
    }

    /// <summary>A new guest, or something new that one has to wear: he comes next, for the player wants to see that.</summary>
    public void Expect(string look) => Looks = [.. Looks, look];

    /// <summary>The next who is expected, even if he wouldn't come yet otherwise; whoever is here already comes again later.</summary>
    public (Data_Guest Guest, string Look)? TakeExpected()
    {
        foreach (string look in Looks)
            if (Json_Guest.instance.Rows.Find(guest => Wardrobe.Of(guest).Exists(outfit => outfit.Look == look)) is { } guest)
                if (Here.All(visitor => visitor.data_Guest != guest))
                {
                    Looks = [.. Looks.Where(other => other != look)];
                    return (guest, look);
                }
        return null;
    }

    /// <summary>The first guest to whom the resort's own staff should see.</summary>
    public Guest_BehaviourTree? Get_Guest() => List_Guest.Find(g => g is { On: true, auto_Delay: false, Prepared: true });
}
