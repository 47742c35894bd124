/*
 * Sets up a world without a window, brings it into the state the options ask for, and saves one
 * picture of it. Files are held in memory, so a save that is read in is not changed on disk. The
 * steps build on each other: clock and preferences come before the game begins, then place,
 * progress and guest, then some playing time, and the screen last. Run returns 0, or 2 when the
 * guest or screen isn't found.
 */
using System.Globalization;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Desktop;

/// <summary>Plays a little without a window and draws what is to be seen then.</summary>
static class PictureTaker
{
    public static int Run(Options options)
    {
        var log = new TextLog(Console.Error);
        var files = new MemoryFiles();
        // Keys are paths relative to the folder, with forward slashes on every system.
        if (options["save"] is { } folder)
            foreach (var file in Directory.EnumerateFiles(folder, "*.json", SearchOption.AllDirectories))
                files.All[Path.GetRelativePath(folder, file).Replace('\\', '/')] = File.ReadAllText(file);
        var type = new Typesetter(new Fonts(Path.Combine(options.Resources, "fonts")));
        var platform = new Platform
        {
            Log = log,
            Files = files,
            Resources = new ResourceFolder(options.Resources),
            Type = type,
            Bodies = new Bodies(),
        };
        // The seed has a fixed default, unlike the window's, which comes from the tick count.
        var world = new World(platform, Number(options, "seed", 7));
        var day = options["date"] is { } date ? DateTime.Parse(date, CultureInfo.InvariantCulture) : DateTime.Today;
        // Noon of today, unless date or hour say otherwise.
        platform.Clock = new SetClock(day.AddHours(Number(options, "hour", 12)));
        HeadStart.Know(platform.Preferences);
        Start.Begin(world);
        HeadStart.Open(world);
        if (options["language"] != null)
            Language.Trans_Location(Number(options, "language", 1));
        // 0 stands for no jump, whether it was given or is the default.
        if (Number(options, "room", 0) is not 0 and var room)
            ScreenControl.instance.Jump(room);
        int seconds = Number(options, "seconds", 3);
        if (options["honor"] != null)
        {
            HeadStart.To(Number(options, "honor", 0));
            // Serving and playing take turns, a second of play after each of the sixty servings.
            for (int i = 0; i < 60; i++)
            {
                HeadStart.Serve();
                world.Play(1);
            }
        }
        if (options["along"] != null)
            ScreenControl.instance.LookAt(Number(options, "along", 0), 0);
        if (options["guest"] is { } name)
        {
            // The name is matched with the end of the type's name, after an underscore: "Abc"
            // finds a type called "Guest_Abc".
            if (SpecialGuestManager.instance.All.FirstOrDefault(guest => guest.GetType().Name.EndsWith("_" + name)) is not { } guest)
            {
                log.Say($"there is no special guest {name}");
                return 2;
            }
            guest.Invite_Special_Guest();
        }
        world.Play(seconds);
        if (options["screen"] is { } screen)
        {
            if (world.Screens.Get(screen) is not { } shown)
                return 2;
            // An index beyond the examples invokes nothing, and the screen is shown without one.
            Examples.Of(shown).ElementAtOrDefault(Number(options, "example", 0))?.Invoke();
            shown.Show();
            world.Play(1.5);
        }
        using var picture = new Picture(1080, Number(options, "beside", 0));
        picture.Take(world, type);
        picture.Save(options["picture"]!);
        return 0;
    }

    /// <summary>
    /// A missing option and one that is no whole number both give the default, without an error.
    /// </summary>
    static int Number(Options options, string name, int otherwise) =>
        int.TryParse(options[name], CultureInfo.InvariantCulture, out int number) ? number : otherwise;
}
