using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The HUD over the rooms: what the player owns above, what can be opened around it, and the button that calls guests.</summary>
public sealed partial class UIManager : Manager<UIManager>, ITicks
{
    public readonly Button Btn_Facility,
        Btn_Staff,
        Btn_Menu;
    public readonly HudIcon Btn_Quest,
        Btn_Capture,
        Btn_Roulett,
        Btn_MessageBox,
        Btn_Gacha,
        Btn_Offerwall;
    readonly HudIcon[] icons;
    int turn;
    public readonly RoundButton Btn_Map;
    public readonly Button Btn_Screen_Left,
        Btn_Screen_Right;
    public readonly BoostIcon Boost;
    public readonly GiverButton Givers;
    public readonly InviteButton Btn_Promote;
    readonly Sprite staffSleeps = new("icon/sleep", 64) { Anchor = new(1, 0), Position = new(-4, 6), On = false };
    readonly Badge staffTired = new("!", 40) { On = false },
        menuPoint = new("!", 40) { On = false },
        mapPoint = new("!", 40) { On = false },
        leftPoint = new() { On = false },
        rightPoint = new() { Anchor = default, On = false };
    readonly Label rouletteTime = new(Type.Hud) { Anchor = new(.5f, 1), Position = new(0, 6) };
    readonly TitlePicture cover;

    const float Patience = 6;

    /// <summary>The small buttons: a column at the right edge, and a row on the wall. Side by side their words need more room.</summary>
    const float FirstIcon = 180,
        Down = 116,
        Across = 132;
    const int Row = 5;

    /// <summary>The collection book has something new.</summary>
    public bool Dictionary_Notice;

    public UIManager()
    {
        Grow = new(1);
        Boost = Add(new BoostIcon()).At(74, FirstIcon);
        Btn_Quest = new("quest", "mist", UI_Popup_Quest, "Hud_Quest")
        {
            Waits = () => Json_Achievement_Quest.instance.isComplete || Json_Daily_Quest.instance.isComplete,
        };
        Btn_Capture = new("camera", "blush", UI_Capture, "Hud_Photo");
        Btn_Roulett = new("roulette", "butter", UI_Event_Roulett)
        {
            Shows = () => Game.isGameInitialize && Money.Honor.Owned >= Roulette.Honor,
            Waits = () => !Roulette.Timer.Runs,
        };
        Btn_Roulett.Add(rouletteTime);
        Btn_Gacha = new("gacha", "mist", UI_Popup_Gacha, "Hud_Palm")
        {
            // The park, which brings it, comes first.
            Shows = () => Palm.Open && (Btn_Gacha!.Known || Pauses && TutorialManager.instance.Due is not { Local: true }),
            Waits = () => Palm.Calls,
            Debut = "First_Gacha_Icon",
        };
        Btn_Offerwall = new("crystal", "mist", UI_Popup_OfferWall, "Hud_Offers")
        {
            Shows = () => Game.isGameInitialize && World.Platform.Offers.Any,
        };
        Btn_MessageBox = new("inbox", "cream", UI_Popup_MessageBox, "Hud_Mail")
        {
            Shows = () => Game.isGameInitialize && Json_MessageBox.instance.Rows.Count > 0,
            Calls = true,
        };
        // What comes and goes most often is last, and moves nobody.
        icons =
        [
            Btn_Quest,
            Btn_Capture,
            Btn_Roulett,
            Btn_Gacha,
            Btn_Offerwall,
            .. Feast.All.Select(Icon),
            Btn_MessageBox,
        ];
        foreach (var icon in icons)
            Add(icon);
        Btn_Screen_Left = Add(new SideArrow("left", () => ScreenControl.instance.Swipe_Direction(-1))).At(34, 1176);
        Btn_Screen_Right = Add(new SideArrow("right", () => ScreenControl.instance.Swipe_Direction(1))).At(1046, 1176);
        Btn_Screen_Left.Add(leftPoint);
        Btn_Screen_Right.Add(rightPoint);

        Add(new Skin("towel-bar", 1080, 140)).At(540, 1850);
        Btn_Facility = Large("facility", "butter", UI_Popup_Facility, 110, "Hud_Facility");
        Btn_Staff = Large("staff", "blush", UI_Popup_Staff, 292, "Hud_Staff", staffSleeps, staffTired);
        staffSleeps.SpeaksFor = Btn_Staff;
        Btn_Map = Large("map", "mist", ScreenControl.instance.FadeToFishing, 788, "Hud_Map", mapPoint);
        Btn_Menu = Large("menu", "lilac", UI_Menu_Open, 970, "Hud_Menu", menuPoint);
        Btn_Promote = Add(new InviteButton(UI_Promote)).At(540, 1776);
        Givers = Add(new GiverButton()).At(80, 354);
        // What it says mustn't lie under his rays.
        Boost.ToFront();
        World.Screens.Front.Add(new Pointer());
        cover = World.Screens.Front.Add(new TitlePicture { Order = 120, Solid = true });
    }

    /// <summary>Nothing new comes under his finger.</summary>
    bool Pauses => Game.PlayerIsFree && !World.Screens.AnyVisible && World.Input.Rests > 1;

    HudIcon Icon(Feast feast) =>
        new(feast.Icon, "cream", () => OpenGame(feast.Screen), feast.Name)
        {
            Shows = () => Game.isGameInitialize && feast.Open,
            Waits = () => feast.Calls,
            Collects = feast.Leaves?.Kind,
            OnWall = true,
        };

    /// <summary>Something has reached its counter. The button behind which it is used nods.</summary>
    public void Welcome(Money kind)
    {
        foreach (var icon in icons.Where(icon => icon.Collects == kind))
            icon.Punch(.35f, .5f);
    }

    RoundButton Large(string icon, string color, Action tap, float x, string name, params Node[] marks)
    {
        var button = new RoundButton(icon, color, tap, 132, name);
        foreach (var mark in marks)
            button.Add(mark);
        return Add(button).At(x, 1806);
    }

    public void Tick()
    {
        // One after the other: each still has its turn some times a second.
        turn = (turn + 1) % icons.Length;
        icons[turn].Refresh(Place(icons[turn]));
        rouletteTime.Text = Roulette.Timer.Runs ? Duration.Text(Roulette.Left) : Texts.Get("Roulette_Icon");
        var rooms = ScreenControl.instance;
        (leftPoint.On, rightPoint.On) = (rooms.Calls(-1), rooms.Calls(1));
        mapPoint.On = !rooms.Here.Plan.Apart && rooms.Calls(rooms[RoomNumber.Dock]);
        menuPoint.On = Dictionary_Notice;
    }

    /// <summary>Feasts hang on the wall, so that the column ends above the tables and never moves for them. Only developers see more than one
    /// row of them.</summary>
    Vector2 Place(HudIcon icon)
    {
        int before = icons.TakeWhile(other => other != icon).Count(other => other.There && other.OnWall == icon.OnWall);
        return icon.OnWall
            ? new(Boost.X + Across * (before % Row + 1), FirstIcon + Down * (before / Row))
            : new(1012, FirstIcon + Down * before);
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
