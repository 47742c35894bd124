/*
 * Fills the place of a closed room with a picture of its site, and answers a tap on the floor with
 * a sound and a system message.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// A room that isn't open yet.
public sealed class BuildingSite : Room
{
    public BuildingSite(int room, string picture)
        : base(ScreenControl.PlaceOf(room))
    {
        Back.Add(new Sprite($"room/{picture}-site", World.Design.X, World.Design.Y));
        Floor.Add(new Button { Size = new(380, 400), Tap = Say }).At(540, 1590);
    }

    static void Say()
    {
        SoundManager.instance.SFX_Sound(0);
        GameManager.instance.Send_System_Message(Texts.Get("Site_Message"));
    }
}
