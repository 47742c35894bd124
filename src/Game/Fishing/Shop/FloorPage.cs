using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A building of the dock, floor by floor: what each costs, and what can be had when it stands.
public sealed class FloorPage : Node
{
    const float Wide = 912;
    readonly Building building;
    readonly Data_Building[] floors;
    readonly Node floor = new() { Size = new(Wide, 980) };
    readonly Button Btn_Prev,
        Btn_Next;
    int cur_Page;

    public FloorPage(Building building)
    {
        (this.building, floors, Size) = (building, [.. building.Floors], new(Wide, 1120));
        Add(floor).At(Wide / 2, 490);
        Btn_Prev = Add(new SideArrow("left", () => Leaf(-1))).At(44, 330);
        Btn_Next = Add(new SideArrow("right", () => Leaf(1))).At(Wide - 44, 330);
        Add(Button("Fishing_Looks", Open_Building_Skin, Tone.Quiet, 400)).At(Wide / 2, 1050);
        // It opens where there is something to build.
        cur_Page = Math.Max(0, Array.FindIndex(floors, row => !row.Owned) is >= 0 and var next ? next : Array.FindLastIndex(floors, row => row.Owned));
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
        skins.Closed += _ => Show_Info();
    }

    void Show_Info()
    {
        (Btn_Prev.On, Btn_Next.On) = (cur_Page > 0, cur_Page < floors.Length - 1);
        var row = floors[cur_Page];
        floor.Clear();
        var stage = new Skin("stage", 740, 560) { Clips = true, Kids = [FurniturePicture.Fit(row.Picture, new(700, 520))] };
        var brings = Row(row.Brings.Select(picture => new Skin("inset", 130, 130) { Kids = [new Sprite(picture, 110) { Tint = row.Owned ? Rgba.White : Rgba.Hex("#4A2C40") }] }));
        floor.Add(
            Column(
                stage,
                Heading(row.Name),
                Row(Line(Type.Name, $"LV {row.Lv + 1}"), Line(Type.Number.In(Ink.Leaf), $"{Texts.Icon("Icon_Honor")} {row.Need_Honor}")),
                brings,
                Foot(row)
            )
        );
    }

    Node Foot(Data_Building row) =>
        row.Chosen ? new Skin("ticket", 340, 74) { Kids = [new Words(Type.Name.In(Ink.Bronze), "Fishery_Bate_02")] }
        : row.Owned ? Button("Fishery_Bate_01", () => Show(row), width: 340)
        : row.Needs is { } needs ? Line(Type.Number.In(Ink.Faint), $"{Texts.Icon("lock")} {needs}", 340, 74)
        : Buy(row.Price, () => Button_Upgrade_Building(row), 340);

    void Button_Upgrade_Building(Data_Building row)
    {
        if (!row.Buy())
            return;
        World.Platform.Analytics.Send("fishing_building", ("Building", row.Name), ("Level", row.Lv));
        Leave();
    }

    void Show(Data_Building row)
    {
        Click();
        row.Use();
        Leave();
    }

    /// The player wants to see it.
    static void Leave() => World.Current.Screens.HideAll();
}
