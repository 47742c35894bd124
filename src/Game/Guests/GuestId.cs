namespace Mewbay.Game;

/// <summary>Guests of whom the game tells something of their own, by the index of their row.</summary>
public static class GuestId
{
    public const int Apricot = 1000,
        Inkwell = 1001,
        ProfessorSable = 1003,
        Pip = 1005,
        Domino = 1014,
        Dahlia = 1015,
        DuchessFern = 1020,
        Waffles = 1021,
        Do = 1030,
        Re = 1031,
        Mi = 1032,
        Mango = 1033,
        Glacier = 1034,
        Puddle = 1035,
        Edelweiss = 1036,
        Sandy = 1038,
        Drizzle = 1046,
        Compass = 1051,
        Clementine = 1055,
        Jack = 1056,
        Boo = 1057,
        Hex = 1059,
        Tinsel = 1062,
        Icicle = 1063,
        Lotus = 1067,
        Comet = 1068,
        Pearl = 1069;
}
