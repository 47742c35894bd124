using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A berth: its boat, how long that still sails, and the way to all others. The first can be bought right here.</summary>
public sealed class BerthCard : Button, ITicks
{
    readonly Berth berth;

    /// <summary>Buys the first.</summary>
    public readonly SoapButton Btn_Buy;

    public BerthCard(Berth berth, Action open)
    {
        (this.berth, Size, Tap) = (berth, new(900, 356), open);
        Add(new Skin("card") { Grow = new(1) });
        Add(new GoodsWindow(berth.Boats, warm: false, 440, 320)).At(238, 178);
        Add(new Words(Type.Heading, berth.Title) { Size = new(400, 60) }).At(676, 74);
        Add(new BerthState(berth)).At(676, 160);
        Btn_Buy = Add(Buy(berth.Boats[0].Price, () => GoodsPage.Sell(berth.Boats[0], this), 320)).At(676, 160);
        Add(Button("Fishing_Boats", open, Tone.Quiet, 320)).At(676, 270);
        Tick();
    }

    public void Tick() => Btn_Buy.On = berth.InUse == null;
}
