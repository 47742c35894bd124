using System.Text;
using Mewbay.Art;
using Mewbay.Desktop;
using Mewbay.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Xunit;
using Blend = Mewbay.Engine.Blend;

namespace Mewbay.Tests;

/// The real window, drawing into memory.
public sealed class WindowTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("mewbay").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    sealed class Stage(string folder, Action<World> begin, Func<World, bool> act)
        : MainWindow(new Options(["--data", folder]), new StrictLog(), begin)
    {
        protected override void Draw(GameTime time)
        {
            base.Draw(time);
            if (act(World.Current))
                Exit();
        }
    }

    /// Plays until `act`, which is asked after every frame, says that it is enough.
    void Play(Action<World> begin, Func<World, bool> act)
    {
        Sdl.WithoutDisplay();
        File.WriteAllText(Path.Combine(folder, "window.txt"), "0 0 540 960");
        try
        {
            using var stage = new Stage(folder, begin, act);
            stage.Run();
        }
        catch (Exception e) when (e is NoSuitableGraphicsDeviceException or DllNotFoundException)
        {
            Assert.Skip("this machine has no OpenGL: " + e.Message);
        }
    }

    [Fact]
    public void The_window_shows_what_a_picture_without_a_window_shows()
    {
        string? shot = null;
        int frames = 0;
        Play(Mix, world =>
        {
            if (++frames < 90)
                return false;
            shot = world.Platform.Window.TakePicture();
            using var seen = SKBitmap.Decode(shot);
            using var picture = new Picture(seen.Width);
            picture.Take(world, (Typesetter)world.Platform.Type);
            picture.Save(Path.Combine(folder, "picture.png"));
            return true;
        });
        using SKBitmap window = SKBitmap.Decode(shot),
            alone = SKBitmap.Decode(Path.Combine(folder, "picture.png"));
        Assert.Equal(alone.Info.Size, window.Info.Size);
        Assert.True(window.Pixels.Distinct().Count() > 2000, "the picture is nearly empty");
        Assert.InRange(Difference(window, alone), 0, .001);
    }

    /// The share of pixels that differ visibly.
    static double Difference(SKBitmap a, SKBitmap b) =>
        a.Pixels.Zip(b.Pixels)
            .Count(p => Math.Abs(p.First.Red - p.Second.Red) + Math.Abs(p.First.Green - p.Second.Green) + Math.Abs(p.First.Blue - p.Second.Blue) > 48)
        / (double)a.Pixels.Length;

    /// Everything that can be drawn, in all its ways.
    static void Mix(World world)
    {
        var root = world.Root.Add(
            new Node
            {
                Size = World.Design,
                Anchor = default,
                Pivot = default,
            }
        );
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
    }

    [Fact]
    public void Even_the_shortest_tap_is_felt_and_Korean_can_be_typed()
    {
        int taps = 0,
            frames = 0;
        TextField field = null!;
        Play(
            world =>
            {
                world.Root.Add(new Button { Size = new(200), Tap = () => taps++ });
                field = world.Root.Add(new TextField(new(new(Engine.Face.Body, 40, Rgba.White))) { Size = new(200), Position = new(0, 500) });
            },
            _ =>
            {
                switch (++frames)
                {
                    case 5:
                        Push(Sdl.Happening.MouseDown, 270, 480);
                        Push(Sdl.Happening.MouseUp, 270, 480);
                        break;
                    case 7:
                        Push(Sdl.Happening.MouseDown, 270, 730);
                        Push(Sdl.Happening.MouseUp, 270, 730);
                        break;
                    case 9:
                        Write(Sdl.Happening.Composing, "하");
                        Write(Sdl.Happening.Typed, "한");
                        Write(Sdl.Happening.Typed, "글");
                        Write(Sdl.Happening.Composing, "ㄱ");
                        break;
                }
                return frames == 11;
            }
        );
        Assert.Equal(1, taps);
        Assert.Equal("한글", field.Text);
        Assert.StartsWith("한글ㄱ", field.Shown.Text);
    }

    static void Push(Sdl.Happening what, int x, int y) =>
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
}
