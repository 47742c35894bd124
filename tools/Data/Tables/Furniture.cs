namespace Mewbay.Data;

/// The furniture of the four rooms. A kind of furniture lists its pieces in the order of their pictures, each with its place on the ladder:
///
///     Tide 6          for apples, on rung 6; what is bought otherwise stands on the rung before
///     Starlight 90c   for 90 crystals          Slide 300s   for 300 shells
///     Grove owned     there from the start     Grove free   to be taken when the time has come
///     Snow treats 40  for 40 treats at the stall that opens once a year
///     Coconut palm, Toys friends, Ghost dice   shaken from the palm, brought by friends, won on the dice board
public static class Furniture
{
    /// Worth is what a piece adds. Places are the first ids of the kind's categories; the first piece of each opens that place, on its own rung.
    sealed record Kind(string Word, string Label, Func<Rung, double> Worth, string Pieces, params int[] Places)
    {
        public int[] Opens { get; init; } = [];

        /// A piece that is one of its kind is called by its own name alone.
        public bool Unique { get; init; }
    }

    sealed record Piece(string Title, Rung Rung, int Money, int Season, int Price, bool Owned)
    {
        public static IEnumerable<Piece> Read(string list)
        {
            var rung = Ladder.Rungs[0];
            foreach (var words in list.Split([',', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(x => x.Split(' ')))
            {
                if (int.TryParse(words[1], out int step))
                    rung = Ladder.Rungs[step];
                Piece At(int money, int season, int price) => new(words[0], rung, money, season, price, false);
                yield return words[1] switch
                {
                    "owned" => At(0, 0, 0) with { Owned = true },
                    "free" => At(0, 0, 0),
                    "dice" => At(3, 3, rung.Price),
                    "treats" => At(3, 5, int.Parse(words[2])),
                    "palm" => At(3, 7, rung.Price),
                    "friends" => At(3, 9, rung.Price),
                    [.. var crystals, 'c'] => At(2, 0, int.Parse(crystals)),
                    [.. var shells, 's'] => At(1, 0, int.Parse(shells)),
                    _ => At(0, 0, rung.Price),
                };
            }
        }
    }

    static double Income(Rung r) => r.Income;
    static double Pay(Rung r) => r.Pay;
    static double Room(Rung r) => r.Room;
    static double Rest(Rung r) => r.Rest;
    static double Shells(Rung r) => 1 + r.Price / 60_000;
    static double Wigs(Rung r) => r.Price < 10_000 ? 5 : 1;
    static double Nothing(Rung r) => 0;

    static readonly Kind[] massage =
    [
        new("Mat", "Pay", Pay, """
            Grove 0, Linen 2, Lemon 4, Tide 6, Tea 8, Blossom 9, Picnic 10, Honey 11, Mushroom 12, Summer 14, Jungle 16, Halloween 17, Snow 18, Christmas 19,
            Toys friends, Frog 20, Starlight 45c, DeepSea 22, Wonderland 24, Cake 60c, Bunny 26, Lanterns 27, Carousel 29, Royal 31, Coconut palm, Flamingo palm, Rainbow palm
            """, 10100, 10200, 10300, 10400, 10500, 10600) { Opens = [0, 1, 4, 7, 10, 14] },
        new("Counter", "Room", Room, "Grove owned, Linen 3, Tide 7, Tea 11, Summer 15, Mushroom 17, Halloween 19, Snow 21, Christmas treats 400, Starlight 180c, Wonderland 25, Cake 28, Royal 31, Coconut palm", 10700),
        new("Window", "Income", Income, "Grove owned, Linen 1, Tide 4, Tea 7, Blossom 9, Picnic 11, Mushroom 13, Summer 15, Jungle 17, Halloween 19, Christmas treats 150, Snow 21, Starlight 120c, Wonderland 25, Royal 28, Lanterns 31, Rainbow palm", 10800),
        new("Frame", "Income", Income, "Towels 0, Grove 2, Linen 3, Lemon 5, Tide 6, Tea 8, Picnic 10, Honey 11, Summer 13, Mushroom 14, Jungle 16, Halloween 18, Christmas treats 90, Snow 20, Starlight 90c, DeepSea 23, Lanterns 26, Wonderland 30, Coconut palm, Royal palm", 10900),
        new("Rug", "Income", Income, "Tide 1, Linen 3, Tea 5, Picnic 7, Blossom 9, Honey 11, Mushroom 12, Summer 14, Jungle 16, Halloween 18, Christmas treats 120, Frog 20, Starlight 100c, DeepSea 23, Wonderland 26, Royal 30, Coconut palm, Rainbow palm", 11000),
        new("Pond", "Income", Income, "Koi 2, Lemons 6, Frogs 10, Lagoon 15, Roses 21, Cascade friends", 11100) { Unique = true },
        new("Display", "Income", Income, "Agave 0, Rack 3, Camellia 5, Cairn 7, Lamp 8, Bonsai 10, Pampas 12, Aquarium 13, LuckyCat 80c, Surfboard 16, Parrot 18, Pumpkins 20, Fir treats 100, SnowCat treats 60, Umbrella 24, CoconutPalm palm, CloudLamp palm", 11200) { Unique = true },
        new("Wallpaper", "Income", Income, "Paws owned, Stripes 4, Shoji 8, Waves 11, Bats 15, Snowfall 19, Stars 130c, Damask 27", 11300),
        new("Floor", "Income", Income, "Boards owned, Parquet 5, Tatami 9, Sand 12, Cobbles 16, Cherrywood 20, Clouds 130c, Checkers 28", 11400),
    ];

    static readonly Kind[] rest =
    [
        new("Cushion", "Rest", Rest, """
            Grove free, Linen 2, Lemon 4, Tide 6, Tea 8, Blossom 9, Picnic 10, Honey 11, Mushroom 13, Summer 15, Jungle 17, Halloween dice, Ghost dice, Witch dice,
            Christmas 19, Snow 21, Toys 22, Frog 24, Starlight 40c, DeepSea 26, Wonderland 28, Royal 31, Coconut palm, Flamingo palm, Rainbow palm
            """, 30100, 30200, 30300, 30800) { Opens = [0, 4, 8, 11] },
        new("Bookcase", "Income", Income, "Grove 1, Linen 4, Tide 7, Picnic 9, Tea 11, Mushroom 13, Summer 15, Toys 17, Jungle 19, Halloween dice, Christmas 21, Starlight 110c, Wonderland 25, Royal 29, Coconut palm", 30400),
        new("Snackbar", "Income", Income, "Grove 2, Lemon 5, Tide 8, Tea 10, Picnic 12, Mushroom 14, Summer 16, Jungle 18, Halloween dice, Christmas 20, DeepSea 23, Cake 140c, Carousel 28, Coconut palm", 30500),
        new("Restrug", "Income", Income, "Oval 0, Square 4, Petals 7, Leaf 10, Sunflower 13, Moonflower 16, Cloud 20, Dahlia 25, Bat dice", 30600) { Unique = true },
        new("Facerug", "Income", Income, "Bear 1, Rabbit 5, Toad 8, Fox 10, Panda 12, Piglet 14, Tiger 16, Penguin 18, Jack dice, Reindeer 20, Lion 23, Mouse 27, Otter palm, Unicorn palm", 30700) { Unique = true },
        new("Restwallpaper", "Income", Income, "Clouds owned, Stars 8, Blossoms 14, Bats dice", 30900),
        new("Restfloor", "Income", Income, "Boards owned, Tatami 7, Parquet 13, Cobbles dice", 31000),
    ];

    static readonly Kind[] hair =
    [
        new("Salestand", "Wigs", Wigs, "Grove 10, Linen 16, Tide 17, Tea 18, Blossom 19, Picnic 20, Mushroom 21, Summer 22, Jungle 23, Halloween 24, Christmas 25, Starlight 160c, Wonderland 28, Royal 31, Coconut palm", 20100),
        new("Hairchair", "Pay", Pay, """
            Grove 10, Linen 15, Lemon 16, Tide 16, Tea 17, Blossom 17, Picnic 18, Honey 18, Mushroom 19, Summer 19, Jungle 20, Halloween 21, Snow 21, Christmas 22,
            Toys 23, Frog 24, Starlight 50c, DeepSea 25, Wonderland 27, Bunny 28, Lanterns 30, Royal 31, Flamingo palm
            """, 20200, 20300, 20400, 20500) { Opens = [10, 15, 17, 19] },
        new("Mirror", "Income", Income, "Grove 9, Linen 15, Tide 16, Tea 17, Blossom 18, Picnic 19, Mushroom 20, Summer 21, Jungle 22, Halloween 23, Christmas 24, Starlight 40c, Wonderland 27, Royal 30, Flamingo palm", 20600, 20700, 20800, 20900) { Opens = [9, 12, 14, 16] },
        new("Hairprop", "Income", Income, """
            Grove 12, Linen 14, Lemon 15, Tide 16, Tea 17, Blossom 18, Picnic 19, Honey 19, Mushroom 20, Summer 21, Jungle 22, Halloween 23, Snow 24, Christmas 25,
            Toys 26, Frog 27, Starlight 110c, Coconut palm, Flamingo palm
            """, 21000),
        new("Lamp", "Income", Nothing, "Grove 13, Linen 15, Tide 17, Tea 19, Blossom 21, Halloween 23, Starlight 100c, Royal 28, Flamingo palm", 21100),
        new("Train", "Trips", Nothing, "Express 15, Tram 21, Sleeper 27", 21200) { Unique = true },
        new("Hairwallpaper", "Income", Income, "Stripes owned, Damask 17, Planks 21, Stars 25", 21300),
        new("Hairfloor", "Income", Income, "Checkers owned, Tiles 18, Boards 22, Mosaic 26", 21400),
        new("Permmachine", "Income", Nothing, "Grove owned, Tide 18, Blossom 21, Halloween 24, Wonderland 28, Coconut palm", 21500),
    ];

    static readonly Kind[] waterpark =
    [
        new("Sunbed", "Shells", Shells, "Grove 14, Linen 60s, Tide 120s, Summer 21, Picnic 22, Jungle 250s, Halloween 24, Frog 25, Starlight 150c, DeepSea 28, Coconut palm", 40100),
        new("Parasol", "Income", Income, "Grove 15, Lemon 80s, Tide 20, Summer 150s, Picnic 23, Jungle 25, Flamingo 28", 40200),
        new("Toy", "Income", Income, "Ducks 14, Boat 50s, Sandbox 18, Ball 110s, Bucket 21, Whale 22, Crocodile 240s, Turtle 24, Swan 150c, Submarine 28, Octopus palm", 40300) { Unique = true },
        new("Waterprop", "Income", Income, "Grove 16, Tide 90s, Summer 21, Jungle 180s, DeepSea 25, Rainbow 29", 40400),
        new("Slide", "Shells", Shells, "Grove 16, Lemon 100s, Tide 20, Summer 200s, Mushroom 23, Jungle 24, Frog 350s, DeepSea 27, Carousel 30, Coconut palm", 40500),
        new("Fountain", "Income", Income, "Grove 15, Tide 120s, Blossom 22, DeepSea 26, Royal 30", 40600),
        new("Watertable", "Income", Income, "Grove 17, Lemon 70s, Tide 21, Summer 160s, Coconut 26", 40700, 40800),
        new("Diving", "Shells", Shells, "Grove 17, Linen 100s, Tide 20, Summer 200s, Picnic 23, Jungle 24, Frog 350s, DeepSea 27, Royal 30, Flamingo palm", 40900),
        new("Sunbeditem", "Shells", Shells, "Lemonade 15, Novel 40s, Sunhat 18, Radio 90s, Icebox 21, Fan 22, Guitar 200s, Telescope 25, Teapot 28, Pineapple palm", 41000) { Unique = true },
        new("Pool", "Shells", Shells, "Grove owned, Tide 20, Frog 300s, Rainbow 28", 41100),
        new("Waterwallpaper", "Shells", Shells, "Waves owned, Clouds 21, Lagoon 400s, Stars 29", 41200),
    ];

    static IEnumerable<Kind> All => [.. massage, .. rest, .. hair, .. waterpark];

    static IEnumerable<Row> Rows(string prefix, Kind[] room, Action<Row, Kind, Rung>? extra = null)
    {
        foreach (var (kind, place) in room.SelectMany(k => k.Places.Select((_, i) => (k, i))).OrderBy(x => Order(x.k.Places[x.i])))
        {
            var pieces = Piece.Read(kind.Pieces).ToArray();
            if (kind.Opens.Length > 0)
            {
                var opens = Ladder.Rungs[kind.Opens[place]];
                pieces[0] = pieces[0] with { Rung = opens, Price = place == 0 ? pieces[0].Price : opens.Price };
            }
            for (int p = 0; p < pieces.Length; p++)
            {
                var piece = pieces[p];
                // In the later rooms a line about the look serves all kinds.
                string text = $"{kind.Word}_{p + 1:00}";
                var row = new Row(prefix) { { "index", kind.Places[place] + p } };
                extra?.Invoke(row, kind, piece.Rung);
                row.Add("add_ability", kind.Label == "Rest" ? 0 : (int)kind.Worth(piece.Rung));
                row.Add("add_honor", piece.Owned ? 0 : piece.Rung.Gain);
                row.Add("need_honor", piece.Money == 0 && !piece.Owned ? piece.Rung.Honor : 0);
                row.Add("money_kind", piece.Money);
                row.Add("buy", piece.Price);
                row.Add("get set", piece.Owned ? 1 : 0);
                row.Add("name", text + "_Name");
                row.Add("content", massage.Contains(kind) || rest.Contains(kind) ? text + "_Content" : $"Title_{piece.Title}_Content");
                row.Add("field_01", "Furniture_" + kind.Label);
                row.Add("field_02", "Massage_Field_02");
                row.Add("field_03", "Massage_Field_03");
                row.Add("special", piece.Money is 2 || piece.Season is 7 ? 1 : 0);
                row.Add("event", piece.Season);
                row.Add("set_num", 0);
                row.Add("img_num", $"{kind.Word.ToLowerInvariant()}/{p + 1:00}");
                yield return row;
            }
        }
    }

    /// The rest area keeps its fourth cushion beside the other three, although it was given a later id.
    static int Order(int place) => place == 30800 ? 30301 : place;

    public static IEnumerable<Row> Massage => Rows("Massage_", massage);
    public static IEnumerable<Row> Hair => Rows("Hair_", hair);
    public static IEnumerable<Row> Restroom => Rows("Restroom_", rest, (row, kind, rung) => row.Add("cushion_time", kind.Label == "Rest" ? rung.Rest : 0));
    public static IEnumerable<Row> Waterpark => Rows("Waterpark_", waterpark, (row, kind, _) => row.Add("ability_type", kind.Label == "Shells" ? 1 : 0));

    /// What the palm, the treat stall and others hand out, by the number of their season. A piece with several places is named by its first.
    public static IEnumerable<(int Id, int Price, string Name)> From(int season) =>
        from kind in All
        from piece in Piece.Read(kind.Pieces).Select((x, p) => (x.Season, x.Price, Position: p))
        where piece.Season == season
        select (kind.Places[0] + piece.Position, piece.Price, $"{kind.Word}_{piece.Position + 1:00}_Name");

    /// The names of pieces put together from what they are and what they look like, so that each word is translated once.
    public static IEnumerable<(string Key, string Text)> Names =>
        from kind in All
        from piece in Piece.Read(kind.Pieces).Select((x, p) => (x.Title, Number: p + 1))
        let title = $"[Title_{piece.Title}]"
        select ($"{kind.Word}_{piece.Number:00}_Name", kind.Unique ? title : $"[Kind_{kind.Word}] · {title}");
}
