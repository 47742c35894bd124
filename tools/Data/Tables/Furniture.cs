namespace Mewbay.Data;

/// <summary>Makes rows of the catalogue's pieces.</summary>
public static class Furniture
{
    /// <summary>`Cost` is what the stall of its feast asks for, in its own money.</summary>
    sealed record Piece(string Title, Rung Rung, int Money, int Season, int Price, bool Owned)
    {
        public int Cost { get; init; }
    }

    sealed record Kind(string Word, string Does, (int Id, Rung Opens)[] Places, Piece[] Pieces)
    {
        public string Name => Word.TrimEnd('*');
        public bool Unique => Word != Name;
        public bool Rests => Does == "rests";
        public bool PaysShells => Does == "splashes";

        public string Label => "Furniture_" + Does;

        /// <summary>Crystals buy looks: what they buy does no more than a piece of the first evening.</summary>
        public int Worth(Piece piece) => piece.Money == Crystals ? Math.Min(Worth(piece.Rung), Worth(Evening)) : Worth(piece.Rung);

        int Worth(Rung rung) =>
            Does switch
            {
                "pays" => rung.Pay,
                "grooms" => rung.Fee,
                "holds" => rung.Till,
                "earns" => rung.Income,
                "splashes" => rung.Splash,
                "shows" => rung.Wigs,
                _ => 0,
            };
    }

    const int Crystals = 2;

    /// <summary>The furniture sets by the looks that crystals buy for them.</summary>
    static readonly Dictionary<string, int> sets = new()
    {
        ["Starlight"] = 3,
        ["Stars"] = 3,
        ["Clouds"] = 3,
        ["Bunny"] = 5,
    };
    static readonly Rung Evening = Ladder.Rungs[8];

    /// <summary>How much faster each cushion lets its staff recover, whatever it looks like. Who owns all of a place has the shortest naps there
    /// are.</summary>
    const double Rest = .4;

    static readonly Kind[] massage = Read(Catalogue.Massage),
        rest = Read(Catalogue.Rest),
        hair = Read(Catalogue.Hair),
        waterpark = Read(Catalogue.Waterpark);

    static IEnumerable<Kind> All => [.. massage, .. rest, .. hair, .. waterpark];

    static Kind[] Read(string catalogue)
    {
        var kinds = new List<Kind>();
        foreach (var line in catalogue.Split('\n'))
        {
            if (line.StartsWith(' '))
                kinds[^1] = kinds[^1] with
                {
                    Pieces = [.. kinds[^1].Pieces, .. Pieces(line, kinds[^1].Pieces.LastOrDefault()?.Rung ?? Ladder.Rungs[0])],
                };
            else if (line.Split(' ') is [var word, var does, .. var places])
                kinds.Add(
                    new(
                        word,
                        does,
                        [.. places.Select(p => p.Split('/')).Select(p => (int.Parse(p[0]), Ladder.Rungs[p.Length > 1 ? int.Parse(p[1]) : 0]))],
                        []
                    )
                );
        }
        return [.. kinds];
    }

    static IEnumerable<Piece> Pieces(string list, Rung rung)
    {
        foreach (var words in list.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(x => x.Split(' ')))
        {
            if (int.TryParse(words[^1].StartsWith('@') ? words[^1][1..] : words[1], out int step))
                rung = Ladder.Rungs[step];
            Piece At(int money, int season, int price) => new(words[0], rung, money, season, price, words[1] == "owned");
            // In spring they are sold to whoever missed their feast, and not instead of it.
            Piece Won(int season) => At(3, season, 10 * rung.Price) with { Cost = words.Length > 2 && int.TryParse(words[2], out int cost) ? cost : 0 };
            yield return words[1] switch
            {
                "owned" or "free" => At(0, 0, 0),
                "dice" => Won(3),
                "bingo" => Won(4),
                "treats" => Won(5),
                "gifts" => Won(6),
                "album" => Won(8),
                "festival" => Won(11),
                "palm" => At(3, 7, rung.Price),
                "friends" => At(4, 9, rung.Price),
                [.. var crystals, 'c'] => At(Crystals, 0, int.Parse(crystals)),
                [.. var shells, 's'] => At(1, 0, int.Parse(shells)),
                _ => At(0, 0, rung.Price),
            };
        }
    }

    static IEnumerable<Row> Rows(string prefix, Kind[] room, Action<Row, Kind, Piece>? extra = null)
    {
        foreach (var (kind, place) in room.SelectMany(k => k.Places.Select(p => (k, p))).OrderBy(x => Order(x.p.Id)))
            for (int p = 0; p < kind.Pieces.Length; p++)
            {
                var piece = kind.Pieces[p];
                // Whichever piece comes first opens its place, so none costs less than the place is worth.
                if (place != kind.Places[0] && piece is { Money: 0, Owned: false } && piece.Rung.Price < place.Opens.Price)
                    piece = piece with { Rung = place.Opens, Price = place.Opens.Price };
                string text = $"{kind.Name}_{p + 1:00}";
                var row = new Row(prefix) { { "index", place.Id + p } };
                extra?.Invoke(row, kind, piece);
                row.Add("add_ability", kind.Worth(piece));
                row.Add(
                    "add_honor",
                    piece.Owned ? 0
                        : piece.Money == Crystals ? Evening.Gain
                        : piece.Rung.Gain
                );
                row.Add("need_honor", piece.Money == 0 && !piece.Owned ? piece.Rung.Honor : 0);
                row.Add("money_kind", piece.Money);
                row.Add("buy", piece.Price);
                row.Add("get set", piece.Owned ? 1 : 0);
                row.Add("name", text + "_Name");
                // In the later rooms a line about the look serves all kinds.
                row.Add("content", massage.Contains(kind) || rest.Contains(kind) ? $"{kind.Name}_{piece.Title}_Content" : $"Title_{piece.Title}_Content");
                row.Add("field_01", kind.Label);
                row.Add("field_02", "Massage_Field_02");
                row.Add("field_03", "Massage_Field_03");
                row.Add("special", piece.Money is Crystals || piece.Season is 7 ? 1 : 0);
                row.Add("event", piece.Season);
                row.Add("rung", Array.IndexOf(Ladder.Rungs, piece.Rung));
                row.Add("set_num", piece.Money == Crystals ? sets.GetValueOrDefault(piece.Title) : 0);
                row.Add("img_num", $"{kind.Name}/{p + 1:00}-{piece.Title}".ToLowerInvariant());
                yield return row;
            }
    }

    /// <summary>The rest area keeps its fourth cushion beside the other three, although it was given a later id.</summary>
    static int Order(int place) => place == 30800 ? 30301 : place;

    public static IEnumerable<Row> Massage => Rows("Massage_", massage);
    public static IEnumerable<Row> Hair => Rows("Hair_", hair);

    public static IEnumerable<Row> Restroom => Rows("Restroom_", rest, (row, kind, _) => row.Add("cushion_time", kind.Rests ? Rest : 0));

    public static IEnumerable<Row> Waterpark => Rows("Waterpark_", waterpark, (row, kind, _) => row.Add("ability_type", kind.PaysShells ? 1 : 0));

    /// <summary>What the palm, the stalls and others hand out, by the number of their season. A piece with several places is named by its
    /// first.</summary>
    public static IEnumerable<(int Id, int Cost, string Name)> From(int season) =>
        from kind in All
        from piece in kind.Pieces.Select((x, p) => (x.Season, x.Cost, Position: p))
        where piece.Season == season
        select (kind.Places[0].Id + piece.Position, piece.Cost, $"{kind.Name}_{piece.Position + 1:00}_Name");

    /// <summary>The names of pieces put together from what they are and what they look like, so that each word is translated once.</summary>
    public static IEnumerable<(string Key, string Text)> Names =>
        from kind in All
        from piece in kind.Pieces.Select((x, p) => (x.Title, Number: p + 1))
        let title = $"[Title_{piece.Title}]"
        select ($"{kind.Name}_{piece.Number:00}_Name", kind.Unique ? title : $"[Kind_{kind.Name}] · {title}");
}
