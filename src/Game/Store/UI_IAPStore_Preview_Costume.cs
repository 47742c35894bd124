/*
 * Lets the player pick costumes of a set and buy the picked ones together. Init adds a cat and a
 * cell for each costume and picks what is missing. Taps on the cells and the toggle change
 * `picked` and call Refresh, which works out the cells, the toggle, the price and the button from
 * it. Buying goes from Check_Purchase through a question to Selected_Buy.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The cats stand there in their costumes before one buys. Below them the player picks whose he wants.</summary>
[Popup("UI-Popup_Preview_Costume")]
public sealed class UI_IAPStore_Preview_Costume : Popup
{
    const float Wide = 900,
        Tall = 520;

    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", Wide, Tall) { Clips = true };
    readonly Words about = Say("");
    readonly Stack bonuses = Stack.Row(18),
        cells = new() { Gap = new(16) },
        foot = Stack.Row(30);
    /// <summary>
    /// Takes in just costumes that aren't owned, and is emptied after a purchase. Comparing its
    /// count with that of Missing therefore tells whether all are picked.
    /// </summary>
    readonly HashSet<Data_Staff_Business_Costume> picked = [];
    readonly Toggle all;
    CostumeSet set = null!;

    /// <summary>What is picked.</summary>
    Suite wish = null!;
    /// <summary>
    /// In the same order as set.Costumes, which CatOf relies on.
    /// </summary>
    Mannequin[] cats = [];

    public UI_IAPStore_Preview_Costume()
    {
        all = new(true, All_Select);
        foot.Add(new Words(Type.Message.Right(), "Costume_All") { Size = new(200, 70) });
        foot.Add(all);
        foot.Add(new Node());
    }

    protected override Node Layout() => Panel(title, Wide + 112, stage, about, bonuses, cells, foot);

    IEnumerable<Data_Staff_Business_Costume> Missing => set.Costumes.Where(costume => !costume.Owned);

    /// <summary>
    /// Meant for one call after the opening, since it adds to the stage, the bonuses and the cells
    /// without clearing them. The set needs at least one costume, because the first one gives the
    /// text.
    /// </summary>
    public void Init(CostumeSet set)
    {
        this.set = set;
        title.Text = Texts.Get(set.Row.Shop_Costume_Name);
        about.Set(set.Costumes[0].Business_Staff_Costume_Content);
        stage.Add(new Sprite(set.Backdrop, Wide, Tall));
        cats = [.. set.Costumes.Select((costume, n) => stage.Add(Cat(costume, n)))];
        foreach (var bonus in set.Bonuses)
            bonuses.Add(new UI_IAPStore_Costume_BonusItem(set, bonus));
        // Half the costumes, rounded up, so they fill two rows: five give 3 columns, with cells
        // (900 - 32) / 3, or about 289, wide.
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
        // Each row is centred on 450. Of five cats, three stand in front at about 197, 450 and
        // 703; the other two stand behind at about 237 and 450, because their places are counted
        // as in a row of three.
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
        if (costume.Owned)
            return;
        Click();
        // Remove is false when the costume wasn't picked, so this one call both tests and takes
        // out.
        if (!picked.Remove(costume))
        {
            picked.Add(costume);
            CatOf(costume).Do("Wave", 1.6);
        }
        Refresh();
    }

    void All_Select(bool on)
    {
        // Nothing happens when the toggle already agrees with the picks. Should setting its value
        // in Refresh lead here, this also ends it without a click or another round.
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
        wish = set.Suite(picked);
        // The button is made anew because its price depends on the picks. It has to be the last
        // child of the foot; for the first call the constructor has put an empty node there.
        foot.Children[^1].Destroy();
        var buy = foot.Add(Buy(wish.Price, Check_Purchase, 340));
        buy.Enabled = picked.Count > 0;
        // It keeps its place, but nothing isn't "Free".
        buy.Alpha = picked.Count > 0 ? 1 : 0;
    }

    void Check_Purchase()
    {
        Click();
        if (!wish.Price.Affordable)
        {
            UIManager.instance.UI_NotEnough(wish.Price);
            return;
        }
        // Up to three heads keep their 150, and more of them share 560: five get 112 each.
        float each = Math.Min(150, 560f / picked.Count);
        var heads = Row(picked.OrderBy(costume => costume.index).Select(costume => new Sprite("head/" + costume.Business_Staff_Costume_Icon, each)));
        heads.Gap = new(4);
        UIManager.Open<UI_IAPStore_CheckPurchase>().Ask(heads, title.Text, wish.Price, Selected_Buy);
    }

    /// <summary>One after the other sees what he has got.</summary>
    void Selected_Buy()
    {
        // Copied before `picked` is cleared, as the delayed cheers below still need the list.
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
        // Drops the Rest that an earlier clip has left waiting, which would cut the new clip
        // short.
        Cancel(Rest);
        After(seconds, Rest);
    }

    void Rest() => Clip = "Idle";

    protected override void Tapped() => Do("Wave", 1.6);
}
