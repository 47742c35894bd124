/*
 * Lists who could lie down on a free cushion, and below them who is asleep already. Set_Cushion,
 * called after opening, builds the rows: Awake gives each idle member a button that shows his rest
 * time on this cushion, and Asleep a card with the time left. A button leads to Staff_Rest, which
 * sends him to this cushion or, through RestManager, to another free one.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Who shall lie down on a free cushion.</summary>
[Popup("UI-Popup_Rest_Staff")]
public sealed class UI_Staff_Rest : Popup
{
    readonly Node list = new() { Size = new(860, 240) };

    protected override Node Layout() => Panel("Popup_RestStaff_Title", 980, list);

    protected override void Start() => ADManager.Show_Banner();

    public void Set_Cushion(Data_Rest_Cushion cushion)
    {
        Node[] rows = [.. StaffKind.All.SelectMany(kind => Awake(cushion, kind)), .. StaffKind.All.SelectMany(Asleep)];
        if (rows.Length == 0)
            list.Add(new Words(Type.Message, "Popup_RestStaff_Nobody") { Size = new(700, 200) });
        else
            list.Size = list.Add(new ListView(860, 900, Stack.Column(16, rows))).Fit();
    }

    /// <summary>
    /// The place is counted before the filter, as Rest_Staff needs the index in the whole roster.
    /// Counted afterwards, it would send somebody else to bed as soon as one before him was left
    /// out.
    /// </summary>
    IEnumerable<Node> Awake(Data_Rest_Cushion cushion, StaffKind kind) =>
        kind
            .Roster.Select((staff, place) => (staff, place))
            .Where(s => s.staff is { get: 1, Idle: true })
            .OrderByDescending(s => s.staff.tired / s.staff.hp)
            .Select(s => Card(s.staff, new SoapButton(
                        Tone.Use,
                        new Label(Type.Button.At(32), Time(cushion.GetRestTime(s.staff))),
                        () => Staff_Rest(cushion, s.staff, s.place),
                        230
                    )));

    /// <summary>
    /// Whoever wakes soonest comes first.
    /// </summary>
    static IEnumerable<Node> Asleep(StaffKind kind) => kind.Roster.Where(s => s is { get: 1, work: 2 }).OrderBy(s => s.time).Select(s => Card(s, new TimeLeft(s)));

    /// <summary>Much may have happened since the list was drawn: a guest has called him, or somebody else lies on the cushion.</summary>
    void Staff_Rest(Data_Rest_Cushion cushion, Data_Staff staff, int place)
    {
        Sfx.Touch.Play();
        string refusal =
            staff.Works ? "Popup_Rest_Message_01"
            : staff.Sleeps ? "Popup_Rest_Message_00"
            : staff.tired == 0 ? "Popup_Rest_Message_03"
            : "";
        // The chosen cushion goes first. If it is taken, the condition below does the work itself:
        // Rest lays him on the first free cushion, and returns false only when there is none.
        if (refusal == "" && cushion.isEmpty)
            cushion.Rest_Staff(staff.Kind.Position, place);
        else if (refusal == "" && !RestManager.instance.Rest(staff.Kind.Position, place))
            refusal = "Popup_Rest_Message_02";
        // After a refusal the list stays open, so that somebody else can be picked.
        if (refusal == "")
            Hide();
        else
            Tell(refusal);
    }

    static Node Card(Data_Staff staff, Node right)
    {
        var card = new Skin("card", 810, 150);
        card.Add(new Sprite(staff.Head(), 120)).At(86, 75);
        card.Add(new Words(Type.Heading.At(34).Left(), staff.Book().Name) { Size = new(330, 50) }).At(330, 48);
        var tired = card.Add(new Sleepiness(320)).At(325, 104);
        tired.Show(staff);
        card.Add(right).At(672, 76);
        return card;
    }
}
