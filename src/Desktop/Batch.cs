/*
 * Collects textured quads for one picture and sends them to the graphics device together. Begin
 * empties the lists, Draw adds four corners per piece and starts a new run only when the state
 * changes, and End uploads the corners and draws the runs. Between a Gather that returned true and
 * its Show, pieces go to a sheet beside the picture, and Show then queues that part of the sheet
 * as a single piece. End therefore fills the sheet before it draws the picture. Groups don't nest,
 * as there is room for one at a time.
 */
using Mewbay.Art;
using Mewbay.Engine;
using Microsoft.Xna.Framework.Graphics;
using Blend = Mewbay.Engine.Blend;
using Card = Microsoft.Xna.Framework.Graphics.Blend;
using Color = Microsoft.Xna.Framework.Color;
using Matrix3x2 = System.Numerics.Matrix3x2;
using Rectangle = Microsoft.Xna.Framework.Rectangle;
using Vector2 = System.Numerics.Vector2;
using Vector3 = Microsoft.Xna.Framework.Vector3;

namespace Mewbay.Desktop;

/// <summary>Hands a picture's worth of pieces to the graphics card at once, and then draws them in as few calls as pages, windows and blending
/// allow.</summary>
sealed class Batch : ISurface, IDisposable
{
    /// <summary>What sticks out by less than a pixel's part isn't seen.</summary>
    const float Hair = .1f;

    /// <summary>The side of the sheet on which groups are gathered.</summary>
    const int Aside = 1024;
    static readonly RasterizerState scissor = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    /// <summary>
    /// Add sums piece and ground. Multiply gives piece times ground plus ground times one minus the
    /// piece's alpha: .5 at full alpha over .8 gives .4, and a fully clear piece leaves .8.
    /// </summary>
    static readonly BlendState add = Blending(Card.One, Card.One),
        multiply = Blending(Card.DestinationColor, Card.InverseSourceAlpha);

    /// <summary>Pieces that are drawn with one call, from `First` on.</summary>
    readonly record struct Run(Page Page, Blend Blend, Area Window, int First, bool Aside);

    /// <summary>What is gathered beside the picture, to be shown as one: where it lies there and in the picture, and how.</summary>
    readonly record struct Group(Area Slot, Vector2 Corner, byte Alpha, Area Window);

    readonly GraphicsDevice device;
    readonly SpriteEffect effect;
    readonly List<Run> runs = [];
    /// <summary>
    /// Four entries per piece, of which only the first count * 4 belong to the current picture.
    /// </summary>
    VertexPositionColorTexture[] corners = [];
    DynamicVertexBuffer vertices = null!;
    IndexBuffer triangles = null!;
    Area whole;
    int count;

    /// <summary>The sheet beside the picture, filled row by row.</summary>
    Page? aside;
    /// <summary>
    /// While this is set, Draw moves pieces to the sheet.
    /// </summary>
    Group? group;
    /// <summary>
    /// The corner where the next slot goes. The field below it holds the height of the tallest slot
    /// in the current row.
    /// </summary>
    Vector2 free;
    float row;

    public Batch(GraphicsDevice device)
    {
        this.device = device;
        effect = new(device);
        Grow(4096);
    }

    /// <summary>
    /// The alpha factors keep the target's alpha as it was, so light added within a group brings
    /// colour but no cover and still brightens the picture when the group is shown.
    /// </summary>
    static BlendState Blending(Card source, Card target) =>
        new()
        {
            ColorSourceBlend = source,
            ColorDestinationBlend = target,
            AlphaSourceBlend = Card.Zero,
            AlphaDestinationBlend = Card.One,
        };

    /// <summary>Makes room for so many pieces.</summary>
    void Grow(int pieces)
    {
        // Resizing keeps the corners gathered so far. The buffers can be replaced in mid-picture
        // because the corners are uploaded only in End. The index pattern is fixed, so it is
        // written once here: piece 1 gets 4, 5, 6, 4, 6, 7.
        Array.Resize(ref corners, pieces * 4);
        vertices?.Dispose();
        triangles?.Dispose();
        vertices = new(device, VertexPositionColorTexture.VertexDeclaration, corners.Length, BufferUsage.WriteOnly);
        triangles = new(device, IndexElementSize.ThirtyTwoBits, pieces * 6, BufferUsage.WriteOnly);
        triangles.SetData([.. Enumerable.Range(0, pieces).SelectMany(i => new[] { 0, 1, 2, 0, 2, 3 }.Select(c => i * 4 + c))]);
    }

    /// <summary>
    /// Draw casts its page to the private Page class, so pages have to come from here.
    /// </summary>
    public IPage NewPage(int width, int height) => new Page(new Texture2D(device, width, height));

    public void Begin()
    {
        whole = new(0, 0, device.Viewport.Width, device.Viewport.Height);
        count = 0;
        runs.Clear();
        (free, row) = (default, 0);
    }

    public bool Gather(Area bounds, byte alpha, Area window)
    {
        // The bounds are widened to whole pixels so that the sheet's pixels fall exactly on the
        // picture's. From 10.3 to 20.2 becomes a corner at 10 and a width of 11.
        Vector2 corner = new(MathF.Floor(bounds.Left), MathF.Floor(bounds.Top)),
            size = new(MathF.Ceiling(bounds.Right) - corner.X, MathF.Ceiling(bounds.Bottom) - corner.Y);
        // When the row is full, the next one starts below its tallest slot: at x 900 a width of
        // 200 would reach 1100, beyond 1024.
        if (free.X + size.X > Aside)
            (free, row) = (new(0, free.Y + row), 0);
        // No group is opened here, so the pieces that follow go straight to the picture and Show
        // does nothing.
        if (size.X > Aside || free.Y + size.Y > Aside)
            return false;
        aside ??= new(new RenderTarget2D(device, Aside, Aside));
        group = new(new(free.X, free.Y, free.X + size.X, free.Y + size.Y), corner, alpha, window);
        free.X += size.X;
        row = Math.Max(row, size.Y);
        return true;
    }

    public void Show()
    {
        if (group is not { } shown)
            return;
        // Cleared before drawing, or Draw would send the group's own piece back to the sheet.
        group = null;
        var slot = shown.Slot;
        Draw(
            aside!,
            new(slot, new(slot.Width, slot.Height), Matrix3x2.CreateTranslation(shown.Corner), Rgba.White with { A = shown.Alpha }, shown.Window)
        );
    }

    public void Draw(IPage page, in Quad quad)
    {
        var (from, size, at) = (quad.From, quad.Size, quad.At);
        // Shifts the piece from its place in the picture to the same place within the slot. The
        // translation is multiplied on last, so it isn't scaled or turned.
        if (group is { } beside)
            at *= Matrix3x2.CreateTranslation(new Vector2(beside.Slot.Left, beside.Slot.Top) - beside.Corner);
        Vector2 a = new(at.M31, at.M32),
            right = new(at.M11 * size.X, at.M12 * size.X),
            down = new(at.M21 * size.Y, at.M22 * size.Y);
        var (b, c, d) = (a + right, a + right + down, a + down);
        // What lies inside its window, or can be cut at it here, needn't wait for others with the same window.
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        // Inside a group the slot is the window and the piece's own is ignored. The group's window
        // applies when it is shown.
        var window = group is { } g ? g.Slot : quad.Window;
        // The piece is first limited to the picture, so what sticks out beyond the screen doesn't
        // count against its window.
        if (group == null && Holds(window, Vector2.Max(low, default), Vector2.Min(high, new(whole.Right, whole.Bottom))))
            window = whole;
        else if (group == null && at is { M12: 0, M21: 0, M11: > 0, M22: > 0 })
        {
            // An upright, unmirrored piece is cut here, to the same whole pixels the scissor would
            // use. A turned one keeps its window and so needs a run of its own.
            var box = new Area(a.X, a.Y, c.X, c.Y);
            var seen = box.Cut(Even(window));
            if (seen.Empty)
                return;
            from = Part(from, box, seen);
            (a, b, c, d) = (new(seen.Left, seen.Top), new(seen.Right, seen.Top), new(seen.Right, seen.Bottom), new(seen.Left, seen.Bottom));
            window = whole;
        }
        var run = new Run((Page)page, quad.Blend, window, count, group != null);
        // First is made equal before comparing, so only page, blending, window and sheet count.
        // Only the last run is looked at, since joining an earlier one would change which piece
        // covers which.
        if (runs.Count == 0 || runs[^1] with { First = count } != run)
            runs.Add(run);
        if (count * 4 == corners.Length)
            Grow(count * 2);

        // Colours are multiplied by alpha here because AlphaBlend expects that. White at alpha 128
        // becomes 128 in each channel and fades a group evenly.
        var color = Color.FromNonPremultiplied(quad.Tint.R, quad.Tint.G, quad.Tint.B, quad.Tint.A);
        float u = run.Page.U,
            v = run.Page.V;
        int i = count++ * 4;
        corners[i] = new(new Vector3(a.X, a.Y, 0), color, new(from.Left * u, from.Top * v));
        corners[i + 1] = new(new Vector3(b.X, b.Y, 0), color, new(from.Right * u, from.Top * v));
        corners[i + 2] = new(new Vector3(c.X, c.Y, 0), color, new(from.Right * u, from.Bottom * v));
        corners[i + 3] = new(new Vector3(d.X, d.Y, 0), color, new(from.Left * u, from.Bottom * v));
    }

    /// <summary>What of a piece of a page is seen when only a part of its box is.</summary>
    static Area Part(in Area from, in Area box, in Area seen)
    {
        // Page pixels per drawn pixel. For a piece 64 wide drawn from 100 to 132 this is 2, and if
        // it is seen only up to 116, its right side moves from 64 to 32.
        float x = from.Width / box.Width,
            y = from.Height / box.Height;
        return new(
            from.Left + (seen.Left - box.Left) * x,
            from.Top + (seen.Top - box.Top) * y,
            from.Right + (seen.Right - box.Right) * x,
            from.Bottom + (seen.Bottom - box.Bottom) * y
        );
    }

    static bool Holds(in Area window, Vector2 low, Vector2 high) =>
        low.X >= window.Left - Hair && low.Y >= window.Top - Hair && high.X <= window.Right + Hair && high.Y <= window.Bottom + Hair;

    /// <summary>Draws everything over a ground of one colour.</summary>
    public void End(Color ground)
    {
        // An empty picture still uploads one piece, so SetData never gets a length of zero. No run
        // refers to it.
        vertices.SetData(corners, 0, Math.Max(1, count) * 4, SetDataOptions.Discard);
        if (runs.Exists(r => r.Aside))
        {
            // The sheet comes before the ground is cleared, because a render target may lose its
            // contents when it is set again.
            var picture = device.GetRenderTargets();
            device.SetRenderTarget((RenderTarget2D)aside!.Texture);
            device.Clear(Color.Transparent);
            Draw(aside: true);
            device.SetRenderTargets(picture);
        }
        device.Clear(ground);
        Draw(aside: false);
    }

    void Draw(bool aside)
    {
        device.SetVertexBuffer(vertices);
        device.Indices = triangles;
        device.DepthStencilState = DepthStencilState.None;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.RasterizerState = scissor;
        // Applied in each pass because SpriteEffect takes its projection from the viewport, and
        // the sheet's differs from the picture's.
        effect.CurrentTechnique.Passes[0].Apply();
        for (int i = 0; i < runs.Count; i++)
        {
            var run = runs[i];
            if (run.Aside != aside)
                continue;
            // Runs follow each other without gaps, so the next one marks the end even if it
            // belongs to the other pass.
            int end = i + 1 < runs.Count ? runs[i + 1].First : count;
            // A slot isn't cut to the picture, as the sheet may be larger: a slot at 900 would be
            // lost in a picture 800 wide.
            device.ScissorRectangle = Whole(aside ? run.Window : run.Window.Cut(whole));
            device.BlendState = run.Blend switch
            {
                Blend.Add => add,
                Blend.Multiply => multiply,
                _ => BlendState.AlphaBlend,
            };
            device.Textures[0] = run.Page.Texture;
            // Each piece has 6 indices and 2 triangles, so pieces 10 to 14 start at index 60 and
            // make 10 triangles.
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, run.First * 6, (end - run.First) * 2);
        }
    }

    /// <summary>The whole pixels of an area.</summary>
    static Area Even(Area area) => new(MathF.Round(area.Left), MathF.Round(area.Top), MathF.Round(area.Right), MathF.Round(area.Bottom));

    static Rectangle Whole(Area area)
    {
        // The edges are rounded rather than the size, so areas that share an edge still meet. A
        // negative size becomes 0.
        var even = Even(area);
        return new((int)even.Left, (int)even.Top, Math.Max(0, (int)even.Width), Math.Max(0, (int)even.Height));
    }

    /// <summary>
    /// Pages made by NewPage aren't released here and are left to whoever asked for them.
    /// </summary>
    public void Dispose()
    {
        vertices.Dispose();
        triangles.Dispose();
        effect.Dispose();
        aside?.Dispose();
    }

    /// <summary>
    /// Owns its texture. U and V turn page pixels into the 0 to 1 range of texture coordinates: on
    /// a page 256 wide, 64 becomes .25.
    /// </summary>
    sealed class Page(Texture2D texture) : IPage
    {
        public Texture2D Texture => texture;
        public readonly float U = 1f / texture.Width,
            V = 1f / texture.Height;

        public void Put(int x, int y, Pixels pixels) =>
            texture.SetData(0, new Rectangle(x, y, pixels.Width, pixels.Height), pixels.Data, 0, pixels.Data.Length);

        public void Dispose() => texture.Dispose();
    }
}
