/*
 * Puts the resort together in its constructor: the camera comes first because ScreenControl hangs
 * the rooms under it, and what must cover the screens goes to the front layer.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The resort: its rooms under the camera, the HUD over them, and everyone who runs it.</summary>
public sealed class MainScene : Node
{
    public MainScene(params IEnumerable<RoomPlan> plans)
    {
        Grow = new(1);
        var rooms = Add(new Camera { Name = "Rooms", Anchor = default });
        Add(new SoundManager());
        Add(new TimeManager());
        Add(new TutorialManager());
        Add(new QuestManager());
        Add(new ReportManager());
        Add(new StoreManager());
        Add(new EmployeeManager());
        Add(new WaitingManager());
        Add(new Pooling_Guest());
        Add(new SpecialGuestManager());

        // Builds a room from each plan at once and begins in the massage room, so the plans must
        // include that one or First throws.
        Add(new ScreenControl(rooms, plans));
        rooms.Add(new ItemManager());
        Add(new BusinessManager());
        Add(new Clocks());

        Add(new NightManager());
        Add(new UIManager());
        Add(new GameManager());
        Add(new Surprises());
        Add(new NotificationManager());
        Add(new AttributionManager());

        World.Screens.Front.Add(new ResourcesManager());
        World.Screens.Front.Add(new ScreenMapMove());
        // The map has Order 150, so at 200 messages lie over it too.
        World.Screens.Front.Add(new UI_SystemMessage { Order = 200 });
    }
}
