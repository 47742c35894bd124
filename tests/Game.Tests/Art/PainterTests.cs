/*
 * Runs a Painter against a surface that records instead of drawing. Paint shows a fixed list of a
 * sprite, a figure and a text for one frame, and Settle repeats it until the painter says that
 * everything is complete. The tests count the recorded quads or compare them with the places where
 * pictures were put. The last one goes through a World instead, to change a sprite's picture while
 * it is shown.
 */
using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public sealed class PainterTests : IDisposable
{
    /// <summary>Counts what is drawn, and knows where on its page there are pictures.</summary>
    sealed class Counter : ISurface, IPage
    {
        public readonly List<Quad> Drawn = [];
        public readonly List<Area> Pictures = [];

        public IPage NewPage(int width, int height) => this;

        public void Draw(IPage page, in Quad quad) => Drawn.Add(quad);

        public bool Gather(Area bounds, byte alpha, Area window) => false;

        public void Show() { }

        public void Put(int x, int y, Pixels pixels) => Pictures.Add(new(x, y, x + pixels.Width, y + pixels.Height));

        public void Dispose() { }
    }

    static readonly Area window = new(0, 0, 1080, 1920);
    static readonly TextStyle style = new(Engine.Face.Title, 30, Rgba.White) { Edge = Rgba.Black, EdgeWidth = 3 };

    /// <summary>
    /// The test framework makes a new instance for each test, so neither quads nor finished art
    /// carry over from one to the next.
    /// </summary>
    readonly Counter surface = new();
    readonly Painter painter;
    readonly DrawList list = new();

    public PainterTests() => painter = new(surface, new Typesetter(new Fonts(Path.Combine(Resort.Root, "resources", "fonts"))), new StrictLog());

    public void Dispose() => painter.Dispose();

    /// <summary>Paints one frame and tells how many pieces were drawn.</summary>
    int Paint(float scale, Matrix3x2 at)
    {
        list.Clear();
        list.Add(new(DrawKind.Sprite, "icon/apple", new(60), at, Rgba.White, window));
        list.Add(new(DrawKind.Figure, "guest/00", default, Matrix3x2.CreateTranslation(300, 600) * at, Rgba.White, window) { Clip = "Walk" });
        list.Add(new(DrawKind.Text, "Massage 12.5K", new(400, 50), at, Rgba.White, window) { Style = style });
        // Cleared right before painting, so the count is that of this frame alone.
        surface.Drawn.Clear();
        painter.Paint(list, scale, default, 50);
        return surface.Drawn.Count;
    }

    int Settle(float scale, Matrix3x2 at)
    {
        // Art may still be missing in the first frames, so it paints again with a millisecond
        // between, and gives up after 5000 frames.
        for (int i = 0; i < 5000; i++)
        {
            int drawn = Paint(scale, at);
            if (painter.Complete)
                return drawn;
            Thread.Sleep(1);
        }
        throw new TimeoutException();
    }

    [Fact]
    public void Nothing_vanishes_while_the_window_is_resized_or_things_move_and_grow()
    {
        var here = Matrix3x2.CreateTranslation(100, 100);
        // The count of a complete frame is the measure for what follows. More than 30 pieces shows
        // that the figure and the text are in it, not just the icon.
        int all = Settle(.5f, here);
        Assert.True(all > 30);
        for (int i = 0; i < 60; i++)
        {
            // No waiting here: the scale changes with every frame, and still each frame has to
            // show all pieces at once. The count says nothing about their sharpness.
            Assert.Equal(all, Paint(.5f + i * .01f, here));
            Assert.Equal(all, Paint(1.1f, Matrix3x2.CreateTranslation(100 + i * .3f, 100)));
            Assert.Equal(all, Paint(1.1f, Matrix3x2.CreateScale(1 + i * .02f) * here));
        }
    }

    [Fact]
    public void Art_is_drawn_anew_in_the_size_in_which_it_comes_to_rest()
    {
        // Leaves art for half the size behind, which the second call must not be content with.
        Settle(.5f, Matrix3x2.Identity);
        Settle(1, Matrix3x2.Identity);
        // The apple is first in the list and so the first quad. Its 60 units at scale 1 make a
        // card of 61.
        Assert.All(surface.Drawn.Take(1), apple => Assert.Equal(new Vector2(61), apple.Size));
    }

    [Fact]
    public void Nothing_of_what_lies_beside_a_picture_on_its_page_shows_along_its_edges()
    {
        // From, widened by half a pixel on each side, has to lie wholly within one picture. A From
        // of 10 to 20 becomes 9.5 to 20.5, and a picture starting at 10 would cut that to 10.5
        // instead of 11.
        Settle(.5f, Matrix3x2.CreateRotation(.3f));
        // A card mixes in what lies up to half a pixel around.
        Assert.All(surface.Drawn.Select(quad => quad.From), from =>
            Assert.Contains(surface.Pictures, p =>
                p.Cut(new(from.Left - .5f, from.Top - .5f, from.Right + .5f, from.Bottom + .5f)) is var seen
                && seen.Width == from.Width + 1
                && seen.Height == from.Height + 1
            )
        );
    }

    [Fact]
    public void What_changes_its_picture_is_never_gone_in_between()
    {
        var world = new World();
        var sprite = world.Root.Add(new Sprite("icon/apple", 60));
        var patience = TimeSpan.FromSeconds(30);
        int Show()
        {
            list.Clear();
            world.Draw(list);
            surface.Drawn.Clear();
            painter.Paint(list, 1, default, 50);
            return surface.Drawn.Count;
        }
        Assert.True(SpinWait.SpinUntil(() => Show() > 0 && painter.Complete, patience));
        foreach (string next in new[] { "icon/honor", "icon/map", "icon/crystal" })
        {
            sprite.Picture = next;
            // Stops at the first frame that does not show exactly one piece, or once the new
            // picture is complete. In the first case the next line fails, so a gap of a single
            // frame is noticed.
            Assert.True(SpinWait.SpinUntil(() => Show() != 1 || painter.Complete, patience));
            Assert.Single(surface.Drawn);
        }
    }
}
