namespace Mewbay.Game;

/// <summary>What follows a story when whoever tells it is done: the next one, or an offer. Without either he goes on by himself.
/// A first story is told once; the book knows it from then on.</summary>
public sealed record Story(int Id, int Next = 0, string Offer = "", Report? Report = null, bool First = false);

/// <summary>Every story by the index of its first line.</summary>
public static class Stories
{
    public static readonly IReadOnlyDictionary<int, Story> All = new Story[]
    {
        // the promoter bird
        new(1000, Next: 1100, First: true),
        new(1100, Offer: "Humanbird"),
        // emperor, dog and giraffe
        new(2000, First: true),
        new(3000, First: true),
        new(4000, First: true),
        // the rabbit from space: riddle, second try, beaten, victorious
        new(5000, Next: 5100, First: true),
        new(5100, Offer: "SpaceRabbit"),
        new(5200, Offer: "SpaceRabbitToAD"),
        new(5300),
        new(5400),
        // polar bear and cricket
        new(6000, Next: 6100, First: true),
        new(6100, Offer: "Polibear"),
        new(7000, First: true),
        // the albatross and his darts
        new(8000, Next: 8100, First: true),
        new(8100, Offer: "Albatross"),
        new(8200),
        new(8300, Offer: "AlbatrossToAD"),
        new(8400, Report: Report.AlbatrossLost),
        // the pumpkin and his dice
        new(9000, Next: 9100, First: true),
        new(9100, Offer: "Pumpkin"),
        new(9200),
        new(9300, Offer: "PumpkinToAD"),
        new(9400),
        // reindeer, crow, and the host of the first anniversary
        new(9500, Report: Report.RedNose, First: true),
        new(9600, Report: Report.CrowDeal, First: true),
        new(9700, Report: Report.AlbumFounders, First: true),
        // the visitor of the dock
        new(10000, Next: 10100, First: true),
        new(10100, Offer: "Muffler"),
        // the Duke and his cups
        new(10200, Next: 10300, First: true),
        new(10300, Offer: "Duke"),
        new(10400),
        new(10500, Offer: "DukeToAD"),
        new(10600),
    }.ToDictionary(story => story.Id);
}
