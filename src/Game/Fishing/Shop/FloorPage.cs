/*
 * Leafs through the floors of one building and rebuilds the whole page for the floor on show.
 * Show_Info is the one place that draws: the constructor, the arrows and the closing of the looks
 * popup all end there. The foot offers a choice, a lock or a price. Once a floor is bought or
 * chosen, all screens close, so the page need not redraw itself.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A building of the dock, floor by floor: what each costs, and what can be had when it stands.</summary>
public sealed class FloorPage : Node
{
    const float Wide = 912,
        High = 1120,
        Stage = 650;
    readonly Building building;
    readonly Data_Building[] floors;
    readonly Node floor = new() { Size = new(Wide, High) };
    readonly Button Btn_Prev,
        Btn_Next;
    /// <summary>
    /// Index into floors. Leaf doesn't check it; Show_Info keeps it in range by hiding the arrow at
    /// either end.
    /// </summary>
    int cur_Page;

    /// <summary>Builds the floor on show, or says what it waits for.</summary>
    public Node Offer { get; private set; } = null!;

    public FloorPage(Building building)
    {
        (this.building, floors, Size) = (building, [.. building.Floors], new(Wide, High));
        Add(floor);
        Btn_Prev = Add(new RoundButton("left", "mist", () => Leaf(-1), 84)).At(52, Stage / 2);
        Btn_Next = Add(new RoundButton("right", "mist", () => Leaf(1), 84)).At(Wide - 52, Stage / 2);
        // It opens where there is something to build.
        var first = Array.Find(floors, row => !row.Owned) ?? Array.Find(floors, row => row.Chosen) ?? floors[^1];
        // The first floor not owned, else the chosen one, else the last.
        cur_Page = Array.IndexOf(floors, first);
        Show_Info();
    }

    void Leaf(int by)
    {
        Click();
        cur_Page += by;
        Show_Info();
    }

    void Open_Building_Skin()
    {
        Click();
        var skins = UIManager.Open<UI_Popup_Fishing_Shop_Building_Skin>();
        skins.Create_Items(building);
        // Looks may have changed meanwhile, so the page is drawn again.
        skins.Closed += _ => Show_Info();
    }

    void Show_Info()
    {
        (Btn_Prev.On, Btn_Next.On) = (cur_Page > 0, cur_Page < floors.Length - 1);
        var row = floors[cur_Page];
        var stage = new Skin("stage", 744, Stage) { Clips = true };
        stage.Add(FurniturePicture.Fit(row.Picture, new(720, Stage - 40))).At(372, Stage / 2 + 10);
        var level = Line(Type.Number, Texts.Get("Popup_Skill_Level_Short", row.Lv + 1), 116, 50);
        stage.Add(new Skin("pill", 140, 58) { Kids = [level] }).At(92, 52);
        // Offer is replaced with each drawing, so a reference kept from before points to a node no
        // longer on the page.
        var foot = Row(Offer = Foot(row));
        if (building.Stands)
            foot.Add(Button("Fishing_Looks", Open_Building_Skin, Tone.Quiet, 290));
        floor.Clear();
        floor.Add(Stack.Column(22, stage, Heading(row.Name), Inset(600, new Words(Type.Name, "Fishing_Brings"), Brings(row)), foot));
    }

    static Stack Brings(Data_Building row)
    {
        var tint = row.Owned ? Rgba.White : Ink.Night;
        return Row(row.Brings.Select(picture => new Skin("stage-cool", 150, 130) { Kids = [new Sprite(picture, 112) { Tint = tint }] }));
    }

    /// <summary>
    /// Ownership is asked first, so an owned floor can be chosen whatever its Needs say; a price
    /// appears only when nothing is lacking.
    /// </summary>
    Node Foot(Data_Building row) =>
        row.Owned ? Choice(row.Chosen, () => Show(row), 290)
        : row.Needs is { } needs ? Line(Type.Number.In(Ink.Faint), $"{Texts.Icon("lock")} {needs}", 290, 74)
        : Buy(row.Price, () => Button_Upgrade_Building(row), 290);

    void Button_Upgrade_Building(Data_Building row)
    {
        // A refused purchase leaves the page open and reports nothing.
        if (!row.Buy())
            return;
        // Lv counts from 0, so the first floor is reported as 1, as its pill shows it.
        AnalyticsManager.OnAnalytics_Fishing_Upgrade(building == Building.Shop ? "Building" : "Dock", row.Lv + 1);
        Leave();
    }

    void Show(Data_Building row)
    {
        Click();
        row.Use();
        Leave();
    }

    /// <summary>The player wants to see it.</summary>
    static void Leave() => World.Current.Screens.HideAll();
}
