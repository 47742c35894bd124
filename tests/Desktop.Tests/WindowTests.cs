using System.Diagnostics;
using System.Text;
using Mewbay.Art;
using Mewbay.Desktop;
using Mewbay.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Audio;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Xunit;
using Blend = Mewbay.Engine.Blend;

namespace Mewbay.Tests;

/// <summary>The real window, drawing into memory. One evening in it serves all tests: a process can have one window only, because
/// MonoGame would call the graphics library at the place where the first one had loaded it, and crash.</summary>
public sealed class Evening : IDisposable
{
    /// <summary>Frames until the player's hands have done everything and the world has heard of it. Last he moves the window.</summary>
    const int Moves = 16,
        Acts = 32;

    /// <summary>Some pictures in between take so many seconds, as on a machine without a graphics card.</summary>
    public const double Slow = .1;
    public const int SlowFrom = 20,
        SlowTo = 26;
    readonly string folder = Directory.CreateTempSubdirectory("mewbay").FullName;
    int frames;
    TextField field = null!;

    /// <summary>What the window and a picture without a window showed at the same moment.</summary>
    public SKBitmap? Window,
        Alone;
    public int Taps,
        Backs;

    /// <summary>And how loud the window is then.</summary>
    public readonly List<(bool, float)> Pauses = [];
    public string Typed = "",
        Shown = "";
    public string? Missing;

    /// <summary>What passed in the game during the slow pictures.</summary>
    public double Passed;

    /// <summary>The file that remembers where the window stood.</summary>
    public string Place => Path.Combine(folder, "window.txt");

    public Evening()
    {
        Sdl.WithoutDisplay();
        File.WriteAllText(Place, "60 40 700 960");
        try
        {
            using var stage = new Stage(this);
            File.WriteAllText(Place, "");
            stage.Run();
        }
        catch (Exception e) when (e is NoSuitableGraphicsDeviceException or DllNotFoundException)
        {
            Missing = "this machine has no OpenGL: " + e.Message;
        }
    }

    /// <summary>Counts how often the back key was pressed.</summary>
    sealed class Ear(Evening evening) : Node, ITicks
    {
        public void Tick() => evening.Backs += World.Input.Hit(Key.Back) ? 1 : 0;
    }

    sealed class Stage(Evening evening) : MainWindow(new Options(["--data", evening.folder]), new StrictLog(), evening.Begin)
    {
        protected override void Draw(GameTime time)
        {
            base.Draw(time);
            evening.Act();
            if (evening.frames == 3)
            {
                Hide(true);
                Hide(false);
            }
            if (evening.frames == Moves)
                Window.Position += new Point(20, 0);
            if (evening.frames == SlowFrom)
                evening.Passed = -World.Current.Time;
            if (evening.frames is >= SlowFrom and < SlowTo)
                Thread.Sleep(TimeSpan.FromSeconds(Slow));
            if (evening.frames == SlowTo)
                evening.Passed += World.Current.Time;
            if (evening.Alone == null && evening.frames >= Acts && Complete)
                evening.Look(World.Current, Exit);
        }
    }

    /// <summary>Everything that can be drawn, in all its ways, a button and a field.</summary>
    void Begin(World world)
    {
        var root = world.Root.Add(
            new Node
            {
                Size = World.Design,
                Anchor = default,
                Pivot = default,
            }
        );
        root.Add(new Ear(this));
        world.Paused += paused => Pauses.Add((paused, SoundEffect.MasterVolume));
        void Put(Node node, float x, float y) => (root.Add(node).Anchor, node.Position) = (default, new(x, y));
        var style = new TextStyle(Engine.Face.Title, 54, Rgba.White)
        {
            Edge = Rgba.Hex("#123D43"),
            EdgeWidth = 5,
            Drop = 3,
        };
        Put(new Sprite("scene/title", 1080, 1920), 540, 960);
        Put(new Figure("guest/00") { Speed = 0, Scale = new(2) }, 300, 700);
        Put(
            new Figure("guest/03")
            {
                Speed = 0,
                Mirrored = true,
                Turn = 20,
                Alpha = .6f,
            },
            600,
            700
        );
        Put(new Label(style, "Massage <sprite name=\"Icon_Apple\"> 마사지 マッサージ นวด"), 540, 900);
        Put(new Sprite("glow/lamp", 500) { Blend = Blend.Add }, 800, 400);
        Put(new Sprite("air/night", 900, 300) { Blend = Blend.Multiply }, 540, 1500);
        Put(new Sprite("icon/apple", 300) { Fill = .6f }, 200, 1150);
        Put(new Sprite("white", 300) { Tint = Rgba.Hex("#F27B4F80"), Turn = 30 }, 850, 1150);
        Put(
            new Node
            {
                Size = new(200),
                Clips = true,
                Kids = [new Sprite("icon/honor", 400)],
            },
            540,
            1150
        );
        Put(new Button { Size = new(200), Tap = () => Taps++ }, 540, 300);
        Put(field = new TextField(style) { Size = new(400, 100) }, 540, 1700);
    }

    void Act()
    {
        switch (++frames)
        {
            case 1:
                Mouse(Sdl.Happening.MouseDown, 20, 600);
                Sdl.Push(new() { Type = Sdl.Happening.Window, Change = Sdl.FocusLost });
                break;
            case 2:
                // The library takes the next press for the old one.
                Mouse(Sdl.Happening.MouseMoved, 390, 150);
                Mouse(Sdl.Happening.MouseUp, 390, 150);
                break;
            case 4:
                for (byte repeated = 0; repeated < 2; repeated++)
                    Sdl.Push(new() { Type = Sdl.Happening.KeyDown, Key = 27, Repeated = repeated });
                break;
            case 6:
                Sdl.Push(new() { Type = Sdl.Happening.KeyDown, Key = 27, Repeated = 1 });
                break;
            case 5:
                Tap(390, 150);
                break;
            case 7:
                Tap(350, 850);
                break;
            case 9:
                Write(Sdl.Happening.Composing, "하");
                Write(Sdl.Happening.Typed, "한");
                Write(Sdl.Happening.Typed, "글");
                Write(Sdl.Happening.Composing, "ㄱ");
                break;
        }
    }

    void Look(World world, Action then)
    {
        (Typed, Shown) = (field.Text, field.Shown.Text);
        world.Platform.Window.TakePicture(file =>
        {
            Window = SKBitmap.Decode(file);
            then();
        });
        using var picture = new Picture((int)World.Design.X);
        picture.Take(world, (Typesetter)world.Platform.Type);
        var file = Path.Combine(folder, "alone.png");
        picture.Save(file);
        Alone = SKBitmap.Decode(file);
    }

    /// <summary>Down and up between two frames.</summary>
    static void Tap(int x, int y)
    {
        Mouse(Sdl.Happening.MouseDown, x, y);
        Mouse(Sdl.Happening.MouseUp, x, y);
    }

    static void Mouse(Sdl.Happening what, int x, int y) =>
        Sdl.Push(
            new()
            {
                Type = what,
                Button = 1,
                X = x,
                Y = y,
            }
        );

    static unsafe void Write(Sdl.Happening what, string letters)
    {
        var happened = new Sdl.Event { Type = what };
        Encoding.UTF8.GetBytes(letters, new Span<byte>(happened.Text, 32));
        Sdl.Push(happened);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}

[Collection("MonoGame")]
public sealed class WindowTests : IClassFixture<Evening>
{
    readonly Evening evening;

    public WindowTests(Evening evening)
    {
        this.evening = evening;
        Assert.SkipWhen(evening.Missing != null, evening.Missing ?? "");
    }

    [Fact]
    public void It_shows_what_a_picture_without_a_window_shows()
    {
        SKBitmap window = evening.Window!,
            alone = evening.Alone!;
        Assert.Equal(alone.Info.Size, window.Info.Size);
        Assert.True(window.Pixels.Distinct().Count() > 2000, "the picture is nearly empty");
        Assert.InRange(window.Pixels.Zip(alone.Pixels).Count(p => Distance(p.First, p.Second) > 48) / (double)window.Pixels.Length, 0, .001);
    }

    static int Distance(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);

    [Fact]
    public void The_window_stands_where_it_stood_and_remembers_where_it_was_moved() => Assert.Matches(@"^80 \d+ 700 960 0$", File.ReadAllText(evening.Place));

    [Fact]
    public void The_shortest_tap_is_felt_and_the_first_after_a_press_that_another_window_has_ended() => Assert.Equal(2, evening.Taps);

    [Fact]
    public void Where_painting_is_slow_the_game_keeps_up_with_the_clock() =>
        Assert.True(evening.Passed > (Evening.SlowTo - Evening.SlowFrom) * Evening.Slow - .02, $"only {evening.Passed:F2} seconds have passed");

    [Fact]
    public void A_key_that_is_held_is_pressed_once() => Assert.Equal(1, evening.Backs);

    [Fact]
    public void A_window_that_is_minimised_pauses_the_game_and_is_silent() => Assert.Equal([(true, 0), (false, 1)], evening.Pauses.Take(2));

    [Fact]
    public void Korean_syllables_show_while_they_are_put_together()
    {
        Assert.Equal("한글", evening.Typed);
        Assert.StartsWith("한글ㄱ", evening.Shown);
    }

    [Fact]
    public void The_game_itself_starts_plays_and_ends()
    {
        var folder = NewPlayer();
        var film = Path.Combine(folder, "film.png");
        using var game = Play(folder, "--film", film, "--frames", "900");
        End(game);
        var log = File.ReadAllText(Path.Combine(folder, "mewbay.log"));
        Assert.True(game.ExitCode == 0 && !log.Contains("Exception"), log);
        Assert.True(new FileInfo(film).Length > 150_000, "the last picture is nearly empty");
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_second_start_leaves_the_game_alone_and_a_system_that_shuts_down_lets_it_save()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "here nobody can be asked to end");
        var folder = NewPlayer();
        using var game = Play(folder);
        var clock = Stopwatch.StartNew();
        while (!Log().Contains("Tutorial Base Start") && clock.Elapsed < TimeSpan.FromMinutes(5))
            Thread.Sleep(100);
        using var second = Play(folder, "--film", Path.Combine(folder, "second.png"), "--frames", "9");
        End(second);
        Process.Start("kill", ["-TERM", $"{game.Id}"]).WaitForExit();
        End(game);
        Assert.Equal((0, 0, false), (game.ExitCode, second.ExitCode, File.Exists(Path.Combine(folder, "mewbay.old.log"))));
        Assert.EndsWith("Game Data Save !!", Log().TrimEnd());
        Directory.Delete(folder, recursive: true);

        string Log() => File.Exists(Path.Combine(folder, "mewbay.log")) ? File.ReadAllText(Path.Combine(folder, "mewbay.log")) : "";
    }

    /// <summary>Somebody who has answered the questions of the first start.</summary>
    static string NewPlayer()
    {
        var folder = Directory.CreateTempSubdirectory("mewbay").FullName;
        File.WriteAllText(Path.Combine(folder, "preferences.json"), """{"HasShownGDPR":"1","Check_Age":"1","Guide_Arrives":"1","First_OpenGuide":"1"}""");
        return folder;
    }

    static Process Play(string folder, params string[] more)
    {
        string[] call = [typeof(MainWindow).Assembly.Location, "--data", folder, .. more];
        return Process.Start(new ProcessStartInfo("dotnet", call).WithoutDisplay())!;
    }

    static void End(Process game)
    {
        bool ended = game.WaitForExit(TimeSpan.FromMinutes(5));
        game.Kill();
        Assert.True(ended, "the game doesn't end");
    }
}
