using Mewbay.Art;
using Mewbay.Engine;
using Microsoft.Xna.Framework.Graphics;
using Blend = Mewbay.Engine.Blend;
using Card = Microsoft.Xna.Framework.Graphics.Blend;
using Color = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;
using Vector2 = System.Numerics.Vector2;
using Vector3 = Microsoft.Xna.Framework.Vector3;

namespace Mewbay.Desktop;

/// Hands pieces of pages to the graphics card, as many at once as share a page, a window and a way of blending.
sealed class Batch : ISurface
{
    const int Most = 8192;
    static readonly RasterizerState scissor = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    static readonly BlendState add = Blending(Card.One, Card.One),
        multiply = Blending(Card.DestinationColor, Card.InverseSourceAlpha);

    readonly GraphicsDevice device;
    readonly SpriteEffect effect;
    readonly VertexPositionColorTexture[] corners = new VertexPositionColorTexture[Most * 4];
    readonly short[] triangles = new short[Most * 6];
    Page? page;
    Blend blend;
    Area window,
        whole;
    int count;

    public Batch(GraphicsDevice device)
    {
        this.device = device;
        effect = new(device);
        for (int i = 0; i < Most; i++)
        for (int j = 0; j < 6; j++)
            triangles[i * 6 + j] = (short)(i * 4 + "012023"[j] - '0');
    }

    /// How often the card was called for the last picture.
    public int Calls { get; private set; }

    static BlendState Blending(Card source, Card target) =>
        new()
        {
            ColorSourceBlend = source,
            ColorDestinationBlend = target,
            AlphaSourceBlend = Card.Zero,
            AlphaDestinationBlend = Card.One,
        };

    public IPage NewPage(int width, int height) => new Page(new Texture2D(device, width, height));

    public void Begin()
    {
        whole = new(0, 0, device.Viewport.Width, device.Viewport.Height);
        Calls = 0;
        device.DepthStencilState = DepthStencilState.None;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.RasterizerState = scissor;
    }

    public void Draw(IPage page, in Quad quad)
    {
        var (from, size, at) = (quad.From, quad.Size, quad.At);
        // Seen from its window: what lies inside it needn't be cut, and so needn't wait for others with the same window.
        Vector2 a = new(at.M31, at.M32),
            right = new(at.M11 * size.X, at.M12 * size.X),
            down = new(at.M21 * size.Y, at.M22 * size.Y);
        var (b, c, d) = (a + right, a + right + down, a + down);
        var cut = Within(quad.Window, Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)))
            ? whole
            : quad.Window;
        if (count == Most || page != this.page || cut != window || quad.Blend != blend)
        {
            End();
            (this.page, window, blend) = ((Page)page, cut, quad.Blend);
        }
        var color = Color.FromNonPremultiplied(quad.Tint.R, quad.Tint.G, quad.Tint.B, quad.Tint.A);
        var (u, v) = (this.page!.U, this.page.V);
        float left = from.Left * u,
            top = from.Top * v,
            end = from.Right * u,
            bottom = from.Bottom * v;
        int i = count++ * 4;
        corners[i] = new(new Vector3(a.X, a.Y, 0), color, new(left, top));
        corners[i + 1] = new(new Vector3(b.X, b.Y, 0), color, new(end, top));
        corners[i + 2] = new(new Vector3(c.X, c.Y, 0), color, new(end, bottom));
        corners[i + 3] = new(new Vector3(d.X, d.Y, 0), color, new(left, bottom));
    }

    static bool Within(in Area window, Vector2 low, Vector2 high) =>
        low.X >= window.Left && low.Y >= window.Top && high.X <= window.Right && high.Y <= window.Bottom;

    public void End()
    {
        if (count == 0)
            return;
        var part = window.Cut(whole);
        int left = (int)MathF.Round(part.Left),
            top = (int)MathF.Round(part.Top);
        device.ScissorRectangle = new Rectangle(
            left,
            top,
            Math.Max(0, (int)MathF.Round(part.Right) - left),
            Math.Max(0, (int)MathF.Round(part.Bottom) - top)
        );
        device.BlendState = blend switch
        {
            Blend.Add => add,
            Blend.Multiply => multiply,
            _ => BlendState.AlphaBlend,
        };
        effect.CurrentTechnique.Passes[0].Apply();
        device.Textures[0] = page!.Texture;
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, corners, 0, count * 4, triangles, 0, count * 2);
        count = 0;
        Calls++;
    }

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
