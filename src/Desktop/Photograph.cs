using Mewbay.Art;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Mewbay.Desktop;

/// <summary>A piece of what the window showed at one moment. It is fetched from the card strip by strip, one a frame, and saved on a thread
/// of its own, so that the game never stops for it.</summary>
sealed class Photograph(RenderTarget2D picture, Rectangle piece, Func<Pixels, string?> save, Action<string?> taken)
{
    const int Strip = 240;

    readonly byte[] data = GC.AllocateUninitializedArray<byte>(piece.Width * piece.Height * 4);
    int fetched;
    Task<string?>? saving;

    /// <summary>One frame's work; true when the picture has been handed over.</summary>
    public bool Develop()
    {
        if (fetched < piece.Height)
            Fetch();
        else
            saving ??= Task.Run(() => save(new(piece.Width, piece.Height, data)));
        if (saving is not { IsCompleted: true })
            return false;
        picture.Dispose();
        taken(saving.Result);
        return true;
    }

    void Fetch()
    {
        int rows = Math.Min(Strip, piece.Height - fetched);
        picture.GraphicsDevice.SetRenderTarget(picture);
        Sdl.Read(new(piece.X, piece.Y + fetched, piece.Width, rows), data.AsSpan(fetched * piece.Width * 4));
        picture.GraphicsDevice.SetRenderTarget(null);
        fetched += rows;
    }
}
