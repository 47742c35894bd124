using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The stand where guests buy wigs. First its place is for sale, then builders are busy there, and then a stand fits in.</summary>
public sealed class Data_Hair_SaleStand : Manager<Data_Hair_SaleStand>, IFurnished, ITicks
{
    const string Kind = "Hair_SaleStand";
    const int ForSale = 0,
        Building = 1;
    public const int Built = 2;
    const double BuildingTime = 36_000,
        AdTime = 7_200,
        // While nobody plays, somebody comes by in so many seconds.
        Quiet = 1_800;

    /// <summary>Wigs that are carried from the stock to the stand in one go.</summary>
    const int Armful = 5;

    /// <summary>By this number belongs together what is paid here.</summary>
    public const int id = -1;

    public static readonly Price Field = new(Money.Apple, 50_000);

    /// <summary>The busts from left to right and from top to bottom, above the stand's foot. Each is a slot.</summary>
    static readonly Vector2[] busts = [new(-70, -210), new(0, -210), new(70, -210), new(-82, -136), new(82, -136)];

    public readonly Room Room;
    readonly Sprite stand = new("", 0) { Solid = true };
    readonly Sprite[] wigs;

    /// <summary>Until the builders have finished.</summary>
    public readonly SavedTimer Timer;
    readonly TimeSign sign;
    readonly Bubble finished = new(120, 128, 92);

    /// <summary>The builders have left, and there is room for a stand.</summary>
    readonly Sprite vacant = new("prop/sign-wig", 150, 190) { On = false };

    public Node Offer { get; } = new();

    /// <summary>What is touched.</summary>
    public Node Booth => stand;

    public Data_Hair_SaleStand(Room room)
    {
        Room = room;
        var place = room.Plan.Places.First(p => p.Key == Kind);
        var box = Boxes.Of(place.Family);
        (Size, Pivot) = (new(box.Width, box.Height), box.Pivot);
        this.At(place.X, place.Y);
        Add(stand).At(box.Width / 2, box.Foot);
        wigs = Array.ConvertAll(busts, bust => Add(new Sprite("", 100)).At(box.Width / 2 + bust.X, box.Foot + bust.Y));
        Add(vacant).At(box.Width / 2, box.Foot - 70);
        Add(finished).At(box.Width / 2, 60);
        finished.SpeaksFor = stand;
        stand.Touch = new Touch(stand, Tap, this);
        Timer = new(() => ref User.UserData_Hair_Salestand_Cooltime, Json_UserData.instance.Save)
        {
            Ended = Open,
            Notice = new("Push_Message_Kiosk_00", "Push_Message_Kiosk_Title"),
        };
        sign = room.Signs.Add(new TimeSign(Timer, "UI-Popup_Confirm_SalestandToAd")).At(place.X, place.Y - 200);
    }

    static Data_User User => Json_UserData.instance.UserData;
    static ref int State => ref User.UserData_Hair_Salestand_Open;
    static List<Data_HairObject> Models => Json_Object_Hair.instance[Kind];
    static List<Data_Salestand> Slots => Json_Salestand_Item.instance.Rows;

    public static bool Stands => State == Built;
    public bool isEnable => Stands && Models.Exists(m => m.get == 1);

    /// <summary>Something stands there for sale.</summary>
    public static bool Check_Salestand() => Slots.Exists(slot => !slot.Empty);

    /// <summary>Wigs of a kind that find room in a slot.</summary>
    public static int Capacity => Models.Where(m => m.get == 1).Sum(m => m.add_ability);

    public void Equip()
    {
        string family = State switch
        {
            ForSale => "prop/sign-wig",
            Building => "prop/works",
            _ => "stand",
        };
        var box = Boxes.Of(family);
        string picture = Stands ? (Models.Find(m => m.set == 1) ?? Models[0]).Picture : family;
        (stand.Picture, stand.Size, stand.Pivot) = (picture, new(box.Width, box.Height), box.Pivot);
        vacant.On = Stands && !isEnable;
        stand.Alpha = vacant.On ? Furnishing.Vacant : 1;
        Check_WigStand();
        if (GameManager.instance.isGameInitialize)
            Effects.Cloud(this);
    }

    void Check_WigStand()
    {
        for (int i = 0; i < wigs.Length; i++)
            wigs[i].Picture = isEnable ? Slots[i].Wig?.Picture ?? "" : "";
    }

    /// <summary>A wig is ready, and the player hasn't looked yet.</summary>
    public Data_Wig? News
    {
        set
        {
            if (value == null)
                finished.On = false;
            else
                finished.Show(value.Picture);
        }
    }

    void Tap()
    {
        Kit.Click();
        if (State == ForSale)
            UIManager.Open<UI_Salestand_Popup_Buy>();
        else if (State == Building)
            sign.Hurry();
        else if (!isEnable)
            UI_Facility.Go_Menu_Detail(Room, Kind);
        else if (!GameManager.instance.isTutorial && !Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Salestand_Wig_Complete))
            TutorialManager.instance.Begin();
        else
        {
            News = null;
            UIManager.Open<UI_Salestand>();
        }
    }

    /// <summary>False when it is too dear, or bought already.</summary>
    public bool Buy_Salestand_Field()
    {
        if (State != ForSale || !Field.Pay())
            return false;
        State = Building;
        Timer.Begin(BuildingTime);
        Equip();
        return true;
    }

    /// <summary>An ad lets the builders work faster.</summary>
    public void Sooner() => Timer.Shorten(AdTime);

    /// <summary>The builders have finished.</summary>
    public void Open()
    {
        (State, User.UserData_Hair_Salestand_Cooltime) = (Built, 0);
        Json_UserData.instance.Save();
        Equip();
        ScreenControl.instance.Notice_Hair |= ScreenControl.instance.Here != Room;
    }

    /// <summary>Puts wigs of a kind on a bust that is bare or shows them already, as many as there is room for. Answers which slot is in the way; none
    /// when they stand there.</summary>
    public Data_Salestand? Entry_Item(Data_Salestand slot, Data_Wig wig)
    {
        if (Slots.Find(s => s.Wig == wig) is { } shows && shows != slot)
            return shows;
        int moved = Math.Min(Math.Min(wig.Hair_Wig_Value, Armful), Capacity - slot.Salestand_Item_Value);
        if (moved <= 0 || !slot.Empty && slot.Wig != wig)
            return slot;
        (slot.Salestand_Item_Index, slot.Salestand_Item_Value) = (wig.index, slot.Salestand_Item_Value + moved);
        wig.Hair_Wig_Value -= moved;
        Json_Salestand_Item.instance.Save();
        Json_Hair_Wig.instance.Save();
        Check_WigStand();
        return null;
    }

    /// <summary>Somebody takes a wig home: which one, and what he pays for it. Nothing when all busts are bare.</summary>
    public (Data_Wig Wig, int Value, int Look)? Sell()
    {
        if (Slots.FindAll(slot => !slot.Empty) is not { Count: > 0 } filled)
            return null;
        var slot = World.Chance.Pick(filled);
        var wig = slot.Wig!;
        if (--slot.Salestand_Item_Value < 1)
            slot.Clear();
        Json_Salestand_Item.instance.Save();
        Check_WigStand();
        foreach (var report in new[] { Report.FirstWig, Report.FiveHundredWigs })
            ReportManager.instance.Get_Report(report);
        var (value, look) = Pays.Boosted(CalcurationWig.CalcurationWigSellPrice(wig.index, wig.Hair_Wig_Lv));
        return (wig, value, look);
    }

    /// <summary>What was sold while nobody played lies before the stand.</summary>
    public void Check_OfflineSale(double away)
    {
        int visits = Math.Min((int)(away / Quiet), Slots.Count(slot => !slot.Empty) + 2);
        for (int i = 0; i < visits && Sell() is { } sale; i++)
        {
            var to = new Vector2(X + World.Chance.Range(-90f, 90f), Y + 40);
            ItemManager.instance.Drop(Room, new(Money.Apple, sale.Value, Drop.OfflineSaleWig, sale.Look), Position - new Vector2(0, 120), to);
        }
    }

    public void Tick()
    {
        // The last second may have passed while the game was being closed.
        if (State == Building && !Timer.Runs)
            Open();
        sign.On = Timer.Runs;
    }
}
