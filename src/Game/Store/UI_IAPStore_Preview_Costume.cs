using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The cats stand there in their costumes before one buys. Below them the player picks whose he wants.</summary>
[Popup("UI-Popup_Preview_Costume")]
public sealed class UI_IAPStore_Preview_Costume : Popup, ITicks
{
    const float Wide = 900,
        Tall = 520;

    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", Wide, Tall) { Clips = true };
    readonly Words about = Say("");
    readonly Stack bonuses = Stack.Row(18),
        cells = new() { Gap = new(16) },
        foot = Stack.Row(30);
    readonly HashSet<Data_Staff_Business_Costume> picked = [];
    readonly Toggle all;
    readonly SoapButton buy;
    CostumeSet set = null!;
    Mannequin[] cats = [];

    public UI_IAPStore_Preview_Costume()
    {
        all = new(true, All_Select);
        buy = PlainButton("", Check_Purchase, Tone.Buy, 340);
        foreach (var part in new Node[] { new Words(Type.Message.Right(), "Costume_All") { Size = new(200, 70) }, all, buy })
            foot.Add(part);
    }

    protected override Node Layout() => Panel(title, Wide + 112, stage, about, bonuses, cells, foot);

    IEnumerable<Data_Staff_Business_Costume> Missing => set.Costumes.Where(costume => costume.Business_Staff_Costume_Get == 0);

    public void Init(CostumeSet set)
    {
        this.set = set;
        title.Text = Texts.Get(set.Row.Shop_Costume_Name);
        about.Set(set.Costumes[0].Business_Staff_Costume_Content);
        stage.Add(new Sprite(set.Backdrop, Wide, Tall));
        cats = [.. set.Costumes.Select((costume, n) => stage.Add(Cat(costume, n)))];
        foreach (var bonus in set.Bonuses)
            bonuses.Add(new UI_IAPStore_Costume_BonusItem(set, bonus));
        int columns = cells.Columns = (set.Costumes.Length + 1) / 2;
        foreach (var costume in set.Costumes)
            cells.Add(new UI_IAPStore_Costume_ItemData(costume, (Wide - 16 * (columns - 1)) / columns, () => Select_Item(costume)));
        picked.UnionWith(Missing);
        Refresh();
    }

    /// <summary>The smaller half stands behind.</summary>
    Mannequin Cat(Data_Staff_Business_Costume costume, int n)
    {
        int row = (set.Costumes.Length + 1) / 2;
        bool front = n < row;
        float each = (front ? 760f : 640f) / row,
            x = Wide / 2 + (n % row - (row - 1) / 2f) * each;
        return new(costume.Business_Staff_Costume_Icon)
        {
            Anchor = default,
            Position = new(x, front ? Tall - 30 : Tall - 212),
            Scale = new(front ? 1.2f : 1.04f),
            Order = front ? 1 : 0,
        };
    }

    void Select_Item(Data_Staff_Business_Costume costume)
    {
        if (costume.Business_Staff_Costume_Get == 1)
            return;
        Click();
        if (!picked.Remove(costume))
        {
            picked.Add(costume);
            CatOf(costume).Do("Wave", 1.6);
        }
        Refresh();
    }

    void All_Select(bool on)
    {
        if (on == (picked.Count == Missing.Count()))
            return;
        Click();
        picked.Clear();
        if (on)
            picked.UnionWith(Missing);
        Refresh();
    }

    void Refresh()
    {
        foreach (var cell in cells.Children.OfType<UI_IAPStore_Costume_ItemData>())
            cell.Picked = picked.Contains(cell.Costume);
        foot.On = Missing.Any();
        all.Value = picked.Count == Missing.Count();
        buy.Label.Text = set.Suite(picked).Price.ToString();
        buy.Enabled = picked.Count > 0;
        Tick();
    }

    /// <summary>Crystals may come in while he looks.</summary>
    public void Tick()
    {
        var tone = set == null || set.Suite(picked).Price.Affordable ? Tone.Buy : Tone.Dear;
        if (buy.Tone != tone)
            buy.Tone = tone;
    }

    void Check_Purchase()
    {
        Click();
        var price = set.Suite(picked).Price;
        if (!price.Affordable)
        {
            UIManager.instance.UI_NotEnough(price);
            return;
        }
        float each = Math.Min(150, 560f / picked.Count);
        var heads = Row(picked.OrderBy(costume => costume.index).Select(costume => new Sprite("head/" + costume.Business_Staff_Costume_Icon, each)));
        heads.Gap = new(4);
        UIManager.Open<UI_IAPStore_CheckPurchase>().Ask(heads, title.Text, price, Selected_Buy);
    }

    /// <summary>One after the other sees what he has got.</summary>
    void Selected_Buy()
    {
        var bought = picked.OrderBy(costume => costume.index).ToArray();
        if (!set.Buy(bought))
            return;
        picked.Clear();
        Refresh();
        Sfx.Get_Dictionary.Play();
        foreach (var (n, costume) in bought.Index())
            After(.2 + .22 * n, () =>
            {
                Sfx.Gacha_Result_Pop.Play(n * .12f);
                CatOf(costume).Do("Cheer", 3);
                Effects.Rise(CatOf(costume), "icon/heart", 3);
            });
    }

    Mannequin CatOf(Data_Staff_Business_Costume costume) => cats[Array.IndexOf(set.Costumes, costume)];
}

/// <summary>Somebody who shows what he wears, and waves to whoever taps him.</summary>
sealed class Mannequin : Figure
{
    public Mannequin(string look)
        : base(look) => Solid = true;

    public void Do(string clip, double seconds)
    {
        Clip = clip;
        Cancel(Rest);
        After(seconds, Rest);
    }

    void Rest() => Clip = "Idle";

    protected override void Tapped() => Do("Wave", 1.6);
}

/// <summary>One costume of the set: whose it is, and what it costs alone.</summary>
public sealed class UI_IAPStore_Costume_ItemData : Button
{
    public Data_Staff_Business_Costume Costume { get; }
    readonly Skin back = new("card") { Grow = new(1) };
    readonly Label price = Line(Type.Number.At(31), "", 190, 44);
    readonly Sprite mark = new("icon/check", 60) { Tint = Ink.Leaf };

    public UI_IAPStore_Costume_ItemData(Data_Staff_Business_Costume costume, float width, Action tap)
    {
        Costume = costume;
        (Size, Tap) = (new(width, 190), tap);
        Add(back);
        Add(new Sprite("head/" + costume.Business_Staff_Costume_Icon, 128)).At(width / 2, 74);
        Add(price).At(width / 2, 158);
        Add(mark).At(width - 34, 34);
    }

    public bool Picked
    {
        set
        {
            bool owned = Costume.Business_Staff_Costume_Get == 1;
            back.Look = value ? "card-on" : "card";
            mark.On = value || owned;
            price.Text = owned ? "" : $"{new Price(Money.Crystal, Costume.Business_Staff_Costume_Buy)}";
        }
    }
}

/// <summary>What there is for having so many of the set.</summary>
public sealed class UI_IAPStore_Costume_BonusItem : Button, ITicks
{
    readonly CostumeSet set;
    readonly Bonus bonus;
    readonly Skin back = new("inset") { Grow = new(1) };
    readonly Label count = Line(Type.Name, "", 150, 40);
    readonly Gauge gauge = new(150, "honey", 22);
    readonly Badge ready = new();
    readonly Sprite taken = new("icon/check", 84) { Tint = Ink.Leaf };
    readonly Node picture;

    public UI_IAPStore_Costume_BonusItem(CostumeSet set, Bonus bonus)
    {
        (this.set, this.bonus) = (set, bonus);
        (Size, Tap) = (new(288, 130), GetBonus);
        Add(back);
        picture = Add(bonus.Gift.Picture(new(bonus.Gift is Sum ? 76 : 118))).At(66, bonus.Gift is Sum ? 50 : 62);
        if (bonus.Gift is Sum sum)
            Add(Line(Type.Number.At(29), $"{sum.Amount}", 100, 36)).At(66, 104);
        Add(count).At(200, 44);
        Add(gauge).At(200, 86);
        Add(taken).At(200, 64);
        Add(ready);
        Tick();
    }

    public void Tick()
    {
        int have = Math.Min(set.Owned, bonus.Needs);
        count.Text = $"{have} / {bonus.Needs}";
        (taken.On, count.On, gauge.On) = (bonus.Taken, !bonus.Taken, !bonus.Taken);
        gauge.Share = (float)have / bonus.Needs;
        ready.On = set.Ready(bonus);
        picture.Alpha = bonus.Taken ? .45f : 1;
    }

    void GetBonus()
    {
        Click();
        if (set.Claim(bonus) is { } gift)
            UIManager.Open<UI_Store_Confirm>().Show_GetItems(gift);
        else if (!bonus.Taken)
            Tell("Costume_Bonus", bonus.Needs, bonus.Gift.Name);
    }
}
