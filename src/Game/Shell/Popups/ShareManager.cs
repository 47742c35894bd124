using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Shows others what is on screen. The player hears where the picture lies.</summary>
public static class ShareManager
{
    public static void Share_ScreenCapture(string text_key)
    {
        var platform = World.Current.Platform;
        // Nobody wants to show his buttons, or where the last picture lies. Bubbles ask to be tapped, too.
        var hidden = World
            .Current.Root.Below<Node>()
            .Where(node =>
                node
                    is UIManager
                        or ResourcesManager
                        or UI_SystemMessage
                        or SoapButton
                        or RoundButton
                        or CloseButton
                        or Counter
                        or Badge
                        or Skin { SpeaksFor: not null }
            )
            .Select(node => (node, node.Alpha))
            .ToList();
        hidden.ForEach(was => was.node.Alpha = 0);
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
        hidden.ForEach(was => was.node.Alpha = was.Alpha);
    }
}
