using System.Collections.Concurrent;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Audio;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Vector2 = System.Numerics.Vector2;

namespace Mewbay.Desktop;

/// <summary>The window: it shows the world, passes on what the player does, and keeps the time.</summary>
class MainWindow : Microsoft.Xna.Framework.Game, IWindow
{
    /// <summary>How much of the height that is free on the screen a new window takes.</summary>
    const double Share = .9;
    const int IconSize = 128;

    /// <summary>So much of the neighbouring rooms is shown in a wide window: what fills a common screen.</summary>
    const float Widest = 1300;

    /// <summary>X11 gives a window its title bar so many seconds after it has appeared. Only then is its place known.</summary>
    const double Framed = .05;
    static readonly TimeSpan Nap = TimeSpan.FromSeconds(20);

    readonly Options options;
    readonly Action<World> begin;
    readonly GraphicsDeviceManager graphics;
    readonly ConcurrentQueue<Action> arrived = new();
    readonly DrawList list = new();
    readonly List<Photograph> photographs = [];
    readonly ILog log;
    readonly WindowPlace place;
    readonly Typesetter type;
    readonly Platform platform;
    readonly TitleNotices notices;
    World world = null!;
    Batch batch = null!;
    Painter painter = null!;
    DateTime seen = DateTime.MaxValue;
    bool hidden;
    int frames;

    public bool Complete => painter.Complete;

    /// <summary>`begin` puts into a new world what is to be played.</summary>
    public MainWindow(Options options, ILog log, Action<World> begin)
        : this(options, log, begin, new DiskFiles(options.Data, log), Share) { }

    /// <summary>A small window that changes none of the player's files. It only knows his language.</summary>
    public static MainWindow Small(Options options, ILog log, Action<World> begin)
    {
        var files = new MemoryFiles();
        if (new DiskFiles(options.Data, log).Read(Json_OptionData.File) is { } chosen)
            files.All[Json_OptionData.File] = chosen;
        return new(options, log, begin, files, Share * 2 / 3);
    }

    MainWindow(Options options, ILog log, Action<World> begin, IFiles files, double share)
    {
        (this.options, this.log, this.begin) = (options, log, begin);
        place = new(files);
        type = new(new Fonts(Path.Combine(options.Resources, "fonts")));
        notices = new(Call);
        platform = new Platform
        {
            Log = log,
            Files = files,
            Resources = new ResourceFolder(options.Resources),
            NetworkTime = new NetworkClock(),
            Documents = new FolderDocuments(options.Backups, arrived.Enqueue),
            Type = type,
            Bodies = new Bodies(),
            Sound = new Speaker(Path.Combine(options.Resources, "sounds"), log),
            Window = this,
            Sharing = new DesktopSharing(log),
            Ads = new PosterAds(),
            Post = new WebPost(log, arrived.Enqueue),
            Notifications = notices,
            Settings = Options.Settings,
            Language = ThisMachine.Language,
            Machine = ThisMachine.Machine,
        };
        int whole = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode.Height,
            free = Sdl.Screens().Select(screen => screen.Height).FirstOrDefault(height => height > 0, whole);
        double tall = Math.Min(World.Design.Y, free * share);
        var (width, height) = place.Size ?? new((int)(tall * World.Design.X / World.Design.Y), (int)tall);
        graphics = new(this)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        TargetElapsedTime = TimeSpan.FromSeconds(World.Step);
        // Where painting is slow, the game keeps up with the clock down to eight pictures a second. After a longer hold-up it goes on from where it
        // was, instead of rushing to catch up. With more, the second click of a double click would close what the first has opened.
        MaxElapsedTime = 8 * TargetElapsedTime;
        IsFixedTimeStep = IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
    }

    protected override void Initialize()
    {
        Call(null);
        Window.AllowUserResizing = true;
        place.Put(Window);
        base.Initialize();
        world = new World(platform, Environment.TickCount);
        world.Root.After(Framed, () => place.Restore(Window));
        batch = new(GraphicsDevice);
        painter = new(batch, type, log);
        Player.Listen(world.Input, ToDesign);
        Sdl.Typing = false;
        Task.Run(() =>
        {
            if (Picture.Of("head/business/pang", IconSize) is { } icon)
                arrived.Enqueue(() => Sdl.SetIcon(Window.Handle, icon));
        });
        begin(world);
    }

    protected override void Update(GameTime time)
    {
        while (arrived.TryDequeue(out var work))
            world.Root.After(0, work);
        place.Watch(Window);
        Hide(Sdl.IsMinimized(Window.Handle));
        Watch();
        photographs.RemoveAll(p => p.Develop());
        if (hidden)
        {
            SuppressDraw();
            notices.Look(DateTime.Now);
            Thread.Sleep(50);
        }
        else
            world.Frame();
        base.Update(time);
    }

    /// <summary>Losing the focus is no pause, being minimised is.</summary>
    protected void Hide(bool now)
    {
        if (hidden == now)
            return;
        hidden = now;
        SoundEffect.MasterVolume = hidden ? 0 : 1;
        world.Pause(hidden);
    }

    /// <summary>The window's title says what is due, and its button in the task bar calls the player.</summary>
    void Call(string? due)
    {
        Window.Title = due == null ? "Mewbay" : $"{due} - Mewbay";
        if (due != null)
            Sdl.Flash(Window.Handle);
    }

    /// <summary>Nobody tells that the machine falls asleep; that time is missing tells it afterwards.</summary>
    void Watch()
    {
        var (now, before) = (DateTime.UtcNow, seen);
        seen = now;
        if (!hidden && now - before > Nap)
            world.Wake(DateTime.Now - (now - before));
    }

    /// <summary>The design fits the picture and stands in its middle.</summary>
    static (float Scale, Vector2 Corner) Fit(Vector2 picture)
    {
        float scale = Math.Min(picture.X / World.Design.X, picture.Y / World.Design.Y);
        return (scale, (picture - World.Design * scale) / 2);
    }

    Vector2 ToDesign(Vector2 at)
    {
        var (scale, corner) = Fit(new(Window.ClientBounds.Width, Window.ClientBounds.Height));
        return (at - corner) / scale;
    }

    protected override void Draw(GameTime time)
    {
        if (options["film"] is { } film)
            Film(film);
        else
            Paint();
        base.Draw(time);
    }

    /// <summary>Paints into the window, or into something else.</summary>
    void Paint(RenderTarget2D? target = null)
    {
        GraphicsDevice.SetRenderTarget(target);
        var size = new Vector2(GraphicsDevice.Viewport.Width, GraphicsDevice.Viewport.Height);
        var (scale, corner) = Fit(size);
        list.Clear();
        Backdrop.Surround(list, -corner / scale, (size - corner) / scale);
        world.Draw(list, Math.Min(Widest, corner.X / scale));
        Put(painter, list, scale, corner);
    }

    void Put(Painter painter, DrawList scene, float scale, Vector2 corner)
    {
        batch.Begin();
        painter.Paint(scene, scale, corner);
        batch.End(new Color(Backdrop.Ground.R, Backdrop.Ground.G, Backdrop.Ground.B));
        GraphicsDevice.SetRenderTarget(null);
    }

    /// <summary>Plays a number of frames, keeps the last one and ends.</summary>
    void Film(string file)
    {
        using var target = new RenderTarget2D(GraphicsDevice, 540, 960);
        Paint(target);
        if (++frames < int.Parse(options["frames"] ?? "600") || !painter.Complete)
            return;
        using (var stream = File.Create(file))
            target.SaveAsPng(stream, target.Width, target.Height);
        Exit();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        if (world != null)
        {
            place.Keep(Window, world.Unsaved);
            world.Close();
        }
        while (photographs.Count > photographs.RemoveAll(p => p.Develop()))
            Thread.Sleep(1);
        base.OnExiting(sender, args);
    }

    void IWindow.Quit() => Exit();

    bool IWindow.Typing
    {
        set => Sdl.Typing = value;
    }

    void IWindow.TakePicture(Action<string?> taken)
    {
        var file = Path.Combine(options.Pictures, $"Mewbay {DateTime.Now:yyyy-MM-dd HH-mm-ss}.png");
        // As large as the design, whatever the window is: the art for it is drawn once more.
        var (scene, own) = (new DrawList(), new Painter(batch, type, log));
        Backdrop.Surround(scene, default, World.Design);
        world.Draw(scene, 0);
        photographs.Add(
            new(GraphicsDevice, picture => Expose(picture, scene, own), pixels => Save(pixels, file), saved => arrived.Enqueue(() => taken(saved)))
        );
    }

    /// <summary>True when all art was there.</summary>
    bool Expose(RenderTarget2D picture, DrawList scene, Painter own)
    {
        GraphicsDevice.SetRenderTarget(picture);
        Put(own, scene, 1, default);
        if (own.Complete)
            own.Dispose();
        return own.Complete;
    }

    string? Save(Pixels picture, string file)
    {
        try
        {
            picture.Save(file);
            return file;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Fault("the picture can't be saved", e);
            return null;
        }
    }

    protected override void Dispose(bool disposing)
    {
        painter?.Dispose();
        batch?.Dispose();
        base.Dispose(disposing);
    }
}
