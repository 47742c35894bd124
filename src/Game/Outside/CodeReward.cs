/*
 * Builds the reward for a code, either from the list of friends or from a server's JSON reply.
 * Both ways return null when there is nothing to give, so a reward in hand has at least one
 * present. Nothing is handed out here; the caller does that.
 */
using System.Text.Json;

namespace Mewbay.Game;

/// <summary>What a code is worth, and what its giver says to it.</summary>
public sealed record CodeReward(string Reply, IReadOnlyList<Present> Presents)
{
    sealed record Answer(string? Reply, Entry?[]? Data);

    sealed record Entry(string? Reward_name, int Quantity);

    /// <summary>
    /// The web defaults match property names whatever their case, so "reward_name" fills
    /// Reward_name.
    /// </summary>
    static readonly JsonSerializerOptions anyCase = new(JsonSerializerDefaults.Web);

    /// <summary>None for a code that stands on no poster.</summary>
    public static CodeReward? OfFriends(string code) =>
        Array.Find(Friend.All, friend => friend.Code.Equals(code, StringComparison.OrdinalIgnoreCase)) is { } friend
            ? new(friend.Code, [new Sum(Money.Crystal, friend.Crystals)])
            : null;

    /// <summary>None when the server isn't one, or has nothing to give that this version knows.</summary>
    public static CodeReward? Read(string? reply)
    {
        try
        {
            // Null entries and those that Present doesn't know are dropped one by one, so the rest
            // of a mixed reply still counts. The bracket is replaced because texts carry tags in
            // angle brackets, and a reply could otherwise be taken for one.
            return
                JsonSerializer.Deserialize<Answer>(reply ?? "", anyCase) is { Data: { } data } answer
                && data.OfType<Entry>().Select(Present).OfType<Present>().ToArray() is { Length: > 0 } presents
                ? new((answer.Reply ?? "").Replace('<', '‹'), presents)
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>
    /// Quantity is an amount for currencies, but the index of the piece or costume for the other
    /// two: "wool" with 5 gives five wool, "mewbay_furniture" with 5 gives piece 5, if it exists.
    /// </summary>
    static Present? Present(Entry entry) =>
        entry.Quantity <= 0
            ? null
            : entry.Reward_name?.ToUpperInvariant() switch
            {
                "APPLE" => new Sum(Money.Apple, entry.Quantity),
                "HONOR" => new Sum(Money.Honor, entry.Quantity),
                "CHURU" => new Sum(Money.Churu, entry.Quantity),
                "WOOL" => new Sum(Money.Wool, entry.Quantity),
                "SHELL" => new Sum(Money.Shell, entry.Quantity),
                "CRYSTAL" => new Sum(Money.Crystal, entry.Quantity),
                "STARFISH" => new Sum(Money.Starfish, entry.Quantity),
                "CATNIP" => new Sum(Money.Catnip, entry.Quantity),
                "MEWBAY_FURNITURE" when Piece.Exists(entry.Quantity) => new Piece(entry.Quantity),
                "MEWBAY_COSTUME" when Json_Staff_Business_Costume.instance.Rows.Exists(costume => costume.index == entry.Quantity) =>
                    new StaffCostume(entry.Quantity),
                _ => null,
            };
}
