using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The HUD over the rooms: what the player owns above, what can be opened around it, and the button that calls guests.</summary>
public sealed partial class UIManager : Manager<UIManager>, ITicks
{
    public readonly Button Btn_Facility,
        Btn_Staff,
        Btn_Menu,
        Btn_Quest,
        Btn_MessageBox,
        Btn_Capture,
        Btn_Roulett;
    public readonly RoundButton Btn_Map;
    public readonly Button Btn_Screen_Left,
        Btn_Screen_Right;
    public readonly BoostIcon Boost;
    public readonly GiverButton Givers;
    public readonly InviteButton Btn_Promote;
    readonly Sprite staffSleeps = new("icon/sleep", 64) { Anchor = new(1, 0), Position = new(-4, 6), On = false };
    readonly Badge staffTired = new("!", 40) { On = false },
        questPoint = new("!", 40) { On = false },
        menuPoint = new("!", 40) { On = false },
        rouletteReady = new("!", 36) { On = false };
    readonly Label rouletteTime = new(Type.Hud) { Anchor = new(.5f, 1), Position = new(0, 6) };
    readonly TitlePicture cover;

    const float SmallX = 1012,
        InboxY = 532,
        Patience = 6;

    /// <summary>The collection book has something new. Until there is a book, nobody is told.</summary>
    public bool Dictionary_Notice;

    public UIManager()
    {
        Grow = new(1);
        Boost = Add(new BoostIcon()).At(74, 216);
        Btn_Quest = Small("quest", "mist", UI_Popup_Quest, 206, "Hud_Quest", questPoint);
        Btn_Capture = Small("camera", "blush", UI_Capture, 316, null);
        Btn_Roulett = Small("roulette", "butter", UI_Event_Roulett, 412, null, rouletteReady, rouletteTime);
        Btn_MessageBox = Small("inbox", "cream", UI_Popup_MessageBox, InboxY, null);
        Btn_Roulett.On = Btn_MessageBox.On = false;
        Btn_Screen_Left = Add(new SideArrow("left", () => ScreenControl.instance.Swipe_Direction(-1))).At(34, 1176);
        Btn_Screen_Right = Add(new SideArrow("right", () => ScreenControl.instance.Swipe_Direction(1))).At(1046, 1176);
        Btn_Screen_Left.Add(ScreenControl.instance.Notice_Hair);

        Add(new Skin("towel-bar", 1080, 140)).At(540, 1850);
        Btn_Facility = Large("facility", "butter", UI_Popup_Facility, 110, "Hud_Facility");
        Btn_Staff = Large("staff", "blush", UI_Popup_Staff, 292, "Hud_Staff", staffSleeps, staffTired);
        staffSleeps.SpeaksFor = Btn_Staff;
        Btn_Map = Large("map", "mist", ScreenControl.instance.FadeToFishing, 788, "Hud_Map");
        Btn_Menu = Large("menu", "lilac", UI_Menu_Open, 970, "Hud_Menu", menuPoint);
        Btn_Promote = Add(new InviteButton(UI_Promote)).At(540, 1776);
        Add(new HonorNews()).At(540, 246);
        Givers = Add(new GiverButton()).At(80, 376);
        // What it says mustn't lie under his rays.
        Boost.ToFront();
        World.Screens.Front.Add(new Pointer());
        cover = World.Screens.Front.Add(new TitlePicture { Order = 120, Solid = true });
    }

    RoundButton Small(string icon, string color, Action tap, float y, string? name, params Node[] marks) =>
        Opener(new RoundButton(icon, color, tap, 84, name), marks).At(SmallX, y);

    RoundButton Large(string icon, string color, Action tap, float x, string name, params Node[] marks) =>
        Opener(new RoundButton(icon, color, tap, 132, name), marks).At(x, 1806);

    RoundButton Opener(RoundButton button, Node[] marks)
    {
        foreach (var mark in marks)
            button.Add(mark);
        return Add(button);
    }

    public void Tick()
    {
        TickNews();
        rouletteReady.On = !Roulette.Timer.Runs;
        rouletteTime.Text = rouletteReady.On ? Texts.Get("Roulette_Icon") : Duration.Text(Roulette.Left);
        menuPoint.On = Dictionary_Notice && World.Screens.Has("UI-Popup_Dictionary");
        questPoint.On = Json_Achievement_Quest.instance.isComplete || Json_Daily_Quest.instance.isComplete;
    }

    /// <summary>Goes on when everything that is to be seen has been drawn; a machine that is very slow shows what it has.</summary>
    public Wait Drawn()
    {
        double latest = World.Time + Patience;
        return Wait.Until(() => World.Platform.Window.Complete || World.Time >= latest);
    }

    /// <summary>Covers the whole screen, or uncovers it.</summary>
    public void Cover(float alpha)
    {
        cover.Solid = alpha > 0;
        cover.FadeTo(alpha, alpha > 0 ? .2f : .5f);
    }

    /// <summary>Somebody who works here can't go on, or is asleep.</summary>
    public void UI_Notice_Staff_Tired()
    {
        var staff = StaffKind.All.SelectMany(kind => kind.Roster).Where(s => s.get == 1).ToList();
        staffTired.On = staff.Exists(s => s is { Exhausted: true, Sleeps: false });
        staffSleeps.On = !staffTired.On && staff.Exists(s => s.Sleeps);
    }

    public void Active_Event_Icon() => Active_Roulette_Icon();

    public void Active_Roulette_Icon() => Btn_Roulett.On = Json_UserData.instance.UserData.UserData_Honor >= 100;

    /// <summary>The inbox slides in with its first message and shakes now and then.</summary>
    public void Active_MessageBox()
    {
        if (Btn_MessageBox.On)
            return;
        Btn_MessageBox.On = true;
        Btn_MessageBox.X = 1180;
        Btn_MessageBox.MoveTo(new(SmallX, InboxY), .5f, Ease.OutBack).Then(ShakeInbox);
    }

    void ShakeInbox()
    {
        if (Btn_MessageBox.On)
            Btn_MessageBox.ShakeTurn(10, 1.2f).Then(() => After(2, ShakeInbox));
    }

    public void Return_MessageBox()
    {
        Btn_MessageBox.StopTweens();
        Cancel(ShakeInbox);
        Btn_MessageBox.MoveTo(new(1180, InboxY), .5f, Ease.InBack).Then(() => (Btn_MessageBox.Turn, Btn_MessageBox.On) = (0, false));
    }
}

/// <summary>The tab at the side of the screen that leads to the next room.</summary>
public sealed class SideArrow : Button
{
    readonly Skin skin;
    readonly string way;

    public SideArrow(string way, Action tap)
    {
        this.way = way;
        Size = new(68, 116);
        Tap = tap;
        skin = Add(new Skin("arrow-" + way) { Grow = new(1) });
    }

    protected override void Look(bool down) => skin.Look = "arrow-" + way + (down ? "-down" : "");
}
