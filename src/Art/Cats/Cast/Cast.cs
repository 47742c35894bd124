namespace Mewbay.Art;

/// Everybody by the name of the look. Who only changes clothes shares the `Body` of another look.
static class Cast
{
    public readonly record struct Member(string Name, string Body, Look Look);

    public static readonly IReadOnlyList<Member> Everybody = [.. Numbered("guest", Guests.All), .. Numbered("massage", Masseurs.All)];

    static IEnumerable<Member> Numbered(string word, Look[] looks) => looks.Select((look, n) => new Member($"{word}/{n:00}", $"{word}/{n:00}", look));

    public static Look Look(string name) => Everybody.First(m => m.Name == name).Look;
}
