/*
 * Takes the picture in a coroutine: taps are blocked, the HUD and the ResourcesManager turn
 * invisible, and a frame with the resort's name lies in front while ShareManager captures the
 * screen. Afterwards the same steps are undone.
 */
using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

// A photograph of the resort, to show to others.
public sealed partial class UIManager
{
    const float Posing = 2;

    public void UI_Capture()
    {
        if (!Game.isGameInitialize)
            return;
        Kit.Click();
        Run(TakeScreenshotAndSave());
    }

    IEnumerator TakeScreenshotAndSave()
    {
        Active_Block();
        Alpha = ResourcesManager.instance.Alpha = 0;
        var name = new Towel(new Label(Type.Title, Json_UserData.instance.UserData.UserData_StoreName));
        (name.Anchor, name.Position) = (new(.5f, 1), new(0, -130));
        var CaptureCanvas = World.Screens.Front.Add(
            new Node
            {
                Grow = new(1),
                Order = 110,
                Kids = [new Skin("spot") { Grow = new(1) }, name],
            }
        );
        // The frame stands for this long before the capture, and is destroyed only after it.
        yield return Wait.Seconds(Posing);
        ShareManager.Share_ScreenCapture("Popup_Share_03");
        CaptureCanvas.Destroy();
        Alpha = ResourcesManager.instance.Alpha = 1;
        UnActive_Block();
    }
}
