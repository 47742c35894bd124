using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Mewbay.Engine;
using Vector2 = System.Numerics.Vector2;

namespace Mewbay.Desktop;

/// <summary>Passes on what the player's hands do. It hears of everything as it happens, so that not even the shortest tap is lost;
/// a finger arrives as a mouse.</summary>
static unsafe class Player
{
    const int Left = 1;

    const int Backspace = '\b',
        Enter = '\r',
        KeypadEnter = 0x40000058,
        PlaceOfV = 25;

    /// <summary>Control or the Mac's command key. With Alt it is AltGr, which types.</summary>
    const int Control = 0x0CC0,
        Alt = 0x0300;

    static readonly Dictionary<int, Key> keys = new()
    {
        [27] = Key.Back,
        [0x4000010E] = Key.Back,
        [Enter] = Key.On,
        [KeypadEnter] = Key.On,
        [' '] = Key.On,
        [0x4000004F] = Key.Right,
        [0x40000050] = Key.Left,
        [0x40000051] = Key.Down,
        [0x40000052] = Key.Up,
    };

    /// <summary>The key that is down is a command: in some scripts a letter comes with it, which nobody has typed.</summary>
    static bool commands;

    /// <summary>The game was told that the button is down.</summary>
    static bool held;

    /// <summary>Another window got the focus meanwhile. On Linux the library doesn't hear then that the button is let go, and takes the next press
    /// for the old one.</summary>
    static bool strayed;
    static Input input = null!;
    static Func<Vector2, Vector2> toDesign = null!;

    /// <summary>`toDesign` turns a place in the window into one in the design.</summary>
    public static void Listen(Input input, Func<Vector2, Vector2> toDesign)
    {
        (Player.input, Player.toDesign) = (input, toDesign);
        Sdl.Watch(&Happened);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Happened(nint data, Sdl.Event* happened)
    {
        ref var e = ref *happened;
        switch (e.Type)
        {
            case Sdl.Happening.Window when e.Change == Sdl.FocusLost && OperatingSystem.IsLinux():
                strayed |= held;
                break;
            case Sdl.Happening.MouseMoved:
                if (strayed)
                    Look(e);
                input.Move(Place(e));
                break;
            case Sdl.Happening.MouseDown when e.Button == Left:
                Hold(e);
                break;
            case Sdl.Happening.MouseUp when e.Button == Left:
                if (strayed)
                    Hold(e);
                input.Up(Place(e));
                held = strayed = false;
                break;
            case Sdl.Happening.Wheel:
                input.Wheel(e.Notches);
                break;
            case Sdl.Happening.Typed when !commands:
                input.Type(Text(happened));
                break;
            case Sdl.Happening.Composing:
                input.Compose(Text(happened));
                break;
            case Sdl.Happening.KeyDown:
                Press(e);
                break;
            case Sdl.Happening.KeyUp:
                commands = false;
                break;
        }
        return 0;
    }

    static void Hold(in Sdl.Event e)
    {
        if (!held)
            input.Down(Place(e));
        held = true;
    }

    /// <summary>The system knows where the button is.</summary>
    static void Look(in Sdl.Event e)
    {
        if (Sdl.IsPressed)
            Hold(e);
        else if (held)
        {
            input.Lose();
            held = false;
        }
    }

    static void Press(in Sdl.Event e)
    {
        commands = (e.Modifiers & Control) != 0 && (e.Modifiers & Alt) == 0;
        if (e.Key == Backspace)
            input.Type("\b");
        // Where V types another script's letter, its place counts.
        else if (commands && (e.Key == 'v' || e is { Key: > 0x7F, Place: PlaceOfV }))
            input.Type(Sdl.Clipboard.ReplaceLineEndings(" "));
        else if (e.Repeated == 0 && keys.TryGetValue(e.Key, out var key))
            input.Press(key);
        // Whoever ends a text with it hasn't pressed a button as well.
        if (e.Key is Enter or KeypadEnter)
            input.Type("\n");
    }

    static Vector2 Place(in Sdl.Event e) => toDesign(new(e.X, e.Y));

    static string Text(Sdl.Event* e) => Marshal.PtrToStringUTF8((nint)e->Text) ?? "";
}
