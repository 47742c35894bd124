namespace Mewbay.Game;

/// <summary>What the art draws in the park and guests follow: they slide where the chute runs, and swim where there is water.
/// By the title of the piece.</summary>
public static class ParkLines
{
    /// <summary>A closed chute: nobody is seen in it.</summary>
    public static readonly Outline Tube = new("M-70,-322 C60,-330 120,-270 40,-214 C-30,-160 60,-84 190,-76");
    static readonly Outline straight = new("M-70,-322 C0,-326 60,-140 196,-76"),
        wave = new("M-70,-322 C0,-330 10,-210 70,-214 C120,-218 110,-110 190,-84"),
        snake = new("M-70,-322 C40,-330 60,-280 60,-240 C60,-190 130,-210 140,-160 C146,-120 150,-90 196,-76");

    /// <summary>From the platform to the water, seen from the slide's foot.</summary>
    public static readonly Dictionary<string, Outline> Chutes = new()
    {
        ["grove"] = straight,
        ["lemon"] = wave,
        ["tide"] = Tube,
        ["summer"] = straight,
        ["mushroom"] = wave,
        ["jungle"] = snake,
        ["frog"] = Tube,
        ["deepsea"] = snake,
        ["carousel"] = wave,
        ["coconut"] = snake,
        ["lanterns"] = wave,
        ["starlight"] = snake,
        ["bunny"] = wave,
    };

    /// <summary>The rim of each pool, seen from its middle.</summary>
    public static readonly Dictionary<string, Outline> Basins = new()
    {
        ["grove"] = new("M-281,-209 L281,-209 C432,-209 432,209 281,209 L-281,209 C-432,209 -432,-209 -281,-209 Z"),
        ["tide"] = new("M-324,-132 C-259,-253 -65,-220 22,-187 C130,-242 356,-220 389,-66 C421,88 281,220 86,198 C-43,242 -281,231 -356,99 C-400,22 -367,-66 -324,-132 Z"),
        ["frog"] = new("M-389,22 C-400,-110 -270,-220 -65,-216 C151,-220 335,-176 378,-88 L205,0 L378,77 C324,187 130,220 -43,213 C-238,209 -378,143 -389,22 Z"),
        ["rainbow"] = new("M-270,187 C-410,198 -432,22 -324,0 C-356,-121 -205,-187 -119,-132 C-76,-242 140,-242 173,-121 C281,-187 410,-77 335,11 C432,44 400,198 270,187 Z"),
    };
}
