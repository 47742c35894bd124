using Mewbay.Game;

namespace Mewbay.Art;

/// <summary>Everybody by the name of the look. Who only changes clothes shares the `Body` of another look.</summary>
static class Cast
{
    public readonly record struct Member(string Name, string Body, Look Look);

    static readonly Look[] guests = [.. Neighbours.All, .. Travellers.All];

    public static readonly IReadOnlyList<Member> Everybody =
    [
        .. Numbered("guest", guests),
        .. guests.SelectMany(Wardrobe),
        .. Specials.All.Select(s => Own($"special/{s.Key:00}", s.Value)),
        .. Numbered("massage", Masseurs.All),
        .. Numbered("hair", Stylists.All),
        .. Business.All.Select(b => Own(b.Key, b.Value)),
        .. Business.All.SelectMany((b, n) => Costumes.Of(b.Value, n).Select(c => new Member($"{b.Key}/{c.Name}", b.Key, c.Look))),
    ];

    static Member Own(string name, Look look) => new(name, name, look);

    static IEnumerable<Member> Numbered(string word, Look[] looks) => looks.Select((look, n) => Own($"{word}/{n:00}", look));

    /// <summary>Every guest also comes to the waterpark: in a swimsuit, with a tube, or with both. Some have a costume.</summary>
    static IEnumerable<Member> Wardrobe(Look guest, int n)
    {
        string body = $"guest/{n:00}";
        var bare = guest with { Tool = "", Pack = null, Boots = "" };
        var suit = Swimwear.Of(n);
        yield return new(body + "/suit", body, bare with { Wear = suit });
        yield return new(body + "/tube", body, bare with { Wear = Swimwear.Tube });
        yield return new(body + "/all", body, bare with { Wear = suit with { Tube = true, Spread = Swimwear.Tube.Spread } });
        foreach (var (place, dress) in Costumes.Guests.GetValueOrDefault(guest.Name, []).Index())
            yield return new(body + Data_Guest_Costume.Suffix(place), body, dress(guest));
    }

    public static Look Look(string name) => Everybody.First(m => m.Name == name).Look;
}
