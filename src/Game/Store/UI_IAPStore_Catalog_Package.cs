/*
 * Makes a card for each package once and afterwards only turns cards on and off, so the shelf can
 * change while the page is open. The page's Tick asks OnShelf which cards to show, and each card's
 * own Tick keeps its button up to date from a newly made Offer. A tap goes to Offer.Take, and
 * later ticks show what came of it.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Packages, and above them what becomes of the tickets that are in them.</summary>
public sealed class UI_IAPStore_Catalog_Package : Stack, ITicks
{
    const float Wide = 912,
        Tall = 1020;

    readonly PackageCard[] cards = [.. Package.All.Select(package => new PackageCard(package))];

    public UI_IAPStore_Catalog_Package()
    {
        // The cards exist already, since field initialisers run before this body; which of them
        // show is settled by the Tick at the end.
        Json_Store_Package.instance.Check_Opend_Package();
        (Columns, Gap) = (1, new(18));
        Add(new UI_BlackTicket(888));
        Add(new ListView(Wide, Tall - 130, Stack.Column(18, cards)));
        Tick();
    }

    /// <summary>One package may bring another.</summary>
    public void Tick()
    {
        foreach (var card in cards)
            card.On = card.Package.OnShelf;
    }
}

/// <summary>Tells what is in a package, how often it can be had, and when again.</summary>
public sealed class PackageCard : Node, ITicks
{
    public Package Package { get; }
    readonly SoapButton take;

    public PackageCard(Package package)
    {
        Package = package;
        Size = new(880, 236);
        take = PlainButton("", Buy_Package, Tone.Buy, 236);
        var offer = package.Offer;
        Add(new Skin("card") { Grow = new(1) });
        Add(new Skin("stage-warm", 208, 208) { Clips = true, Kids = [Rays(), new Sprite(package.Picture, 186)] }).At(118, 118);
        Add(new Words(Type.Heading.Left(), package.Row.Shop_Package_Name) { Size = new(380, 54) }).At(434, 40);
        Add(new Words(Type.Body.Left().Top(), package.Row.Shop_Package_Content) { Size = new(380, 106) }).At(434, 123);
        // Only sums are listed here; presents of another type, such as a boost, are left out.
        Add(Line(Type.Number.At(31).Left(), string.Join("  ", offer.Presents.OfType<Sum>().Select(sum => sum.Line)), 630, 46)).At(559, 200);
        Add(new Words(Type.Name, package.Weekly ? "Package_Weekly" : package.Endless ? "Package_Again" : "Package_Once") { Size = new(236, 78) }).At(746, 54);
        Add(take).At(746, 136);
        Tick();
    }

    public void Tick()
    {
        var offer = Package.Offer;
        // The first case that fits wins, so a running boost shows its time even when it is sold
        // out. Of the sold-out packages without time left, OnShelf keeps only the weekly ones, so
        // Monday is promised for those alone.
        take.Label.Text =
            Package.Left > 0 ? Time(Package.Left)
            : offer.SoldOut ? Texts.Get("Package_Monday")
            : offer.MoneyPrice ?? Texts.Get("Shop_Button_01");
        if (take.Enabled == offer.Ready)
            return;
        (take.Enabled, take.Tone) = (offer.Ready, offer.Ready ? Tone.Buy : Tone.Quiet);
    }

    void Buy_Package()
    {
        Click();
        Package.Offer.Take();
    }
}
