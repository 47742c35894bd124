using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Microsoft.Xna.Framework.Graphics;
using Blend = Mewbay.Engine.Blend;
using Color = Microsoft.Xna.Framework.Color;
using Matrix = Microsoft.Xna.Framework.Matrix;
using Rectangle = Microsoft.Xna.Framework.Rectangle;
using Vector3 = Microsoft.Xna.Framework.Vector3;

namespace Mewbay.Desktop;

/// Hands quads to the graphics card, as many at once as share a page, a window and a way of blending.
sealed class Batch : IPages, IQuads
{
    const int Most = 4096;
    static readonly RasterizerState scissor = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    static readonly BlendState multiply = new()
    {
        ColorSourceBlend = Microsoft.Xna.Framework.Graphics.Blend.DestinationColor,
        ColorDestinationBlend = Microsoft.Xna.Framework.Graphics.Blend.InverseSourceAlpha,
        AlphaSourceBlend = Microsoft.Xna.Framework.Graphics.Blend.Zero,
        AlphaDestinationBlend = Microsoft.Xna.Framework.Graphics.Blend.One,
    };
    static readonly BlendState add = new()
    {
        ColorSourceBlend = Microsoft.Xna.Framework.Graphics.Blend.One,
        ColorDestinationBlend = Microsoft.Xna.Framework.Graphics.Blend.One,
        AlphaSourceBlend = Microsoft.Xna.Framework.Graphics.Blend.Zero,
        AlphaDestinationBlend = Microsoft.Xna.Framework.Graphics.Blend.One,
    };

    readonly GraphicsDevice device;
    readonly SpriteEffect effect;
    readonly Dictionary<int, Texture2D> pages = [];
    readonly VertexPositionColorTexture[] corners = new VertexPositionColorTexture[Most * 4];
    readonly short[] triangles = new short[Most * 6];
    int count,
        page,
        pageCount;
    Area window;
    Blend blend;
    float scale;
    Vector2 corner;

    public Batch(GraphicsDevice device)
    {
        this.device = device;
        effect = new(device);
        for (int i = 0; i < Most; i++)
        for (int j = 0; j < 6; j++)
            triangles[i * 6 + j] = (short)(i * 4 + "012023"[j] - '0');
    }

    public int Add(int width, int height)
    {
        var texture = new Texture2D(device, width, height);
        texture.SetData(new byte[width * height * 4]);
        pages[++pageCount] = texture;
        return pageCount;
    }

    public void Write(int page, int x, int y, Bitmap bitmap) =>
        pages[page].SetData(0, new Rectangle(x, y, bitmap.Width, bitmap.Height), bitmap.Pixels, 0, bitmap.Pixels.Length);

    public void Remove(int page)
    {
        pages.Remove(page, out var texture);
        texture?.Dispose();
    }

    /// Design pixels are `scale` wide on the screen and begin at `corner`.
    public void Begin(float scale, Vector2 corner)
    {
        (this.scale, this.corner) = (scale, corner);
        effect.TransformMatrix = Matrix.CreateScale(scale) * Matrix.CreateTranslation(corner.X, corner.Y, 0);
        device.DepthStencilState = DepthStencilState.None;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.RasterizerState = scissor;
    }

    public void Quad(int page, Area source, Vector2 size, in Matrix3x2 at, Rgba tint, Area window, Blend blend)
    {
        if (count == Most || page != this.page || window != this.window || blend != this.blend)
        {
            End();
            (this.page, this.window, this.blend) = (page, window, blend);
        }
        var texture = pages[page];
        float left = source.Left / texture.Width,
            top = source.Top / texture.Height,
            right = source.Right / texture.Width,
            bottom = source.Bottom / texture.Height;
        var color = Color.FromNonPremultiplied(tint.R, tint.G, tint.B, tint.A);
        int i = count++ * 4;
        corners[i] = Corner(default, at, color, left, top);
        corners[i + 1] = Corner(new(size.X, 0), at, color, right, top);
        corners[i + 2] = Corner(size, at, color, right, bottom);
        corners[i + 3] = Corner(new(0, size.Y), at, color, left, bottom);
    }

    static VertexPositionColorTexture Corner(Vector2 point, in Matrix3x2 at, Color color, float u, float v)
    {
        point = Vector2.Transform(point, at);
        return new(new Vector3(point.X, point.Y, 0), color, new(u, v));
    }

    public void End()
    {
        if (count == 0)
            return;
        var whole = new Rectangle(0, 0, device.Viewport.Width, device.Viewport.Height);
        var part = new Rectangle(
            (int)MathF.Round(window.Left * scale + corner.X),
            (int)MathF.Round(window.Top * scale + corner.Y),
            (int)MathF.Round(window.Width * scale),
            (int)MathF.Round(window.Height * scale)
        );
        device.ScissorRectangle = Rectangle.Intersect(part, whole);
        device.BlendState = blend switch
        {
            Blend.Add => add,
            Blend.Multiply => multiply,
            _ => BlendState.AlphaBlend,
        };
        effect.CurrentTechnique.Passes[0].Apply();
        device.Textures[0] = pages[page];
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, corners, 0, count * 4, triangles, 0, count * 2);
        count = 0;
    }
}
