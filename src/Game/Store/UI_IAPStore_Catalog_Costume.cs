using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The sets of costumes, the newest on top. A tap leads to the cats who show one.</summary>
public sealed class UI_IAPStore_Catalog_Costume : Stack
{
    readonly ListView list;

    public UI_IAPStore_Catalog_Costume() => Add(list = new ListView(912, 1020, Banners()));

    static Stack Banners() => Stack.Column(22, CostumeSet.All.Reverse().Select(set => new UI_IAPStore_Costume(set)));
}

/// <summary>A set in the store: who wears what, how many the player has, and what the others cost.</summary>
public sealed class UI_IAPStore_Costume : Button, ITicks
{
    const float Wide = 880,
        Tall = 330;

    readonly CostumeSet set;
    readonly Label owned = Line(Type.Number, "", 130, 50);
    readonly SoapButton price;
    readonly Sprite whole = new("icon/check", 84) { Tint = Ink.Leaf };
    readonly Suite suite;

    public UI_IAPStore_Costume(CostumeSet set)
    {
        this.set = set;
        (Size, Tap) = (new(Wide, Tall), Preview_Costume);
        suite = set.Suite(set.Costumes);
        price = PlainButton("", Preview_Costume, Tone.Buy, 250);
        Add(new Skin("card") { Grow = new(1) });
        Add(new Lineup(set, Wide - 24)).At(Wide / 2, 130);
        Add(new Words(Type.Heading.Left(), set.Row.Shop_Costume_Name) { Size = new(430, 60) }).At(250, 288);
        Add(owned).At(540, 288);
        Add(price).At(734, 286);
        Add(whole).At(734, 286);
        Tick();
    }

    public void Tick()
    {
        owned.Text = $"{set.Owned} / {set.Costumes.Length}";
        (whole.On, price.On) = (suite.Owned, !suite.Owned);
        price.Label.Text = suite.Price.ToString();
        var tone = suite.Price.Affordable ? Tone.Buy : Tone.Dear;
        if (price.Tone != tone)
            price.Tone = tone;
    }

    void Preview_Costume()
    {
        Click();
        UIManager.Open<UI_IAPStore_Preview_Costume>().Init(set);
    }
}

/// <summary>Everybody in what a set has for him, side by side.</summary>
public sealed class Lineup : Skin
{
    const float Tall = 236;

    public Lineup(CostumeSet set, float width)
        : base("stage", width, Tall)
    {
        Clips = true;
        Add(new Sprite(set.Backdrop, width, Tall));
        float each = (width - 76) / set.Costumes.Length;
        foreach (var (n, costume) in set.Costumes.Index())
            Add(new Sprite("figure/" + costume.Business_Staff_Costume_Icon, 210)).At(38 + each * (n + .5f), 140 + n % 2 * 12);
    }
}
