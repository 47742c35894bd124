using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The album of the first years. Each photograph lies under sixteen cards, and shows itself pair by pair. The last page stays a secret
/// until twelve photographs are found.</summary>
public static class Album
{
    public const int Pairs = 8,
        Secret = 12;

    /// <summary>The photograph of somebody asleep: one can look for it again and again.</summary>
    public const int Again = 12;

    /// <summary>How many there are on each page.</summary>
    static readonly int[] pages = [3, 3, 3, 3, 2];

    public static List<Data_Polaroid> Photographs => Json_Event_1stAnniversary_Polaroid.instance.Rows;

    public static int Found => Photographs.Count(photo => photo.Polaroid_Complete == 1);

    public static int Pages => Found >= Secret ? pages.Length : pages.Length - 1;

    public static IEnumerable<Data_Polaroid> Page(int number) => Photographs.Skip(pages.Take(number).Sum()).Take(pages[number]);

    public static List<Data_PolaroidCard> Cards(Data_Polaroid photo) => Json_Event_1stAnniversary_Polaroid_Card.instance.Rows.FindAll(card => card.index == photo.index);

    public static int PairsFound(Data_Polaroid photo) => Cards(photo).Count(card => card.Card_Complete == 1) / 2;

    /// <summary>Gives a face to every card that has none yet. Where a damaged save has left one without its partner, all that lie there are dealt
    /// anew: what has been found stays found.</summary>
    public static void Deal(Data_Polaroid photo)
    {
        var cards = Cards(photo);
        if (cards.GroupBy(card => (card.Card_Type, card.Card_Complete)).All(pair => pair.Key.Card_Type is >= 0 and < Pairs && pair.Count() == 2))
            return;
        var found = cards.FindAll(card => card.Card_Complete == 1);
        if (found.Count % 2 == 1)
            found[^1].Card_Complete = 0;
        foreach (var (n, card) in World.Current.Chance.Shuffled(cards).OrderByDescending(card => card.Card_Complete).Index())
            card.Card_Type = n / 2;
        photo.Polaroid_Card_Shuffle = 1;
        Save();
    }

    /// <summary>Two cards were turned over, which costs one of the player's own. The last pair brings the photograph's presents in the same
    /// tick.</summary>
    public static (bool Match, Present[] Presents, Delivery[] Money) Judge(Data_Polaroid photo, Data_PolaroidCard one, Data_PolaroidCard other)
    {
        Money.Card.Spend(1);
        Deeds.Count(Deed.PairTried);
        if (one.Card_Type != other.Card_Type)
            return (false, [], []);
        one.Card_Complete = other.Card_Complete = 1;
        Save();
        var (presents, money) = Finish(photo);
        return (true, presents, money);
    }

    /// <summary>What a photograph brings when its last pair has been found, or when that hasn't been paid for.</summary>
    public static (Present[] Presents, Delivery[] Money) Finish(Data_Polaroid photo)
    {
        if (PairsFound(photo) < Pairs || photo is { Polaroid_Complete: 1, Polaroid_Reward_Get: 1 })
            return ([], []);
        (photo.Polaroid_Complete, photo.Polaroid_Reward_Get) = (1, 1);
        Save();
        var (present, keepsake) = (photo.Present.OrCrystals, new Keepsake(Report.LastPicture));
        Present[] presents = photo.index == Again && !keepsake.Owned ? [present, keepsake] : [present];
        return (presents, Present.Book(presents));
    }

    /// <summary>Lays all cards over it again.</summary>
    public static void Cover(Data_Polaroid photo)
    {
        photo.Polaroid_Complete = 0;
        foreach (var card in Cards(photo))
            (card.Card_Complete, card.Card_Type) = (0, -1);
        Deal(photo);
    }

    /// <summary>It is said once that there is one more page.</summary>
    public static void Tell()
    {
        if (Found >= Secret && World.Current.Platform.Preferences.IsFirst("Open_1stAlbum_LastPage"))
            GameManager.instance.Popup_Message("Popup_1st_Message_03");
    }

    static void Save()
    {
        Json_Event_1stAnniversary_Polaroid.instance.Save();
        Json_Event_1stAnniversary_Polaroid_Card.instance.Save();
    }
}
