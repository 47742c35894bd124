using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The rods of one chair: the one that is used there, and how long they last. The first can be bought right here.</summary>
public sealed class RodLineCard : Button, ITicks
{
    readonly RodLine line;

    /// <summary>Buys the first.</summary>
    public readonly SoapButton Btn_Buy;

    public RodLineCard(RodLine line, Action open)
    {
        (this.line, Size, Tap) = (line, new(440, 544), open);
        Add(new Skin("card") { Grow = new(1) });
        Add(new GoodsWindow(line.Rods, line.Warm, 408, 290)).At(220, 161);
        Add(new Words(Type.Heading, "Fishing_For_Chair", line.Number + 1) { Size = new(400, 56) }).At(220, 346);
        Add(new Durability(line)).At(220, 450);
        Btn_Buy = Add(Buy(line.Rods[0].Price, () => GoodsPage.Sell(line.Rods[0], this), Durability.Wide)).At(220, 450);
        Tick();
    }

    public void Tick() => Btn_Buy.On = line.Most == 0;
}
