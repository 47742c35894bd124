/*
 * Lets the player dress one of the resort's own people, and sells costumes in a second popup.
 * GetClosetData has to follow the opening, because the page is built from the staff member it
 * receives. A tap wears what is owned, or opens an offer for what is not; when that offer closes,
 * the list is built again and shows the new state.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What one of the resort's own people can wear: his working clothes, and a costume of each set.</summary>
[Popup("UI-Popup_Dictionary_Staff_Business_Closet")]
public sealed class UI_Business_Closet : Popup
{
    readonly Skin stage = new("stage", 900, 380) { Clips = true };
    readonly Node list = new();
    Data_Staff_Business staff = null!;

    protected override Node Layout() => Panel("Business_Closet", 1024, stage, list);

    Data_Staff_Business_Clothes Clothes => Json_Staff_Business_Clothes.instance.Of(staff);

    /// <summary>
    /// Adds a new list view without taking away an earlier one, so whoever calls it a second time
    /// has to clear the list first, as Refresh does.
    /// </summary>
    public void GetClosetData(Data_Staff_Business staff)
    {
        this.staff = staff;
        var costumes = Clothes.Costumes.Select(costume => (Node)Card(costume));
        // The null in front stands for the working clothes, which have no costume row of their
        // own.
        list.Size = list.Add(new ListView(912, 760, Stack.Grid(3, 16, costumes.Prepend(Card(null))))).Fit();
        Stage();
    }

    /// <summary>He turns up in what he wears now.</summary>
    void Stage()
    {
        stage.Clear();
        stage.Add(new Sprite($"portrait/{staff.Look}", 380)).At(450, 196).Punch(.06f, .35f);
    }

    ItemCard Card(Data_Staff_Business_Costume? costume)
    {
        var name = new Words(Type.Name, costume?.Set ?? "Closet_Base");
        var card = new ItemCard(name, new Sprite("head/" + (costume?.Business_Staff_Costume_Icon ?? staff.Plain), 170), "warm", () => Tapped(costume));
        // Null counts as owned, so the working clothes can be worn without a purchase, and their
        // card is marked as worn when Clothes.Worn is null too.
        if (costume is null or { Owned: true })
            card.Own(Clothes.Worn == costume, () => Change_Equip(costume), "Closet_Wear", "Closet_Worn");
        else if (costume.Price is { } price)
            card.Sell(price);
        else
            card.Lock(Texts.Get("Closet_Set"));
        return card;
    }

    void Tapped(Data_Staff_Business_Costume? costume)
    {
        Click();
        if (costume is null or { Owned: true })
            Change_Equip(costume);
        else if (costume.Price is { } price)
            Offer<UI_Popup_Business_Buy_Costume>(page => page.Offer(costume, price));
        else
            Offer<UI_IAPStore_Preview_Costume>(page => page.Init(new(costume.Business_Staff_Costume_Kind)));
    }

    void Offer<T>(Action<T> show)
        where T : Popup
    {
        var page = UIManager.Open<T>();
        show(page);
        // Runs whether or not something was bought, so the offers need not report what happened.
        page.Closed += _ => Refresh();
    }

    void Change_Equip(Data_Staff_Business_Costume? costume)
    {
        Clothes.Wear(costume);
        Refresh();
    }

    void Refresh()
    {
        // Read before Clear takes the old view away and handed to the new one, or the list would
        // lose its scroll position with each change of clothes.
        float offset = list.Below<ListView>().Single().Offset;
        list.Clear();
        GetClosetData(staff);
        list.Below<ListView>().Single().Offset = offset;
    }
}

/// <summary>A costume that the player doesn't own yet.</summary>
[Popup("UI-Popup_Business_Buy_Costume")]
public sealed class UI_Popup_Business_Buy_Costume : Popup
{
    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", 700, 380) { Clips = true };
    readonly Words about = Say("");
    readonly Stack foot = Column();

    protected override Node Layout() => Panel(title, 820, stage, about, foot);

    public void Offer(Data_Staff_Business_Costume costume, Price price)
    {
        title.Text = Texts.Get(costume.Set);
        about.Set(costume.Business_Staff_Costume_Content);
        stage.Add(Rays());
        stage.Add(new Sprite("portrait/" + costume.Business_Staff_Costume_Icon, 380)).At(350, 196);
        foot.Add(Buy(price, () => Buy_Costume(costume, price), 320));
    }

    void Buy_Costume(Data_Staff_Business_Costume costume, Price price)
    {
        Click();
        // Ownership is asked before Pay, so a costume already owned isn't paid for again. When the
        // payment fails, the popup stays open and nothing is given.
        if (costume.Owned || !price.Pay())
            return;
        new StaffCostume(costume.index).Give();
        Hide();
    }
}
