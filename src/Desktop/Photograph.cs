using Mewbay.Art;
using Mewbay.Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Mewbay.Desktop;

/// <summary>What was to be seen at one moment, in the size of the design. It is exposed until all art for it is there, fetched from the card strip
/// by strip, one a frame, and saved on a thread of its own, so that the game never stops for it.</summary>
sealed class Photograph(GraphicsDevice device, Func<RenderTarget2D, bool> expose, Func<Pixels, string?> save, Action<string?> taken)
{
    const int Strip = 240;
    static readonly int width = (int)World.Design.X,
        height = (int)World.Design.Y;

    readonly RenderTarget2D picture = new(device, width, height, false, default, default, 0, RenderTargetUsage.PreserveContents);
    readonly byte[] data = GC.AllocateUninitializedArray<byte>(width * height * 4);
    bool exposed;
    int fetched;
    Task<string?>? saving;

    /// <summary>One frame's work; true when the picture has been handed over.</summary>
    public bool Develop()
    {
        if (!exposed)
            exposed = expose(picture);
        else if (fetched < height)
            Fetch();
        else
            saving ??= Task.Run(() => save(new(width, height, data)));
        if (saving is not { IsCompleted: true })
            return false;
        picture.Dispose();
        taken(saving.Result);
        return true;
    }

    void Fetch()
    {
        int rows = Math.Min(Strip, height - fetched);
        device.SetRenderTarget(picture);
        Sdl.Read(new(0, fetched, width, rows), data.AsSpan(fetched * width * 4));
        device.SetRenderTarget(null);
        fetched += rows;
    }
}
