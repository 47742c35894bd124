using Mewbay.Engine;

namespace Mewbay.Game;

/// Shows others what is on screen.
public static class ShareManager
{
    public static void Share_ScreenCapture(string text_key)
    {
        var platform = World.Current.Platform;
        platform.Window.TakePicture(picture =>
        {
            if (picture != null)
                platform.Sharing.Share(Texts.Get(text_key), picture);
        });
    }
}
