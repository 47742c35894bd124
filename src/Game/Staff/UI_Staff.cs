/*
 * Shows the staff in tabs: managers first, then one tab for each kind in StaffKind.All. The tab
 * bar calls Show, which throws the old list away and builds the cards of the chosen page, or a
 * notice when the room of that kind is closed. Detail screens are opened through Open, which
 * rebuilds the page once they close. The cards of masseurs and hairdressers keep themselves up to
 * date in Tick, but their order changes only with a rebuild.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Everybody who works here, and the places that are still free.</summary>
[Popup("UI-Popup_Staff")]
public sealed class UI_Staff : Popup
{
    readonly Node list = new() { Size = new(900, 1150) };
    /// <summary>
    /// The page shown last, kept so that Open can build it again.
    /// </summary>
    int page;

    public readonly TabBar Tabs;

    public UI_Staff()
    {
        // Follows the order of StaffKind.All, behind the tab of the managers: page 1 is
        // StaffKind.Of(0), page 2 is StaffKind.Of(1).
        var kinds = StaffKind.All.Select(kind => ClosedRoom.Tab($"Popup_Staff_{kind.Name}", kind.Open));
        Tabs = new TabBar(900, [new Words(Type.Name, "Popup_Staff_Business"), .. kinds], Show);
    }

    protected override Node Layout()
    {
        ADManager.Show_Banner();
        return Panel("Hud_Staff", 1010, Tabs, list);
    }

    /// <summary>By the numbers of the menu: 0 managers, 1 masseurs, 2 hairdressers.</summary>
    public void Select_Menu(int tab) => Tabs.Select(Math.Clamp(tab, 0, StaffKind.All.Length));

    void Show(int page)
    {
        this.page = page;
        list.Clear();
        // Page 0 has no kind, and Of(-1) would fail, so the page is tested first.
        if (page > 0 && StaffKind.Of(page - 1) is { Open: false } kind)
            list.Add(ClosedRoom.Notice(kind.Room));
        else
            list.Add(new ListView(list.Size.X, list.Size.Y, Stack.Grid(3, 16, page == 0 ? Managers() : Roster(StaffKind.Of(page - 1)))));
    }

    IEnumerable<Node> Managers() =>
        Job.Everybody()
            .Select(staff => new ManagerCard(staff, () =>
                {
                    Click();
                    // Somebody locked has no detail screen to open; the player is told the refusal
                    // of his job instead.
                    if (staff.Locked)
                        Tell(Job.Of(staff).Refusal);
                    else
                        Open<UI_Staff_Business_Detail>().Set_Staff(staff);
                }));

    /// <summary>Those who can work come first, then who sleeps, then the free places.</summary>
    IEnumerable<Node> Roster(StaffKind kind) =>
        kind.Roster.OrderBy(s =>
                s.get == 0 ? 2
                : s.Sleeps ? 1
                : 0
            )
            .Select(s => s.get == 1 ? Card(s) : Vacant(kind));

    /// <summary>What was done there is to be seen here afterwards.</summary>
    T Open<T>()
        where T : Screen
    {
        var detail = UIManager.Open<T>();
        // The page is read when the screen closes, not when it opens, so the tab chosen by then is
        // the one rebuilt.
        detail.Closed += _ => Show(page);
        return detail;
    }

    Node Card(Data_Staff staff) => new StaffCard(staff, () =>
        {
            Click();
            Open<UI_Staff_Detail>().Set_Staff(staff);
        });

    /// <summary>By which his card is found. That of a free place has only the first word.</summary>
    public static string NameOf(Data_Staff staff) => $"{staff.Kind.Name} {staff.inven}";

    /// <summary>
    /// Card and button share one action, so a tap anywhere on the free place leads to hiring. All
    /// free places of a kind bear the same name.
    /// </summary>
    static ItemCard Vacant(StaffKind kind)
    {
        var hire = UIManager.instance.UI_Popup_StaffToEmployee;
        var name = new Words(Type.Name.In(Ink.Faint), "Popup_Staff_Vacant");
        var card = new ItemCard(name, new Sprite("icon/plus", 90), "off", hire) { Name = kind.Name };
        card.Foot(Button("Button_Employ", hire, Tone.Buy, 244));
        return card;
    }

    /// <summary>One of the staff, and how he is right now.</summary>
    sealed class StaffCard : Node, ITicks
    {
        readonly Data_Staff staff;
        readonly Sprite face = new("", 170);
        readonly Sleepiness tired = new(220);
        readonly TimeLeft rest;
        readonly Badge exhausted;
        readonly Sprite working = new("icon/paw", 54) { Anchor = default, Position = new(34, 40) };

        public StaffCard(Data_Staff staff, Action tap)
        {
            this.staff = staff;
            rest = new(staff) { Size = new(220, 50) };
            var card = Add(
                new ItemCard(
                    new Words(Type.Name, staff.Book().Name),
                    face,
                    staff.Sleeps ? "lilac"
                        : staff.Exhausted ? "rose"
                        : "warm",
                    tap
                )
                {
                    Name = NameOf(staff),
                }
            );
            Size = card.Size;
            // Gauge and remaining time lie in the same spot of the foot; Tick turns on one and
            // hides the other.
            card.Foot(new Node { Size = new(220, 50), Kids = [tired, rest] });
            exhausted = card.Mark("!");
            card.Add(working);
            // Sets face, gauge and marks at once, so the card doesn't appear with its empty
            // picture before the first tick.
            Tick();
        }

        /// <summary>
        /// Reads the state anew, so somebody who wakes up while the list is open changes from the
        /// remaining time to the gauge. The mark for exhaustion is held back during sleep, while
        /// the paw depends on Works alone.
        /// </summary>
        public void Tick()
        {
            bool sleeps = staff.Sleeps;
            face.Picture = staff.Head();
            (tired.On, rest.On, exhausted.On, working.On) = (!sleeps, sleeps, !sleeps && staff.Exhausted, staff.Works);
            tired.Show(staff);
        }
    }
}
