using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A berth: its boat, and how long that still sails. The first can be bought right here.
public sealed class BerthCard : Button, ITicks
{
    readonly Berth berth;
    readonly Skin stage = new("stage-cool", 440, 320) { Clips = true };
    readonly Label state = Line(Type.Number, width: 380, height: 60);
    readonly SoapButton buy;
    Data_Boat? shown;

    public BerthCard(Berth berth, Action open)
    {
        (this.berth, Size, Tap) = (berth, new(900, 356), open);
        Add(new Skin("card") { Grow = new(1) });
        Add(stage).At(238, 178);
        Add(new Words(Type.Heading, $"Berth_{berth.Number + 1}") { Size = new(400, 60) }).At(676, 100);
        Add(state).At(676, 210);
        buy = Add(Buy(berth.Boats[0].Price, () => berth.Boats[0].Buy(), 320)).At(676, 210);
        Tick();
    }

    public void Tick()
    {
        buy.On = berth.InUse == null;
        state.Text =
            buy.On ? ""
            : berth.Away ? Time(berth.Left)
            : Texts.Get("Fishing_Moored");
        var boat = berth.InUse ?? berth.Boats[0];
        if (boat == shown)
            return;
        shown = boat;
        stage.Clear();
        stage.Add(FurniturePicture.Fit(boat.Picture, new(410, 300)));
    }
}
