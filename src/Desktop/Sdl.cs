using System.Diagnostics;
using System.Reflection;
using System.Runtime.InteropServices;
using Mewbay.Art;
using Microsoft.Xna.Framework;

namespace Mewbay.Desktop;

/// <summary>What the window's library can do and MonoGame doesn't pass on.</summary>
static unsafe partial class Sdl
{
    const string Library = "SDL2",
        Driver = "SDL_VIDEODRIVER",
        Memory = "offscreen";
    const uint Minimized = 0x40,
        Maximized = 0x80,
        FourBytes = 0x16762004;
    const int UntilFocused = 2;
    // Whole names: a plain "SDL2" would be found first in the system of whoever develops with it.
    static readonly string[] names = ["SDL2.dll", "libSDL2-2.0.so.0", "libSDL2-2.0.0.dylib"];

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    /// <summary>The very library that MonoGame uses, whatever it is called on this system.</summary>
    static nint Find(string library, Assembly assembly, DllImportSearchPath? path)
    {
        if (library == Library)
            foreach (var name in names)
                if (NativeLibrary.TryLoad(name, assembly, path, out nint handle))
                    return handle;
        return 0;
    }

    /// <summary>Before the first window: a click that brings the window back would do nothing else. Windows would blow up its picture where
    /// texts are enlarged, and hide the list from which Chinese and Japanese players choose their characters.</summary>
    public static void Prepare()
    {
        SDL_SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1");
        SDL_SetHint("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        SDL_SetHint("SDL_IME_SHOW_UI", "1");
    }

    /// <summary>Draws into memory instead of onto a screen, which Windows can't. Only before the first window.</summary>
    public static void WithoutDisplay()
    {
        if (!OperatingSystem.IsWindows())
            SDL_SetHint(Driver, Memory);
    }

    /// <summary>The same for a game that is about to start.</summary>
    public static ProcessStartInfo WithoutDisplay(this ProcessStartInfo start)
    {
        if (!OperatingSystem.IsWindows())
            start.Environment[Driver] = Memory;
        return start;
    }

    static bool Invisible => Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) == Memory;

    /// <summary>The library found no display and draws into memory, though nobody has asked for that.</summary>
    public static bool LacksDisplay => Invisible && Environment.GetEnvironmentVariable(Driver) == null;

    public static bool IsMinimized(nint window) => (SDL_GetWindowFlags(window) & Minimized) != 0;

    public static bool IsMaximized(nint window) => (SDL_GetWindowFlags(window) & Maximized) != 0;

    public static void Maximize(nint window) => SDL_MaximizeWindow(window);

    /// <summary>The window's button in the task bar calls until the player comes.</summary>
    public static void Flash(nint window) => SDL_FlashWindow(window, UntilFocused);

    /// <summary>What the task bars leave free of each screen. Memory has no edges.</summary>
    public static IEnumerable<Rectangle> Screens() =>
        Enumerable
            .Range(0, Invisible ? 0 : Math.Max(0, SDL_GetNumVideoDisplays()))
            .Select(i => SDL_GetDisplayUsableBounds(i, out var area) == 0 ? new Rectangle(area.X, area.Y, area.Width, area.Height) : default);

    /// <summary>How wide the system's frame around a window is.</summary>
    public static (int Left, int Top, int Right, int Bottom) Frame(nint window) =>
        SDL_GetWindowBordersSize(window, out int top, out int left, out int bottom, out int right) == 0 ? (left, top, right, bottom) : default;

    public static string Clipboard
    {
        get
        {
            nint text = SDL_GetClipboardText();
            var copy = Marshal.PtrToStringUTF8(text) ?? "";
            SDL_free(text);
            return copy;
        }
        set => SDL_SetClipboardText(value);
    }

    /// <summary>What the system says of the left mouse button, whichever window it was pressed in.</summary>
    public static bool IsPressed => (SDL_GetGlobalMouseState(0, 0) & 1) != 0;

    /// <summary>Whether the system offers its keyboard or its input method.</summary>
    public static bool Typing
    {
        set
        {
            if (value)
                SDL_StartTextInput();
            else
                SDL_StopTextInput();
        }
    }

    /// <summary>A box of the system's own, which needs neither a window nor OpenGL. There is none without a display, nor for a game that draws
    /// into memory: nobody would press its button.</summary>
    public static void Tell(string message)
    {
        const uint error = 0x10;
        if (Environment.GetEnvironmentVariable(Driver) != Memory)
            SDL_ShowSimpleMessageBox(error, "Mewbay", message, 0);
    }

    public static void SetIcon(nint window, Pixels icon)
    {
        fixed (byte* p = icon.Data)
        {
            nint surface = SDL_CreateRGBSurfaceWithFormatFrom(p, icon.Width, icon.Height, 32, icon.Width * 4, FourBytes);
            SDL_SetWindowIcon(window, surface);
            SDL_FreeSurface(surface);
        }
    }

    /// <summary>Shows every event to the watcher at the moment it happens. The library forgets its watchers when a window closes,
    /// but not always.</summary>
    public static void Watch(delegate* unmanaged[Cdecl]<nint, Event*, int> watcher)
    {
        SDL_DelEventWatch(watcher, 0);
        SDL_AddEventWatch(watcher, 0);
    }

    /// <summary>Reads a piece of the picture that is being drawn into, without the copies that a texture's data would take.</summary>
    public static void Read(Rectangle piece, Span<byte> pixels)
    {
        const uint rgba = 0x1908,
            bytes = 0x1401;
        var read = (delegate* unmanaged<int, int, int, int, uint, uint, byte*, void>)SDL_GL_GetProcAddress("glReadPixels");
        fixed (byte* p = pixels)
            read(piece.X, piece.Y, piece.Width, piece.Height, rgba, bytes, p);
    }

    public static void Push(Event happened) => SDL_PushEvent(&happened);

    /// <summary>A `Change` of the window.</summary>
    public const byte FocusLost = 13;

    public enum Happening : uint
    {
        Window = 0x200,
        KeyDown = 0x300,
        KeyUp = 0x301,
        Composing = 0x302,
        Typed = 0x303,
        MouseMoved = 0x400,
        MouseDown = 0x401,
        MouseUp = 0x402,
        Wheel = 0x403,
    }

    /// <summary>The fields of all events that the game hears, each at its place.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    public struct Event
    {
        [FieldOffset(0)]
        public Happening Type;

        [FieldOffset(12)]
        public fixed byte Text[32];

        [FieldOffset(12)]
        public byte Change;

        [FieldOffset(13)]
        public byte Repeated;

        [FieldOffset(16)]
        public byte Button;

        /// <summary>Where the key lies, whatever it types.</summary>
        [FieldOffset(16)]
        public int Place;

        [FieldOffset(20)]
        public int X;

        [FieldOffset(24)]
        public int Y;

        [FieldOffset(20)]
        public int Key;

        [FieldOffset(24)]
        public ushort Modifiers;

        [FieldOffset(32)]
        public float Notches;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Area
    {
        public int X,
            Y,
            Width,
            Height;
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SDL_SetHint(string name, string value);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint SDL_GL_GetProcAddress(string name);

    [LibraryImport(Library)]
    private static partial nint SDL_GetCurrentVideoDriver();

    [LibraryImport(Library)]
    private static partial uint SDL_GetWindowFlags(nint window);

    [LibraryImport(Library)]
    private static partial void SDL_MaximizeWindow(nint window);

    [LibraryImport(Library)]
    private static partial int SDL_FlashWindow(nint window, int how);

    [LibraryImport(Library)]
    private static partial int SDL_GetNumVideoDisplays();

    [LibraryImport(Library)]
    private static partial int SDL_GetDisplayUsableBounds(int display, out Area area);

    [LibraryImport(Library)]
    private static partial int SDL_GetWindowBordersSize(nint window, out int top, out int left, out int bottom, out int right);

    [LibraryImport(Library)]
    private static partial nint SDL_GetClipboardText();

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SDL_SetClipboardText(string text);

    [LibraryImport(Library)]
    private static partial void SDL_free(nint memory);

    [LibraryImport(Library)]
    private static partial uint SDL_GetGlobalMouseState(nint x, nint y);

    [LibraryImport(Library)]
    private static partial void SDL_StartTextInput();

    [LibraryImport(Library)]
    private static partial void SDL_StopTextInput();

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SDL_ShowSimpleMessageBox(uint kind, string title, string message, nint window);

    [LibraryImport(Library)]
    private static partial nint SDL_CreateRGBSurfaceWithFormatFrom(byte* pixels, int width, int height, int depth, int pitch, uint format);

    [LibraryImport(Library)]
    private static partial void SDL_SetWindowIcon(nint window, nint surface);

    [LibraryImport(Library)]
    private static partial void SDL_FreeSurface(nint surface);

    [LibraryImport(Library)]
    private static partial void SDL_DelEventWatch(delegate* unmanaged[Cdecl]<nint, Event*, int> watcher, nint data);

    [LibraryImport(Library)]
    private static partial void SDL_AddEventWatch(delegate* unmanaged[Cdecl]<nint, Event*, int> watcher, nint data);

    [LibraryImport(Library)]
    private static partial int SDL_PushEvent(Event* happened);
}
