namespace Mewbay.Data;

/// <summary>The furniture of the four rooms. A kind has a line of its own: what it is called, what its pieces do, and the first id of each place that
/// it can stand in, with the rung on which that place opens. A star marks kinds whose pieces each have a name of their own.
/// Below it stand the pieces by the titles of their looks, which are the names of their pictures too, each with its place on the ladder:
/// <code>
/// Tide 6           for apples, on rung 6; what is had otherwise stands on the rung before
/// Snow palm @20    the same on a rung of its own
/// Starlight 90c    for 90 crystals          Linen 60s     for 60 shells
/// Grove owned      there from the start     Grove free    to be taken when the time has come
/// Snow treats 40   for 40 treats at the stall that opens once a year; gifts 40, for 40 gift boxes at Christmas
/// Coconut palm, Toys friends    shaken from the palm, brought by friends
/// Ghost dice, Ghost bingo, Cake album, Lanterns festival    won at the feasts
/// </code>
/// Saves know a piece by its place in the list: new ones stand at the end of their kind, whatever their rung.</summary>
static class Catalogue
{
    public const string Massage = """
        Mat pays 10100/0 10200/1 10300/4 10400/7 10500/10 10600/14
            Grove 0, Linen 2, Lemon 4, Tide 6, Tea 8, Blossom 9, Picnic 10, Honey 11, Mushroom 12, Summer 14, Jungle 16, Halloween 17,
            Snow 18, Christmas 19, Toys friends, Frog 20, Starlight 45c, DeepSea 22, Wonderland 24, Cake 60c, Bunny 50c, Lanterns 27,
            Carousel 29, Royal 31, Coconut palm, Flamingo palm, Rainbow palm, Ghost bingo @19
        Counter holds 10700
            Grove owned, Linen 2, Tide 5, Tea 7, Summer 10, Mushroom 13, Halloween 16, Snow 20, Christmas treats 75, Starlight 180c,
            Wonderland 24, Cake 28, Royal 31, Coconut palm, Witch bingo @20, Bunny 180c @26
        Window earns 10800
            Grove owned, Linen 1, Tide 4, Tea 7, Blossom 9, Picnic 11, Mushroom 13, Summer 15, Jungle 17, Halloween 19,
            Christmas treats 50, Snow 21, Starlight 120c, Wonderland 25, Royal 28, Lanterns 32, Rainbow palm, Witch bingo @18,
            Cake album @19, Bunny 140c @26
        Frame earns 10900
            Towels 0, Grove 2, Linen 3, Lemon 5, Tide 6, Tea 8, Picnic 10, Honey 11, Summer 13, Mushroom 14, Jungle 16, Halloween 18,
            Christmas treats 30, Snow 20, Starlight 90c, DeepSea 23, Lanterns 26, Wonderland 30, Coconut palm, Royal palm, Bunny 110c @26
        Rug earns 11000
            Tide owned, Linen 3, Tea 5, Picnic 7, Blossom 9, Honey 11, Mushroom 12, Summer 14, Jungle 16, Halloween 18,
            Christmas treats 40, Frog 20, Starlight 100c, DeepSea 23, Wonderland 26, Royal 30, Coconut palm, Rainbow palm,
            Snow gifts 90 @16, Ghost bingo @17, Cake album @18, Bunny 120c @26
        Pond* earns 11100
            Koi 2, Lemons 6, Frogs 10, Lagoon 15, Roses 21, Cascade friends
        Display* earns 11200
            Agave 0, Rack 3, Camellia 5, Cairn 7, Lamp 8, Bonsai 10, Pampas 12, Aquarium 13, LuckyCat 80c, Surfboard 16, Parrot 18,
            Pumpkins 20, Fir treats 35, SnowCat treats 20, Umbrella 24, CoconutPalm palm, CloudLamp palm
        Wallpaper earns 11300
            Paws owned, Stripes 4, Shoji 8, Waves 11, Bats 15, Snowfall 19, Stars 130c, Damask 27
        Floor earns 11400
            Boards owned, Parquet 5, Tatami 9, Sand 12, Cobbles 16, Cherrywood 20, Clouds 130c, Checkers 28
        """;

    public const string Rest = """
        Cushion rests 30100/0 30200/2 30300/6 30800/9
            Grove free, Linen 2, Lemon 4, Tide 6, Tea 8, Blossom 9, Picnic 10, Honey 11, Mushroom 13, Summer 15, Jungle 17,
            Halloween dice, Ghost dice, Witch dice, Christmas 19, Snow 21, Toys 22, Frog 24, Starlight 40c, DeepSea 26, Wonderland 28,
            Royal 31, Coconut palm, Flamingo palm, Rainbow palm, Cake album @18, Bunny 45c @28
        Bookcase earns 30400
            Grove 1, Linen 4, Tide 7, Picnic 9, Tea 11, Mushroom 13, Summer 15, Toys 17, Jungle 19, Halloween dice, Christmas 21,
            Starlight 110c, Wonderland 25, Royal 29, Coconut palm, Snow gifts 150 @17, Cake album @19, Bunny 120c @26
        Snackbar earns 30500
            Grove 2, Lemon 5, Tide 8, Tea 10, Picnic 12, Mushroom 14, Summer 16, Jungle 18, Halloween dice, Christmas 20, DeepSea 23,
            Cake 140c, Carousel 28, Coconut palm, Snow gifts 200 @18, Starlight 110c @22, Bunny 110c @26
        Restrug* earns 30600
            Oval 0, Square 4, Petals 7, Leaf 10, Sunflower 13, Moonflower 16, Cloud 20, Dahlia 25, Bat dice
        Facerug* earns 30700
            Bear 1, Rabbit 5, Toad 8, Fox 10, Panda 12, Piglet 14, Tiger 16, Penguin 18, Jack dice, Reindeer 20, Lion 23, Mouse 27,
            Otter palm, Unicorn palm
        Restwallpaper earns 30900
            Clouds owned, Stars 8, Blossom 14, Bats dice
        Restfloor earns 31000
            Boards owned, Tatami 7, Parquet 13, Cobbles dice
        """;

    public const string Hair = """
        Stand shows 20100
            Grove 10, Linen 16, Tide 17, Picnic 18, Tea 19, Mushroom 20, Summer 21, Halloween 22, Christmas 23, Starlight 160c,
            DeepSea 25, Wonderland 27, Carousel 29, Royal 32, Coconut palm, Snow gifts 400 @22, Bunny 170c @28
        Chair grooms 20200/10 20300/15 20400/17 20500/19
            Grove 10, Linen 15, Lemon 16, Tide 16, Picnic 17, Tea 17, Blossom 18, Honey 18, Mushroom 19, Summer 19, Jungle 20,
            Halloween 21, Christmas 21, Snow 22, Toys 23, Frog 24, Starlight 50c, DeepSea 25, Wonderland 27, Bunny 55c, Cake 60c,
            Royal 31, Flamingo palm, Witch bingo @20
        Mirror earns 20600/9 20700/12 20800/14 20900/16
            Grove 9, Linen 15, Tide 16, Picnic 17, Tea 18, Mushroom 19, Summer 20, Halloween 21, Christmas 22, Starlight 40c,
            Wonderland 25, Bunny 45c, Cake 50c, Royal 30, Coconut palm, Snow gifts 330 @20
        Hairprop earns 21000
            Grove 12, Linen 14, Tide 15, Picnic 16, Lemon 17, Blossom 18, Honey 19, Mushroom 19, Summer 20, Jungle 21, Halloween 22,
            Christmas 23, Starlight 110c, DeepSea 25, Wonderland 26, Cake 120c, Royal 30, Coconut palm, Rainbow palm, Snow gifts 250 @18,
            Bunny 120c @26
        Hairlamp adorns 21100
            Grove owned, Lemon 15, Tide 17, Mushroom 19, Halloween 21, Christmas 23, Starlight 100c, Royal 28, Flamingo palm,
            Snow gifts 60 @17, Bunny 110c @26
        Train* adorns 21200
            Express 15, Sleeper 23
        Hairwallpaper earns 21300
            Stripes owned, Damask 17, Planks 21, Stars 25
        Hairfloor earns 21400
            Checkers owned, Tiles 18, Boards 22, Mosaic 26
        Perm adorns 21500
            Grove owned, Tide 18, Picnic 21, Starlight 90c, Honey 27, Coconut palm, Snow gifts 120 @18
        """;

    public const string Waterpark = """
        Sunbed splashes 40100
            Grove 14, Linen 60s, Tide 250s, Summer 21, Picnic 22, Jungle 2500s, Halloween 24, Frog 25, Starlight 150c, DeepSea 28,
            Coconut palm, Ghost bingo @20, Lanterns festival @22, Bunny 150c @27
        Parasol earns 40200
            Grove 15, Lemon 80s, Tide 20, Summer 900s, Picnic 23, Jungle 25, Flamingo 28, Lanterns festival @20,
            Starlight 90c @25, Bunny 100c @26
        Toy* earns 40300
            Ducks 14, Boat 50s, Sandbox 18, Ball 300s, Bucket 21, Whale 22, Crocodile 3000s, Turtle 24, Swan 150c, Submarine 28,
            Octopus palm, Lampion festival @19
        Poolprop earns 40400
            Grove 16, Tide 200s, Summer 21, Jungle 1500s, DeepSea 25, Rainbow 29, Lanterns festival @21
        Slide splashes 40500
            Grove 16, Lemon 100s, Tide 20, Summer 1200s, Mushroom 23, Jungle 24, Frog 10000s, DeepSea 27, Carousel 30, Coconut palm,
            Lanterns festival @24, Starlight 140c @26, Bunny 150c @27
        Fountain earns 40600
            Grove 15, Tide 350s, Blossom 22, DeepSea 26, Royal 30, Lanterns festival @22, Starlight 120c @25, Bunny 120c @27
        Pooltable earns 40700 40800
            Grove 17, Lemon 120s, Tide 21, Summer 1000s, Coconut 26, Lanterns festival @20
        Diving splashes 40900
            Grove 17, Linen 150s, Tide 20, Summer 1500s, Picnic 23, Jungle 24, Frog 12000s, DeepSea 27, Royal 30, Flamingo palm,
            Lanterns festival @23, Starlight 110c @26
        Sunitem* splashes 41000
            Lemonade 15, Novel 40s, Sunhat 18, Radio 500s, Icebox 21, Fan 22, Guitar 3500s, Telescope 25, Teapot 28, Pineapple palm
        Pool splashes 41100
            Grove owned, Tide 20, Frog 15000s, Rainbow 28
        Parkwallpaper splashes 41200
            Waves owned, Clouds 21, Horizon 20000s, Stars 29
        """;
}
