using Mewbay.Engine;

namespace Mewbay.Game;

/// Shows others what is on screen. The player hears where the picture lies.
public static class ShareManager
{
    public static void Share_ScreenCapture(string text_key)
    {
        var platform = World.Current.Platform;
        platform.Window.TakePicture(picture =>
        {
            if (picture == null)
            {
                Kit.Tell("Popup_Share_Failed");
                return;
            }
            platform.Sharing.Share(Texts.Get(text_key), picture);
            Kit.Tell("Popup_Share_Saved", picture);
        });
    }
}
