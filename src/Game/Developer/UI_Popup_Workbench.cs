/*
 * Gathers small trials in one popup: a player for the sound files, a card that flips, a text with
 * an icon in it and a walk between rooms. SoundClipTest reads its list from the sound table once,
 * when it is made, and then steps through it with a single index. Each trial keeps its own state,
 * so one can be removed from Layout without touching the others.
 */
using System.Text.Json.Nodes;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Where sounds are listened to and small parts of the interface are tried out.</summary>
[Popup("UI-Popup_Workbench")]
public sealed class UI_Popup_Workbench : Popup
{
    protected override Node Layout() =>
        Panel(
            new Label(Type.Title, "Workbench"),
            940,
            Space(1, 10),
            new SoundClipTest(),
            new Test_CardFlip(),
            new Label(Type.Message with { Icons = ["apple"] }, Texts.Format("<sprite=0><color=#ff6161>{0}</color>를 받았어요", 0)),
            PlainButton("Rooms", TESTROOMMOVE)
        );

    /// <summary>Looks into the neighbouring room and comes back.</summary>
    static void TESTROOMMOVE()
    {
        // From Rest it swipes by -1 and then by 1; from Hair or Waterpark it swipes by 1 twice;
        // from elsewhere just once by 1.
        var screen = ScreenControl.instance;
        World.Current.Platform.Log.Say($"room {screen.Room_Num}");
        if (screen.Room_Num == RoomNumber.Rest)
            screen.Swipe_Direction(-1);
        else if (screen.Room_Num is RoomNumber.Hair or RoomNumber.Waterpark)
            screen.Swipe_Direction(1);
        screen.Swipe_Direction(1);
    }
}

/// <summary>Plays one sound after the other.</summary>
public sealed class SoundClipTest : Engine.Stack
{
    /// <summary>All that ship, by their files.</summary>
    readonly string[] audioClips =
    [
        .. JsonNode
            .Parse(World.Current.Platform.Resources.Text("sounds/sounds")!)!
            .AsObject()
            .SelectMany(kind => kind.Value!.AsArray())
            .Select(sound => Path.ChangeExtension((string)sound!["file"]!, null)),
    ];
    readonly Label clipName = Line(Type.Heading, "", 860, 60);
    IVoice? voice;
    int clipNum;

    /// <summary>
    /// The clip names and the label are set by their initializers before this runs, so ShowName can
    /// use both. It needs at least one clip, as it reads the first.
    /// </summary>
    public SoundClipTest()
    {
        (Columns, Gap) = (1, new(16));
        Add(clipName);
        Add(
            Kit.Row(
                PlainButton("Prev", () => Clip(-1), width: 220),
                PlainButton("Play", () => Clip(0), width: 220),
                PlainButton("Next", () => Clip(1), width: 220)
            )
        );
        ShowName();
    }

    void ShowName() => clipName.Text = "Clip Name : " + audioClips[clipNum];

    /// <summary>Goes on by so many clips, round and round, and plays.</summary>
    void Clip(int by)
    {
        // Adding the length keeps the remainder from turning negative: with 10 clips, one back
        // from 0 gives 9 % 10 = 9.
        clipNum = (clipNum + by + audioClips.Length) % audioClips.Length;
        ShowName();
        // The old voice is stopped before its reference is replaced, as it couldn't be reached
        // afterwards and both would sound together.
        voice?.Stop();
        voice = World.Platform.Sound.Play(audioClips[clipNum]);
    }

    /// <summary>
    /// Keeps a clip from playing on after its player is gone.
    /// </summary>
    protected override void Ended() => voice?.Stop();
}

/// <summary>A card to turn over.</summary>
public sealed class Test_CardFlip : FlipCard
{
    public Test_CardFlip()
        : base(new Skin("card", 200, 260) { Kids = [Icon("paw", 130)] }, new Skin("card-done", 200, 260) { Kids = [Icon("star", 130)] }) => Tap = Flip;
}
