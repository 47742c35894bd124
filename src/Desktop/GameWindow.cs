/*
 * Runs the world inside the MonoGame loop and draws it into the window or into a picture. The
 * constructor gathers the platform's services and sets size and pace; Initialize then makes the
 * world and what paints it, which need the graphics device. From then on Update runs waiting work
 * and moves the world by a frame, and Draw paints it. Fit gives the scale and corner for both
 * painting and the player's input. The field film, when set, replaces the window as the measure
 * for Fit.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Vector2 = System.Numerics.Vector2;

namespace Mewbay.Desktop;

/// The window: it draws the world, passes on what the player does, and keeps the time.
sealed class GameWindow : Microsoft.Xna.Framework.Game, IWindow
{
    const double Share = .9;
    static readonly Color margin = new(0x2A, 0x1B, 0x3F);

    readonly Options options;
    readonly GraphicsDeviceManager graphics;
    /// <summary>
    /// FolderDocuments puts work in here, from whatever thread it runs on, and Update carries it
    /// out within the game's loop.
    /// </summary>
    readonly ConcurrentQueue<Action> arrived = new();
    readonly DrawList list = new();
    readonly TextLog log;
    readonly WindowPlace place;
    readonly Typesetter type;
    readonly Platform platform;
    /// <summary>
    /// These four stay null until Initialize has run.
    /// </summary>
    World world = null!;
    Player player = null!;
    Batch batch = null!;
    Painter painter = null!;
    RenderTarget2D? film;
    bool minimised;
    int frames;

    /// What ended the game before its time.
    public Exception? Fault { get; private set; }

    public GameWindow(Options options)
    {
        this.options = options;
        // The folder has to exist before the log is opened in it.
        Directory.CreateDirectory(options.Data);
        log = new(TextWriter.Synchronized(new StreamWriter(Path.Combine(options.Data, "mewbay.log"))));
        var files = new DiskFiles(options.Data);
        place = new(files);
        type = new(new Fonts(Path.Combine(options.Resources, "fonts")));
        platform = new Platform
        {
            Log = log,
            Files = files,
            Resources = new ResourceFolder(options.Resources),
            NetworkTime = new NetworkClock(),
            Documents = new FolderDocuments(options["backups"] ?? Path.Combine(options.Data, "Backups"), arrived.Enqueue),
            Type = type,
            Sound = new Speaker(Path.Combine(options.Resources, "sounds"), log),
            Window = this,
            Sharing = new DesktopSharing(log),
            Ads = new PosterAds(),
            Settings = Options.Settings,
        };
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        // A remembered size wins over the one worked out from the screen.
        var (width, height) = place.Size ?? Fitting(screen.Height * Share);
        graphics = new(this)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        // With the fixed time step below, one Update stands for one step of the world.
        TargetElapsedTime = TimeSpan.FromSeconds(World.Step);
        IsFixedTimeStep = IsMouseVisible = true;
        // MonoGame would otherwise sleep between frames when the window has lost the focus.
        InactiveSleepTime = TimeSpan.Zero;
    }

    static (int Width, int Height) Fitting(double height)
    {
        // Never taller than the design; the width follows from its proportions. For a design of
        // 100 by 200 and a free height of 150 this gives 75 by 150.
        double tall = Math.Min(World.Design.Y, height);
        return ((int)(tall * World.Design.X / World.Design.Y), (int)tall);
    }

    protected override void Initialize()
    {
        Window.Title = "Mewbay";
        Window.AllowUserResizing = true;
        place.Restore(Window);
        base.Initialize();
        world = new World(platform, Environment.TickCount);
        player = new(world.Input, Window);
        batch = new(GraphicsDevice);
        painter = new(batch, type, log);
        Start.Begin(world);
    }

    protected override void Update(GameTime time)
    {
        // Done before the check for being minimised, so that work which arrives meanwhile doesn't
        // have to wait.
        while (arrived.TryDequeue(out var work))
            work();
        // A window without width or height counts as minimised.
        Notice(Window.ClientBounds is { Width: 0 } or { Height: 0 });
        if (minimised)
            return;
        player.Look(Fit());
        try
        {
            world.Frame();
        }
        catch (Exception e)
        {
            log.Fault("the game has to end", e);
            // Kept so that whoever ran the window can still see the cause after the loop has
            // ended.
            Fault = e;
            Exit();
        }
    }

    /// Losing the focus is no pause, being minimised is.
    void Notice(bool hidden)
    {
        // Only a change reaches the world, not the same state again in every frame.
        if (hidden == minimised)
            return;
        minimised = hidden;
        world.Pause(hidden);
    }

    /// The picture fits the window and stands in its middle.
    (float Scale, Vector2 Corner) Fit()
    {
        var target = film?.Bounds ?? GraphicsDevice.PresentationParameters.Bounds;
        // The smaller ratio lets the whole design fit, and halving what is left centres it. With a
        // design of 100 by 200 in a target of 300 by 400 the scale is 2 and the corner (50, 0).
        float scale = Math.Min(target.Width / World.Design.X, target.Height / World.Design.Y);
        return (scale, (new Vector2(target.Width, target.Height) - World.Design * scale) / 2);
    }

    protected override void Draw(GameTime time)
    {
        // The target is made once and kept for all further frames.
        if (options["film"] != null)
            GraphicsDevice.SetRenderTarget(film ??= new(GraphicsDevice, 540, 960));
        Paint();
        if (film == null)
            return;
        GraphicsDevice.SetRenderTarget(null);
        // The number of frames, 600 by default, is a minimum: filming goes on until the painter is
        // complete as well.
        if (++frames >= int.Parse(options["frames"] ?? "600") && painter.Complete)
        {
            using var file = File.Create(options["film"]!);
            film.SaveAsPng(file, film.Width, film.Height);
            Exit();
        }
    }

    void Paint()
    {
        // Clears the whole target, so this colour remains wherever the design doesn't reach.
        GraphicsDevice.Clear(margin);
        world.Draw(list);
        var (scale, corner) = Fit();
        batch.Begin();
        painter.Paint(list, scale, corner);
        batch.End();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        world.Close();
        place.Keep(Window);
        base.OnExiting(sender, args);
    }

    void IWindow.Quit() => Exit();

    bool IWindow.Typing
    {
        set => player.Typing = value;
    }

    string? IWindow.TakePicture()
    {
        var file = Path.Combine(options.Data, $"Mewbay {DateTime.Now:yyyy-MM-dd HH-mm-ss}.png");
        try
        {
            using var photo = new RenderTarget2D(GraphicsDevice, (int)World.Design.X, (int)World.Design.Y);
            // Makes Fit measure the photo instead of the window while Paint runs. The finally
            // block clears it again, or later frames would be laid out for a target that has been
            // disposed of.
            film = photo;
            GraphicsDevice.SetRenderTarget(photo);
            Paint();
            GraphicsDevice.SetRenderTarget(null);
            using var stream = File.Create(file);
            photo.SaveAsPng(stream, photo.Width, photo.Height);
            return file;
        }
        catch (IOException e)
        {
            log.Fault("the picture can't be saved", e);
            return null;
        }
        finally
        {
            film = null;
        }
    }

    protected override void Dispose(bool disposing)
    {
        // The painter is null if the window is disposed of before Initialize.
        painter?.Dispose();
        base.Dispose(disposing);
    }
}
