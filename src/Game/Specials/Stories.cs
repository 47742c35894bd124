using static Mewbay.Game.StoryId;

namespace Mewbay.Game;

/// <summary>What follows a story when whoever tells it is done: the next one, or an offer. Without either he goes on by himself.
/// A first story is told once; the book knows it from then on.</summary>
public sealed record Story(int Id, int Next = 0, string Offer = "", Report? Report = null, bool First = false);

/// <summary>Every story by the index of its first line.</summary>
public static class Stories
{
    public static readonly IReadOnlyDictionary<int, Story> All = new Story[]
    {
        new(Humanbird, Next: Humanbird + 100, First: true),
        new(Humanbird + 100, Offer: "Humanbird"),
        new(Emperor, First: true),
        new(Hotdog, First: true),
        new(Giraffe, First: true),
        // Riddle, second try, beaten, victorious.
        new(SpaceRabbit, Next: SpaceRabbit + 100, First: true),
        new(SpaceRabbit + 100, Offer: "SpaceRabbit"),
        new(SpaceRabbit + 200, Offer: "SpaceRabbitToAD"),
        new(SpaceRabbit + 300),
        new(SpaceRabbit + 400),
        new(PolarBear, Next: PolarBear + 100, First: true),
        new(PolarBear + 100, Offer: "Polibear"),
        new(NightCricket, First: true),
        new(Albatross, Next: Albatross + 100, First: true),
        new(Albatross + 100, Offer: "Albatross"),
        new(Albatross + 200),
        new(Albatross + 300, Offer: "AlbatrossToAD"),
        new(Albatross + 400, Report: Report.AlbatrossLost),
        new(Pumpkin, Next: Pumpkin + 100, First: true),
        new(Pumpkin + 100, Offer: "Pumpkin"),
        new(Pumpkin + 200),
        new(Pumpkin + 300, Offer: "PumpkinToAD"),
        new(Pumpkin + 400),
        new(Reindeer, Report: Report.RedNose, First: true),
        new(Crow, Report: Report.CrowDeal, First: true),
        new(StoryId.Host, Report: Report.AlbumFounders, First: true),
        new(Muffler, Next: Muffler + 100, First: true),
        new(Muffler + 100, Offer: "Muffler"),
        new(Duke, Next: Duke + 100, First: true),
        new(Duke + 100, Offer: "Duke"),
        new(Duke + 200),
        new(Duke + 300, Offer: "DukeToAD"),
        new(Duke + 400),
    }.ToDictionary(story => story.Id);
}
