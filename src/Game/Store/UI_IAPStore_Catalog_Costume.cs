using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The sets of costumes, the newest on top. A tap leads to the cats who show one.</summary>
public sealed class UI_IAPStore_Catalog_Costume : Stack
{
    public UI_IAPStore_Catalog_Costume() =>
        Add(new ListView(912, 1020, Column(22, CostumeSet.All.Reverse().Select(set => new UI_IAPStore_Costume(set)))));
}

/// <summary>A set in the store: who wears what, how many the player has, and what the others cost.</summary>
public sealed class UI_IAPStore_Costume : Button
{
    const float Wide = 880;

    readonly CostumeSet set;
    readonly Label owned = Line(Type.Number, "", 130, 50);
    Node price = new();

    public UI_IAPStore_Costume(CostumeSet set)
    {
        this.set = set;
        (Size, Tap) = (new(Wide, 330), Preview_Costume);
        Add(new Skin("card") { Grow = new(1) });
        Add(new Lineup(set, Wide - 24)).At(Wide / 2, 130);
        Add(new Words(Type.Heading.Left(), set.Row.Shop_Costume_Name) { Size = new(430, 60) }).At(250, 288);
        Add(owned).At(540, 288);
        Refresh_Costume();
    }

    void Refresh_Costume()
    {
        owned.Text = $"{set.Owned} / {set.Costumes.Length}";
        price.Destroy();
        var missing = set.Suite(set.Costumes);
        price = Add<Node>(missing.Owned ? new Sprite("icon/check", 84) { Tint = Ink.Leaf } : Buy(missing.Price, Preview_Costume, 250)).At(734, 286);
    }

    void Preview_Costume()
    {
        Click();
        var preview = UIManager.Open<UI_IAPStore_Preview_Costume>();
        preview.Init(set);
        preview.Closed += _ => Refresh_Costume();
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
